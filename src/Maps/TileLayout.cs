namespace Fenggu.Maps;

/// <summary>A tile map written as text, one sign a cell, the top row first. Lines that begin with # are comments.</summary>
/// <param name="palette">The signs of the tiles "RoadPallete_0", "RoadPallete_1" and so on.</param>
public sealed class TileLayout(string text, string palette)
{
    /// <summary>Positions without a tile; the two signs only help the reader.</summary>
    public const char Water = '~', Wild = '^';

    /// <summary>From the bottom up, each with its line of the text.</summary>
    readonly (string Signs, int Line)[] rows =
    [
        .. text.Split('\n', StringSplitOptions.TrimEntries).Select((signs, index) => (signs, index + 1))
            .Where(row => row.signs is not ("" or ['#', ..])).Reverse(),
    ];

    /// <summary>Column by column, each from the bottom up.</summary>
    public static IEnumerable<Vector2> Positions(int width, int height) =>
        from x in Enumerable.Range(0, width) from y in Enumerable.Range(0, height) select new Vector2(x, y);

    public static string TileName(int number) => "RoadPallete_" + number;

    /// <summary>Where it differs from this size and these signs; line 0 stands for the whole text.</summary>
    public IEnumerable<(int Line, string Fault)> Faults(int width, int height, string signs)
    {
        if (rows.Length != height) yield return (0, $"has {rows.Length} rows instead of {height}");
        foreach (var (row, line) in Enumerable.Reverse(rows))
        {
            if (row.Length != width) yield return (line, $"has {row.Length} cells instead of {width}");
            foreach (var sign in row.Except(signs)) yield return (line, $"「{sign}」 is none of {signs}");
        }
    }

    /// <summary>The line of the text in which a cell stands.</summary>
    public int LineOf(Vector2 cell) => rows.ElementAtOrDefault((int)cell.Y).Line;

    public char SignAt(Vector2 cell) =>
        rows.ElementAtOrDefault((int)cell.Y).Signs is { } row && cell.X >= 0 && cell.X < row.Length ? row[(int)cell.X] : Wild;

    /// <summary>The name of the tile at a position, null for none. A sign outside the palette is its own name.</summary>
    public string? TileAt(Vector2 cell) => SignAt(cell) switch
    {
        Water or Wild => null,
        var sign => palette.IndexOf(sign) is >= 0 and var number ? TileName(number) : sign.ToString(),
    };
}
