namespace Fenggu.Game;

/// <summary>Coordinates of a cell, on the world map or a battlefield: whole numbers in a vector, y growing upward.</summary>
public static class GridCell
{
    /// <summary>The sides of a cell in the order in which it lists them.</summary>
    public static IReadOnlyList<MapDirection> Directions { get; } = Enum.GetValues<MapDirection>();

    public static Vector2 Offset(this MapDirection direction) => direction switch
    {
        MapDirection.up => new(0, 1),
        MapDirection.right => new(1, 0),
        MapDirection.down => new(0, -1),
        _ => new(-1, 0),
    };

    public static MapDirection Opposite(this MapDirection direction) => (MapDirection)(((int)direction + 2) % 4);

    public static bool IsWhole(Vector2 cell) => cell.X == (int)cell.X && cell.Y == (int)cell.Y;

    /// <summary>As row names hold it: (12, 40).</summary>
    public static string Text(Vector2 cell) => FormattableString.Invariant($"({(int)cell.X}, {(int)cell.Y})");
}
