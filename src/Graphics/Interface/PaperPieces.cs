using static Fenggu.Graphics.Lacquer;

namespace Fenggu.Graphics;

/// <summary>Paints what is made of paper and ink: grain, a wash of hills, a stroke of the brush, the hand scroll.</summary>
static class PaperPieces
{
    /// <summary>The grain repeats after so many units.</summary>
    public const int GrainTile = 384;

    static readonly Lazy<SKImage> GrainImage = new(() =>
    {
        using var surface = SKSurface.Create(new SKImageInfo(GrainTile, GrainTile));
        Grain(surface.Canvas, SKRect.Create(GrainTile, GrainTile));
        return surface.Snapshot();
    });

    public static void Sheet(SKCanvas canvas, SKPath shape)
    {
        canvas.Coat(shape, Paper);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        using var grain = GrainImage.Value.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, smooth);
        using var paint = new SKPaint { Shader = grain };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Specks and fibres. What leaves the tile on one side comes back on the other.</summary>
    static void Grain(SKCanvas canvas, SKRect box)
    {
        var chance = new Random(5);
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < 2400; i++)
        {
            paint.Color = (i % 3 == 0 ? SKColors.White : Umber).Fade(0.025f + 0.06f * chance.NextSingle());
            canvas.DrawCircle(chance.NextSingle() * box.Width, chance.NextSingle() * box.Height, 0.5f + chance.NextSingle(), paint);
        }
        for (var i = 0; i < 56; i++)
        {
            var x = chance.NextSingle() * box.Width;
            var y = chance.NextSingle() * box.Height;
            var bend = $"q{chance.Next(-16, 17)} {chance.Next(-16, 17)} {chance.Next(-30, 31)} {chance.Next(-22, 23)}";
            var nearX = x + (x < box.MidX ? box.Width : -box.Width);
            var nearY = y + (y < box.MidY ? box.Height : -box.Height);
            var fibre = Outline($"M{x} {y}{bend}M{nearX} {y}{bend}M{x} {nearY}{bend}M{nearX} {nearY}{bend}");
            canvas.Edge(fibre, 0.9f, i % 2 == 0 ? SKColors.White.Fade(0.22f) : Umber.Fade(0.075f));
        }
    }

    /// <summary>Far hills in the palest ink, high at the sides and low in the middle, for the foot of a sheet.</summary>
    public static void Hills(SKCanvas canvas, SKRect box)
    {
        for (var range = 0; range < 3; range++)
        {
            var ridge = Enumerable.Range(0, 241).Select(i => i / 240f)
                .Select(u => FormattableString.Invariant($"L{u * box.Width} {box.Bottom - box.Height * HillHeight(u, range)}"));
            var ink = new SKColor(0xFF4C5148);
            canvas.Coat(Outline($"M0 {box.Bottom}{string.Concat(ridge)}V{box.Bottom}Z"), ink.Fade(0.1f + 0.02f * range), ink.Fade(0.012f));
        }
    }

    static float HillHeight(float u, int range)
    {
        float Ridge(int octave) => 1 - MathF.Abs(MathF.Sin(u * (9 + 2 * range) * MathF.Pow(2.13f, octave) + range * 2.4f + octave));
        var peaks = Enumerable.Range(0, 5).Sum(octave => Ridge(octave) / MathF.Pow(2.3f, octave));
        var valley = 0.12f + 0.88f * MathF.Pow(MathF.Abs(2 * u - 1), 1.5f);
        return Math.Min(1, (0.3f + 0.5f * peaks) * valley * (1 - 0.27f * range));
    }

    /// <summary>One broad stroke that runs dry to the right. White, to be tinted.</summary>
    public static void Stroke(SKCanvas canvas, SKRect box)
    {
        var chance = new Random(11);
        using var hair = new SKPaint { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < 260; i++)
        {
            var across = chance.NextSingle() * 2 - 1;
            var y = box.MidY + across * (box.Height / 2 - 6);
            var start = box.Left + 6 + 26 * across * across + 10 * across + 10 + chance.Next(10);
            var end = box.Right - box.Width * (0.2f * chance.NextSingle() + 0.12f * across * across);
            SKColor[] load = [SKColors.White.Fade(0.8f), SKColors.White.Fade(0.8f), SKColors.White.Fade(0.6f), SKColors.White.Fade(0.05f)];
            hair.Shader = SKShader.CreateLinearGradient(new(start, 0), new(end, 0), load, SKShaderTileMode.Clamp);
            hair.StrokeWidth = 1 + 2.5f * chance.NextSingle();
            canvas.DrawPath(Outline($"M{start} {y + 2}Q{box.MidX} {y - 5} {end} {y + 2 - across * 5}"), hair);
        }
    }

    /// <summary>The sheet of a hand scroll, mounted on silk above and below.</summary>
    public static void ScrollSheet(SKCanvas canvas, SKRect box)
    {
        canvas.Glow(Rounded(box, 0), SKColors.Black.Fade(0.5f), 9, 7);
        canvas.Coat(Rounded(box, 0), new SKColor(0xFF50655C));
        var sheet = Rounded(SKRect.Inflate(box, 0, -26), 0);
        Sheet(canvas, sheet);
        canvas.Tan(sheet, Umber.Fade(0.28f), 34);
        foreach (var y in new[] { box.Top + 7, box.Top + 25, box.Bottom - 25, box.Bottom - 7 })
            canvas.Edge(Outline($"M{box.Left} {y}H{box.Right}"), 2, Gold);
    }

    public static void Roller(SKCanvas canvas, SKRect box)
    {
        var l = box.Left;
        var r = box.Right;
        canvas.CoatAcross(Rounded(new SKRect(l + 15, box.Top + 8, r - 15, box.Bottom - 8), 3), Ebony, Wood, Ebony);
        foreach (var y in new[] { box.Top, box.Bottom - 20 })
            canvas.CoatAcross(Rounded(new SKRect(l + 5, y, r - 5, y + 20), 9), DarkGold, PaleGold, Gold, DarkGold.Toward(Ebony, 0.4f));
        var roll = Rounded(new SKRect(l, box.Top + 32, r, box.Bottom - 32), 5);
        canvas.Glow(roll, SKColors.Black.Fade(0.5f), 5, 2);
        canvas.CoatAcross(roll, new(0xFF2F3F39), new(0xFF7E968A), new(0xFF566C62), new(0xFF26332E));
        foreach (var y in new[] { box.Top + 40, box.Top + 56, box.Bottom - 59, box.Bottom - 43 })
            canvas.CoatAcross(Rounded(new SKRect(l, y, r, y + 3), 0), DarkGold, PaleGold, Gold, DarkGold);
    }
}
