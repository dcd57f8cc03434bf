namespace Fenggu.Game.Tests;

/// <summary>How a mission's outcome is shown, and what it brings the player nearer to.</summary>
public sealed class MissionResultTests : MissionSceneTest
{
    [Theory, InlineData(true), InlineData(false)]
    public void The_bonus_is_half_again_and_the_report_follows_even_when_it_fails(bool isSeen)
    {
        var mission = Take("剿灭山贼");
        mission.f_result = 1;
        Ads.ReturnInfo(Ads.Loaded);
        mission.MissionObject().Finish();
        User.Settle();
        AcceptOffer(isSeen);
        Assert.Equal(isSeen ? ("27", "+81") : ("0", "+54"), (Told("额外贡献"), Told("合计")));
        User.Click("汇报任务");
        Assert.IsType<D_TiJiaoRenWu>(GameDialogue._info);
        Assert.Equal(isSeen ? 81 : 54, ZhuJue.f_niangongxian);
    }

    [Fact]
    public void A_bonus_that_is_used_up_is_offered_no_more()
    {
        Ads.Counter(AdsType.任务贡献)!.f_max = 0;
        Run("剿灭山贼", FieldMission.Success);
        Assert.True(User.Sees("汇报任务") && !User.Sees("赏画吟诗"));
    }

    [Fact]
    public void A_success_shows_what_it_earned_and_is_reported()
    {
        Run("剿灭山贼", FieldMission.GreatSuccess, plus: 1);
        Assert.Equal(("72", "38", "+110"), (Told("基本贡献"), Told("额外贡献"), Told("合计")));
        Assert.True(User.Sees("剿灭山贼") && User.Sees("完成") && User.Sees("繁荣度和粮食增加了") && User.Sees("贡献再加55"));
        Assert.Equal(4, User.Find<Stars>().Lit);
        // No stray key throws the offered bonus away.
        User.Press(Key.Space);
        User.Click("不必了");
        Assert.IsType<D_TiJiaoRenWu>(GameDialogue._info);
    }

    [Fact]
    public void A_failure_earns_nothing_uses_up_a_run_and_is_not_reported()
    {
        var mission = Run("剿灭山贼", result: 0);
        Assert.Equal(("+0", false), (Told("合计"), User.Sees("汇报任务")));
        Assert.True(User.Sees("失败") && User.Sees("点击任意处继续"));
        User.Press(Key.Space);
        Assert.Equal((null, null, 2), (GameDialogue.Running, GameMissionII.Taken, mission.f_times));
        Assert.Contains(mission, MissionOffice.Offers);
        Assert.True(mission.f_map_point is { IsDeleted: false, f_ishide: true });
    }

    [Fact]
    public void A_stratagem_reports_no_mission_that_happens_to_be_done()
    {
        Take("剿灭山贼").f_isfinish = true;
        GameResult.ShowMissionResult(new("修城") { state = MissionState.完成, resultType = MissionResultType.献策 });
        User.Settle();
        Assert.False(User.Sees("汇报任务"));
        Assert.True(User.Sees("赏画吟诗"));
    }

    [Fact]
    public void The_days_of_a_mission_are_those_that_its_quiz_left_it()
    {
        var mission = Take("剿灭山贼");
        mission.f_days += 6;
        mission.f_result = FieldMission.Success;
        mission.MissionObject().Finish();
        User.Settle();
        Assert.Equal((36, 82), (Option.f_day, ZhuJue.f_tili));
    }

    [Theory]
    [InlineData(100, "460", null, "100 / 560"), InlineData(560, "已达成", "250", "560 / 810"), InlineData(810, "已达成", "已达成", "810 / 810")]
    public void Who_has_met_the_years_target_sees_how_far_his_merit_is(int earned, string target, string? merit, string bar)
    {
        ZhuJue.f_niangongxian = earned;
        GameResult.ShowMissionResult(new("巡城"));
        User.Settle();
        Assert.Equal((target, merit), (Told("距目标"), User.Sees("距立功") ? Told("距立功") : null));
        Assert.Equal((true, "360 天"), (User.Sees(bar), Told("今年剩余")));
    }

    [Fact]
    public void A_ruler_sees_how_far_his_next_rank_is()
    {
        Coup.TakeThrone(ZhuJue.I);
        var rank = M_G_JunZhuLevel.Of(Option.I.f_junzhu_lv);
        Option.I.f_junzhu_exp = rank.f_exp - 17;
        GameResult.ShowMissionResult(new("修城") { resultType = MissionResultType.献策 });
        User.Settle();
        Assert.Equal(("17", false), (Told("距晋爵"), User.Sees("距目标")));
        User.Press(Key.Escape);
        GameResult.ShowMissionResult(new("许昌攻略战") { resultType = MissionResultType.其他 });
        User.Settle();
        Assert.True(User.Sees("战功不计在内") && !User.Sees("距晋爵"));
        User.Press(Key.Escape);
        Option.I.f_junzhu_lv = M_G_JunZhuLevel.All.Single(level => level.f_is_max).f_lv;
        GameResult.ShowMissionResult(new("修城") { resultType = MissionResultType.献策 });
        User.Settle();
        Assert.Equal("已满级", Told("距晋爵"));
    }

    [Fact]
    public void A_rating_that_rose_is_told()
    {
        GameResult.ShowMissionResult(new("巡城") { NengLiUp = MissionAttr.武艺, SkillGongXian = 7 });
        User.Settle();
        Assert.True(User.Sees($"{ZhuJue.I.FullName()}的武艺提升了"));
        Assert.Equal("7", Told("技能贡献"));
    }

    [Fact]
    public void The_chronicle_remembers_a_mission_and_praises_a_perfect_one()
    {
        Run("剿灭山贼", FieldMission.Success);
        Assert.Contains("顺利完成了势力任务", M_S_Life.All[^1].f_desc);
        Assert.Contains("获得了54贡献", M_S_Life.All[^1].f_desc);
        Run("抓拿要犯", FieldMission.GreatSuccess, plus: 1);
        Assert.Contains("完美地完成了势力任务", M_S_Life.All[^1].f_desc);
        Assert.Contains("获得了80贡献", M_S_Life.All[^1].f_desc);
        Run("剿灭山贼", result: 0);
        Assert.Equal(2, M_S_ChengJiu.All.Where(row => row.f_type == $"{ChengJiu.任务}").Max(row => row.f_currentvalue));
    }

    M_S_MissionII Run(string name, int result, int plus = 0)
    {
        var mission = Take(name);
        mission.f_result = result;
        mission.f_plus = plus;
        mission.MissionObject().Finish();
        User.Settle();
        return mission;
    }
}
