namespace Fenggu.Game;

/// <summary>The stack of windows of a scene; only the newest is shown. Its `Show…Window()` openers come from `screens.txt`.</summary>
public sealed partial class GameWindow : Stack
{
    const int MostSteps = 4;

    public GameWindow() => Watch(ShowOnlyTop);

    public static GameWindow? instance { get; private set; }

    public static Node? Top => instance?.Children is [.., var top] ? top : null;

    public static bool isShowing() => Top != null;

    /// <summary>Puts a window on top. Without a stack, as in a simulation, it is made but never shown.</summary>
    public static T ShowWindow<T>(T window) where T : Node
    {
        if (Lookup.Current is { } lookup) return lookup.Show(window);
        instance?.Push(window);
        return window;
    }

    /// <summary>Leaves the windows, the newest first, as Esc would, also where that leads back step by step.</summary>
    /// <returns>False when one stays that needs an answer, or leaving has opened another.</returns>
    public static bool LeaveAll()
    {
        foreach (var window in instance?.Children.OfType<Window>().Reverse().ToArray() ?? [])
            for (var step = 0; step < MostSteps; step++) Guard.Run(window.Leave);
        return !isShowing();
    }

    protected override void OnWake() => instance ??= this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    void Push(Node window)
    {
        Active = true;
        Add(window);
        // Posting wakes a sleeping window, whatever opened or closed this one.
        Stage.Current.Post(ShowOnlyTop);
        window.WhenDestroyed(() => Stage.Current.Post(ShowOnlyTop));
    }

    // Once a frame rather than at once: a window that is closed right after the one above it never comes up in between.
    void ShowOnlyTop()
    {
        foreach (var window in Children.ToArray()) window.Active = Children is [.., var top] && window == top;
    }
}
