namespace Fenggu.Game.Tests;

/// <summary>What each kind of mission asks for, and what it changes.</summary>
public sealed class MissionKindTests : MissionTest
{
    static M_S_City Neighbour => City("北平");

    [Theory]
    [InlineData("剿灭山贼", 1, 2, 0, 0, false), InlineData("剿灭山贼", 2, 3, 12, 0, false)]
    [InlineData("抓拿要犯", 1, 2, 0, 0, false), InlineData("抓拿要犯", 2, 3, 0, 10, false)]
    [InlineData("驱逐异族", 1, 3, 0, 0, true), InlineData("驱逐异族", 2, 5, 12, 0, true)]
    [InlineData("镇压叛乱", 1, 3, 0, 0, true), InlineData("镇压叛乱", 2, 5, 0, 10, true)]
    [InlineData("镇压叛乱", 0, 0, 0, 0, false)]
    public void Peace_lets_cities_prosper_and_a_great_success_fills_their_stores(
        string name, int result, int prosperity, int grain, int funds, bool isAround)
    {
        Neighbour.f_shili = Home.f_shili;
        var report = Settle(Offer(name)!, result).Desc;
        foreach (var (city, gains) in new[] { (Home, true), (Neighbour, isAround) })
        {
            var stores = (Share(city.f_liangcao, city.LiangCaoIn()), Share(city.f_zijin, city.ZiJinIn()));
            Assert.Equal(gains ? (prosperity, (grain, funds)) : default, (city.f_fanrongdu, stores));
        }
        Assert.Equal((result > 0, grain > 0, funds > 0, isAround),
            (report.Contains("繁荣度"), report.Contains("粮食"), report.Contains("资金"), report.Contains("附近城镇")));
    }

    [Fact]
    public void The_cities_of_others_gain_nothing_from_peace_around_his_own()
    {
        Found("刘备", Neighbour.f_name);
        Settle(Offer("驱逐异族")!, FieldMission.Success);
        Assert.Equal((3, 0), (Home.f_fanrongdu, Neighbour.f_fanrongdu));
    }

    [Theory]
    [InlineData("训练", 1, 3000, false)]
    [InlineData("生产兵装", 1, 7000, false), InlineData("生产兵装", 2, 10000, false)]
    [InlineData("军事演练", 1, 7000, true), InlineData("军事演练", 2, 10000, true), InlineData("军事演练", 0, 0, false)]
    public void Drill_and_arms_give_garrisons_experience(string name, int result, int experience, bool isAround)
    {
        M_S_BuQu[] garrisons = [Station(Home.f_name, 20000), Station(Neighbour.f_name, 20000)];
        Neighbour.f_shili = Home.f_shili;
        Player.f_r_junshi = 60;
        var report = Settle(Offer(name)!, result).Desc;
        Assert.Equal([experience, isAround ? experience : 0], garrisons.Select(Learned));
        Assert.Equal((experience > 0, isAround), (report.Contains("经验增加"), report.Contains("附近城镇")));
        if (experience > 0) Assert.Contains("襄平", report);
    }

    [Theory, InlineData(40000, 75), InlineData(1040, 40), InlineData(900, 0)]
    public void Conscription_raises_men_by_population_and_command_as_far_as_there_is_room(int ceiling, int recruits)
    {
        var garrison = Station(Home.f_name, 1000);
        Home.f_renkou = 50000;
        Home.f_maxbingli = ceiling;
        Player.f_r_junshi = 60;
        var mission = Offer("徵兵")!;
        mission.f_param_str = ["步兵"];
        Assert.Contains($"步兵增加了{recruits}。", Plain(Settle(mission, 0).Desc));
        Assert.Equal(1000 + recruits, garrison.f_qty);
    }

    [Theory]
    [InlineData(25, false, 99, 26, 0, 1), InlineData(90, false, 100, 38, 20, 3), InlineData(90, true, 0, 40, 0, 3)]
    public void Who_is_watchful_or_has_learned_to_be_earns_more_by_keeping_order(
        int watchfulness, bool isTrained, int progress, int pay, int bonus, int prosperity)
    {
        ZhuJue.NengLi.f_nz_jingbei = watchfulness;
        var mission = Offer("治安")!;
        foreach (var skill in Player.Skills()) skill.Delete();
        foreach (var name in mission.f_mission.f_jinengs) M_S_Skill.Create(Player, M_G_Skill.Require(name), isTrained);
        mission.f_progress = progress;
        var result = Settle(mission, 0);
        Assert.Equal((pay, bonus, prosperity), (result.JiBenGongXian, result.PlusGongXian, Home.f_fanrongdu));
    }

    [Theory]
    [InlineData(3, 5, 32, 0, 2), InlineData(3, 10, 32, 32, 4)]
    [InlineData(4, 5, 50, 0, 3), InlineData(4, 7, 50, 20, 4), InlineData(4, 10, 50, 50, 6)]
    [InlineData(6, 5, 130, 0, 4), InlineData(6, 10, 130, 130, 8)]
    public void Rare_materials_earn_more_and_twice_the_amount_twice_as_much(int stars, int given, int pay, int bonus, int prosperity)
    {
        Player.f_guanjie = GuanJie.五品;
        var mission = Offer("筹集")!;
        mission.f_stars = stars;
        mission.f_progress = given;
        var result = Settle(mission, 0);
        Assert.Equal((pay, bonus, prosperity), (result.JiBenGongXian, result.PlusGongXian, Home.f_fanrongdu));
    }

    [Theory]
    [InlineData(2, 0, 30, 0, 2000), InlineData(2, 1, 30, 20, 4000), InlineData(4, 0, 54, 0, 3000), InlineData(4, 1, 54, 36, 6000)]
    [InlineData(6, 0, 138, 0, 5000), InlineData(6, 1, 138, 92, 10000)]
    public void Arms_finer_than_was_asked_earn_a_bonus_and_teach_the_garrison_twice_as_much(
        int stars, int plus, int pay, int bonus, int experience)
    {
        var garrison = Station(Home.f_name, 20000);
        M_S_FuDiSheShi.Require("武官_冶兵坊").f_lv = 1;
        var mission = Offer("锻造")!;
        mission.f_stars = stars;
        var result = Settle(mission, 0, plus);
        Assert.Equal((pay, bonus, experience), (result.JiBenGongXian, result.PlusGongXian, Learned(garrison)));
    }

    [Theory]
    [InlineData("奇袭敌营", 1, 500, 0, 0, "兵力"), InlineData("奇袭敌营", 2, 1000, 0, 0, "兵力"), InlineData("烧粮", 2, 500, 15, 0, "兵力和士气")]
    [InlineData("绝粮道", 1, 0, 20, 0, "士气"), InlineData("绝粮道", 2, 0, 40, 0, "士气")]
    [InlineData("占领据点", 1, 0, 0, 150, "城防上升"), InlineData("占领据点", 2, 0, 0, 300, "城防大幅上升")]
    public void The_besieged_weaken_their_besiegers_and_strengthen_their_own_walls(
        string name, int result, int soldiers, int morale, int walls, string news)
    {
        var siege = Declare(isAttack: false).Battle;
        var report = Plain(Settle(Offer(name)!, result).Desc);
        Assert.Equal((5000 - soldiers, 100 - morale), (siege.f_attack_shibing, siege.f_attack_shiqi));
        Assert.Equal((5000, 100, 500 + walls), (siege.f_defen_shibing, siege.f_defen_shiqi, siege.f_defen_naijiu));
        Assert.Contains("襄平守卫战中", report);
        Assert.Contains(news, report);
    }

    [Theory]
    [InlineData(ShenFen.一般, 2, false), InlineData(ShenFen.一般, 1, true), InlineData(ShenFen.太守, 2, true)]
    public void A_waylaid_general_is_hurt_and_leaves_the_siege_unless_he_commands_it(ShenFen identity, int result, bool stays)
    {
        Found("刘备", "北平");
        var general = Serve("赵云", "北平", identity);
        var siege = Declare(isAttack: true);
        siege.Battle.f_defen_wujiang = [general];
        var mission = Offer("袭击敌将")!;
        mission.f_param_str = ["赵云"];
        var report = Plain(Settle(mission, result).Desc);
        Assert.Equal((true, stays), (general.f_isshengbing, siege.Enemies.Contains(general)));
        Assert.EndsWith(stays ? "敌军将领赵云受伤。" : "敌军将领赵云重伤脱离了战场。", report);
    }

    [Theory]
    [InlineData("剿灭山贼", 749, 1499, 2250), InlineData("军事演练", 999, 1999, 3000), InlineData("驱逐异族", 1499, 2999, 4500)]
    [InlineData("镇压叛乱", 1999, 3999, 6000), InlineData("接应降将", 2499, 4999, 7500)]
    public void The_more_troops_he_leads_the_easier_a_mission_is_called(string name, int hopeless, int hard, int fair)
    {
        var mission = Offer(name)!;
        var troops = M_S_BuQu.Create(Player, M_G_BingZhong.Basic(BingZhongType.步兵)!, 0);
        AssertDifficulties(mission, soldiers => troops.f_qty = soldiers, hopeless, hard, fair);
    }

    [Theory, InlineData("烧粮", "ml_huoji"), InlineData("生产兵装", "nz_shengchan"), InlineData("绝粮道", "ml_pohuai")]
    public void The_better_he_knows_its_craft_the_easier_a_mission_is_called(string name, string ability)
    {
        Declare(isAttack: true);
        AssertDifficulties(Offer(name)!, value => ZhuJue.NengLi.Set(ability, value), 27, 41, 55);
    }

    [Theory, InlineData("抓拿要犯"), InlineData("袭击敌将")]
    public void The_better_he_fights_the_easier_a_chase_is_called(string name)
    {
        Declare(isAttack: true);
        var mission = Offer(name)!;
        var difficulties = new[] { 45, 55, 70, 80 }.Select(skill => DifficultyFor(mission, skill, watchfulness: 0));
        Assert.Equal(Enum.GetValues<MissionDifficult>(), difficulties);
    }

    [Theory]
    [InlineData(50, 69, MissionDifficult.勉为其难), InlineData(50, 70, MissionDifficult.力所能及)]
    [InlineData(70, 69, MissionDifficult.力所能及), InlineData(70, 70, MissionDifficult.游刃有余)]
    public void To_keep_order_takes_a_fighter_and_a_watchman(int skill, int watchfulness, MissionDifficult difficulty) =>
        Assert.Equal(difficulty, DifficultyFor(Offer("治安")!, skill, watchfulness));

    [Fact]
    public void Work_that_cannot_fail_is_within_anybodys_reach()
    {
        Player.f_guanjie = GuanJie.五品;
        M_S_FuDiSheShi.Require("武官_冶兵坊").f_lv = 1;
        foreach (var name in new[] { "徵兵", "训练", "筹集", "锻造" })
            Assert.True(GameMissionII.GetMissionInfo(Offer(name)!).difficult >= MissionDifficult.力所能及, name);
    }

    [Theory]
    [InlineData(FangZhen.充实内政, 3, 2, 0), InlineData(FangZhen.领土守备, 1, 2, 2), InlineData(FangZhen.攻城略地, 1, 2, 2)]
    public void A_city_at_war_has_less_time_for_bandits_as_much_for_risings_and_some_for_the_enemy(
        FangZhen direction, int bandits, int risings, int raids)
    {
        Declare(isAttack: direction == FangZhen.攻城略地);
        Home.f_fangzhen = direction;
        Assert.Equal([bandits, risings, raids], new[] { "剿灭山贼", "镇压叛乱", "奇袭敌营" }.Select(name => Offer(name)?.f_maxtimes ?? 0));
    }

    [Fact]
    public void Every_mission_says_where_it_is_and_no_two_ask_for_the_same()
    {
        Declare(isAttack: true);
        List<string> tasks = [];
        foreach (var template in M_G_MissionII.FindEntities(row => row.f_type == MissionIIType.普通))
        {
            var mission = Offer(template.f_name)!;
            var place = mission.f_city_point is { } work
                ? City(work.f_city).ShowName() + work.f_sheshi
                : mission.f_targetcity!.ShowName() + mission.f_map_point!.f_pos.GetFangWei(mission.f_targetcity!.f_city.f_pos) + "郊城外";
            if (mission.f_map_point is { } point) Assert.InRange(mission.f_targetcity!.f_city.DistanceTo(point.f_pos), 3, 6);
            var description = Plain(mission.f_desc);
            Assert.StartsWith(MissionIIPlus.GetInstance(template) is WarMission ? "北平" : "襄平", place);
            Assert.Contains(place, description);
            tasks.Add(description.Replace(place, ""));
        }
        Assert.Distinct(tasks);
    }

    [Fact]
    public void Every_failure_is_told_in_words_of_its_own_and_earns_nothing()
    {
        Declare(isAttack: true);
        var missions = M_G_MissionII.FindEntities(row => row.f_level != MissionLevel.下级).ConvertAll(template => Offer(template.f_name)!);
        var failures = missions.ConvertAll(mission => Settle(mission, result: 0));
        Assert.All(failures, failure => Assert.Equal((MissionState.失败, 0), (failure.state, failure.TotalGongXian)));
        Assert.Distinct(failures.Select(failure => failure.Desc));
    }

    [Theory, InlineData("训练"), InlineData("剿灭山贼")]
    public void A_mission_is_marked_at_its_place_only_while_it_is_the_players(string name)
    {
        Option.I.f_zhengling = 1;
        var mission = Offer(name)!;
        bool IsMarked() => mission.f_city_point is { f_ishide: false } || mission.f_map_point is { f_ishide: false };
        Assert.False(IsMarked());
        MissionOffice.Take(mission);
        Assert.True(IsMarked());
        Assert.Equal(mission.f_showname, mission.f_city_point?.f_showname ?? mission.f_map_point!.f_showname);
        MissionOffice.GiveUp();
        Assert.False(IsMarked());
    }

    [Theory, InlineData(49, false), InlineData(50, true)]
    public void Only_materials_that_friendly_cities_yield_are_asked_for(int friendliness, bool isAsked)
    {
        Found("刘备", "北平");
        foreach (var city in M_S_City.All.Where(city => city != Home)) city.f_shili = "刘备";
        Relate("公孙度", "刘备", friendliness);
        Player.f_guanjie = GuanJie.二品;
        List<string> asked = [];
        for (var year = 0; year < 30; year++)
        {
            Offer("筹集");
            asked.AddRange(M_S_MissionII.All.Select(mission => mission.f_param_str[0]));
            Assert.All(M_S_MissionII.All, mission => Assert.Equal(
                mission.Material()!.f_rare switch { Rare.珍品 => 6, Rare.上品 => 4, _ => 3 }, mission.f_stars));
            Assert.Distinct(M_S_MissionII.All.Select(mission => mission.f_param_str[0]));
            M_S_MissionII.ForEachEntity(mission => mission.Delete());
        }
        Assert.Equal(isAsked, asked.Exists(name => name != Home.f_city.f_techan?.f_name));
    }

    [Fact]
    public void Only_arms_that_his_smithy_can_make_are_asked_for_two_different_ones_a_year()
    {
        M_S_FuDiSheShi.Require("武官_冶兵坊").f_lv = 1;
        for (var year = 0; year < 20; year++)
        {
            Offer("锻造");
            var asked = M_S_MissionII.All.Select(mission => mission.Blueprint()!).ToList();
            Assert.Equal(2, asked.Distinct().Count());
            Assert.Equal(asked.Select(blueprint => $"锻造{blueprint.f_showname}"), M_S_MissionII.All.Select(mission => mission.f_showname));
            Assert.All(asked, blueprint => Assert.InRange(blueprint.f_requirelv, 0, 1));
            M_S_MissionII.ForEachEntity(mission => mission.Delete());
        }
        M_S_FuDiSheShi.Require("武官_冶兵坊").f_lv = 0;
        Assert.Null(Offer("锻造"));
    }

    [Fact]
    public void Goods_are_said_to_come_from_a_city_near_by()
    {
        var home = Home.f_city.f_pos;
        float Distance(M_S_City city) => Vector2.Distance(city.f_city.f_pos, home);
        foreach (var material in M_G_CaiLiao.All.Where(material => MissionGoods.Sources(material).Count > 1))
            Assert.InRange(Distance(MissionGoods.NearestSource(material)!), 0, 1.5f * MissionGoods.Sources(material).Min(Distance));
    }

    [Fact]
    public void No_city_prospers_beyond_a_thousand()
    {
        Home.f_fanrongdu = 998;
        Settle(Offer("驱逐异族")!, FieldMission.GreatSuccess);
        Assert.Equal(1000, Home.f_fanrongdu);
    }

    [Theory]
    [InlineData("奇袭敌营", "敌方的兵力减少了。", "敌方的兵力大幅减少了。"), InlineData("绝粮道", "敌方的士气下降了。", "敌方的士气大幅下降了。")]
    [InlineData("占领据点", "敌方的城防下降了。", "敌方的城防大幅下降了。"), InlineData("袭击敌将", "敌军将领受伤。", "敌军将领重伤脱离了战场。")]
    public void A_blow_in_a_siege_that_was_called_off_is_told_and_paid_all_the_same(string name, string success, string greatSuccess)
    {
        Declare(isAttack: true);
        var mission = Offer(name)!;
        M_S_Battle.All[0].Delete();
        Assert.Equal((success, mission.f_mission.f_gongxian_min), (Settle(mission, 1).Desc, Settle(mission, 1).TotalGongXian));
        Assert.Equal((greatSuccess, mission.f_mission.f_gongxian_max), (Settle(mission, 2).Desc, Settle(mission, 2).TotalGongXian));
    }

    static MissionDifficult DifficultyFor(M_S_MissionII mission, int skill, int watchfulness)
    {
        Player.f_r_wuyi = skill;
        foreach (var part in M_G_Attribute.Subs(MissionAttr.武艺)) ZhuJue.NengLi.Set(part.f_dbname, skill);
        ZhuJue.NengLi.f_nz_jingbei = watchfulness;
        return GameMissionII.GetMissionInfo(mission).difficult!.Value;
    }

    static void AssertDifficulties(M_S_MissionII mission, Action<int> become, int hopeless, int hard, int fair)
    {
        foreach (var (most, difficulty) in new[] { hopeless, hard, fair }.Zip(Enum.GetValues<MissionDifficult>()))
            foreach (var step in new[] { 0, 1 })
            {
                become(most + step);
                Assert.Equal((most, difficulty + step), (most, GameMissionII.GetMissionInfo(mission).difficult!.Value));
            }
    }

    static int Share(int gain, int income) => (int)Math.Round(100f * gain / income);

    static string Plain(string text) => System.Text.RegularExpressions.Regex.Replace(text, "<.*?>", "");

    /// <summary>Experience that sufficed has made better troops of some.</summary>
    static int Learned(M_S_BuQu unit) => (20000 - unit.f_qty) * unit.f_bingzhong.f_cost + unit.f_exp;
}
