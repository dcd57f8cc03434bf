namespace Fenggu.Tools.Tests;

/// <summary>A chain as its player meets it: what he is offered, what that costs and where it leads.</summary>
public sealed class QuizPlayTests : QuizTest
{
    const string Duel = "单挑", Debate = "舌战";

    readonly M_S_WuJiang player;
    readonly M_S_MissionII mission;
    readonly MissionIIPlus.QA page = new() { max = 3 };

    public QuizPlayTests()
    {
        player = QuickLife.Start();
        var template = M_G_MissionII.Require(Mission);
        mission = MissionIIPlus.GetInstance(template)!.Create(template)!;
        Mansion.Facility("练武场").f_params_int = [200];
    }

    [Theory]
    [InlineData("资金 50", "资金+50", true, 50), InlineData("资金 -50", "资金-50", false, -50)]
    [InlineData("主角体力 5", "体力+5", true, 5), InlineData("主角体力 -5", "体力-5", false, -5)]
    [InlineData("命数 2", "你的命数提高了", true, 2), InlineData("命数 -2", "你的命数降低了", false, -2)]
    [InlineData("体魄 2", "你的体魄提升了", true, 2), InlineData("体魄 -2", "你的体魄下降了", false, -2)]
    [InlineData("部曲士气 5", "部曲士气上升了", true, 5), InlineData("部曲士气 -5", "部曲士气下降了", false, -5)]
    [InlineData("任务时间 3", "任务天数+3", false, 3), InlineData("任务时间 -3", "任务天数-3", true, -3)]
    [InlineData("资源 黄金 2", "获得了「黄金」×2", true, 2), InlineData("资源 黄金 -2", "失去了「黄金」×2", false, -2)]
    [InlineData("随机兵种 1 | 增加部曲 50", "获得了50名「", true, 50), InlineData("随机宝物 凡品 佩刀 | 宝物", "获得了「", true, 1)]
    public void What_an_effect_changes_is_told_as_the_gain_or_the_loss_that_it_is(string effect, string line, bool isGood, int change)
    {
        player.f_tili = 50;
        player.f_shiqi = 50;
        player.f_gold = 500;
        Option.I.f_mingshu = 50;
        Option.I.f_tipo = 50;
        CangKu.AddCaiLiao("黄金", 10);
        Compile($"- 甲 | {effect}");
        int Sum() => player.f_tili + player.f_shiqi + player.f_gold + Option.I.f_mingshu + Option.I.f_tipo + mission.f_days
            + CangKu.GetCaiLiaoQty("黄金") + player.GetBuQus().GetTotalBingLi() + player.Items().Count;

        var before = Sum();
        Play().Answer(page.a[0], page);
        QuizNotes.Tell();
        var told = GameResult.Lines[0];
        Assert.StartsWith(line, told.Text);
        Assert.Equal((isGood ? ResultType.GOOD : ResultType.BAD, change), (told.Type, Sum() - before));
    }

    [Theory, InlineData("资源 黄金 -2"), InlineData("减少部曲 0.5")]
    public void Who_has_nothing_to_lose_is_told_of_no_loss(string effect)
    {
        player.GetBuQus().ForEach(unit => unit.Delete());
        Compile($"- 甲 | {effect}");
        Play().Answer(page.a[0], page);
        QuizNotes.Tell();
        Assert.Empty(GameResult.Lines);
    }

    [Theory, InlineData("单挑武将", "关羽"), InlineData("舌战武将", "张飞"), InlineData("战斗武将", "刘备")]
    public void The_enemy_general_who_comes_nearest_in_that_art_opposes_him(string preparation, string opponent)
    {
        var generals = new[] { "刘备", "关羽", "张飞" }.Select(M_S_WuJiang.Require).ToList();
        var arts = new[] { MissionAttr.军事, MissionAttr.武艺, MissionAttr.文才 };
        foreach (var (general, best) in generals.Zip(arts))
            foreach (var art in arts) general.Set(art.RatingColumn(), art == best ? 72 : 95);
        M_S_Battle.NewEntity(siege =>
        {
            siege.f_attack_city = ZhuJue.City;
            siege.f_defence_city = M_S_City.FindEntity(city => city.f_shili != player.f_shili);
            siege.f_defen_wujiang = generals;
        });
        Compile($"- {{duishou}}来了 | {preparation} 70 | 单挑 zhujue duishou 70\n  +1 胜\n  +0 负");
        var chain = Play();
        Assert.Equal($"{opponent}来了", page.a[0].label);
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        chain.Answer(page.a[0], page);
        chain.Fight(chain.BackAction);
        Assert.Equal(opponent, DanTiaoManager.EnemyWuJiang!.f_name);
    }

    [Fact]
    public void Nobody_joins_troops_that_are_full()
    {
        Compile("- 甲 | 随机兵种 1 | 增加部曲 50");
        player.Enlist(QA_Common.TroopsOf(1)[0], 180);
        Play().Answer(page.a[0], page);
        Play().Answer(page.a[0], page);
        QuizNotes.Tell();
        Assert.Equal(["获得了20名", "部曲编制已满"], GameResult.Lines.Select(line => line.Text[..6]));
        Assert.Equal(0, WuGuanManager.BuQuShengYuRenShu());
    }

    [Theory]
    [InlineData("单挑 zhujue 贼首 70", "单挑 · 对手武艺70", "武艺"), InlineData("舌战 zhujue 乡绅 66", "舌战 · 对手文才66", "文才")]
    [InlineData("战斗 贼首 贼徒 60 2 500", "战斗 · 敌军900", "军事"), InlineData("能力判定 警备 单人 80 2", "警备 · 胜算84%", "警备")]
    [InlineData("性格判定 仁慈", "仁慈"), InlineData("性格判定 谨慎", "谨慎 · 有违本性")]
    [InlineData("任务时间 6", "天数+6"), InlineData("资金 -50", "资金-50"), InlineData("资金比例 0.05", "资金-5%"), InlineData("减少部曲 0.05", "部曲-5%")]
    [InlineData("主角体力 -4", "体力-4"), InlineData("部曲士气 -5", "士气-5"), InlineData("资源 木材 -40", "木材-40"), InlineData("命数 -2", "命数-2")]
    [InlineData("资金 50", ""), InlineData("任务时间 -3", "")]
    public void An_answer_tells_what_it_tests_costs_for_certain_and_brings_at_most(string clause, string hint, string? coin = null)
    {
        player.f_xingges = ["鲁莽"];
        player.f_r_neizheng = 60;
        ZhuJue.NengLi.f_nz_jingbei = 60;
        foreach (var item in player.Items()) item.DeleteWithDetail();
        Compile($"- 甲 | {clause}\n  +1 好\n  +0 坏");
        Play();
        Assert.Equal((hint, 1), (System.Text.RegularExpressions.Regex.Replace(page.a[0].hint, "<.*?>", ""), page.a[0].progress));
        Assert.Equal(coin == null ? null : $"Texture/Mission/{coin}", page.a[0].icon);
    }

    [Theory]
    [InlineData(Duel, 50, 40, "我来"), InlineData(Duel, 51, 40, "请关羽来"), InlineData(Duel, 70, 80, "请张飞来")]
    [InlineData(Debate, 50, 40, "我来"), InlineData(Debate, 51, 40, "请关羽来"), InlineData(Debate, 70, 80, "请张飞来")]
    public void The_best_companion_steps_in_for_a_player_who_does_not_outclass_him(string fight, int guanYu, int zhangFei, string offer)
    {
        WriteFight(fight);
        var art = fight == Duel ? MissionAttr.武艺 : MissionAttr.文才;
        var companions = Party();
        foreach (var (person, rating) in companions.Prepend(player).Zip([60, guanYu, zhangFei]))
        {
            foreach (var other in Enum.GetValues<MissionAttr>()) person.Set(other.RatingColumn(), 1);
            person.Set(art.RatingColumn(), rating);
        }
        mission.f_duiyous = companions;
        Play();
        Assert.Equal([offer, "乙"], page.a.Select(answer => answer.label));
    }

    [Theory]
    [InlineData(Duel, FightResult.Win, false, "你胜了", 8), InlineData(Duel, FightResult.Lost, false, "你负了", 3)]
    [InlineData(Debate, FightResult.Win, true, "关羽胜了", 8), InlineData(Debate, FightResult.Lost, true, "关羽负了", 3)]
    public void A_fight_tires_who_fought_it_and_the_story_goes_on_by_its_end(
        string fight, FightResult result, bool sends, string outcome, int progress)
    {
        WriteFight(fight);
        var companions = Party();
        foreach (var art in new[] { MissionAttr.武艺, MissionAttr.文才 }) companions[0].Set(art.RatingColumn(), 100);
        var champion = sends ? companions[0] : player;
        mission.f_duiyous = sends ? companions[..1] : [];
        companions[0].f_tili = 100;
        player.f_tili = 100;
        M_S_WuJiang.Require("贼首").f_tili = 40;
        using var _ = SideTrip.StandIn(_ => result);
        var chain = Play();
        chain.Answer(page.a[0], page);
        Assert.False(page.qawindow);
        chain.Fight(chain.BackAction);
        chain.GetQA(page);
        Assert.Equal((outcome, progress), (page.q, mission.f_progress));
        Assert.InRange(champion.f_tili, 50, 99);
        Assert.Equal(100, (sends ? player : companions[0]).f_tili);
        var opponent = fight == Duel ? DanTiaoManager.EnemyWuJiang! : SheZhanManager.EnemyWuJiang!;
        Assert.Equal(("贼首", 70, 100), (opponent.f_name, opponent.Rating(fight == Duel ? MissionAttr.武艺 : MissionAttr.文才), opponent.f_tili));
    }

    [Theory, InlineData("鲁莽", true), InlineData("谨慎", false)]
    public void Who_acts_against_his_nature_loses_fate(string nature, bool loses)
    {
        player.f_xingges = [nature];
        Option.I.f_mingshu = 50;
        Compile("- 甲 | 性格判定 谨慎\n  +5 好");
        Play().Answer(page.a[0], page);
        QuizNotes.Tell();
        Assert.InRange(Option.I.f_mingshu, loses ? 45 : 50, loses ? 47 : 50);
        Assert.Equal(loses, GameResult.Lines.Any(line => line.Text == "你的命数降低了"));
        Assert.Equal("好", page.q);
    }

    [Theory, InlineData("试", true), InlineData("军事演练普通", false)]
    public void A_battle_costs_soldiers_and_a_drill_none(string scene, bool costs)
    {
        Compile("- 甲 | 战斗 贼首 贼徒 60 1 500\n  +8 胜\n  +3 负");
        foreach (var step in Step(0).Chain()) step.f_eventname = scene;
        var unit = M_S_BuQu.Create(player, QA_Common.TroopsOf(1)[0], 200);
        using var _ = SideTrip.StandIn(_ =>
        {
            M_S_Army.ForEachEntity(army => army.f_dead = 100);
            return FightResult.Lost;
        });
        var chain = Play();
        chain.Answer(page.a[0], page);
        chain.Fight(chain.BackAction);
        Assert.Equal((costs, 3), (unit.f_qty < 200, mission.f_progress));
    }

    [Theory, InlineData(1, "好", 5), InlineData(100000, "坏", 0)]
    public void Coins_lead_to_the_page_that_they_earned_and_are_shown_on_no_other(int difficulty, string outcome, int progress)
    {
        Compile($"- 甲 | 能力判定 警备 单人 {difficulty} 1\n  +5 好\n  +0 坏");
        var chain = Play();
        chain.Answer(page.a[0], page);
        Assert.Equal((outcome, progress, true), (page.q, mission.f_progress, page.judgeInfo != null));
        chain.Answer(page.a[0], page);
        Assert.Null(page.judgeInfo);
    }

    [Theory, InlineData("命数 -20", 0, 90, 50), InlineData("体魄 20", 10, 100, 50), InlineData("部曲士气 -60", 10, 90, 0)]
    public void Fate_physique_and_morale_keep_within_their_bounds(string effect, int fate, int physique, int morale)
    {
        Option.I.f_mingshu = 10;
        Option.I.f_tipo = 90;
        player.f_shiqi = 50;
        Compile($"- 甲 | {effect}");
        Play().Answer(page.a[0], page);
        Assert.Equal((fate, physique, morale), (Option.I.f_mingshu, Option.I.f_tipo, player.f_shiqi));
    }

    [Theory, InlineData("随机兵种 1 | 增加部曲 50", "bingzhong"), InlineData("随机宝物 凡品 佩刀 | 宝物", "baowu")]
    public void What_an_answer_names_is_what_he_gets(string clauses, string variable)
    {
        Compile($"- {{{variable}}} | {clauses}");
        var chain = Play();
        var named = page.a[0].label;
        chain.Answer(page.a[0], page);
        QuizNotes.Tell();
        Assert.Contains($"「{named}」", GameResult.Lines[0].Text);
    }

    [Fact]
    public void A_battle_has_the_armies_that_the_answer_promised_and_companions_who_lead_troops()
    {
        Compile("- 甲 | 战斗 贼首 贼徒 野水战 60 2 500 80\n  +8 胜\n  +3 负");
        mission.f_duiyous = Party();
        mission.f_duiyous[0].GetBuQus().ForEach(unit => unit.Delete());
        List<(string?, int, int)> foes = [];
        List<M_S_WuJiang?> friends = [];
        using var _ = SideTrip.StandIn(_ =>
        {
            foreach (var army in M_S_Army.All)
                if (army.f_armytype == ArmyType.敌军) foes.Add((army.f_wujiang1?.f_name, army.f_binngli, army.f_shiqi));
                else friends.Add(army.f_wujiang1);
            return FightResult.Win;
        });
        var chain = Play();
        chain.Answer(page.a[0], page);
        chain.Fight(chain.BackAction);
        Assert.Equal([("贼首", 500, 80), ("贼徒", 400, 80)], foes);
        Assert.Equal([player, mission.f_duiyous[1]], friends);
        Assert.Equal(["野水战"], mission.f_map_point!.f_param);
        Assert.Equal(15, BattleManager._MaxRound);
        Assert.Empty(M_S_Army.All);
    }

    [Theory, InlineData(2, 3, false), InlineData(3, 3, true)]
    public void A_scene_is_followed_by_the_next_stage_and_the_last_by_the_ending(int stage, int shown, bool isEnding)
    {
        Compile("- 甲");
        mission.f_currentround = stage;
        Play().Answer(page.a[0], page);
        Assert.Equal((shown, isEnding), (page.index, page.isEnding));
        Assert.NotEqual("试", page.eventname);
    }

    [Fact]
    public void What_a_page_brings_is_credited_and_the_last_one_decides_the_mission()
    {
        Compile("- 甲\n  +9 好 | @贼首 | 威望 5 | 名声 3 | 显示结果 2 1");
        var before = (player.f_weiwang, player.f_mingsheng);
        var chain = Play();
        chain.Answer(page.a[0], page);
        Assert.Equal("贼首", page.face?.f_name);
        Assert.Equal((9, before.f_weiwang + 5, before.f_mingsheng + 3), (page.progress, player.f_weiwang, player.f_mingsheng));
        chain.Answer(page.a[0], page);
        Assert.Equal((true, false, 2, 1), (page.showResult, page.qawindow, mission.f_result, mission.f_plus));
    }

    static void WriteFight(string fight) => Compile(
        $"- 我来 | {fight}自己 | {fight} zhujue 贼首 70\n  +8 {{{Fighter(fight)}}}胜了 | 标记 胜\n  +3 {{{Fighter(fight)}}}负了 | 标记 负\n"
        + $" - 请{{duiyou1}}来 | {fight}队友 | {fight} duiyou1 贼首 70\n  -> 胜\n  -> 负");

    static string Fighter(string fight) => fight == Duel ? QuizKeys.Duellist : QuizKeys.Debater;

    static List<M_S_WuJiang> Party() => [M_S_WuJiang.Require("关羽"), M_S_WuJiang.Require("张飞")];

    QA_Common Play()
    {
        var chain = new QA_Common(mission, Step(0));
        chain.GetQA(page);
        return chain;
    }
}
