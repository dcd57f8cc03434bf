using static Fenggu.Graphics.Lacquer;

namespace Fenggu.Graphics;

/// <summary>Paints small signs on a square of 64 units. The white ones are there to be tinted.</summary>
static class MarkPieces
{
    public static void Close(SKCanvas canvas, SKRect box) => canvas.Coat(
        Outline($"M13 17L17 13L32 27L47 13L51 17L37 32L51 47L47 51L32 37L17 51L13 47L27 32Z"), SKColors.White);

    /// <summary>Points up; turn it for the other directions.</summary>
    public static void Arrow(SKCanvas canvas, SKRect box) => canvas.Coat(Outline($"M32 12L56 50L32 41L8 50Z"), SKColors.White);

    public static void Check(SKCanvas canvas, SKRect box) =>
        canvas.Coat(Outline($"M6 35L13 28Q21 34 25 41Q37 19 57 8L59 11Q39 28 29 55L22 56Q16 43 6 35Z"), SKColors.White);

    public static void Diamond(SKCanvas canvas, SKRect box)
    {
        canvas.Edge(Lozenge(32, 32, 27), 4, SKColors.White);
        canvas.Coat(Lozenge(32, 32, 15), SKColors.White);
    }

    public static void Alert(SKCanvas canvas, SKRect box)
    {
        canvas.Glow(Disc(32, 32, 24), SKColors.Black.Fade(0.4f), 3, 2);
        canvas.Coat(Disc(32, 32, 24), new SKColor(0xFFF0563C), Vermilion);
        canvas.Edge(Disc(32, 32, 24), 4, PaleGold);
    }

    public static void Star(SKCanvas canvas, bool isLit)
    {
        var tips = Enumerable.Range(0, 10).Select(i => (Angle: i * MathF.PI / 5, Reach: i % 2 == 0 ? 29 : 13.5f))
            .Select(tip => new SKPoint(32 + tip.Reach * MathF.Sin(tip.Angle), 34 - tip.Reach * MathF.Cos(tip.Angle))).ToArray();
        var star = Outline($"M{string.Join("L", tips.Select(tip => FormattableString.Invariant($"{tip.X} {tip.Y}")))}Z");
        canvas.Coat(star, isLit ? [new SKColor(0xFFFFE59A), new SKColor(0xFFE0A030)] : [Ink.Fade(0.14f)]);
        for (var i = 0; isLit && i < 10; i += 2)
            canvas.Coat(Outline($"M32 34L{tips[i].X} {tips[i].Y}L{tips[i + 1].X} {tips[i + 1].Y}Z"), DarkGold.Fade(0.35f));
        canvas.Edge(star, 1.8f, isLit ? DarkGold : Umber.Fade(0.5f));
    }

    /// <summary>The print of a seal, worn at its rim; the characters are set on it as text.</summary>
    public static void Seal(SKCanvas canvas, SKRect box)
    {
        using var worn = SKPathEffect.CreateDiscrete(5, 0.7f, 3);
        using var paint = new SKPaint { IsAntialias = true, Color = Vermilion, PathEffect = worn };
        canvas.DrawPath(Rounded(box.Shrunk(2), 7), paint);
        paint.Color = Paper.Fade(0.85f);
        paint.IsStroke = true;
        paint.StrokeWidth = 1.6f;
        canvas.DrawPath(Rounded(box.Shrunk(6.5f), 4), paint);
    }

    /// <summary>A hairline that fades to both sides.</summary>
    public static void Rule(SKCanvas canvas, SKRect box) =>
        canvas.CoatAcross(Rounded(box, 0), Umber.Fade(0), Umber.Fade(0.6f), Umber.Fade(0.6f), Umber.Fade(0.6f), Umber.Fade(0));

    /// <summary>A hairline that fades to the right, after a heading.</summary>
    public static void Trail(SKCanvas canvas, SKRect box) => canvas.CoatAcross(Rounded(box, 0), Umber.Fade(0.65f), Umber.Fade(0.05f));
}
