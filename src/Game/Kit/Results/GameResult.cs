namespace Fenggu.Game;

/// <summary>
/// Reports outcomes above every scene. Without the overlay on the stage nothing is shown and continuations run at once.
/// </summary>
public sealed class GameResult : Stack
{
    const float YearBannerSeconds = 1.25f, ProgressSeconds = 1;

    readonly FloatingLines floating = new();
    HandScroll? steppedYear;
    ProgressPlate? steppedProgress;
    string? pictureToCome;

    // Whatever else is shown goes in beneath the floating lines.
    readonly Stack panels = new();

    public GameResult() => Add(panels, floating);

    public static GameResult? instance { get; private set; }

    /// <summary>While set, a new floating panel joins the current one.</summary>
    public static bool isHold => instance?.floating.IsHeld == true;

    /// <summary>A scroll, banner or bar lies over the game.</summary>
    public static bool IsShowing => instance?.panels.Children.Count > 0;

    /// <summary>A floating panel is in sight.</summary>
    public static bool IsTelling => instance?.floating.Active == true;

    /// <summary>The lines of the floating panel begun last.</summary>
    public static IReadOnlyList<(string Text, ResultType Type)> Lines => Posted;

    static List<(string Text, ResultType Type)> Posted => Session.State<List<(string, ResultType)>>();

    ScrollBanner? TopBanner => panels.Children.OfType<ScrollBanner>().LastOrDefault();

    public static void Begin()
    {
        if (isHold) return;
        Posted.Clear();
        instance?.floating.Restart();
    }

    public static void Begin(int delay) => Begin();

    public static void Begin(bool hold)
    {
        Begin();
        instance?.floating.IsHeld = hold;
    }

    public static void Append(string text, ResultType type)
    {
        Posted.Add((text, type));
        instance?.floating.Append(text, type);
    }

    public static void End()
    {
        Posted.Clear();
        instance?.floating.End();
    }

    /// <summary>A floating panel of one line.</summary>
    public static void Say(string text, ResultType type = ResultType.NORMAL)
    {
        Begin();
        Append(text, type);
    }

    /// <summary>
    /// A scroll with a title and a text, which stays until the player puts it away. It replaces one that nothing waits for.
    /// </summary>
    public static void ShowResult(string title, string label, Action? then = null)
    {
        if (instance?.TopBanner is { Then: null } replaced) replaced.Destroy();
        Unroll(() => new ScrollBanner(title, label) { Then = then }, then);
    }

    public static void ShowMissionResult(MissionResultInfo info, Action? action = null) =>
        Unroll(() => new MissionResult(info) { Then = action }, action);

    public static void ShowLiShiResult(List<string> results, Action? action) =>
        Unroll(() => new LiShiResult(results) { Then = action }, action);

    /// <summary>Lays something over the scene, the talk and the scrolls, but beneath the floating lines.</summary>
    public T Cover<T>(T node) where T : Node => panels.Add(node);

    public void closeJuanZhou() => TopBanner?.close();

    /// <summary>Takes away scrolls, banners and bars, and drops what waited for them: the life they told of is left.</summary>
    public static void Dismiss() => instance?.panels.DestroyChildren();

    /// <summary>The banner of a new year; the continuation runs when it has gone.</summary>
    /// <param name="opensOn">The picture that will then fill the screen. It is painted meanwhile.</param>
    public static void NextSeason(int year, JiJie jiJie, Action? action, string? opensOn = null)
    {
        if (instance == null)
        {
            action?.Invoke();
            return;
        }
        var scroll = instance.panels.Add(YearBanner(year, jiJie).With(banner => banner.Modal = true));
        scroll.UnrollTo(1, 0.3f);
        instance.pictureToCome = opensOn;
        scroll.WhenDestroyed(() => instance?.pictureToCome = null);
        scroll.After(YearBannerSeconds, () =>
        {
            scroll.Destroy();
            action?.Invoke();
        });
    }

    public static void NextSeasonStart(int year, JiJie jiJie)
    {
        NextSeasonFinish();
        instance?.steppedYear = instance.panels.Add(YearBanner(year, jiJie));
    }

    public static void NextSeasonProgress(float percent) => instance?.steppedYear?.UnrollTo(Math.Clamp(percent, 0, 1), 0.1f);

    public static void NextSeasonFinish() => instance?.steppedYear?.Destroy();

    public static void ShowProgress(string ProgressLabel, Action? action) => ShowProgress(ProgressLabel, null, action);

    /// <summary>Fills a bar in a second, runs the continuation, then takes the bar away, whatever the continuation did.</summary>
    public static void ShowProgress(string ProgressLabel, Color? ProgressColor, Action? action)
    {
        if (instance?.panels.Add(new ProgressPlate(ProgressLabel, ProgressColor)) is not { } plate) action?.Invoke();
        else plate.Bar.FillTo(1, ProgressSeconds).Then(() =>
        {
            Guard.Run(action);
            plate.Destroy();
        });
    }

    public static void StartProgress(string ProgressLabel, Color? ProgressColor = null)
    {
        EndProgress();
        instance?.steppedProgress = instance.panels.Add(new ProgressPlate(ProgressLabel, ProgressColor));
    }

    public static void AddProgress(float percent, Action? action)
    {
        if (instance?.steppedProgress is not { IsDestroyed: false } plate) action?.Invoke();
        else instance.Animate(plate.Bar.Value, percent, 0.01f, part => plate.Bar.Value = part).Then(() =>
        {
            if (!Guard.Run(action)) plate.Destroy();
        });
    }

    public static void EndProgress() => instance?.steppedProgress?.Destroy();

    protected override void Draw(ICanvas canvas)
    {
        if (pictureToCome != null) canvas.PaintAhead(pictureToCome, Size);
    }

    protected override void OnWake()
    {
        instance ??= this;
        if (instance != this) Destroy();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    static void Unroll(Func<ResultScroll> make, Action? then)
    {
        if (instance == null) then?.Invoke();
        else instance.panels.Add(make());
    }

    static HandScroll YearBanner(int year, JiJie season) =>
        new(1100, new HBox(36)
        {
            Justify = Align.Center,
            Height = 220,
            Children = { new Text($"{year}年 {season}", 140) { Face = FontFace.Brush, LetterSpacing = 8 }, new Seal("岁时", 110) },
        });
}
