namespace Fenggu.Game.Tests;

/// <summary>The windows between the year's board and a mission's first question.</summary>
public sealed class MissionWindowTests : MissionSceneTest
{
    public MissionWindowTests() => Option.I.f_day = 100;

    [Fact]
    public void The_board_tells_what_a_mission_takes_and_gives()
    {
        var rising = Offer("镇压叛乱");
        Offer("剿灭山贼").f_times = 1;
        GameWindow.ShowLingQuMissionWindow();
        User.Settle();
        bool ShowsHall() => User.All<Picture>().Any(picture => picture.Path == "Texture/Background/Court");
        Assert.True(User.Sees("势力任务") && User.Sees("请选择想要完成的任务。") && ShowsHall());
        User.Click("镇压叛乱【2/2】");
        Assert.False(ShowsHall());
        Assert.StartsWith($"{MissionDifficult.勉为其难}", Told("难度"));
        Assert.Equal("贡献 210～630　资金 450　书籍一卷", Told("报酬"));
        Assert.Equal("44天（今年剩余 260 天）", Told("耗时"));
        Assert.Equal($"{DaysTo(rising.f_map_point!)}天", Told("路程"));
        Assert.Equal(("2人", "6人（每人一年只助一回）"), (Told("必要武将"), Told("可同行")));
        Assert.True(User.Sees("【次数：2/2】") && User.Sees("倚重部曲、军事") && User.Sees("要接受这个任务吗？"));

        User.Click("中级");
        User.Click("剿灭山贼【1/3】");
        Assert.True(User.Sees("【次数：1/3】"));
        Assert.Equal(("1人", false, false), (Told("协力武将"), User.Sees("必要武将"), User.Sees("镇压叛乱")));
        User.Click("下级");
        Assert.True(User.Sees("此等差事，眼下没有"));
        User.Click("返回");
        Assert.False(User.Sees("势力任务"));
    }

    [Fact]
    public void Goods_that_are_asked_for_are_shown_with_what_there_is_of_them()
    {
        var mission = Offer("筹集");
        GameWindow.ShowLingQuMissionWindow();
        User.Settle();
        User.Click($"{mission.f_showname}【1/1】");
        Assert.Equal(("—（今年剩余 260 天）", "—", "300份"), (Told("耗时"), Told("路程"), Told("现有")));
        Assert.Contains($"筹集{mission.Material()!.f_showname}", User.Texts());
        Assert.True(User.Sees($"筹集5份{mission.Material()!.f_showname}。"));
        Assert.Contains(User.All<Picture>(), picture => picture.Path == mission.Material()!.IconSprite());
    }

    [Fact]
    public void Taking_a_mission_costs_a_token_and_puts_the_board_away()
    {
        var mission = Offer("剿灭山贼");
        GameWindow.ShowLingQuMissionWindow();
        User.Settle();
        User.Click("剿灭山贼【3/3】");
        User.Click("领取");
        Assert.False(MissionOffice.Take(Offer("训练")));
        Assert.Equal((mission, 2), (GameMissionII.Taken, Option.I.f_zhengling));
        Assert.True(WasTold("领取了任务「剿灭山贼」"));
        Assert.False(User.Sees("势力任务"));
        LoadSave();
        Assert.Equal(("剿灭山贼", 2), (GameMissionII.Taken?.f_showname, Option.I.f_zhengling));
    }

    [Theory]
    [InlineData(0, true, 6, "你今年的政令已经用完了。"), InlineData(1, false, 6, "你尚未配备部曲"), InlineData(1, true, 1, "你的同僚或下属不足")]
    [InlineData(1, true, 2, null)]
    public void Who_lacks_tokens_troops_or_colleagues_is_told_and_gets_no_mission(
        int tokens, bool hasTroops, int colleagues, string? objection)
    {
        Option.I.f_zhengling = tokens;
        if (!hasTroops) ZhuJue.I.GetBuQus().ForEach(unit => unit.Delete());
        foreach (var colleague in MissionCompanions.Available().Skip(colleagues)) colleague.f_helptimes = 0;
        Offer("镇压叛乱");
        GameWindow.ShowLingQuMissionWindow();
        User.Settle();
        User.Click("镇压叛乱【2/2】");
        Assert.Equal(objection == null, User.Clickables().Exists(button => button.Caption == "领取"));
        Assert.True(User.Sees(objection ?? "要接受这个任务吗？"));
    }

    [Theory, InlineData(GuanJie.八品, "中级未解锁", "「七品官」后解锁"), InlineData(GuanJie.六品, "上级未解锁", "「四品官」后解锁")]
    public void A_level_beyond_his_grade_is_locked_and_says_when_it_opens(GuanJie grade, string tab, string hint)
    {
        ZhuJue.I.f_guanjie = grade;
        Offer("训练");
        GameWindow.ShowLingQuMissionWindow();
        User.Settle();
        User.Click(tab);
        Assert.True(WasTold(hint));
        Assert.True(User.Sees("训练【2/2】"));
    }

    [Theory, InlineData(0), InlineData(3), InlineData(6)]
    public void As_many_tokens_are_lit_as_he_holds(int tokens)
    {
        Option.I.f_zhengling = tokens;
        GameWindow.ShowLingQuMissionWindow();
        User.Settle();
        Assert.Equal((tokens, Math.Max(5, tokens)), (User.All<Seal>().Count(seal => seal.Opacity == 1), User.All<Seal>().Count()));
        Assert.Equal(tokens < 5, User.Sees("增领"));
    }

    [Fact]
    public void The_board_has_room_for_a_merit_won_early_in_the_year()
    {
        Option.I.f_day = 4;
        ZhuJue.f_niangongxian = 2000;
        GameWindow.ShowLingQuMissionWindow();
        User.Settle();
        Assert.Empty(Inspection.Flaws(User.Stage));
    }

    [Fact]
    public void The_board_tells_how_far_the_next_merit_is()
    {
        ZhuJue.f_niangongxian = M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_ligong - 17;
        GameWindow.ShowLingQuMissionWindow();
        User.Settle();
        Assert.Contains("17", User.Texts());
    }

    [Theory, InlineData("筹集", "巡城可得"), InlineData("锻造", "冶兵坊打造")]
    public void The_board_tells_where_the_goods_of_a_mission_come_from(string name, string origin)
    {
        GameWindow.ShowLingQuMissionWindow().ShowMissionDetails(Offer(name));
        Assert.True(User.Sees(origin));
    }

    [Fact]
    public void A_picture_and_a_poem_earn_another_token_which_the_board_shows_at_once()
    {
        Option.I.f_zhengling = 0;
        Offer("训练");
        Ads.ReturnInfo(Ads.Loaded);
        GameWindow.ShowLingQuMissionWindow();
        User.Settle();
        User.Click("训练【2/2】");
        User.Click("增领");
        AcceptOffer(isSeen: true);
        Assert.True(WasTold("获得了1个政令"));
        Assert.Contains(User.Clickables(), button => button.Caption == "领取");
    }

    [Fact]
    public void The_preview_of_its_place_tells_what_a_mission_takes()
    {
        var point = Offer("镇压叛乱").f_map_point!;
        CamaraManager.ShowMap();
        CamaraManager.ShowMapPoint(point);
        User.Settle();
        Assert.True(User.Sees("镇压叛乱"));
        Assert.Equal(("44天（今年剩余 260 天）", "2人", "贡献 210～630　资金 450　书籍一卷"), (Told("耗时"), Told("同行"), Told("报酬")));
    }

    [Theory, InlineData(0, false), InlineData(1, true)]
    public void A_journey_that_would_end_after_the_year_needs_a_yes(int daysShort, bool asks)
    {
        var point = Offer("剿灭山贼").f_map_point!;
        Option.I.f_day = GameDay.DaysInYear - 1 - DaysTo(point) + daysShort;
        CamaraManager.ShowMap();
        CamaraManager.ShowMapPoint(point);
        User.Settle();
        User.Click("前往");
        Assert.Equal(asks, User.Sees("此任务将无法开展"));
        if (!asks) return;
        User.Click("否");
        User.Settle();
        Assert.Equal((false, false), (User.Sees("剿灭山贼"), CamaraManager.instance!.IsMoving));
    }

    [Theory]
    [InlineData(false, 100, 100, "凭我眼下的本事"), InlineData(false, 100, 1000, "这差事不好办")]
    [InlineData(false, 100, 2000, "只要处置得当"), InlineData(false, 100, 3000, "手到擒来")]
    [InlineData(false, 44, 3000, "只怕要病倒"), InlineData(true, 44, 3000, "病体沉重")]
    public void Before_he_sets_to_work_he_thinks_of_his_health_and_his_strength(bool isIll, int stamina, int soldiers, string thought)
    {
        ZhuJue.I.f_isshengbing = isIll;
        ZhuJue.I.f_tili = stamina;
        ZhuJue.I.GetBuQus().ForEach(unit => unit.f_qty = soldiers);
        Prepare("剿灭山贼");
        Assert.True(User.Sees("剿灭山贼") && User.Sees(thought));
        Assert.Equal(("30天（今年剩余 260 天）", "0 / 1"), (Told("耗时"), Told("同行")));
        Assert.StartsWith($"{stamina} → {stamina - 15}", Told("体力"));
    }

    [Fact]
    public void Work_in_the_city_begins_at_once()
    {
        var mission = Prepare("训练");
        Assert.False(User.Sees("同行"));
        User.Click("进行任务");
        User.Settle();
        Assert.True(mission.f_isfinish && User.Sees("汇报任务"));
        Assert.Equal((124, 88), (Option.f_day, ZhuJue.f_tili));
    }

    [Fact]
    public void On_a_middle_mission_one_colleague_goes_along_or_none()
    {
        var mission = Prepare("剿灭山贼");
        User.Click("进行任务");
        User.Settle();
        Assert.True(User.Sees("选择1名同僚协力执行任务") && User.Sees("便是独自前往"));
        var colleagues = MissionCompanions.Available();
        foreach (var row in Rows().Take(2)) User.Click(row);
        Assert.False(User.Sees("便是独自前往"));
        User.Click("确定");
        Assert.Equal([colleagues[1]], mission.f_duiyous);
        Assert.Equal((1, 0), (colleagues[0].f_helptimes, colleagues[1].f_helptimes));
        Assert.DoesNotContain(colleagues[1], MissionCompanions.Available());
    }

    [Fact]
    public void On_an_upper_mission_exactly_as_many_colleagues_go_along_as_it_takes()
    {
        var mission = Prepare("镇压叛乱");
        User.Click("进行任务");
        User.Settle();
        bool MayGo() => User.Clickables().Exists(button => button.Caption == "确定");
        List<(bool, bool)> told = [];
        foreach (var row in Rows().Take(3))
        {
            User.Click(row);
            told.Add((User.Sees("(1/2)"), MayGo()));
        }
        Assert.Equal([(true, false), (false, true), (false, true)], told);
        Assert.True(WasTold("人数已满"));
        User.Click("确定");
        Assert.Equal(2, mission.f_duiyous.Count);
    }

    [Fact]
    public void A_watch_hides_its_progress()
    {
        GameMissionII.MissionStart(Take("治安"));
        User.Settle();
        Assert.True(User.Sees("1 / 2") && !User.Sees("任务进度") && !User.Sees("大成"));
    }

    [Fact]
    public void Only_colleagues_at_hand_go_along()
    {
        var all = MissionCompanions.Available();
        all[0].f_shili = "袁绍";
        all[1].f_isteammate = false;
        all[2].f_isdead = true;
        all[3].f_helptimes = 0;
        Assert.Equal(all[4..], MissionCompanions.Available());
    }

    [Fact]
    public void Who_went_along_on_a_quiz_that_was_broken_off_may_go_again()
    {
        var mission = Take("剿灭山贼");
        MissionCompanions.SetOut(mission, MissionCompanions.Available()[..1]);
        ((Window)GameWindow.Top!).Close();
        GameWindow.ShowMissionWuJiangSelectWindow().init(mission);
        User.Settle();
        Assert.Equal(6, Rows().Count);
    }

    List<MissionWujiangSelectOption> Rows() => [.. User.All<MissionWujiangSelectOption>()];

    M_S_MissionII Prepare(string name)
    {
        var mission = Take(name);
        GameWindow.ShowMissionPrepareWindow().init(mission);
        User.Settle();
        return mission;
    }

    static int DaysTo(M_S_MapPoint point) => CamaraManager.GetMoveDay(BigMapMove.findPath(Option.I.f_worldpos, point.f_pos).weight);
}
