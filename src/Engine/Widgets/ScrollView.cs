using System.Numerics;

namespace Fenggu.Engine;

/// <summary>A column that scrolls when its children need more room than it has: by wheel, drag or its bar.</summary>
public class ScrollView : LinearBox
{
    const float NotchLength = 160, BarWidth = 10, BarGrip = 28, ShortestBar = 60;

    float offset, glideTarget, contentLength;
    Tween? glide;
    bool holdsBar;
    double draggedAt;
    float dragSpeed;

    public ScrollView(float gap = 0) : base(false, gap) => Clip = true;

    static readonly Color BarColor = Color.Rgb(0x6B4A2B).WithAlpha(0.55f);

    /// <summary>How far it is scrolled, from 0 to <see cref="MaxOffset"/>.</summary>
    public float Offset
    {
        get
        {
            stage?.UpdateLayout();
            return offset;
        }
        set
        {
            glide?.Stop();
            Shift(value);
        }
    }

    public float MaxOffset => -Along(Size) + contentLength is > 0.5f and var excess ? excess : 0;

    /// <summary>The wheel, a throw or <see cref="ScrollTo"/> is still carrying it on.</summary>
    public bool IsGliding => glide is { IsRunning: true };

    public bool ShowsBar { get; set => Repaint(ref field, value); } = true;

    internal override bool TakesDrags => MaxOffset > 0;
    internal override bool TakesWheel => MaxOffset > 0;

    private protected override Matrix3x2 ChildTransform => Matrix3x2.CreateTranslation(0, -offset);

    float BarLength => Math.Max(ShortestBar, Along(Size) * Along(Size) / contentLength);

    public Tween ScrollTo(float target, float seconds = 0.25f)
    {
        glide?.Stop();
        glideTarget = Math.Clamp(target, 0, MaxOffset);
        glide = Animate(offset, glideTarget, seconds, Shift);
        return glide;
    }

    public Tween ScrollToEnd() => ScrollTo(MaxOffset);

    /// <summary>Scrolls at once, and no further than it must.</summary>
    public void ScrollIntoView(Node descendant)
    {
        var box = descendant.Bounds;
        ShowSpan(Along(ToLocal(box.TopLeft)) + offset, Along(ToLocal(box.BottomRight)) + offset);
    }

    protected override void DrawOverChildren(ICanvas canvas)
    {
        if (!ShowsBar || MaxOffset <= 0) return;
        var at = (Along(Size) - BarLength) * offset / MaxOffset;
        canvas.DrawBox(new(Size.X - BarWidth, at, BarWidth, BarLength), BarColor, BarWidth / 2);
    }

    internal override void HandleWheel(float notches) =>
        ScrollTo((IsGliding ? glideTarget : offset) - notches * NotchLength, 0.16f);

    internal override void HandleDrag(Drag drag)
    {
        if (drag.Phase == DragPhase.Began)
        {
            holdsBar = Intercepts(ToLocal(drag.Start));
            dragSpeed = 0;
        }
        var moved = Along(ToLocal(drag.Point) - ToLocal(drag.Point - drag.Delta));
        var since = (float)(stage!.Time - draggedAt);
        if (holdsBar) Offset = (Along(ToLocal(drag.Point)) - BarLength / 2) / Math.Max(1, Along(Size) - BarLength) * MaxOffset;
        else if (moved != 0)
        {
            Offset -= moved;
            if (since > 0)
            {
                dragSpeed = moved / Math.Max(since, 1 / 60f);
                draggedAt = stage.Time;
            }
        }
        else if (drag.Phase == DragPhase.Ended && stage.IsRealTime && since < 0.06f) ScrollTo(offset - dragSpeed * 0.25f, 0.5f);
    }

    private protected override bool Intercepts(Vector2 point) => ShowsBar && MaxOffset > 0 && point.X > Size.X - BarGrip;

    protected override Vector2 MeasureContent(float availableWidth) =>
        Vector2.Min(base.MeasureContent(availableWidth), new(availableWidth, float.PositiveInfinity));

    private protected override void ArrangeFlow(Node[] nodes, Rect inner)
    {
        var length = Math.Max(Along(inner.Size), Along(base.MeasureContent(inner.Width)));
        base.ArrangeFlow(nodes, inner with { Height = length });
        SetContentLength(length);
    }

    private protected void SetContentLength(float length)
    {
        contentLength = length + Along(Padding.Total);
        offset = Math.Min(offset, MaxOffset);
    }

    private protected void ShowSpan(float from, float to) => Offset = Math.Min(from, Math.Max(Offset, to - Along(Size)));

    private protected virtual void OnScrolled() { }

    void Shift(float wanted)
    {
        wanted = Math.Clamp(wanted, 0, MaxOffset);
        if (wanted == offset) return;
        Repaint(ref offset, wanted);
        OnScrolled();
    }
}
