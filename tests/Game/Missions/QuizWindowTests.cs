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
    public void No_watch_is_hopeless_for_an_average_newcomer(string role)
    {
        QuickLife.Start(role: role);
        ZhuJue.NengLi.f_nz_jingbei = (int)Roles.Ranges(M_G_ZhuJue.Require(role)).f_nz_jingbei.Average();
        var watches = M_G_MissionIIQA.By_mission("治安").FindAll(row => row.Main() is { Type: QADealType.能力判定, Words: ["警备", ..] });
        Assert.All(watches, watch => Assert.InRange(new CoinCheck(watch, []).SuccessOdds, 0.1, 1));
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
    public void A_page_tells_its_scene_its_stage_and_what_it_has_brought()
    {
        MapSamples.Open();
        var page = new MissionIIPlus.QA
        {
            title = "剿灭山贼", eventname = "独木桥", index = 2, max = 3, progress = 54, progressup = 24, thresholds = [0, 50, 82],
            q = "桥心无处可躲。", a = { new(1, 3, "追") { progress = 25, hint = "士气-5" }, new(2, 7, "不追") },
        };
        var window = GameWindow.ShowWindow(new MissionSelectionWindow());
        window.init(page);
        user.Settle();
        string[] always = ["剿灭山贼", "独木桥", "2 / 3", "桥心无处可躲。", "(1).追", "士气-5", "(2).不追"];
        string[] progress = ["54%", "任务进度+24%", "至多 25% 任务进度", "成功", "大成"];
        Assert.Empty(always.Concat(progress).Except(user.Texts()));
        var bar = user.Find<ProgressBar>();
        Assert.Equal(0.54f, bar.Value, 2);
        var marks = user.All<Text>().Where(text => text.Value is "成功" or "大成").Select(mark => mark.Bounds.Center.X - bar.Bounds.X);
        Assert.Equal([0.5f, 0.82f], marks.Select(place => MathF.Round(place / bar.Bounds.Width, 2)));

        page.progressup = 0;
        window.ShowNextPage(page);
        user.Settle();
        Assert.False(user.Sees("任务进度+"));

        page.isEnding = true;
        page.hasprogress = false;
        window.ShowNextPage(page);
        user.Settle();
        Assert.True(user.Sees("尾声") && !user.Sees("独木桥"));
        Assert.Empty(progress.Intersect(user.Texts()));
    }

    [Theory, InlineData("关羽", true), InlineData("强盗", false)]
    public void Who_is_met_is_shown_and_named_unless_he_is_anybody(string name, bool isNamed)
    {
        MapSamples.Open();
        var person = M_S_WuJiang.Require(name);
        GameWindow.ShowWindow(new MissionSelectionWindow()).init(new() { face = person, q = "一语未了，人已走远。", a = { new(1, 0, "继续") } });
        user.Settle();
        Assert.Equal((person.BanShen(), isNamed), (user.All<PortraitFrame>().Last().Path, user.Texts().Contains(person.FullName())));
    }

    [Fact]
    public void An_answer_is_chosen_by_its_digit_too()
    {
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        MapSamples.Open(MissionSamples.Equip);
        GameMissionII.MissionStart(MissionIIPlus.GetInstance(M_G_MissionII.Require("治安"))!.Create(M_G_MissionII.Require("治安"))!);
        user.Settle();
        var first = user.Find<MissionSelectionWindow>().Page!.q;
        user.Press(Key.Digit1);
        user.Press(Key.Space);
        user.Settle();
        // The answer may also be the last one.
        Assert.DoesNotContain(user.All<MissionSelectionWindow>(), window => window.Page!.q == first);
    }

    [Theory]
    [InlineData(4, "大成功", 4, true), InlineData(3, "成功", 4, false), InlineData(2, "成功", 0, true), InlineData(1, "失败", 0, false)]
    public void A_throw_shows_what_it_needs_and_how_it_fell(int hits, string verdict, int greatSuccess, bool isHurried)
    {
        MapSamples.Open();
        var page = new MissionIIPlus.QA { q = "追，还是不追？", a = { new(1, 0, "抄小路") } };
        var window = GameWindow.ShowWindow(new MissionSelectionWindow());
        window.init(page);
        user.Settle();
        page.judgeInfo = new()
        {
            attr = MissionAttr.内政, attrName = "警备", onePrecent = 75, successQty = 2, bigSuccessQty = greatSuccess,
            results = [.. Enumerable.Range(0, 4).Select(coin => coin < hits)],
        };
        window.ShowJudgeInfo(page, user.Find<MissionSelectionOption>());
        Assert.True(user.Texts().Contains("抄小路") && user.Sees("警备　每枚 75%"));
        Assert.Equal(greatSuccess > 0, user.Sees("大成功需"));
        int GoodCoins() => user.All<Picture>().Count(coin => coin.Path == PictureFolder.Coins.PathOf("内政"));
        Assert.Equal(4 + 2 + greatSuccess, GoodCoins());
        if (isHurried) user.Press(Key.Space);
        else user.AdvanceUntil(() => user.Texts().Contains(verdict), limit: 5);
        Assert.Contains(verdict, user.Texts());
        Assert.Equal(hits + 2 + greatSuccess, GoodCoins());
        user.Settle();
        Assert.Contains($"警备 · {verdict}", user.Texts());
        Assert.Equal(hits, GoodCoins());
    }
}
