using System.Collections.Concurrent;

namespace Fenggu.Engine;

/// <summary>All that is on the screen: one scene, and layers below and above it that outlive scenes.</summary>
public sealed partial class Stage
{
    public const float Width = 2560, Height = 1440;
    public const float FixedStep = 0.02f;
    public static readonly Rect Canvas = new(0, 0, Width, Height);

    const int MostLayoutPasses = 8;

    readonly SortedList<int, Stack> layers = [];
    readonly ConcurrentQueue<Action> posted = [];
    bool needsLayout = true, layingOut;

    public Stage()
    {
        Clock = new(this);
        Input = new(this);
        Root.Join(this);
    }

    public static Stage Current { get => field ??= new(); private set; }

    public Node Root { get; } = new Stack();

    public InputRouter Input { get; }

    /// <summary>Seconds of game time since the stage was made.</summary>
    public double Time => Clock.Time;

    /// <summary>In a window frames don't wait for work on other threads; under a hand-moved clock they do, so that runs agree.</summary>
    public bool IsRealTime { get; set; }

    public bool NeedsDraw { get; private set; } = true;

    /// <summary>Nothing is under way that will come to an end by itself. Endless loops don't count.</summary>
    public bool IsSettled => posted.IsEmpty && Clock.IsSettled;

    /// <summary>Time passing would change nothing, so the window may sleep until something happens.</summary>
    public bool IsAsleep => posted.IsEmpty && Clock.IsAsleep && !Input.IsPointerDown && !Input.HasUnseen;

    public bool QuitRequested { get; private set; }

    /// <summary>What the cross of the program's window does. It quits where nothing is set.</summary>
    public Action? Crossed { get; set; }

    public bool HasFocus { get; private set; } = true;

    public event Action<bool>? FocusChanged;

    /// <summary>Raised on the posting thread, for the window to wake up.</summary>
    public event Action? Posted;

    internal Clock Clock { get; }

    /// <summary>Destroys the current stage and puts an empty one in its place.</summary>
    public static Stage Reset()
    {
        Current.Root.Destroy();
        Looks.Seed(1);
        Current = new();
        return Current;
    }

    /// <summary>A full-size container that survives scenes. The scene lies in layer 0; higher ones are drawn over it.</summary>
    public Stack Layer(int order)
    {
        if (layers.TryGetValue(order, out var layer)) return layer;
        layer = new();
        layers.Add(order, layer);
        return Root.Insert(layers.IndexOfKey(order), layer);
    }

    /// <summary>From any thread: runs an action at the start of the next frame.</summary>
    public void Post(Action action)
    {
        posted.Enqueue(action);
        Posted?.Invoke();
    }

    /// <summary>One frame: posted actions, starts, fixed steps, frames, timers and tweens, layout.</summary>
    public void Advance(float seconds)
    {
        for (var waiting = posted.Count; waiting > 0 && posted.TryDequeue(out var action); waiting--) Guard.Run(action);
        Clock.Advance(seconds);
        UpdateLayout();
        if (NeedsDraw) Input.UpdateHover();
    }

    public void Draw(ICanvas canvas)
    {
        UpdateLayout();
        NeedsDraw = false;
        Root.Render(canvas);
    }

    public void RequestDraw() => NeedsDraw = true;

    public void Quit() => QuitRequested = true;

    public void SetFocus(bool focused)
    {
        if (HasFocus == focused) return;
        HasFocus = focused;
        if (!focused) Input.PointerLeft();
        Guard.Run(focused, FocusChanged);
    }

    internal void RequestLayout()
    {
        needsLayout = true;
        NeedsDraw = true;
    }

    // Lists make their rows once they know their height, which asks for another pass.
    internal void UpdateLayout()
    {
        if (layingOut) return;
        layingOut = true;
        for (var pass = 0; needsLayout && pass < MostLayoutPasses; pass++)
        {
            needsLayout = false;
            Guard.Run(Root, static root => root.Place(Canvas, Align.Stretch, Align.Stretch));
        }
        layingOut = false;
    }
}
