namespace Fenggu.Engine;

/// <summary>Takes the pointer, in canvas units, to the nodes it is meant for.</summary>
public sealed partial class InputRouter(Stage stage)
{
    const float DragThreshold = 16;

    List<Node> hovered = [];
    Node? pressed, dragged;
    Vector2 pressedAt;
    double? downSince;
    double lastInput;
    bool isDragging;

    /// <summary>Where the pointer is; nowhere after a touch or outside the window.</summary>
    public Vector2? Pointer { get; private set; }

    public bool IsPointerDown => downSince != null;

    /// <summary>How long the pointer has been down; 0 while it is up.</summary>
    public float HeldSeconds => (float)(stage.Time - downSince ?? 0);

    /// <summary>How long ago the player last moved the pointer or pressed a key.</summary>
    public float IdleSeconds => (float)(stage.Time - lastInput);

    /// <summary>A click here would do something.</summary>
    public bool IsOverClickable => hovered.Find(node => node.TakesClicks) is { IsUsable: true };

    /// <summary>The topmost node that wants the pointer at a point.</summary>
    public Node? NodeAt(Vector2 point)
    {
        stage.UpdateLayout();
        return Stage.Canvas.Contains(point) ? stage.Root.HitTest(point) : null;
    }

    /// <summary>The node that a click at a point would reach.</summary>
    public Node? ClickTargetAt(Vector2 point) => Reach(point, node => node.TakesClicks);

    public void PointerMoved(Vector2 point)
    {
        var from = Pointer ?? point;
        Pointer = point;
        lastInput = stage.Time;
        if (isDragging) SendDrag(DragPhase.Moved, point - from);
        else if (dragged != null && Vector2.Distance(point, pressedAt) > DragThreshold) BeginDrag(point);
        UpdateHover();
    }

    public void PointerDown(Vector2 point)
    {
        Release();
        PointerMoved(point);
        if (IsStray(point)) return;
        pressedAt = point;
        downSince = stage.Time;
        Focus = NodeAt(point) is TextField { IsUsable: true } field ? field : null;
        dragged = Reach(point, node => node.TakesDrags);
        pressed = Reach(point, node => node.TakesClicks || node.PressChanged != null);
        NoteClick(ClickTargetAt(point));
        pressed?.SetPressed(true);
    }

    public void PointerUp(Vector2 point)
    {
        PointerMoved(point);
        var clicked = pressed;
        Release();
        if (clicked != null && ClickTargetAt(point) == clicked)
            Guard.Run(clicked.ToLocal(point), clicked.HandleClick);
        UpdateHover();
    }

    /// <summary>The right button does what Esc does.</summary>
    public void SecondaryClick() => KeyDown(new(Key.Escape));

    public void Wheel(Vector2 point, float notches)
    {
        PointerMoved(point);
        if (Reach(point, node => node.TakesWheel) is { } target) Guard.Run(notches, target.HandleWheel);
    }

    /// <summary>The pointer is gone; what it held is let go without a click.</summary>
    public void PointerLeft()
    {
        Release();
        Pointer = null;
        UpdateHover();
    }

    internal void UpdateHover()
    {
        var before = hovered;
        var now = Pointer is { } point && !isDragging ? Chain(point) : [];
        hovered = now;
        foreach (var node in before.Except(now)) node.SetHovered(false);
        foreach (var node in now.Except(before)) node.SetHovered(true);
    }

    internal void Forget(Node node)
    {
        if (node == Focus) Focus = null;
        if (node == pressed) Unpress();
        if (node == dragged)
        {
            dragged = null;
            isDragging = false;
        }
    }

    /// <summary>The node under a point and those above it in the tree, up to the first that blocks.</summary>
    List<Node> Chain(Vector2 point)
    {
        List<Node> chain = [];
        for (var node = NodeAt(point); node != null; node = node.BlocksPointer || node.Modal ? null : node.Parent) chain.Add(node);
        return chain;
    }

    Node? Reach(Vector2 point, Predicate<Node> wants) => Chain(point).Find(wants) is { IsUsable: true } node ? node : null;

    void BeginDrag(Vector2 point)
    {
        Unpress();
        isDragging = true;
        lastClicked = null;
        SendDrag(DragPhase.Began, point - pressedAt);
    }

    void SendDrag(DragPhase phase, Vector2 delta)
    {
        if (dragged != null) Guard.Run(new Drag(phase, pressedAt, Pointer ?? pressedAt, delta), dragged.HandleDrag);
    }

    void Release()
    {
        Unpress();
        if (isDragging) SendDrag(DragPhase.Ended, Vector2.Zero);
        dragged = null;
        isDragging = false;
        downSince = null;
    }

    void Unpress()
    {
        var node = pressed;
        pressed = null;
        node?.SetPressed(false);
    }
}
