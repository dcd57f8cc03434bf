namespace Fenggu.Engine;

/// <summary>Children on top of each other. Each fills it unless it has an anchor or a fixed size; it is as large as the largest.</summary>
public class Stack : Node
{
    protected override Vector2 MeasureContent(float availableWidth)
    {
        var size = Vector2.Zero;
        foreach (var child in Children)
            if (child.Active && child.Anchor != Anchor.Fill) size = Vector2.Max(size, child.Measure(availableWidth));
        return size;
    }

    protected override void ArrangeContent(Rect inner)
    {
        foreach (var child in Children)
        {
            if (!child.Active) continue;
            var (across, down) = (child.Anchor == Anchor.None ? Anchor.Fill : child.Anchor).Axes();
            child.Place(inner, across, down);
        }
    }
}

/// <summary>Empty room in a row or column: so much, or all that is left.</summary>
public sealed class Spacer : Node
{
    readonly float length;

    public Spacer() => Grow = 1;

    public Spacer(float length) => this.length = length;

    protected override Vector2 MeasureContent(float availableWidth) =>
        Parent is LinearBox { IsHorizontal: true } ? new(length, 0) : new(0, length);
}
