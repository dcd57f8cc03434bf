namespace Fenggu.Game.Tests;

public class ResultTests : KitTest
{
    [Fact]
    public void Lines_rise_fade_and_go_after_180_steps()
    {
        GameResult.Say("旧");
        User.Advance(1);
        GameResult.Say("甲", ResultType.GOOD);
        GameResult.Append("乙", ResultType.BAD);
        Assert.Equal([("甲", "#23E429"), ("乙", "#FF3441")], User.All<Text>().Select(line => (line.Value, line.Color.Hex)));

        var panel = User.Find<FloatingLines>();
        User.Advance(131 * Stage.FixedStep);
        Assert.Equal((20f, 0.5f), (MathF.Round(panel.Position.Y), panel.Opacity));
        User.Advance(50 * Stage.FixedStep);
        Assert.Empty(User.Texts());
    }

    [Fact]
    public void Old_lines_make_way_where_the_screen_has_no_room_for_more()
    {
        GameResult.Begin(hold: true);
        for (var line = 1; line <= 40; line++) GameResult.Say($"第{line}行");
        User.Advance(10 * Stage.FixedStep);
        Assert.Empty(Inspection.Flaws(Stage.Current));
        Assert.Equal("第40行", User.Texts()[^1]);
    }

    [Fact]
    public void A_few_short_lines_leave_the_title_of_a_window_in_sight()
    {
        GameResult.Say("体力-4");
        foreach (var gain in new[] { "资金+50", "获得了「兽皮」×1" }) GameResult.Append(gain, ResultType.GOOD);
        User.Advance(0.5f);
        Assert.InRange(User.Find<FloatingLines>().Bounds.Bottom, 1, MainUI.BarHeight);
    }

    [Fact]
    public void A_held_panel_gathers_lines_until_its_life_ends()
    {
        GameResult.Begin(hold: true);
        GameResult.Append("甲", ResultType.NORMAL);
        User.Advance(3);
        GameResult.Say("乙");
        Assert.Equal(["甲", "乙"], User.Texts());
        User.Advance(0.7f);
        GameResult.Say("丙");
        Assert.Equal(["丙"], User.Texts());
    }

    [Fact]
    public void The_year_banner_is_gone_when_its_continuation_runs()
    {
        GameResult.NextSeason(191, JiJie.春, () => Trace.Add($"{User.Sees("191")}"));
        User.Advance(1.2f);
        Assert.True(User.Sees("191年 春") && Trace.Count == 0);
        User.Advance(5);
        Assert.Equal(["False"], Trace);
    }

    [Fact]
    public void A_bar_blocks_input_and_one_started_by_its_continuation_is_seen()
    {
        GameWindow.ShowPanDuanWindow();
        GameResult.ShowProgress("甲", () => GameResult.ShowProgress("乙", Note("done")));
        User.Advance(1.5f);
        Assert.True(User.Sees("乙") && !User.Sees("甲"));
        Assert.Empty(User.Clickables());
        User.Advance(2);
        Assert.Equal(["done"], Trace);
    }

    [Theory, InlineData("bar"), InlineData("steps"), InlineData("year"), InlineData("scroll"), InlineData("mission"), InlineData("event")]
    public void A_failing_continuation_leaves_no_cover(string kind)
    {
        Action fail = () => throw new InvalidOperationException();
        GameWindow.ShowPanDuanWindow();
        if (kind == "bar") GameResult.ShowProgress("甲", fail);
        if (kind == "year") GameResult.NextSeason(191, JiJie.春, fail);
        if (kind == "scroll") GameResult.ShowResult("甲", "乙", fail);
        if (kind == "mission") GameResult.ShowMissionResult(new("甲"), fail);
        if (kind == "event") GameResult.ShowLiShiResult(["甲"], fail);
        if (kind == "steps")
        {
            GameResult.StartProgress("甲");
            GameResult.AddProgress(0.5f, fail);
        }
        User.Press(Key.Space);
        User.Advance(2);
        Assert.Single(TakeErrors());
        User.Click("是");
    }

    [Fact]
    public void A_second_scroll_loses_no_continuation()
    {
        GameResult.ShowResult("甲", "", Note("甲"));
        GameResult.ShowResult("乙", "");
        GameResult.ShowResult("丙", "", Note("丙"));
        User.Press(Key.Escape);
        User.Click("关闭");
        Assert.Equal(["丙", "甲"], Trace);
        Assert.Empty(User.Texts());
    }

    [Fact]
    public void Without_a_stage_continuations_run_at_once()
    {
        Stage.Reset();
        GameResult.ShowProgress("", Note("bar"));
        GameResult.AddProgress(1, Note("step"));
        GameResult.NextSeason(191, JiJie.春, Note("year"));
        GameResult.ShowResult("", "", Note("scroll"));
        GameResult.ShowMissionResult(new(""), Note("mission"));
        GameResult.ShowLiShiResult([], Note("event"));
        Assert.Equal(["bar", "step", "year", "scroll", "mission", "event"], Trace);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_mission_result_leaves_out_empty_sources_and_ends_in_its_continuation_or_the_illness(bool continues)
    {
        ZhuJue.I.f_isshengbing = true;
        Option.I.f_tili_alter = true;
        GameResult.ShowMissionResult(new("巡城") { WanChengGongXian = 5, TotalGongXian = 35 }, continues ? Note("on") : null);
        User.Settle();
        Assert.Equal((true, true, false), (User.Sees("+35"), User.Sees("完成贡献"), User.Sees("技能贡献")));

        User.Press(Key.Escape);
        Assert.Equal((continues, !continues), (Trace.Count == 1, GameDialogue.Running != null));
    }
}
