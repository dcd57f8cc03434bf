namespace Fenggu.Engine;

/// <summary>A container whose children follow one another; those with an anchor float over them.</summary>
public abstract class FlowBox : Node
{
    public float Gap { get; set => Relayout(ref field, value); }

    /// <summary>Where the children sit along the flow when room is left; `Stretch` widens the gaps.</summary>
    public Align Justify { get; set => Relayout(ref field, value); }

    private protected Node[] Flowing => [.. Children.Where(child => child is { Active: true, Anchor: Anchor.None })];

    private protected float Gaps(int count) => Gap * Math.Max(0, count - 1);

    private protected abstract void ArrangeFlow(Node[] nodes, Rect inner);

    protected override void ArrangeContent(Rect inner)
    {
        ArrangeFlow(Flowing, inner);
        foreach (var child in Children)
            if (child is { Active: true, Anchor: not Anchor.None }) child.PlaceFreely(LocalBounds);
    }
}
