namespace Fenggu.Engine;

/// <summary>Children side by side, centred in height.</summary>
public class HBox(float gap = 0) : LinearBox(horizontal: true, gap);

/// <summary>Children below each other, each as wide as the box.</summary>
public class VBox(float gap = 0) : LinearBox(horizontal: false, gap);

/// <summary>Children along one axis. Those that grow share what the others leave.</summary>
public abstract class LinearBox : FlowBox
{
    private protected LinearBox(bool horizontal, float gap)
    {
        IsHorizontal = horizontal;
        Gap = gap;
    }

    public bool IsHorizontal { get; }

    /// <summary>Where the children sit across the flow.</summary>
    public Align Align { get; set => Relayout(ref field, value); }

    protected override Vector2 MeasureContent(float availableWidth)
    {
        var nodes = Flowing;
        if (nodes.Length == 0) return Vector2.Zero;
        if (!IsHorizontal)
        {
            var wanted = Array.ConvertAll(nodes, node => node.Measure(availableWidth));
            return new(wanted.Max(size => size.X), wanted.Sum(size => size.Y) + Gaps(nodes.Length));
        }

        var widths = Lengths(nodes, new(availableWidth, 0));
        var sizes = nodes.Select((node, i) => node.Measure(widths[i])).ToArray();
        var growing = nodes.Select((node, i) => node.Grow > 0 ? sizes[i].X / node.Grow : 0).Max() * nodes.Sum(node => node.Grow);
        return new(sizes.Where((_, i) => nodes[i].Grow <= 0).Sum(size => size.X) + growing + Gaps(nodes.Length), sizes.Max(size => size.Y));
    }

    private protected override void ArrangeFlow(Node[] nodes, Rect inner)
    {
        var lengths = Lengths(nodes, inner.Size);
        var spare = Math.Max(0, Along(inner.Size) - lengths.Sum() - Gaps(nodes.Length));
        var gap = Gap + (Justify == Align.Stretch && nodes.Length > 1 ? spare / (nodes.Length - 1) : 0);
        var at = Along(inner.TopLeft) + spare * Justify.Fraction();
        for (var i = 0; i < nodes.Length; i++)
        {
            var across = nodes[i].AlignSelf.Or(Align).Or(IsHorizontal ? Align.Center : Align.Stretch);
            if (IsHorizontal) nodes[i].Place(inner with { X = at, Width = lengths[i] }, Align.Stretch, across);
            else nodes[i].Place(inner with { Y = at, Height = lengths[i] }, across, Align.Stretch);
            at += lengths[i] + gap;
        }
    }

    private protected float Along(Vector2 vector) => IsHorizontal ? vector.X : vector.Y;

    float[] Lengths(Node[] nodes, Vector2 room)
    {
        var lengths = new float[nodes.Length];
        var left = Along(room) - Gaps(nodes.Length);
        if (IsHorizontal) left -= nodes.Sum(node => node is { Grow: <= 0, Width: { } width } ? width + node.Margin.Total.X : 0);
        for (var i = 0; i < nodes.Length; i++)
        {
            if (nodes[i].Grow > 0) continue;
            lengths[i] = Along(nodes[i].Measure(IsHorizontal ? Math.Max(0, left) : room.X));
            if (!IsHorizontal || nodes[i].Width == null) left -= lengths[i];
        }
        var shares = nodes.Sum(node => node.Grow);
        for (var i = 0; i < nodes.Length; i++)
            if (nodes[i].Grow > 0)
                lengths[i] = Math.Max(Along(new(nodes[i].MinWidth, nodes[i].MinHeight)), left * nodes[i].Grow / shares);
        return lengths;
    }
}
