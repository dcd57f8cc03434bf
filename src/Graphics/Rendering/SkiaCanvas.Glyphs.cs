using System.Numerics;

namespace Fenggu.Graphics;

sealed partial class SkiaCanvas
{
    const float RoughStep = 1.05f;

    readonly SKFont font = new() { LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    public SortedSet<int> MissingGlyphs { get; } = [];

    /// <summary>Some text was growing or shrinking, and wants one more frame at rest.</summary>
    public bool DrewRoughText { get; private set; }

    public void DrawGlyphs(GlyphRun run, int count, Color color, Color outline = default, float outlineWidth = 0)
    {
        if (count <= 0 || !Sees(Rect.Between(run.Positions[0], run.Positions[^1]).Inset(-1.5f * run.Size - outlineWidth))) return;
        var scale = state.Matrix.M11;
        run.Prepared ??= new ShapedRun(Shape(run, run.CodePoints.Length)) { Scale = scale };
        var shaped = (ShapedRun)run.Prepared;
        var isZooming = shaped.Scale != scale && IsUpright && scale > 0 && scale == state.Matrix.M22 && !library.Patient;
        shaped.Scale = scale;
        if (isZooming) DrawRoughly(run, count, color, outline, outlineWidth);
        else
        {
            using var beginning = count < run.CodePoints.Length ? Shape(run, count) : null;
            target.SetMatrix(state.Matrix.ToSkia());
            DrawBlob(beginning ?? shaped.Blob, color, outline, outlineWidth);
        }
    }

    // Every new size has to be rastered anew, so while text zooms its letters keep their exact places but grow in steps.
    void DrawRoughly(GlyphRun run, int count, Color color, Color outline, float outlineWidth)
    {
        var step = MathF.Pow(RoughStep, MathF.Round(MathF.Log(state.Matrix.M11, RoughStep)));
        using var blob = Shape(run, count, run.Size * step, state.Matrix, subpixel: false);
        target.ResetMatrix();
        DrawBlob(blob, color, outline, outlineWidth * step);
        DrewRoughText = true;
    }

    void DrawBlob(SKTextBlob blob, Color color, Color outline, float outlineWidth)
    {
        if (outline.A > 0 && outlineWidth > 0)
        {
            var pen = Pen(outline, 2 * outlineWidth);
            pen.StrokeJoin = SKStrokeJoin.Round;
            target.DrawText(blob, 0, 0, pen);
        }
        target.DrawText(blob, 0, 0, Ink(color));
    }

    SKTextBlob Shape(GlyphRun run, int count) => Shape(run, count, run.Size, Matrix3x2.Identity, subpixel: true);

    SKTextBlob Shape(GlyphRun run, int count, float size, Matrix3x2 placing, bool subpixel)
    {
        var glyphs = run.CodePoints[..count].Select(codePoint => Fonts.GlyphOf(codePoint, run.Face)).ToArray();
        MissingGlyphs.UnionWith(run.CodePoints[..count].Where((_, i) => glyphs[i].IsMissing));
        using var builder = new SKTextBlobBuilder();
        foreach (var sameFont in Enumerable.Range(0, count).GroupBy(i => glyphs[i].Typeface))
        {
            font.Typeface = sameFont.Key;
            font.Size = size;
            font.Embolden = run.Bold;
            font.Subpixel = subpixel;
            SKPoint[] places = [.. sameFont.Select(i => Vector2.Transform(run.Positions[i], placing).ToSkia())];
            builder.AddPositionedRun([.. sameFont.Select(i => glyphs[i].Id)], font, places);
        }
        return builder.Build()!;
    }

    sealed record ShapedRun(SKTextBlob Blob)
    {
        /// <summary>The scale it was last drawn at.</summary>
        public float Scale { get; set; }
    }
}
