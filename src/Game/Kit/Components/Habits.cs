namespace Fenggu.Game;

/// <summary>Small behaviours that any node can take on.</summary>
public static class Habits
{
    /// <summary>It stays the last of its siblings, and so is drawn above them.</summary>
    public static T KeepBottom<T>(this T node) where T : Node => node.With(_ => node.Watch(() =>
    {
        if (node.Parent is { } parent && parent.Children[^1] != node) node.BringToFront();
    }));

    /// <summary>It goes after so many seconds; with 0 it stays.</summary>
    public static T SelfDestruct<T>(this T node, float selfdestruct_in = 4) where T : Node
    {
        if (selfdestruct_in != 0) node.Animate(selfdestruct_in, _ => { }).Then(node.Destroy);
        return node;
    }

    /// <summary>Its children that stand lower on the screen are drawn in front of those that stand higher.</summary>
    public static T FlagSprites<T>(this T field) where T : Node => field.With(_ => field.Watch(() =>
    {
        var backToFront = field.Children.OrderBy(child => child.Position.Y).ToList();
        if (!backToFront.SequenceEqual(field.Children)) field.Add(backToFront.AsEnumerable());
    }));
}
