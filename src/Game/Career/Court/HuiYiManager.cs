namespace Fenggu.Game;

// Plays the script: a line stays for two seconds, a marker waits for its panel.
public sealed partial class HuiYiManager
{
    const float EntryDelay = 0.1f, EntrySeconds = 1, LineSeconds = 2;

    readonly HuiYiJiLu meeting = HuiYiJiLu;
    readonly CourtHall hall;
    readonly HBox controls = new HBox(32) { Active = false }.Anchored(Anchor.Bottom, 0, -36);
    Job? advance;
    bool isOver;

    public HuiYiManager()
    {
        hall = new(meeting) { Clicked = Next, AccessibleName = "大殿" };
        controls.Add(
            new GameButton("继续", Next, Skins.Red) { Shortcut = Key.Enter, ReadsOn = true, IsHarmless = true },
            new GameButton("跳过", Skip) { Shortcut = Key.Escape, ReadsOn = true });
        controls.BindKey(Key.Space, Next);
        Add(hall, controls, new GameWindow());
    }

    /// <summary>The line of the script that is shown; -1 while the officials enter.</summary>
    public int Index { get; private set; } = -1;

    bool IsSpeaking => controls.Active;

    public void Next()
    {
        if (IsSpeaking) GoTo(Index + 1);
    }

    /// <summary>Goes on to the next panel, or to the end.</summary>
    public void Skip()
    {
        if (!IsSpeaking) return;
        var marker = meeting.dialogues.FindIndex(Index + 1, line => line.wuJiang == null);
        GoTo(marker < 0 ? meeting.dialogues.Count : marker);
    }

    public void PaiHangBangContinue() => GoTo(Index + 1);

    /// <summary>The player declares at once, or has it argued out. With nobody against him there is nothing to argue.</summary>
    public void DuLiSelection(bool isLunZhan)
    {
        HasSpecial = isLunZhan && Holding(DuLiTaiDu.反对).Count > 0;
        if (HasSpecial) ChooseDebater();
        else HuiYiFinish();
    }

    /// <summary>The debate returns to where the council would have.</summary>
    public void shezhanStart(M_S_WuJiang shezhanzhe)
    {
        var then = GameController.BackAction!;
        SideTrip.Debate(shezhanzhe, Holding(DuLiTaiDu.反对).MaxBy(general => general.f_r_wencai)!, outcome =>
        {
            meeting.duLiInfos!.HasWonDebate = outcome.IsWon;
            then();
        });
    }

    public void HuiYiFinish()
    {
        if (isOver) return;
        isOver = true;
        GameScenes.BackToGame();
    }

    protected override void OnStart()
    {
        SE.Luo.Play();
        controls.Active = true;
        hall.LetIn(EntryDelay, EntrySeconds);
        GoOnAfter(EntryDelay + EntrySeconds);
    }

    List<M_S_WuJiang> Holding(DuLiTaiDu view) => meeting.duLiInfos!.Who(view);

    // The opinions stay beneath, so that a player who thinks better of the debate is asked again.
    void ChooseDebater() => GameWindow.ShowZhiShiWuJiangSelectWindow()
        .init((List<M_S_WuJiang>)[ZhuJue.I, .. Holding(DuLiTaiDu.支持)], false, (Action<M_S_WuJiang>)shezhanStart);

    // Nothing is said behind the question whether to leave the game.
    void GoOnAfter(float seconds) => advance = After(seconds, () =>
    {
        if (GameApp.LeaveQuestion is { } question) question.WhenDestroyed(() => GoOnAfter(LineSeconds));
        else Next();
    });

    void GoTo(int index)
    {
        advance?.Stop();
        hall.Hush();
        Index = index;
        var line = meeting.dialogues.ElementAtOrDefault(index);
        controls.Active = line?.wuJiang != null;
        if (line == null) HuiYiFinish();
        else if (line.wuJiang == null) ShowPanel(line.dialogue);
        else
        {
            hall.Speak(line.wuJiang, line.dialogue);
            GoOnAfter(LineSeconds);
        }
    }

    void ShowPanel(string marker)
    {
        switch (marker)
        {
            case HuiYiJiLu.ShowPaiHangBang: GameWindow.ShowWindow(new RankingBoard(meeting, PaiHangBangContinue)); break;
            case HuiYiJiLu.ShowJinSheng: GameWindow.ShowWindow(new HuiYiJinSheng(PaiHangBangContinue)).Show(); break;
            case HuiYiJiLu.ShowDuLiYiJian: GameWindow.ShowWindow(new HuiYiDuLiWindow(DuLiSelection)).init(meeting.duLiInfos!); break;
            default: GoTo(Index + 1); break;
        }
    }
}
