namespace Fenggu.Game;

/// <summary>The game scene: world map and city view, with pages, HUD and windows above them.</summary>
public abstract class MainScene : Stack
{
    const float BackActionDelay = 0.2f, CoverFade = 0.2f;

    static readonly PerLife<Action> backAction = new();

    readonly Stack mapView = new() { Active = false }, cityView = new() { Active = false };
    readonly Box black = new(Color.Black) { Active = false };

    protected MainScene()
    {
        var views = new Stack { mapView, cityView, new FuDiManager() };
        views.Clip = true;
        var content = new Stack { views, new GamePage() };
        content.Margin = (0, MainUI.BarHeight, 0, 0);
        Add(content, new MainUI(), new GameSceneLayer(), new GameWindow(), black);
        mapView.Add(new CamaraManager());
        views.Add(new ViewPrimer());
        cityView.Add(new CityManager());
        Watch(RescueYear);
    }

    /// <summary>Null outside the game scene.</summary>
    protected static MainScene? Awake { get; private set; }

    public static bool IsMapShown => Awake is { mapView.Active: true };

    /// <summary>What goes on when the game scene comes back from a side scene. Whoever leaves for one stores it here first.</summary>
    public static Action? BackAction { get => backAction.Value; set => backAction.Value = value; }

    public void LoadMap2(Action? then = null) => Swap(mapView, cityView, then);

    public void LoadCity2(Action? then = null) => Swap(cityView, mapView, then);

    protected override void OnWake()
    {
        Awake = this;
        BGM.Main.Play();
        MainUI.SetMask(BackAction != null);
        if (BackAction is not { } continuation) return;
        BackAction = null;
        After(BackActionDelay, () =>
        {
            // First, so that a continuation that fails leaves the input free, and one that sets off on a journey keeps it blocked.
            MainUI.SetMask(false);
            continuation();
        });
    }

    protected override void OnStart()
    {
        if (!Option.I.f_gamestarted)
        {
            // The opening is long, and nothing is saved during it: who leaves there finds his character waiting before it.
            DB.Save();
            Option.I.f_gamestarted = true;
            Guard.Run(YearTurn.Current.StartYear);
        }
        if (SiegeView.Focus is { } focus) LoadMap2(() => CamaraManager.ShowCityBeforeBattle(focus.defence_City));
        else if (Option.I.f_city == "") LoadMap2();
        else LoadCity2();
    }

    protected override void OnDestroy()
    {
        if (Awake == this) Awake = null;
    }

    /// <summary>After a fault in the turning year: once nothing is left that could take it further, it goes on by itself.</summary>
    static void RescueYear()
    {
        var isAwaited = GameDialogue.Running != null || GameWindow.isShowing() || GameResult.IsShowing || BackAction != null;
        if (YearTurn.Current.MayBeStuck && !isAwaited && Stage.Current.IsSettled) YearTurn.Current.GiveUpStep();
    }

    void Swap(Node wanted, Node other, Action? then)
    {
        black.StopTweens();
        black.Active = true;
        black.Modal = true;
        black.Opacity = 1;
        other.Active = false;
        RunRoutine(Reveal(wanted, other, then));
    }

    IEnumerable<Wait> Reveal(Node wanted, Node other, Action? then)
    {
        // Two swaps may be asked for in one frame: the later one holds.
        other.Active = false;
        wanted.Active = true;
        if (then != null) yield return Wait.Frame;
        black.Modal = false;
        black.FadeTo(0, CoverFade).Then(() => black.Active = false);
        then?.Invoke();
    }
}
