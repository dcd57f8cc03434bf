namespace Fenggu.Graphics;

sealed partial class SkiaCanvas
{
    readonly SKFont font = new() { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    public SortedSet<int> MissingGlyphs { get; } = [];

    public void DrawGlyphs(GlyphRun run, int count, Color color, Color outline = default, float outlineWidth = 0)
    {
        if (count <= 0 || !Sees(Rect.Between(run.Positions[0], run.Positions[^1]).Inset(-1.5f * run.Size - outlineWidth))) return;
        using var beginning = count < run.CodePoints.Length ? Shape(run, count) : null;
        var blob = beginning ?? (SKTextBlob)(run.Prepared ??= Shape(run, count));
        target.SetMatrix(state.Matrix.ToSkia());
        if (outline.A > 0 && outlineWidth > 0)
        {
            var pen = Pen(outline, 2 * outlineWidth);
            pen.StrokeJoin = SKStrokeJoin.Round;
            target.DrawText(blob, 0, 0, pen);
        }
        target.DrawText(blob, 0, 0, Ink(color));
    }

    SKTextBlob Shape(GlyphRun run, int count)
    {
        var glyphs = run.CodePoints[..count].Select(codePoint => Fonts.GlyphOf(codePoint, run.Face)).ToArray();
        MissingGlyphs.UnionWith(run.CodePoints[..count].Where((_, i) => glyphs[i].IsMissing));
        using var builder = new SKTextBlobBuilder();
        foreach (var sameFont in Enumerable.Range(0, count).GroupBy(i => glyphs[i].Typeface))
        {
            (font.Typeface, font.Size, font.Embolden) = (sameFont.Key, run.Size, run.Bold);
            builder.AddPositionedRun([.. sameFont.Select(i => glyphs[i].Id)], font, [.. sameFont.Select(i => run.Positions[i].ToSkia())]);
        }
        return builder.Build()!;
    }
}
