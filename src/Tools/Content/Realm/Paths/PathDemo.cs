namespace Fenggu.Tools;

/// <summary>A little maze for <see cref="Astar"/>; a click moves the target.</summary>
sealed class PathDemo : Stack
{
    const float Cell = 28;

    static readonly Rect[] Walls = [new(280, 0, 60, 950), new(620, 420, 60, 980), new(680, 420, 420, 60), new(960, 800, 440, 60)];

    public PathDemo()
    {
        var field = Add(new Box(Color.Black).Sized(Cell * Astar.w, Cell * Astar.h).Anchored(Anchor.Center));
        var things = new Node();
        field.Add(things);
        foreach (var wall in Walls) things.Add(new Box(Color.White.WithAlpha(0.3f)).Sized(wall.Width, wall.Height).At(wall.X, wall.Y));
        var origin = new Vector2(Cell / 2);
        var target = things.Add(new Box(Color.White).Sized(Cell, Cell).At(origin + Cell * new Vector2(44, 44), Anchor.Center));
        things.Add(new Astar(Cell, linewidth: 6, Walls, target, origin).At(origin + Cell * new Vector2(3, 3)));
        field.ClickedAt = point => target.Position = point;
    }

    [Sample("path-demo")]
    public static Node Sample() => new PathDemo();
}
