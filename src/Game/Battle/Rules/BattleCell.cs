namespace Fenggu.Game;

/// <summary>A cell of a battlefield, or a step between two. X runs across the field, Y from the attackers' end to the defenders'.</summary>
public readonly record struct BattleCell(int X, int Y)
{
    public const int Columns = 5, Rows = 10;

    public static IReadOnlyList<BattleCell> All { get; } =
        [.. Enumerable.Range(0, Columns * Rows).Select(index => new BattleCell(index % Columns, index / Columns))];

    public static BattleCell operator -(BattleCell to, BattleCell from) => new(to.X - from.X, to.Y - from.Y);

    public static BattleCell Of(M_BattleTile tile) => new(tile.f_x, tile.f_y);

    public int GetDistance(BattleCell other) => Math.Abs(X - other.X) + Math.Abs(Y - other.Y);
}

/// <summary>The four steps.</summary>
public static class BattleDirection
{
    public static readonly BattleCell Up = new(0, 1), Down = new(0, -1), Left = new(-1, 0), Right = new(1, 0);
}
