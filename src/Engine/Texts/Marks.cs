using System.Globalization;
using System.Text;

namespace Fenggu.Engine;

/// <summary>The marks in a text: color, size and b in angle brackets, emN in square ones. Anything else is shown as it stands.</summary>
public static class Marks
{
    /// <summary>The colour of `[emN]…[/emN]` by N, set by the game. Emphasis without a colour is bold.</summary>
    public static Dictionary<int, Color> Emphasis { get; } = [];

    /// <summary>What a colour named in a text is written in, where that is another, set by the game.</summary>
    public static Dictionary<Color, Color> Inks { get; } = [];

    public static string Strip(string text) =>
        text.AsSpan().ContainsAny('<', '[') ? Glyph.Spell(Parse(text, default)) : text;

    internal static List<Glyph> Parse(string text, GlyphStyle plain, bool readMarks = true)
    {
        List<Glyph> glyphs = new(text.Length);
        List<Mark> open = [];
        var style = plain;
        for (var at = 0; at < text.Length;)
        {
            if (readMarks && TagAt(text, at) is { } tag && Apply(tag, open))
            {
                style = open.Aggregate(plain, (outer, mark) => mark.Over(outer)) with { Span = style.Span + 1 };
                at += tag.Length;
                continue;
            }
            Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out var length);
            if (rune.Value != '\r') glyphs.Add(new(rune.Value == '\t' ? '　' : rune.Value, style));
            at += length;
        }
        return glyphs;
    }

    static string? TagAt(string text, int at) =>
        text[at] is '<' or '[' && text.IndexOf(text[at] == '<' ? '>' : ']', at) is > 0 and var end ? text[at..(end + 1)] : null;

    static bool Apply(string tag, List<Mark> open)
    {
        var body = tag[1..^1];
        if (body.StartsWith('/'))
        {
            var name = body[1..];
            if (tag[0] == '<' ? name is not ("color" or "size" or "b") : EmphasisOf(name) == null) return false;
            if (open.FindLastIndex(mark => mark.Name == name) is >= 0 and var last) open.RemoveAt(last);
            return true;
        }
        if ((tag[0] == '<' ? StyleOf(body) : EmphasisOf(body)) is not { } opened) return false;
        open.Add(opened);
        return true;
    }

    static Mark? StyleOf(string body) => body.Split('=') switch
    {
        ["b"] => new("b", Bold: true),
        ["color", var value] when Color.TryParse(value, out var color) => new("color", Inks.GetValueOrDefault(color, color)),
        ["size", var value] when float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size is > 0 and < 1000 =>
            new("size", Size: size),
        _ => null,
    };

    static Mark? EmphasisOf(string body) =>
        !body.StartsWith("em") || !int.TryParse(body.AsSpan(2), out var number) ? null
        : Emphasis.TryGetValue(number, out var color) ? new(body, color) : new(body, Bold: true);

    sealed record Mark(string Name, Color? Color = null, float? Size = null, bool Bold = false)
    {
        public GlyphStyle Over(GlyphStyle outer) => new(Size ?? outer.Size, Bold || outer.Bold, Color ?? outer.Color);
    }
}
