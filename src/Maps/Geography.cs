using System.Globalization;

namespace Fenggu.Maps;

/// <summary>The land under the world map. The cells are drawn from it and the picture is painted from it, so the two agree.</summary>
public sealed class Geography(IReadOnlyList<Landform> landforms)
{
    public const string File = "realm/geography.txt";

    public static Geography Shipped => field ??= Parse(Assets.Text(File));

    public IReadOnlyList<Landform> Landforms => landforms;

    public static Vector2 CentreOf(Vector2 cell) => cell + new Vector2(0.5f);

    public IEnumerable<Landform> All(LandformKind kind) => landforms.Where(landform => landform.Kind == kind);

    public bool Is(LandformKind kind, Vector2 point) => All(kind).Any(landform => landform.Covers(point));

    public bool IsSeaOrLake(Vector2 point) => Is(LandformKind.Sea, point) || Is(LandformKind.Lake, point);

    public bool NeedsFerry(Vector2 point) => landforms.Any(landform => landform.NeedsFerry && landform.Covers(point));

    public bool HasFerry(Vector2 point) => All(LandformKind.Ferry).Any(ferry => Vector2.Distance(ferry.Position, point) <= 1.2f);

    /// <summary>Land that only a road can cross.</summary>
    public bool IsWild(Vector2 point) =>
        Is(LandformKind.Range, point) || Is(LandformKind.Highland, point) || Is(LandformKind.Desert, point);

    /// <summary>A line that begins with a blank carries on the one above.</summary>
    /// <exception cref="LandformException">A line is not `kind name [width]: x,y x,y …`.</exception>
    public static Geography Parse(string text)
    {
        var entries = new List<(string Text, int Line)>();
        foreach (var (index, line) in text.ReplaceLineEndings("\n").Split('\n').Index())
            if (line is [' ', ..] && entries is [.., var above]) entries[^1] = (above.Text + line, above.Line);
            else if (line.Trim() is not ("" or ['#', ..])) entries.Add((line, index + 1));
        return new Geography([.. entries.Select(entry => ParseLandform(entry.Text, entry.Line))]);
    }

    static Landform ParseLandform(string entry, int line)
    {
        if (entry.Split(':') is not [var head, var tail] || Words(head) is not [var word, var name, .. var width] || Words(tail) is [])
            throw new LandformException(line, "is not `kind name [width]: x,y …`");
        if (!Enum.TryParse<LandformKind>(word, ignoreCase: true, out var kind))
            throw new LandformException(line, $"「{word}」 is none of {string.Join(' ', Enum.GetNames<LandformKind>()).ToLowerInvariant()}");
        return new Landform(kind, name, width is [var number] ? Number(number) : 0, [.. Words(tail).Select(Point)]);

        Vector2 Point(string text) => text.Split(',') is [var x, var y]
            ? new Vector2(Number(x), Number(y))
            : throw new LandformException(line, $"「{text}」 is no point");

        float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new LandformException(line, $"「{text}」 is no number");
    }

    static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}

/// <summary>A landform that cannot be read, with the line at which it begins.</summary>
public sealed class LandformException(int line, string message) : FormatException(message)
{
    public int Line => line;
}
