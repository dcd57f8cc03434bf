namespace Fenggu.Engine;

/// <summary>Settings in a chain, for nodes whose initialiser is taken by their children.</summary>
public static class NodeSetup
{
    public static T With<T>(this T node, Action<T> setUp) where T : Node
    {
        setUp(node);
        return node;
    }

    public static T Sized<T>(this T node, float? width = null, float? height = null) where T : Node =>
        node.With(n => (n.Width, n.Height) = (width ?? n.Width, height ?? n.Height));

    public static T Grown<T>(this T node, float share = 1) where T : Node => node.With(n => n.Grow = share);

    public static T Padded<T>(this T node, Edges padding) where T : Node => node.With(n => n.Padding = padding);

    public static T Aligned<T>(this T node, Align align) where T : Node => node.With(n => n.AlignSelf = align);

    /// <summary>Pins it to a place in its parent and moves it from there.</summary>
    public static T Anchored<T>(this T node, Anchor anchor, float x = 0, float y = 0) where T : Node =>
        node.With(n =>
        {
            n.Anchor = anchor;
            n.Position = new(x, y);
        });

    /// <summary>Puts a point of the node on a point of its parent, counted from the top left.</summary>
    public static T At<T>(this T node, float x, float y, Anchor origin = Anchor.None) where T : Node =>
        node.Anchored(Anchor.TopLeft, x, y).With(n => n.Origin = origin);

    public static T At<T>(this T node, Vector2 point, Anchor origin = Anchor.None) where T : Node => node.At(point.X, point.Y, origin);
}
