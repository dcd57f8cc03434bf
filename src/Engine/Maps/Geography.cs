using System.Globalization;

namespace Fenggu.Engine;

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

    /// <exception cref="FormatException">A line is not `kind name [width]: x,y x,y …`.</exception>
    public static Geography Parse(string text)
    {
        var lines = text.ReplaceLineEndings("\n").Replace("\n ", " ").Split('\n', StringSplitOptions.TrimEntries);
        return new Geography([.. lines.Where(line => line is not ("" or ['#', ..])).Select(ParseLandform)]);
    }

    static Landform ParseLandform(string line)
    {
        if (line.Split(':') is not [var head, var tail] || Words(head) is not [var word, var name, .. var width] || Words(tail) is []
            || !Enum.TryParse<LandformKind>(word, ignoreCase: true, out var kind))
            throw new FormatException($"{File}: 「{line}」 is not `kind name [width]: x,y …`");
        return new Landform(kind, name, width is [var number] ? Number(number) : 0, [.. Words(tail).Select(Point)]);
    }

    static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    static Vector2 Point(string text) =>
        text.Split(',') is [var x, var y] ? new Vector2(Number(x), Number(y)) : throw new FormatException($"{File}: 「{text}」 is no point");

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
