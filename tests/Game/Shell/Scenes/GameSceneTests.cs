namespace Fenggu.Game.Tests;

public sealed class GameSceneTests : GameTest
{
    readonly Driver player;

    public GameSceneTests()
    {
        Headless.StartWithStage(seed: 1);
        player = EnterGame();
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_continuation_runs_once_behind_the_mask_and_never_leaves_it_up(bool fails)
    {
        var runs = 0;
        GameController.BackAction = () => _ = ++runs > 0 && fails ? throw new InvalidOperationException() : 0;
        GameScenes.BackToGame();
        player.Advance(0.18f);
        Assert.Equal((0, 0), (runs, player.Clickables().Count));

        player.Advance(0.04f);
        Assert.Equal((1, fails ? 1 : 0), (runs, TakeErrors().Count));
        player.Settle();
        OutLogPanel().close();
        player.Click("设置");

        GameScenes.BackToGame();
        player.Settle();
        Assert.Equal(1, runs);
    }

    [Fact]
    public void A_swap_whose_continuation_fails_lifts_its_cover()
    {
        GameController.LoadCity();
        GameController.LoadMap(() => throw new InvalidOperationException());
        player.Settle();
        Assert.Single(TakeErrors());
        player.Click("设置");
    }

    [Fact]
    public void A_load_in_steps_reports_one_before_the_scene_comes()
    {
        List<(float Part, bool StillHere)> reports = [];
        var game = GameController.instance!;
        game.RunRoutine(GameScenes.LoadSceneAsync(Scenes.TestStart, part => reports.Add((part, !game.IsDestroyed))));
        player.Settle();
        Assert.Equal([(0, true), (1, true)], reports.Distinct());
        Assert.NotNull(TestStart.instance);
    }

    [Fact]
    public void The_loading_bar_fills_though_every_frame_brings_a_report()
    {
        var screen = player.Stage.Root.Add(new GameLoading());
        screen.StartProgress("初始化");
        for (var frame = 0; frame < 30; frame++)
        {
            screen.AddProgress(1, "即将完成");
            player.Advance(0.02f);
        }
        Assert.InRange(screen.Descendants().OfType<ProgressBar>().Single().Value, 0.8f, 1);
    }

    [Fact]
    public void An_illness_is_spoken_of_once_and_the_continuation_waits_for_the_talk()
    {
        var runs = 0;
        ZhuJue.f_isshengbing = true;
        Option.I.f_tili_alter = true;
        Assert.True(GameController.CheckShengBing(() => runs++));
        Assert.Equal(0, runs);
        for (var line = 0; line < 20 && runs == 0; line++)
        {
            player.Settle();
            player.Press(GameDialogue.Running is { Choices.Count: > 0 } ? Key.Digit1 : Key.Enter);
        }
        Assert.False(GameController.CheckShengBing(() => runs++));
        Assert.Equal(2, runs);
    }

    [Theory]
    [InlineData("duel", FightResult.Lost, 10, 28, true)]
    [InlineData("bout", FightResult.Lost, 7, 30, false)]
    [InlineData("duel", FightResult.Lost, 200, 0, true)]
    [InlineData("debate", FightResult.Win, 5, 31, false)]
    [InlineData("debate", FightResult.Lost, 10, 29, true)]
    public void A_contest_costs_a_companion_stamina(string contest, FightResult result, int stake, int left, bool ill)
    {
        var companion = ZhuJue.ShiLi!.GetJunZhu()!;
        companion.f_tili = 31;
        using var _ = Hooks.Replace<StandInHook>(_ => (result, stake));
        if (contest == "debate") SideTrip.Debate(companion, ZhuJue.I, outcome => outcome.PayStamina());
        else SideTrip.Duel(companion, ZhuJue.I, isQieCuo: contest == "bout", outcome => outcome.PayStamina());
        Assert.Equal((left, ill), (companion.f_tili, companion.f_isshengbing));
    }

    [Theory]
    [InlineData("是", true)]
    [InlineData("否", false)]
    [InlineData("the cross again", true)]
    public void The_cross_of_the_program_asks_while_a_year_turns(string answer, bool leaves)
    {
        WarReports.Add("甲");
        GameController.SeaonFinish();
        player.Settle();
        for (var click = 0; click < 2; click++) player.Stage.Crossed!();
        player.Settle();
        Assert.True(player.Sees("回到上次存档") && !player.Stage.QuitRequested);
        if (leaves && answer != "是") player.Stage.Crossed!();
        else player.Click(answer);
        Assert.Equal(leaves, player.Stage.QuitRequested);
    }

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("windows", true)]
    [InlineData("a window at its second step", true)]
    [InlineData("help", true)]
    [InlineData("a window that needs an answer", false)]
    [InlineData("a talk", false)]
    public void The_cross_of_the_program_saves_what_the_options_would(string open, bool saves)
    {
        DB.Save();
        ZhuJue.f_gold = 4321;
        if (open == "a talk") GameDialogue.StartConversation(new D_ShengBing(null));
        if (open == "help") HelpManager.ShowHelp("主角");
        if (open.Contains("step")) GameWindow.ShowPeiYangWuJiangWindow().SelectWuJiang(ZhuJue.I);
        if (open.Contains("window")) GameWindow.ShowWindow(new Window { CanGoBack = saves });
        if (open.Contains("window")) MainUI.ShowXieYi();
        player.Settle();
        player.Stage.Crossed!();
        Assert.True(player.Stage.QuitRequested);
        LoadSave();
        Assert.Equal(saves, ZhuJue.f_gold == 4321);
    }

    [Fact]
    public void The_cross_of_the_program_sends_no_paid_recruits_away()
    {
        DB.Save();
        var day = Option.f_day;
        Option.DayPass(WuGuanManager.RecruitingDays, 0);
        WuGuanManager.ShowMuBingConfirmWindow(M_G_BingZhong.Basic(BingZhongType.步兵)!, 200, M_S_CityPoint.All[0]);
        player.Settle();
        player.Stage.Crossed!();
        LoadSave();
        Assert.Equal(day, Option.f_day);
    }

    [Fact]
    public void The_cross_of_the_program_asks_where_a_save_fails()
    {
        DB.SavingOff = true;
        player.Stage.Crossed!();
        player.Settle();
        Assert.True(player.Sees("存档失败") && !player.Stage.QuitRequested);
        player.Stage.Crossed!();
        Assert.True(player.Stage.QuitRequested);
    }

    [Fact]
    public void The_panel_keeps_the_last_errors_and_the_file_all_of_this_run()
    {
        var folder = Directory.CreateTempSubdirectory("fenggu-").FullName;
        var path = Path.Combine(folder, LogFile.Name);
        File.WriteAllText(path, "of the run before");
        using (new LogFile(folder))
        {
            Log.Warning("警告");
            for (var i = 0; i < 11; i++) Log.Error($"error {i}\ntrace {i}");
        }
        player.Settle();
        var written = File.ReadAllBytes(path);
        Directory.Delete(folder, recursive: true);

        Assert.Equal(11, TakeErrors().Count);
        Assert.Equal((21, "trace 0"), (OutLogPanel().Entries.Count, OutLogPanel().Entries[0]));
        Assert.StartsWith("\uFEFF警告\nerror 0\n", System.Text.Encoding.UTF8.GetString(written), StringComparison.Ordinal);
    }

    [Fact]
    public void A_fault_that_repeats_itself_does_not_fill_the_disk()
    {
        var folder = Directory.CreateTempSubdirectory("fenggu-");
        using (new LogFile(folder.FullName))
            for (var i = 0; i < 30; i++) Log.Warning($"{i}{new string('字', 100_000)}");
        var written = folder.GetFiles().Sum(file => file.Length);
        var end = File.ReadAllText(Path.Combine(folder.FullName, LogFile.Name));
        folder.Delete(recursive: true);
        Assert.InRange(written, 1 << 20, 5 << 20);
        Assert.Contains("\n29字", end);
    }

    OutLog OutLogPanel() => player.Stage.Root.Descendants().OfType<OutLog>().Single();
}
