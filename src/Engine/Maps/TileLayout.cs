namespace Fenggu.Engine;

/// <summary>A tile map written as text, one sign a cell, the top row first. Lines that begin with # are comments.</summary>
/// <param name="palette">The signs of the tiles "RoadPallete_0", "RoadPallete_1" and so on.</param>
public sealed class TileLayout(string text, string palette)
{
    /// <summary>Positions without a tile; the two signs only help the reader.</summary>
    public const char Water = '~', Wild = '^';

    readonly string[] rows = [.. text.Split('\n', StringSplitOptions.TrimEntries).Where(row => row is not ("" or ['#', ..])).Reverse()];

    /// <summary>Column by column, each from the bottom up.</summary>
    public static IEnumerable<Vector2> Positions(int width, int height) =>
        from x in Enumerable.Range(0, width) from y in Enumerable.Range(0, height) select new Vector2(x, y);

    public static string TileName(int number) => "RoadPallete_" + number;

    /// <summary>Whether it has exactly this size and none but these signs.</summary>
    public bool IsComplete(int width, int height, string signs) =>
        rows.Length == height && rows.All(row => row.Length == width && row.All(signs.Contains));

    public char SignAt(Vector2 cell) =>
        rows.ElementAtOrDefault((int)cell.Y) is { } row && cell.X >= 0 && cell.X < row.Length ? row[(int)cell.X] : Wild;

    /// <summary>The name of the tile at a position, null for none. A sign outside the palette is its own name.</summary>
    public string? TileAt(Vector2 cell) => SignAt(cell) switch
    {
        Water or Wild => null,
        var sign => palette.IndexOf(sign) is >= 0 and var number ? TileName(number) : sign.ToString(),
    };
}
