namespace Fenggu.Engine;

/// <summary>The size and the tiles of the world map: eleven pieces of road, open ground and city.</summary>
public static class WorldLayout
{
    public const string File = "realm/world.txt";
    public const int Width = 122, Height = 96;
    public const char Open = '·', City = '■';
    public const string RoadPieces = "─│┘└┌┐┴├┬┤┼";
    public const string Palette = RoadPieces + "·■";

    static readonly (Vector2 Step, string Pieces)[] PiecesByExit =
        [(new(0, 1), "│┘└┴├┤┼"), (new(1, 0), "─└┌┴├┬┼"), (new(0, -1), "│┌┐├┬┤┼"), (new(-1, 0), "─┘┐┴┬┤┼")];

    public static TileLayout Shipped => field ??= Parse(Assets.Text(File));

    public static IEnumerable<Vector2> Positions => TileLayout.Positions(Width, Height);

    public static TileLayout Parse(string text) => new(text, Palette);

    /// <summary>The steps by which a piece of road leaves its cell; none for any other sign.</summary>
    public static IEnumerable<Vector2> Exits(char sign) => PiecesByExit.Where(exit => exit.Pieces.Contains(sign)).Select(exit => exit.Step);

    public static char RoadPiece(params Vector2[] exits) => RoadPieces.First(piece => Exits(piece).ToHashSet().SetEquals(exits));
}
