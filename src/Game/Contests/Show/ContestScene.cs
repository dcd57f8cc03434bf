namespace Fenggu.Game;

/// <summary>
/// The course that duel and debate share: face-off, opening words, set-up window, the replay of a contest that is already decided,
/// the verdict, and one second attempt.
/// </summary>
public abstract class ContestScene : Stack
{
    protected const float EntranceSeconds = 1;
    const float FaceOffSeconds = 1.5f, LineSeconds = 2;

    readonly Bout bout;
    readonly FaceOff DuiZhan_Show;
    readonly Verdict verdict;
    readonly GameButton SkipButton;
    readonly Stack tapToGoOn = new() { AccessibleName = "继续" }, windows = new();
    readonly Bubble Player_Word, Enemy_Word;
    bool hasLeft, isOfferPending;

    private protected ContestScene(Bout bout, string title, string backdrop, Vector2 bubblePlace)
    {
        this.bout = bout;
        Clip = true;
        Background = Theme.Ebony;
        Player_Word = new(isPlayer: true, bubblePlace);
        Enemy_Word = new(isPlayer: false, bubblePlace);
        DuiZhan_Show = new(bout.Player, bout.Enemy, title);
        verdict = new(LeaveSheZhan, ZanZhanAds);
        SkipButton = new GameButton("跳过", Skip) { Shortcut = Key.Escape, ReadsOn = true, Active = false }.Anchored(Anchor.Bottom, y: -40);
        foreach (var key in new[] { Key.Enter, Key.Space }) tapToGoOn.BindKey(key, () => tapToGoOn.Clicked?.Invoke());
        tapToGoOn.BindKey(Key.Escape, ShowBuShuWindow);
        Add(new Picture(backdrop) { Fit = Fit.Cover }, Field, Timeline, Hud);
        Add(Player_Word, Enemy_Word, DuiZhan_Show, tapToGoOn, SkipButton, verdict, windows);
    }

    public bool HasRetry { get; private set; }

    /// <summary>A decided contest is being shown.</summary>
    public bool IsReplaying => SkipButton.Active;

    public bool IsFinish => verdict.Active;

    public FightOutcome Outcome => bout.Outcome;

    protected static ContestScene? Current { get => field is { IsDestroyed: false } ? field : null; private set; }

    /// <summary>Where the contestants stand.</summary>
    protected Stack Field { get; } = new();

    protected Stack Hud { get; } = new();

    /// <summary>Owns the timed steps of the show, so that they can be cancelled together.</summary>
    protected Node Timeline { get; } = new();

    protected abstract OpeningWords Words { get; }

    protected abstract MissionAttr Rated { get; }

    protected abstract AdsType RetryOffer { get; }

    /// <summary>Whether the contest on record ends well for the player's side.</summary>
    protected abstract bool IsWon { get; }

    /// <summary>Only one who is not far behind is offered a second attempt.</summary>
    public bool CanWin() => bout.Enemy.Rating(Rated) < bout.Player.Rating(Rated) + Contestants.RetryBonus;

    /// <summary>0 ends the player's line, anything else the opponent's.</summary>
    public void SkipWord(int index)
    {
        Timeline.StopJobs();
        if (index == 0) Answer();
        else ShowBuShuWindow();
    }

    public void ShowBuShuWindow()
    {
        Timeline.StopJobs();
        tapToGoOn.Active = false;
        Hush();
        Enter();
        windows.DestroyChildren();
        windows.Add(MakeSetUp());
        Stage.Current.Input.ComeUp(InputRouter.TimeToThink);
    }

    public void Skip() => BattleFinish();

    public void BattleFinish()
    {
        if (!IsReplaying) return;
        Timeline.StopJobs();
        SkipButton.Active = false;
        Stage.Current.Input.ComeUpUnasked();
        Hush();
        (IsWon ? SE.Win : SE.Lost).Play();
        var vigour = Option.I.f_tipo;
        var line = Conclude();
        var canRetry = !IsWon && !HasRetry && CanWin() && Ads.IsCanShow(RetryOffer);
        if (vigour > Option.I.f_tipo) line += $"\n体魄 -{vigour - Option.I.f_tipo}" + (canRetry ? "，再败还要折损" : "");
        if (canRetry) Stage.Current.Input.ComeUp(InputRouter.TimeToThink);
        verdict.Show(IsWon, bout.Player, line, canRetry);
    }

    public void ZanZhanAds()
    {
        if (HasRetry || isOfferPending || hasLeft) return;
        isOfferPending = true;
        Ads.play(RetryOffer, AdsReward, LeaveSheZhan);
    }

    public void AdsReward()
    {
        HasRetry = true;
        verdict.Active = false;
        PrepareRetry();
        ShowBuShuWindow();
    }

    public void LeaveSheZhan()
    {
        if (hasLeft) return;
        hasLeft = true;
        GameScenes.BackToGame();
    }

    /// <summary>Brings both contestants onto the field.</summary>
    protected abstract void ShowEntrance();

    protected abstract Window MakeSetUp();

    /// <summary>Books the outcome and shows the last picture; answers with a line that tells of it.</summary>
    protected abstract string Conclude();

    protected abstract void PrepareRetry();

    protected override void OnWake()
    {
        Current = this;
        tapToGoOn.Clicked = StartWords;
        Timeline.After(FaceOffSeconds, StartWords);
    }

    protected void BeginReplay(int stake)
    {
        SE.Luo.Play();
        bout.Decide(IsWon ? FightResult.Win : FightResult.Lost, stake);
        windows.DestroyChildren();
        SkipButton.Active = true;
    }

    protected void Say(bool isPlayer, string line)
    {
        Hush();
        if (isPlayer) Player_Word.Say(Words.player_name, line);
        else Enemy_Word.Say(Words.enemy_name, line);
    }

    protected void Hush()
    {
        Player_Word.Active = false;
        Enemy_Word.Active = false;
    }

    /// <summary>A blow that is felt.</summary>
    protected void Shake(float strength) =>
        Field.Animate(0.2f, t => Field.Position = (1 - t) * strength * new Vector2(MathF.Sin(t * 31), MathF.Cos(t * 23)));

    void Enter()
    {
        if (DuiZhan_Show.IsDestroyed) return;
        DuiZhan_Show.Destroy();
        ShowEntrance();
    }

    void StartWords()
    {
        Timeline.StopJobs();
        Enter();
        tapToGoOn.Clicked = StartWord;
        Timeline.After(EntranceSeconds, StartWord);
    }

    void StartWord()
    {
        Timeline.StopJobs();
        Say(isPlayer: true, Words.player_word);
        tapToGoOn.Clicked = () => SkipWord(0);
        Timeline.After(LineSeconds, Answer);
        Timeline.After(2 * LineSeconds, () =>
        {
            ShowBuShuWindow();
            Stage.Current.Input.ComeUpUnasked();
        });
    }

    void Answer()
    {
        Say(isPlayer: false, Words.enemy_word);
        tapToGoOn.Clicked = () => SkipWord(1);
    }
}
