namespace Fenggu.Game;

/// <summary>The start and the end of the program, and what stays on the stage through all scenes.</summary>
public static class GameApp
{
    const int OverlayLayer = 30, DiagnosisLayer = 40;

    /// <summary>Where interludes are shown, above scene, talks and results. Null while the rules run without a stage.</summary>
    public static Stack? Overlay { get => field is { IsDestroyed: false } ? field : null; private set; }

    public static bool HasStage => Overlay != null;

    /// <summary>What the player is asked after closing the program's window, until he answers.</summary>
    internal static Node? LeaveQuestion => Overlay?.Children.OfType<PanDuanWindow>().FirstOrDefault();

    /// <summary>Starts the real game on the title screen, which needs no table: the content is loaded before time moves.</summary>
    public static void Start(Stage stage, string dataFolder, ulong? seed = null)
    {
        stage.Root.WhenDestroyed(new LogFile(dataFolder).Dispose);
        DataFolder.Use(new DiskFolder(dataFolder));
        seed ??= (ulong)WallClock.FileTime;
        Session.Begin(seed.Value);
        Log.Info($"Seed {seed}, data folder {DataFolder.Current.Place}");
        Furnish(stage);
        Volumes.Restore();
        Ads.Connect(new LocalHost());
        GameScenes.LoadScene(Scenes.TestStart);
        _ = MarkPlayTime(stage);
    }

    /// <summary>Does ahead, on any thread, what the first look at the slots and the first year end would else wait for.</summary>
    public static void GetReady()
    {
        Records.GetReady();
        _ = (Chain<YearEnd>.Steps, Chain<YearStart>.Steps);
    }

    /// <summary>The system ends the program: as when the player closes its window, but nobody can be asked.</summary>
    public static void End()
    {
        Stage.Current.Quit();
        if (LeadsBackToOptions()) DB.Save();
    }

    /// <summary>Waits for the saves that are on their way. False when one of them did not reach the disk.</summary>
    public static bool Stop() => DataFolder.Current.Flush();

    /// <summary>Runs an action later whatever scene comes, unless the life has been left by then; at once without a stage.</summary>
    public static void After(float seconds, Action action)
    {
        var session = Session.Current;
        if (Overlay is not { } overlay) action();
        else overlay.After(seconds, () =>
        {
            if (Session.Current == session) action();
        });
    }

    internal static void Furnish(Stage stage)
    {
        if (HasStage) return;
        Theme.Install();
        Overlay = stage.Layer(OverlayLayer);
        stage.Crossed = Close;
        stage.Layer(DiagnosisLayer).Add(new GaBug(), new OutLog(stage));
        DataFolder.Current.Failed += () => stage.Post(TellOfFailedSave);
    }

    /// <summary>
    /// The player closes the program's window. Wherever he could go back to the options it does what they do; elsewhere something is half
    /// done, and the last save stands. Closing it again answers what was asked.
    /// </summary>
    static void Close()
    {
        var leavesALife = LeaveQuestion == null && (YearTurn.Current.IsTurning || LeadsBackToOptions());
        if (leavesALife && OptionPage.SaveOrAsk(Stage.Current.Quit) is { } question) Ask(question);
        else Stage.Current.Quit();
    }

    // The second half of a double click on the cross doesn't answer what the first has only just brought up.
    static void Ask(PanDuanWindow question)
    {
        var stage = Stage.Current;
        stage.Crossed = () => { };
        Overlay?.Add(question);
        Overlay?.After(InputRouter.TimeToSee, () => stage.Crossed = Close);
    }

    static bool LeadsBackToOptions()
    {
        // What a turning year shows isn't left: that would take it further.
        if (YearTurn.Current.IsTurning) return false;
        HelpManager.Close();
        Lookup.Current?.Destroy();
        return GameWindow.LeaveAll() && MainUI.OffersOptions;
    }

    static void TellOfFailedSave() => GameResult.Say("存档未能写入，请检查磁盘空间与写入权限", ResultType.BAD);

    // Not the stage's clock: a timer there would keep an idle window awake for two hours.
    static async Task MarkPlayTime(Stage stage)
    {
        var passed = 0;
        foreach (var (index, mark) in DS.TimeMarks.Index())
        {
            await Task.Delay(TimeSpan.FromSeconds(mark.Seconds - passed));
            passed = mark.Seconds;
            stage.Post(() => DS.setEvent(DS_Event.time, index));
        }
    }
}
