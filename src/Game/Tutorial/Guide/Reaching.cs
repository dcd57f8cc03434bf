namespace Fenggu.Game;

/// <summary>What the pointer would meet if the guide page weren't in the way.</summary>
static class Reaching
{
    static InputRouter Input => Stage.Current.Input;

    /// <summary>Nothing covers the node's middle, and, where that is asked for, it answers a click.</summary>
    public static bool IsInView(Node node, bool mustTakeClick) =>
        node.VisibleBounds is { IsEmpty: false } box
        && (mustTakeClick ? TakesClickAt(node, box.Center) : Beneath(Input.NodeAt, box.Center) is { } met && IsKin(met, node));

    /// <summary>A sign may lie inside the button that takes its clicks.</summary>
    public static bool TakesClickAt(Node node, Vector2 point) =>
        Beneath(Input.ClickTargetAt, point) is { } met && (met.IsWithin(node) || !met.Modal && node.IsWithin(met));

    /// <summary>It stands on a scroll, which will show it in a moment.</summary>
    public static bool IsUnrolling(Node node) => node.Ancestor<HandScroll>() != null && !Lookup.IsOpen;

    static bool IsKin(Node one, Node other) => one.IsWithin(other) || other.IsWithin(one);

    static Node? Beneath(Func<Vector2, Node?> meet, Vector2 point)
    {
        var layer = GameTutor.instance!;
        layer.IgnoresPointer = true;
        var met = meet(point);
        layer.IgnoresPointer = false;
        return met;
    }
}
