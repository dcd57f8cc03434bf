namespace Fenggu.Engine;

/// <summary>Regular script for text, brush script for titles.</summary>
public enum FontFace { Regular, Brush }

/// <summary>Knows how wide characters are.</summary>
public interface ITypesetter
{
    /// <returns>The advance as a part of the font size.</returns>
    float Advance(int codePoint, FontFace face);
}

/// <summary>Measures without fonts: Chinese characters are square, Latin ones a little over half as wide.</summary>
public sealed class PlainTypesetter : ITypesetter
{
    public float Advance(int codePoint, FontFace face) => codePoint < 0x2000 ? 0.55f : 1;
}

/// <summary>Characters of one style, each with the left end of its baseline.</summary>
public sealed class GlyphRun(int[] codePoints, Vector2[] positions, FontFace face, float size, bool bold, Color? color)
{
    public int[] CodePoints => codePoints;
    public Vector2[] Positions => positions;
    public FontFace Face => face;
    public float Size => size;
    public bool Bold => bold;

    /// <summary>The colour a mark gave it.</summary>
    public Color? Color => color;

    /// <summary>Whatever the canvas made of the run, kept for the next frame.</summary>
    public object? Prepared { get; set; }

    internal int Span { get; init; }
}

/// <summary>A span is the stretch of a text from one tag to the next; they are counted from 0.</summary>
readonly record struct GlyphStyle(float Size, bool Bold, Color? Color, int Span = 0);

readonly record struct Glyph(int CodePoint, GlyphStyle Style)
{
    public static string Spell(IEnumerable<Glyph> glyphs) => string.Concat(glyphs.Select(glyph => char.ConvertFromUtf32(glyph.CodePoint)));
}
