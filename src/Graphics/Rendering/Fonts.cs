using System.Collections.Concurrent;

namespace Fenggu.Graphics;

/// <summary>The game's two scripts: from files in a `.fonts` folder at or above the program, else from the system.</summary>
public static class Fonts
{
    const string BrushFamily = "Ma Shan Zheng";
    const int Probe = '国';

    static readonly string[] TextFamilies = ["LXGW WenKai", "KaiTi", "STKaiti", "Noto Serif CJK SC", "Source Han Serif SC", "SimSun"];
    static readonly Lazy<List<SKTypeface>> Files = new(LoadFiles);
    static readonly Lazy<SKTypeface?> Text = new(FindTextFont);
    static readonly Lazy<SKTypeface> Titles = new(() => Files.Value.Find(IsBrush) ?? Installed(BrushFamily) ?? Regular);
    static readonly ConcurrentDictionary<(int, FontFace), FontGlyph> Glyphs = [];

    public static bool HasChinese => Text.Value != null;

    public static SKTypeface Regular => Text.Value ?? SKTypeface.Default;

    /// <summary>The brush script of titles; the regular one where it isn't to be had.</summary>
    public static SKTypeface Brush => Titles.Value;

    public static ITypesetter Typesetter { get; } = new FontTypesetter();

    /// <summary>A character in the script wanted, else in the regular one, else in any font of the system.</summary>
    public static FontGlyph GlyphOf(int codePoint, FontFace face) =>
        Glyphs.GetOrAdd((codePoint, face), static key => Find(key.Item1, key.Item2));

    static FontGlyph Find(int codePoint, FontFace face)
    {
        // The brush's figures are hard to tell apart, its 4 reads as a 9, its stops hang in the middle of their squares, 【 is a blot, and 料 a 科.
        if (face == FontFace.Brush && codePoint is >= '0' and <= '9' or '，' or '。' or '、' or '：' or '；' or '【' or '】' or '料')
            return GlyphOf(codePoint, FontFace.Regular);
        var own = GlyphIn(face == FontFace.Brush ? Brush : Regular, codePoint);
        if (!own.IsMissing) return own;
        if (face == FontFace.Brush) return GlyphOf(codePoint, FontFace.Regular);
        return AnyWith(codePoint) is { } other ? GlyphIn(other, codePoint) : own;
    }

    static FontGlyph GlyphIn(SKTypeface typeface, int codePoint)
    {
        const float size = 100;
        using var font = new SKFont(typeface, size) { LinearMetrics = true, Subpixel = true, Hinting = SKFontHinting.None };
        var id = font.GetGlyph(codePoint);
        return new(typeface, id, font.GetGlyphWidths([id])[0] / size);
    }

    static SKTypeface? FindTextFont() =>
        Files.Value.Find(file => !IsBrush(file) && !GlyphIn(file, Probe).IsMissing)
        ?? TextFamilies.Select(Installed).FirstOrDefault(found => found != null)
        ?? AnyWith(Probe);

    static bool IsBrush(SKTypeface typeface) => typeface.FamilyName == BrushFamily;

    static SKTypeface? Installed(string family)
    {
        using var styles = SKFontManager.Default.GetFontStyles(family);
        // This family's regular cut is too faint on parchment, and what it calls bold is a medium.
        return styles.Count == 0 ? null : styles.CreateTypeface(family == "LXGW WenKai" ? SKFontStyle.Bold : SKFontStyle.Normal);
    }

    static SKTypeface? AnyWith(int codePoint) => SKFontManager.Default.MatchCharacter(null, ["zh-CN"], codePoint);

    static List<SKTypeface> LoadFiles()
    {
        List<string> folders = [AppContext.BaseDirectory];
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var fonts = Path.Combine(folder.FullName, ".fonts");
            if (!Directory.Exists(fonts)) continue;
            folders.Add(fonts);
            break;
        }
        var files = folders.SelectMany(folder => Directory.GetFiles(folder).Order(StringComparer.Ordinal));
        var fontFiles = files.Where(file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc");
        return [.. fontFiles.Select(file => SKTypeface.FromFile(file)).OfType<SKTypeface>()];
    }

    sealed class FontTypesetter : ITypesetter
    {
        public float Advance(int codePoint, FontFace face) => GlyphOf(codePoint, face).Advance;
    }
}

/// <param name="Advance">As a part of the font size.</param>
public readonly record struct FontGlyph(SKTypeface Typeface, ushort Id, float Advance)
{
    public bool IsMissing => Id == 0;
}
