namespace Fenggu.Maps;

/// <summary>The size and the tiles of the world map: eleven pieces of road, open ground and city.</summary>
public static class WorldLayout
{
    public const string File = "realm/world.txt";
    public const int Width = 122, Height = 96;
    public const char Open = '·', City = '■';
    public const string RoadPieces = "─│┘└┌┐┴├┬┤┼";
    public const string Palette = RoadPieces + "·■";
    const int RoundingPasses = 3;

    static readonly (Vector2 Step, string Pieces)[] PiecesByExit =
        [(new(0, 1), "│┘└┴├┤┼"), (new(1, 0), "─└┌┴├┬┼"), (new(0, -1), "│┌┐├┬┤┼"), (new(-1, 0), "─┘┐┴┬┤┼")];

    public static TileLayout Shipped => field ??= Parse(Assets.Text(File));

    public static IEnumerable<Vector2> Positions => TileLayout.Positions(Width, Height);

    public static TileLayout Parse(string text) => new(text, Palette);

    /// <summary>The steps by which a piece of road leaves its cell; none for any other sign.</summary>
    public static IEnumerable<Vector2> Exits(char sign) => PiecesByExit.Where(exit => exit.Pieces.Contains(sign)).Select(exit => exit.Step);

    public static char RoadPiece(params Vector2[] exits) => RoadPieces.First(piece => Exits(piece).ToHashSet().SetEquals(exits));

    /// <summary>A staircase of cells as a smooth line with the same ends: the course of a painted road, and of whoever rides on it.</summary>
    public static Vector2[] Rounded(Vector2[] stairs)
    {
        var line = stairs.ToArray();
        for (var pass = 0; pass < RoundingPasses; pass++)
        {
            var rough = line.ToArray();
            for (var i = 1; i < line.Length - 1; i++) line[i] = (rough[i - 1] + 2 * rough[i] + rough[i + 1]) / 4;
        }
        return line;
    }
}
