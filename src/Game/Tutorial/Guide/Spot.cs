namespace Fenggu.Game;

/// <summary>What a guide page highlights: a box on the canvas, which may be empty, and the node in it if there is one.</summary>
public readonly record struct Spot(Rect Box, Node? Target = null)
{
    /// <param name="size">Zero for the node's own.</param>
    public static Spot On(Node node, Vector2 size) =>
        new(size == default ? WithTitle(node) : Rect.Around(node.Bounds.Center, size), node);

    /// <param name="offset">From the middle of the canvas, y upwards.</param>
    public static Spot At(Vector2 offset, Vector2 size) => new(Rect.Around(Stage.Canvas.Center + offset with { Y = -offset.Y }, size));

    /// <summary>The title of a window stands out above its frame.</summary>
    static Rect WithTitle(Node node)
    {
        var box = node.VisibleBounds;
        if (node.Children.OfType<TitlePlate>().FirstOrDefault(plate => plate.Active) is not { } title) return box;
        return Rect.Between(new(box.X, title.Bounds.Y), box.BottomRight);
    }
}
