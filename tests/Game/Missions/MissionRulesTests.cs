namespace Fenggu.Game.Tests;

public class MissionRulesTests : MissionTest
{
    [Theory, InlineData(GuanJie.九品, MissionLevel.下级), InlineData(GuanJie.七品, MissionLevel.中级), InlineData(GuanJie.无, MissionLevel.上级)]
    public void The_year_offers_what_the_grade_allows_and_its_end_leaves_nothing(GuanJie grade, MissionLevel highest)
    {
        Player.f_guanjie = grade;
        var points = (M_S_MapPoint.CountEntities, M_S_CityPoint.CountEntities);
        GameMissionII.RandomMission();
        Assert.Equal(highest, M_S_MissionII.All.Max(mission => mission.f_mission.f_level));
        Assert.True(EndStep(YearEnd.Missions));
        Assert.Empty(M_S_MissionII.All);
        Assert.Equal(points, (M_S_MapPoint.CountEntities, M_S_CityPoint.CountEntities));
    }

    [Fact]
    public void A_newcomer_who_spends_his_tokens_meets_his_target_and_each_run_is_paid_once()
    {
        Option.I.f_zhengling = 4;
        var gold = ZhuJue.f_gold;
        foreach (var mission in new[] { Offer("徵兵")!, Offer("训练")! }.SelectMany(mission => new[] { mission, mission }))
        {
            Assert.True(MissionOffice.Take(mission));
            for (var click = 0; click < 2; click++) GameMissionII.MissionStart(mission);
            for (var click = 0; click < 2; click++) MissionOffice.Report();
        }
        Assert.Equal((108, gold + 500, false), (Player.f_niangongxian, ZhuJue.f_gold, ZhuJue.f_isshengbing));
        Assert.True(Player.f_niangongxian >= M_G_GuanJie.Of(GuanJie.九品).f_mubiao);
        Assert.Empty(M_S_MissionII.All);
    }

    [Fact]
    public void What_was_earned_paid_or_given_up_is_kept_when_he_leaves()
    {
        Option.I.f_zhengling = 2;
        MissionOffice.Take(Offer("剿灭山贼")!);
        GameMissionII.Taken!.f_result = FieldMission.Success;
        GameMissionII.Taken.MissionObject().Finish();
        LoadSave();
        Assert.Equal((54, true), (ZhuJue.f_niangongxian, GameMissionII.Taken?.f_isfinish));
        var gold = ZhuJue.f_gold;
        MissionOffice.Report();
        LoadSave();
        Assert.Equal((gold + 250, null), (ZhuJue.f_gold, GameMissionII.Taken));
        MissionOffice.Take(MissionOffice.Offers[0]);
        MissionOffice.GiveUp();
        LoadSave();
        Assert.Equal((0, null), (Option.I.f_zhengling, GameMissionII.Taken));
    }

    [Fact]
    public void Goods_that_were_handed_in_are_not_asked_for_again()
    {
        Player.f_guanjie = GuanJie.五品;
        var mission = Offer("筹集")!;
        mission.f_isaccept = true;
        mission.f_progress = 7;
        mission.MissionObject().Finish();
        var paid = Player.f_niangongxian;
        _ = new D_ZhuBu(Player);
        mission.MissionObject().Finish();
        Assert.Equal((2, paid), (new D_ZhuBu(Player).variables["start"], Player.f_niangongxian));
    }

    [Fact]
    public void A_forging_mission_given_up_returns_its_loan_and_is_offered_again()
    {
        M_S_FuDiSheShi.Require("武官_冶兵坊").f_lv = 1;
        var mission = Offer("锻造")!;
        var before = (mission.Blueprint()!.f_qty, M_S_CangKu.All.Sum(stock => stock.f_qty));
        mission.f_isaccept = true;
        mission.f_isfinish = true;
        ForgingLoan.Lend(mission);
        MissionOffice.GiveUp();
        Assert.Equal(before, (mission.Blueprint()!.f_qty, M_S_CangKu.All.Sum(stock => stock.f_qty)));
        Assert.Contains(mission, MissionOffice.Offers);
    }

    [Fact]
    public void A_delivery_given_up_with_its_goods_at_hand_is_offered_again()
    {
        Player.f_guanjie = GuanJie.五品;
        var mission = Offer("筹集")!;
        mission.f_isaccept = true;
        mission.f_isfinish = true;
        MissionOffice.GiveUp();
        Assert.Contains(mission, MissionOffice.Offers);
    }

    [Theory, InlineData(0, 0), InlineData(1, 1)]
    public void The_year_end_takes_a_forging_loan_back_unless_its_arms_were_handed_in(int handedIn, int kept)
    {
        M_S_FuDiSheShi.Require("武官_冶兵坊").f_lv = 1;
        var mission = Offer("锻造")!;
        var blueprint = mission.Blueprint()!;
        var before = M_S_CangKu.All.Sum(stock => stock.f_qty);
        var lent = M_S_ShengChanCaiLiao.By_tuzhi(blueprint).Sum(need => need.f_qty);
        ForgingLoan.Lend(mission);
        mission.f_isaccept = true;
        mission.f_result = handedIn;
        EndStep(YearEnd.Missions);
        Assert.Equal((kept, before + kept * lent), (blueprint.f_qty, M_S_CangKu.All.Sum(stock => stock.f_qty)));
    }

    [Fact]
    public void Conscription_follows_the_troop_mix()
    {
        // Far more footmen are raised there than anything else.
        Found("孟获", "南中");
        Serve(Player, "南中");
        var footmen = Enumerable.Range(0, 300).Count(_ => Offer("徵兵")!.f_param_str[0] == "步兵");
        var mix = City("南中").f_city.f_bingzhongbili;
        var expected = 300 * mix.ShareOf(BingZhongType.步兵) / (TroopMix.Total - mix.SpecialShare());
        Assert.InRange(footmen, expected - 40, expected + 40);
    }

    [Theory]
    [InlineData("奇袭敌营", 2, 100, 100, 500), InlineData("奇袭敌营", 0, 600, 100, 500), InlineData("烧粮", 1, 600, 90, 500)]
    [InlineData("烧粮", 2, 100, 85, 500), InlineData("绝粮道", 2, 600, 60, 500), InlineData("占领据点", 1, 600, 100, 350)]
    public void War_missions_weaken_the_besieged(string name, int result, int soldiers, int morale, int walls)
    {
        Home.f_fangzhen = FangZhen.攻城略地;
        Assert.Null(Offer(name));
        var siege = M_S_Battle.NewEntity();
        siege.f_attack_city = Home;
        siege.f_defence_city = City("北平");
        siege.f_defen_shibing = 600;
        siege.f_defen_shiqi = 100;
        siege.f_defen_naijiu = 500;
        var mission = Offer(name)!;
        mission.f_result = result;
        mission.MissionObject().Finish();
        Assert.Equal((soldiers, morale, walls), (siege.f_defen_shibing, siege.f_defen_shiqi, siege.f_defen_naijiu));
        Assert.Equal((result > 0, result > 0 ? 0 : 1), (mission.f_isfinish, mission.f_maxtimes - mission.f_times));
    }

    [Theory, InlineData("绝粮道", 0, 150), InlineData("占领据点", 30, 100)]
    public void War_missions_take_neither_morale_that_is_not_there_nor_the_last_of_the_walls(string name, int morale, int walls)
    {
        Home.f_fangzhen = FangZhen.攻城略地;
        var siege = M_S_Battle.NewEntity();
        siege.f_attack_city = Home;
        siege.f_defence_city = City("北平");
        siege.f_defen_shiqi = 30;
        siege.f_defen_naijiu = 150;
        var mission = Offer(name)!;
        mission.f_result = FieldMission.GreatSuccess;
        mission.MissionObject().Finish();
        Assert.Equal((morale, walls), (siege.f_defen_shiqi, siege.f_defen_naijiu));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Every_kind_takes_and_pays_what_the_board_promises(bool isPerfect)
    {
        Player.f_guanjie = GuanJie.五品;
        Home.f_fangzhen = FangZhen.领土守备;
        M_S_FuDiSheShi.Require("武官_冶兵坊").f_lv = 1;
        M_S_Battle.NewEntity(siege =>
        {
            siege.f_attack_city = City("北平");
            siege.f_defence_city = Home;
        });
        foreach (var template in M_G_MissionII.All)
        {
            var mission = Offer(template.f_name)!;
            var info = GameMissionII.GetMissionInfo(mission);
            var promised = Player.f_niangongxian + (isPerfect ? info.pay.Most : info.pay.Least);
            if (!mission.IsHandIn()) mission.f_result = isPerfect ? FieldMission.GreatSuccess : FieldMission.Success;
            mission.f_plus = isPerfect ? 1 : 0;
            mission.f_progress = isPerfect ? 100 : 5;
            mission.MissionObject().Finish();
            Assert.Equal((template.f_name, template.f_duiyouqty, promised), (template.f_name, info.helpQty, Player.f_niangongxian));
        }
    }

    [Theory]
    [InlineData(2500, 1, new[] { 2520, 1000, 1231 }), InlineData(2500, 2, new[] { 2529, 1000, 1244 })]
    [InlineData(5000, 2, new[] { 5000, 1000, 2000 })]
    public void Defectors_fill_the_arms_that_fall_short_even_where_the_garrison_is_full(int footmen, int result, int[] garrison)
    {
        var wanted = M_S_CityBingZhongPeiZhi.FirstBy_city(Home) ?? M_S_CityBingZhongPeiZhi.NewEntity(row => row.f_city = Home);
        wanted.f_bubing = 3000;
        wanted.f_qibing = 1000;
        wanted.f_gongbing = 2000;
        wanted.f_teshubing = 500;
        M_S_BuQu[] units = [Station("襄平", footmen), Station("襄平", 1000, "骑兵"), Station("襄平", 1200, "弓兵")];
        Home.f_renkou = 70000;
        var mission = Offer("接应降将")!;
        mission.f_result = result;
        mission.MissionObject().Finish();
        Assert.Equal(garrison, units.Select(unit => unit.f_qty));
    }

    [Fact]
    public void A_second_round_of_keeping_order_begins_at_its_first_stage()
    {
        var mission = Offer("治安")!;
        mission.f_progress = 100;
        mission.f_currentround = 2;
        mission.f_days += 5;
        mission.MissionObject().Finish();
        GameMissionII.MissionFinish(mission);
        Assert.Equal((0, 0, mission.f_mission.f_days), (mission.f_progress, mission.f_currentround, mission.f_days));
    }

    [Fact]
    public void What_is_still_on_the_board_moves_with_the_player_and_leaves_no_point_behind()
    {
        var taken = Offer("抓拿要犯")!;
        var drill = Offer("训练")!;
        var bandits = Offer("剿灭山贼")!;
        taken.f_isaccept = true;
        Declare(isAttack: true);
        var raid = Offer("奇袭敌营")!.f_map_point;
        var points = (M_S_MapPoint.CountEntities, M_S_CityPoint.CountEntities);
        Player.f_suoshu = "北平";
        GameMissionII.ResetPoint();
        Assert.Contains(raid, M_S_MapPoint.All);
        Assert.Equal("襄平", taken.f_map_point!.f_city!.f_name);
        Assert.Equal(("北平", "北平"), (drill.f_city_point!.f_city, bandits.f_map_point!.f_city!.f_name));
        Assert.Equal(points, (M_S_MapPoint.CountEntities, M_S_CityPoint.CountEntities));
    }

    [Theory, InlineData(ShenFen.一般, true, true), InlineData(ShenFen.一般, false, false), InlineData(ShenFen.太守, true, false)]
    public void An_heir_is_offered_missions_of_his_own_unless_he_governs_or_the_year_has_none(
        ShenFen identity, bool hasAny, bool isOffered)
    {
        var former = hasAny ? Offer("训练") : null;
        Player.f_shenfen = identity;
        GameMissionII.DrawAnew();
        Assert.DoesNotContain(former, M_S_MissionII.All);
        Assert.Equal(isOffered, M_S_MissionII.CountEntities > 0);
    }

    [Fact]
    public void Without_a_free_cell_there_is_no_mission()
    {
        while (new MissionIIPlus().RandomMapPoint(Home.f_city, "") is { } point) point.f_type = MapPointType.事件;
        Assert.Null(Offer("剿灭山贼"));
    }

    [Theory, InlineData(360, false), InlineData(0, true)]
    public void A_refused_start_says_why_and_spends_nothing(int day, bool isIll)
    {
        var mission = Offer("剿灭山贼")!;
        var friend = Serve("赵云", "襄平");
        Option.I.f_day = day;
        Player.f_isshengbing = isIll;
        friend.f_helptimes = 1;
        MissionCompanions.SetOut(mission, [friend]);
        Assert.Equal((1, false, 1), (friend.f_helptimes, mission.f_iscurrent, GameResult.Lines.Count));
        var drill = Offer("训练")!;
        GameMissionII.MissionStart(drill);
        Assert.False(drill.f_isfinish);
    }

    [Fact]
    public void A_quiz_that_was_broken_off_starts_afresh_with_its_companions()
    {
        var mission = Offer("剿灭山贼")!;
        var friend = Serve("赵云", "襄平");
        friend.f_helptimes = 1;
        MissionCompanions.SetOut(mission, [friend]);
        mission.f_progress = 60;
        mission.f_currentround = 3;
        mission.f_days += 5;
        MissionCompanions.Release(mission);
        MissionCompanions.SetOut(mission, [friend]);
        Assert.Equal((0, 1, 1, 0), (mission.f_progress, mission.f_currentround, mission.f_qas.Count, friend.f_helptimes));
        Assert.Equal(mission.f_mission.f_days, mission.f_days);
    }

    [Theory, InlineData(49, "失败", 0), InlineData(50, "普通", 1), InlineData(100, "成功", 2)]
    public void Each_ending_at_the_mark_that_was_reached_gets_its_turn(int progress, string result, int rank)
    {
        var mission = Offer("治安")!;
        mission.f_progress = progress;
        for (var run = 0; run < 60; run++) QA_Common.FinishQA(mission);
        var endings = QuizScript.Endings(mission.f_mission).ConvertAll(first => first.f_eventname);
        Assert.Equal(endings.FindAll(name => name.Contains(result)).Order(), mission.f_qas.Distinct().Order());
        var page = new MissionIIPlus.QA();
        QA_Common.FinishQA(mission).GetQA(page);
        Assert.Equal((3, rank), (page.thresholds.Count, page.progressrank));
    }

    [Theory, InlineData(0, ""), InlineData(54, "除恶务尽，攻上绝顶"), InlineData(82, "")]
    public void Only_a_gamble_with_a_success_already_won_is_marked_as_staking_it(int progress, string gamble)
    {
        var mission = Offer("剿灭山贼")!;
        mission.f_progress = progress;
        var page = new MissionIIPlus.QA();
        QA_Common.FinishQA(mission).GetQA(page);
        Assert.Equal(gamble, string.Concat(page.a.Where(answer => answer.hint.Contains("前功尽弃")).Select(answer => answer.label)));
    }

    [Theory, InlineData(QADealType.任务时间, 1, "天数+"), InlineData(QADealType.主角体力, -1, "体力-")]
    public void An_answer_warns_of_the_illness_that_it_would_bring(QADealType cost, int sign, string hint)
    {
        var mission = Offer("剿灭山贼")!;
        var answer = M_G_MissionIIQA.By_mission("剿灭山贼")
            .Find(row => Array.Exists(row.Effects(), effect => effect.Type == cost && sign * effect.Numbers[0] > 1))!;
        bool Warns(int stamina)
        {
            Player.f_tili = stamina;
            var words = new QA_Common(mission, answer).DealAnswers([answer])[0].hint;
            Assert.Contains(hint, words);
            return words.Contains("会病倒");
        }

        var enough = ZhuJue.IllBelow + mission.f_days / 2;
        Assert.Equal((true, false), (Warns(enough), Warns(enough + 10)));
        // The mission alone will make him ill.
        Assert.False(Warns(enough - 1));
    }

    [Fact]
    public void The_stand_in_for_a_general_is_healed_for_his_next_fight()
    {
        Home.f_fangzhen = FangZhen.攻城略地;
        M_S_Battle.NewEntity(siege =>
        {
            siege.f_attack_city = Home;
            siege.f_defence_city = City("北平");
        });
        var mission = Offer("袭击敌将")!;
        void Meet() => new QA_Common(mission, QuizScript.Endings(mission.f_mission)[^1]).GetQA(new());
        Meet();
        mission.f_result = FieldMission.GreatSuccess;
        mission.MissionObject().Finish();
        var standIn = M_S_WuJiang.Require(M_S_WuJiang.StandIn);
        Assert.True(standIn.f_isshengbing);
        Meet();
        Assert.False(standIn.f_isshengbing);
    }

    [Fact]
    public void A_besieged_ruler_sends_out_even_a_poor_fighter_before_he_fights_himself()
    {
        Home.f_fangzhen = FangZhen.攻城略地;
        Found("刘备", "北平");
        M_S_Battle.NewEntity(siege =>
        {
            siege.f_attack_city = Home;
            siege.f_defence_city = City("北平");
            siege.f_defen_wujiang = [Person("刘备"), Serve("孙乾", "北平")];
        });
        var mission = Offer("袭击敌将")!;
        var ending = new QA_Common(mission, QuizScript.Endings(mission.f_mission!)[^1]);
        ending.GetQA(new());
        Assert.Equal(Person("孙乾"), ending.Variable(QuizKeys.Opponent));
    }

    [Fact]
    public void A_quiz_opens_with_a_chain_that_needs_no_progress_and_plays_none_twice()
    {
        var mission = Offer("剿灭山贼")!;
        var later = QuizScript.Stages(mission.f_mission!).FindAll(first => first.f_require_progress > 0);
        Assert.NotEmpty(later);
        for (var run = 0; run < 60; run++)
        {
            mission.f_qas = [];
            mission.f_progress = 0;
            QA_Common.RandomQA(mission);
            Assert.DoesNotContain(later, first => first.f_eventname == mission.f_qas[0]);
            for (var stage = 1; stage < mission.f_mission.f_qaround; stage++) QA_Common.RandomQA(mission);
            Assert.Distinct(mission.f_qas);
        }
    }
}
