namespace Fenggu.Engine;

public partial class Node
{
    Dictionary<Key, Action>? keys;

    /// <summary>A disabled node, with all below it, answers no click and no key.</summary>
    public bool Enabled { get; set => Repaint(ref field, value); } = true;

    /// <summary>Keeps the pointer from what lies beneath its box, and from the nodes above it in the tree.</summary>
    public bool BlocksPointer { get; set; }

    /// <summary>While shown, nothing drawn before it gets the pointer or a key, anywhere on the canvas.</summary>
    public bool Modal { get; set; }

    /// <summary>It decides nothing, so no key for it is ever held back. Neither is a click, except on a button.</summary>
    public bool IsHarmless { get; set; }

    /// <summary>The pointer passes through the node and all below it.</summary>
    public bool IgnoresPointer { get; set; }

    /// <summary>What tests and the robot call a node that shows no text.</summary>
    public string? AccessibleName { get; set; }

    public Action? Clicked { get; set; }

    /// <summary>A click, with the point in the node's own units.</summary>
    public Action<Vector2>? ClickedAt { get; set; }

    public Action<bool>? PressChanged { get; set; }

    public Action<bool>? HoverChanged { get; set; }

    /// <summary>The pointer was pressed here, or on a child that isn't dragged itself, and moves. No click follows.</summary>
    public Action<Drag>? Dragged { get; set; }

    /// <summary>Notches of the wheel; away from the player is positive.</summary>
    public Action<float>? Wheeled { get; set; }

    /// <summary>Sees every key that comes this far and answers whether it took it.</summary>
    public Func<KeyPress, bool>? KeyPressed { get; set; }

    public bool IsHovered { get; private set; }

    public bool IsPressed { get; private set; }

    /// <summary>Enabled, as are all nodes above it.</summary>
    public bool IsUsable => Enabled && Parent?.IsUsable != false;

    /// <summary>Takes a key whenever no node drawn later does.</summary>
    public void BindKey(Key key, Action action) => (keys ??= [])[key] = action;

    private protected bool Binds(Key key) => keys?.ContainsKey(key) == true;

    /// <summary>Whether a point in the node's own units belongs to it; for shapes that are no box.</summary>
    protected virtual bool Covers(Vector2 point) => new Rect(Vector2.Zero, slot.Size).Contains(point);

    internal virtual bool TakesClicks => Clicked != null || ClickedAt != null;

    internal virtual bool TakesDrags => Dragged != null;

    internal virtual bool TakesWheel => Wheeled != null;

    internal virtual void HandleClick(Vector2 point)
    {
        Clicked?.Invoke();
        ClickedAt?.Invoke(point);
    }

    internal virtual void HandleDrag(Drag drag) => Dragged?.Invoke(drag);

    internal virtual void HandleWheel(float notches) => Wheeled?.Invoke(notches);

    internal virtual bool HandleKey(KeyPress press)
    {
        if (press.Control || press.Repeat || keys?.GetValueOrDefault(press.Key) is not { } action) return KeyPressed?.Invoke(press) == true;
        action();
        return true;
    }

    /// <summary>A place where the node takes the pointer ahead of its children.</summary>
    private protected virtual bool Intercepts(Vector2 point) => false;

    private protected virtual void OnPointerState() { }

    internal void SetHovered(bool hovered)
    {
        IsHovered = hovered;
        OnPointerState();
        if (!IsDestroyed) Guard.Run(hovered, HoverChanged);
    }

    internal void SetPressed(bool pressed)
    {
        IsPressed = pressed;
        OnPointerState();
        if (!IsDestroyed) Guard.Run(pressed, PressChanged);
    }

    /// <summary>The topmost node that wants the pointer at a point given in the parent's units.</summary>
    internal Node? HitTest(Vector2 inParent)
    {
        if (!Active || IgnoresPointer) return null;
        var point = Untransform(inParent, LocalTransform);
        var covered = Covers(point);
        if (covered && Intercepts(point)) return this;
        if (children.Count > 0 && (covered || !Clip))
        {
            var inside = Untransform(point, ChildTransform);
            for (var i = children.Count - 1; i >= 0; i--)
                if (children[i].HitTest(inside) is { } hit) return hit;
        }
        return Modal || covered && WantsPointer ? this : null;
    }

    bool WantsPointer =>
        BlocksPointer || TakesClicks || TakesDrags || TakesWheel || PressChanged != null || HoverChanged != null;
}
