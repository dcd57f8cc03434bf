namespace Fenggu.Tools.Tests;

public sealed class QuizScriptTests : QuizTest
{
    [Theory]
    [InlineData("- 甲 | 能力判定 警被 单人 70 2\n  +1 好\n  +0 坏", "did you mean 「警备」")]
    [InlineData("- 甲 | 单挑 zhujue 贼首 70\n  +1 好", "two pages")]
    [InlineData("- 甲 | 单挑 zhujue 关羽 70\n  +1 好\n  +0 坏", "「关羽」 unknown")]
    [InlineData("- 甲\n  +1 {duishou}来了", "「duishou」 is not set")]
    [InlineData("- 甲 | 宝物", "「baowu」 is not set")]
    [InlineData("- 甲\n  -> 头", "circle")]
    [InlineData("- 甲\n  +1 好\n   - 丙 | 单挑队友", "no answer at all")]
    [InlineData("- 甲 | 资金 很多", "needs the parameters")]
    [InlineData("- 甲\n  +1 好 | 显示结果 1 0", "belongs to an ending")]
    [InlineData("- 甲\n  +90 好", "beyond 100")]
    [InlineData("- 甲\n  +1 天色已经很晚了。天色已经很晚了。", "stands already")]
    public void A_fault_of_a_script_is_named(string answer, string fault)
    {
        var build = Compile(answer);
        new CheckQuizChains().Check(build);
        new CheckQuizzes().Check(build);
        Assert.Contains(build.Errors, error => error.Text.Contains(fault));
    }

    [Theory]
    [InlineData("主角体力 -50", "体力-30"), InlineData("资金 -2000", "资金-1000"), InlineData("资金比例 0.1", "资金-100")]
    [InlineData("任务时间 -10", "任务天数-3"), InlineData("减少部曲 0.5", "失去了4名士兵"), InlineData("资源 黄金 2", "获得了「黄金」×2")]
    public void An_effect_takes_no_more_than_there_is_and_says_so(string effect, string line)
    {
        var player = QuickLife.Start();
        player.f_tili = 30;
        player.f_gold = 1000;
        M_S_BuQu.Create(player, QA_Common.TroopsOf(1)[0], 9);
        Compile($"- 甲 | {effect}");
        var chain = new QA_Common(M_S_MissionII.NewEntity(mission => mission.f_days = 4), Step(0));
        chain.OtherDeal(Step(1));
        QuizNotes.Tell();
        Assert.Equal(line, Assert.Single(GameResult.Lines).Text);
    }

    [Theory, InlineData(50, -20, 30), InlineData(90, 20, 100)]
    public void Stamina_changes_by_the_figure_that_the_player_is_told(int before, int change, int after)
    {
        var player = QuickLife.Start();
        player.f_tili = before;
        Compile($"- 甲 | 主角体力 {change}");
        new QA_Common(M_S_MissionII.NewEntity(), Step(0)).OtherDeal(Step(1));
        Assert.Equal(after, player.f_tili);
    }

    [Theory, InlineData("单人", 75), InlineData("队伍最大", 100), InlineData("队伍平均", 78)]
    public void Companions_help_by_a_fifth_by_the_best_or_by_the_mean(string mode, int chance)
    {
        var player = QuickLife.Start();
        var companion = M_S_WuJiang.Require("关羽");
        foreach (var item in M_S_BaoWu.All.ToList()) item.DeleteWithDetail();
        ZhuJue.NengLi.f_nz_jingbei = 55;
        companion.NengLiRow()!.f_nz_jingbei = 100;
        Compile($"- 甲 | 能力判定 警备 {mode} 100 2\n  +5 中\n  +0 下");
        Assert.Equal(chance, new CoinCheck(Step(1), [companion]).Chance);
    }

    [Theory]
    [InlineData(49, 2), InlineData(50, 3), InlineData(69, 3), InlineData(70, 4)]
    [InlineData(84, 4), InlineData(85, 5), InlineData(99, 5), InlineData(100, 6)]
    public void The_rating_decides_how_many_coins_are_thrown(int rating, int coins) => Assert.Equal(coins, CoinCheck.GetNengLiCoin(rating));

    [Fact]
    public void A_throw_with_two_outcomes_knows_no_great_success()
    {
        QuickLife.Start();
        Compile("- 甲 | 能力判定 警备 单人 80 2\n  +5 中\n  +0 下");
        var coins = new CoinCheck(Step(1), []).Throw();
        Assert.Equal((2, 0), (coins.successQty, coins.bigSuccessQty));
    }

    [Fact]
    public void The_ability_sets_the_chance_and_its_rating_the_coins()
    {
        var player = QuickLife.Start();
        foreach (var item in player.Items()) item.DeleteWithDetail();
        player.f_r_neizheng = 72;
        ZhuJue.NengLi.f_nz_jingbei = 60;
        Compile("- 甲 | 能力判定 警备 单人 80 2 4\n  +9 上\n  +5 中\n  +0 下");
        var check = new CoinCheck(Step(1), []);
        Assert.Equal((75, 4, 9), (check.Chance, check.Coins, Step(1).f_progress));
        Assert.Equal([2, 2, 1, 1, 0], Enumerable.Range(0, 5).Select(check.Outcome));
        Assert.Equal(0.949, check.SuccessOdds, 3);
        var coins = check.Throw();
        Assert.Equal((MissionAttr.内政, "警备", 75, 4), (coins.attr, coins.attrName, coins.onePrecent, coins.results.Count));
        Assert.Equal((2, 4), (coins.successQty, coins.bigSuccessQty));
        // A companion as skilled as he is adds a fifth.
        Assert.Equal(90, new CoinCheck(Step(1), [player]).Chance);
    }
}
