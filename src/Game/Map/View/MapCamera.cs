namespace Fenggu.Game;

/// <summary>The view onto the map's sheet: it follows the hand, glides on a little, zooms to the pointer and keeps to the edges.</summary>
public sealed class MapCamera : Camera
{
    public const float Farthest = 0.24f, Nearest = 1.6f;

    const float ZoomPerNotch = 1.15f, ZoomSeconds = 0.18f, LookSeconds = 0.4f, FrameMargin = 240;
    const float GlideSeconds = 0.55f, FlickSeconds = 0.1f, FastestGlide = 4000, KeyStride = 520;

    // So much of the mounting shows above and below the sheet, so that the outermost cities get clear of bar and buttons.
    const float MountingAbove = 70, MountingBelow = 144;

    readonly Queue<(double Time, Vector2 Point)> trail = [];
    Job? pan, zoom;

    public MapCamera()
    {
        (MinZoom, MaxZoom) = (Farthest, Nearest);
        ApplyZoom(1);
        Dragged = FollowHand;
        Wheeled = notches => ZoomAbout(WantedZoom * MathF.Pow(ZoomPerNotch, notches), PointerOffset);
        PressChanged = isDown =>
        {
            if (isDown) Halt();
        };
        KeyPressed = Stride;
    }

    /// <summary>The zoom it has or is on its way to.</summary>
    public float WantedZoom { get; private set; } = 1;

    /// <summary>Raised when <see cref="WantedZoom"/> changes.</summary>
    public Action? ZoomChosen { get; set; }

    /// <summary>Raised at each step on the way there.</summary>
    public Action? Zoomed { get; set; }

    Vector2 PointerOffset => Stage.Current.Input.Pointer is { } point ? ToLocal(point) - Size / 2 : Vector2.Zero;

    public void JumpTo(Vector2 place)
    {
        Halt();
        Center = place;
    }

    public void LookAt(Vector2 place) => Steer(PanTo(Reachable(place), LookSeconds));

    /// <summary>Shows a place, and as far towards another as there is room, in the part of the view that isn't covered.</summary>
    public void Frame(Vector2 place, Vector2 other, Edges covered)
    {
        var free = LocalBounds.Inset(covered);
        var play = (free.Size / 2 - new Vector2(FrameMargin)) / Zoom;
        LookAt(place + Vector2.Clamp((other - place) / 2, -play, play) + (Size / 2 - free.Center) / Zoom);
    }

    /// <summary>Catches up with a node and then keeps it in the middle.</summary>
    public void Accompany(Node traveller)
    {
        var lag = Center - traveller.Position;
        Steer(Animate(LookSeconds, part => Center = traveller.Position + lag * (1 - part)).Then(() => pan = Follow(traveller)));
    }

    public void Halt() => pan?.Stop();

    public void SetZoom(float value)
    {
        zoom?.Stop();
        ApplyZoom(Choose(value));
    }

    /// <param name="offset">From the middle of the view to the point that stays where it is.</param>
    public void ZoomAbout(float value, Vector2 offset = default)
    {
        zoom?.Stop();
        zoom = Animate(Zoom, Choose(value), ZoomSeconds, now =>
        {
            var held = Center + offset / Zoom;
            ApplyZoom(now);
            Center = held - offset / Zoom;
        });
    }

    void ApplyZoom(float value)
    {
        Zoom = value;
        Limits = MapSheet.Area.Inset((0, -MountingAbove / Zoom, 0, -MountingBelow / Zoom));
        Zoomed?.Invoke();
    }

    float Choose(float value)
    {
        WantedZoom = Math.Clamp(value, Farthest, Nearest);
        ZoomChosen?.Invoke();
        return WantedZoom;
    }

    /// <summary>Aiming beyond the edge would end a glide with a jolt.</summary>
    Vector2 Reachable(Vector2 place) =>
        Vector2.Clamp(place, Limits!.Value.TopLeft + View.Size / 2, Limits.Value.BottomRight - View.Size / 2);

    void Steer(Job motion)
    {
        Halt();
        pan = motion;
    }

    void FollowHand(Drag drag)
    {
        var now = Stage.Current.Time;
        if (drag.Phase == DragPhase.Began) trail.Clear();
        while (trail.TryPeek(out var oldest) && now - oldest.Time > FlickSeconds) trail.Dequeue();
        trail.Enqueue((now, drag.Point));
        JumpTo(Center - drag.Delta / Zoom);

        var (since, from) = trail.Peek();
        if (drag.Phase != DragPhase.Ended || since == now) return;
        var speed = Vector2.Clamp((drag.Point - from) / (float)(now - since), new(-FastestGlide), new(FastestGlide));
        Glide(-speed * GlideSeconds / 2);
    }

    bool Stride(KeyPress press)
    {
        Vector2? way = press.Key switch
        {
            Key.Left => new(-1, 0),
            Key.Right => new(1, 0),
            Key.Up => new(0, -1),
            Key.Down => new(0, 1),
            _ => null,
        };
        if (way != null) Glide(way.Value * KeyStride);
        return way != null;
    }

    void Glide(Vector2 onScreen) => Steer(PanTo(Reachable(Center + onScreen / Zoom), GlideSeconds));
}
