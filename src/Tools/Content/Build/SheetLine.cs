using System.Globalization;

namespace Fenggu.Tools;

/// <summary>One line of a CSV file, its cells found by their header. A cell that cannot be read is reported and reads as the default.</summary>
sealed class SheetLine(ContentBuild build, Place place, string[] headers, string[] cells)
{
    public Place Place => place;

    public Place HeaderPlace { get; init; } = new(place.File);

    public IReadOnlyList<string> Headers => headers;

    public string this[string header] => Text(header);

    public static implicit operator Place(SheetLine line) => line.Place;

    public string Text(string header)
    {
        var position = Array.IndexOf(headers, header);
        if (position < 0) build.Error(HeaderPlace, $"lacks the column 「{header}」");
        return cells.ElementAtOrDefault(position)?.Replace("\\n", "\n") ?? "";
    }

    public int Int(string header, int empty = 0) => Text(header) is not "" and var text ? ParseInt(header, text) : empty;

    public float Real(string header) => Text(header) is not "" and var text ? ParseReal(header, text) : 0;

    public bool Flag(string header) => ParseFlag(header, Text(header));

    public T Enum<T>(string header) where T : struct, Enum => Text(header) is not "" and var text ? (T)(object)ParseEnum(header, text, typeof(T)) : default;

    public Vector2 Vector(string header) => ParseVector(header, Text(header));

    public Color Color(string header) => Engine.Color.TryParse(Text(header), out var color) ? color : Bad<Color>(header, Text(header), "colour");

    public List<string> List(string header) => Text(header) is not "" and var text ? [.. text.Split('|', StringSplitOptions.TrimEntries)] : [];

    /// <summary>The row that a cell names; null for an empty cell, and with an error for an unknown name.</summary>
    public T? Link<T>(string header) where T : Row<T>, IRowClass => Text(header) is not "" and var name ? build.Find<T>(place, header, name) : null;

    internal int ParseInt(string header, string text) => int.TryParse(text, out var value) ? value : Bad<int>(header, text, "whole number");

    internal float ParseReal(string header, string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value) ? value : Bad<float>(header, text, "number");

    internal bool ParseFlag(string header, string text) => text switch
    {
        "1" or "true" => true,
        "0" or "false" or "" => false,
        _ => Bad<bool>(header, text, "flag (1 or 0)"),
    };

    internal int ParseEnum(string header, string text, Type type)
    {
        if (System.Enum.IsDefined(type, text)) return (int)System.Enum.Parse(type, text);
        build.Unknown(place, header, text, System.Enum.GetNames(type));
        return 0;
    }

    internal Vector2 ParseVector(string header, string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var x, var y]
            ? new Vector2(ParseReal(header, x), ParseReal(header, y))
            : Bad<Vector2>(header, text, "position (x y)");

    internal static List<SheetLine> ReadAll(ContentBuild build, string file)
    {
        var csv = new Csv(File.ReadAllBytes(Path.Combine(build.Root, file)));
        foreach (var (line, text) in csv.Faults) build.Error(new Place(file, line), text);
        var headerPlace = new Place(file, csv.Header?.Line ?? 0);
        return [.. csv.Records.Select(record => new SheetLine(build, new(file, record.Line), record.Headers, record.Cells) { HeaderPlace = headerPlace })];
    }

    T Bad<T>(string header, string text, string kind) where T : struct
    {
        build.Error(place, $"{header}「{text}」 is no {kind}");
        return default;
    }
}
