namespace Fenggu.Game.Tests;

public class QuizWindowTests : GameTest
{
    readonly Driver user = new();

    [Theory, InlineData(FightResult.Win), InlineData(FightResult.Lost)]
    public void Every_quiz_is_played_through_its_fights_to_one_result_and_leaves_no_armies(FightResult fights)
    {
        MapSamples.Open(MissionSamples.Equip);
        using var _ = SideTrip.StandIn(_ => fights);
        var rows = (M_S_Army.CountEntities, M_S_BuQu.All.Count(unit => unit.f_istemp));
        GameMissionII.RandomMission();
        foreach (var mission in MissionOffice.Offers.FindAll(offer => offer.f_mission.f_qaround > 0))
        {
            Option.I.f_day = 0;
            Option.I.f_zhengling = 1;
            ZhuJue.I.f_tili = 100;
            ZhuJue.I.f_isshengbing = false;
            Assert.True(MissionOffice.Take(mission));
            MissionCompanions.SetOut(mission, []);
            user.Settle(frame: 0.25f);
            user.Press(Key.Escape);
            while (user.All<MissionSelectionOption>().ToList() is [var first, ..] options)
            {
                if (options.Count == 1) user.Press(Key.Space);
                else user.Click(options.Find(option => option.GetAnswer().hint.Contains('敌')) ?? first);
                user.Settle(frame: 0.25f);
                Assert.True(first.IsDestroyed);
            }
            Assert.True(user.Sees("合计"));
            Assert.Equal(rows, (M_S_Army.CountEntities, M_S_BuQu.All.Count(unit => unit.f_istemp)));
            GameResult.Dismiss();
            MissionOffice.Report();
        }
    }

    [Theory, InlineData("良家子"), InlineData("将门之女"), InlineData("寒门书生")]
    public void No_watch_that_a_newcomer_keeps_is_hopeless(string role)
    {
        for (ulong seed = 1; seed <= 5; seed++)
        {
            QuickLife.Start(seed: seed, role: role);
            var watches = M_G_MissionIIQA.By_mission("治安").FindAll(row => row.Main() is { Type: QADealType.能力判定, Words: ["警备", ..] });
            Assert.All(watches, watch => Assert.InRange(new CoinCheck(watch, []).SuccessOdds, 0.1, 1));
        }
    }

    [Fact]
    public void The_purse_on_the_HUD_waits_until_the_coins_have_fallen()
    {
        MapSamples.Open();
        foreach (var item in ZhuJue.I.Items()) item.DeleteWithDetail();
        ZhuJue.NengLi.f_wy_xuzhao = 0;
        ZhuJue.f_gold = 1230;
        var page = new MissionIIPlus.QA();
        var gamblers = M_G_MissionIIQA.Require("治安_槐下赌局_0");
        var mission = M_S_MissionII.NewEntity(row => row.f_mission = M_G_MissionII.Require("治安"));
        var chain = new QA_Common(mission, gamblers);
        chain.GetQA(page);
        chain.Answer(page.a[0], page);
        Assert.Equal((1200, true), (ZhuJue.f_gold, user.Sees("1230")));
        QuizNotes.Tell();
        Assert.True(user.Sees("1200"));
    }

    [Fact]
    public void A_name_stands_right_below_its_face_however_much_room_is_left()
    {
        MapSamples.Open();
        var page = new MissionIIPlus.QA { face = ZhuJue.I, q = "一语未了，人已走远。" };
        page.a.Add(new(1, 0, "继续"));
        GameWindow.ShowWindow(new MissionSelectionWindow()).init(page);
        user.Settle();
        var face = user.All<PortraitFrame>().Last();
        Assert.InRange(face.Parent!.Children[1].Bounds.Y - face.Bounds.Bottom, 0, 20);
    }

    [Fact]
    public void A_question_is_answered_by_no_hasty_click_until_its_page_has_lain_open_for_a_moment()
    {
        MapSamples.Open();
        var question = new MissionIIPlus.QA { q = "追，还是不追？", a = { new(1, 0, "追"), new(2, 0, "不追") } };
        var window = GameWindow.ShowWindow(new MissionSelectionWindow());
        window.init(question);
        user.Settle();
        var place = user.All<MissionSelectionOption>().First().Bounds.Center;
        window.ShowNextPage(new() { q = "林中有人。", a = { new(1, 0, "继续") } });
        user.Settle();
        user.ClickAt(place);
        window.ShowNextPage(question);
        foreach (var (pause, isAnswered) in ((float, bool)[])[(1, false), (0.6f, true)])
        {
            user.Advance(pause);
            user.ClickAt(place, looks: false);
            Assert.Equal(isAnswered, window.IsDestroyed);
        }
    }

    [Fact]
    public void The_board_has_room_for_a_merit_won_early_in_the_year()
    {
        MapSamples.Open(MissionSamples.Equip);
        Option.I.f_day = 4;
        ZhuJue.f_niangongxian = 2000;
        GameWindow.ShowLingQuMissionWindow();
        user.Settle();
        Assert.Empty(Inspection.Flaws(user.Stage));
    }

    [Fact]
    public void The_board_tells_how_far_the_next_merit_is()
    {
        MapSamples.Open(MissionSamples.Equip);
        ZhuJue.f_niangongxian = M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_ligong - 17;
        GameWindow.ShowLingQuMissionWindow();
        user.Settle();
        Assert.Contains("17", user.Texts());
    }

    [Theory, InlineData("筹集", "巡城可得"), InlineData("锻造", "冶兵坊打造")]
    public void The_board_tells_where_the_goods_of_a_mission_come_from(string name, string origin)
    {
        MapSamples.Open(MissionSamples.Equip);
        M_S_FuDiSheShi.Require("武官_冶兵坊").f_lv = 1;
        var template = M_G_MissionII.Require(name);
        GameWindow.ShowLingQuMissionWindow().ShowMissionDetails(MissionIIPlus.GetInstance(template)!.Create(template)!);
        Assert.True(user.Sees(origin));
    }

    [Theory, InlineData(100, "得空再来"), InlineData(GameDay.DaysInYear, "年关已到")]
    public void The_registrar_sends_nobody_out_once_the_year_is_over(int day, string advice)
    {
        MapSamples.Open(MissionSamples.Equip);
        GameMissionII.RandomMission();
        Option.I.f_zhengling = 2;
        MissionOffice.Take(MissionOffice.Offers[0]);
        Option.I.f_day = day;
        GameDialogue.StartConversation(new D_TiJiaoRenWu());
        for (var line = 0; line < 5 && !user.Sees(advice); line++)
        {
            user.Settle();
            user.Press(Key.Space);
        }
        Assert.True(user.Sees(advice));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_bonus_is_half_again_and_the_report_follows_even_when_it_fails(bool isSeen)
    {
        MapSamples.Open(MissionSamples.Equip);
        var template = M_G_MissionII.Require("剿灭山贼");
        var mission = MissionIIPlus.GetInstance(template)!.Create(template)!;
        mission.f_isaccept = true;
        mission.f_result = 1;
        Ads.ReturnInfo(Ads.Loaded);
        mission.MissionObject().Finish();
        user.Settle();
        user.Press(Key.Enter);
        Ads.ReturnInfo(isSeen ? Ads.Rewarded : "");
        user.Advance(4);
        if (user.All<Interlude>().Any()) user.Find<Interlude>().Destroy();
        Ads.OnApplicationFocus(true);
        user.Settle();
        user.Click("汇报任务");
        Assert.IsType<D_TiJiaoRenWu>(GameDialogue._info);
        Assert.Equal(isSeen ? 81 : 54, ZhuJue.f_niangongxian);
    }
}
