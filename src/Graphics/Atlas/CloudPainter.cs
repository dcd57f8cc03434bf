namespace Fenggu.Graphics.Atlas;

/// <summary>Paints banks of mist with curling, finely outlined heads.</summary>
public sealed class CloudPainter : IPainter
{
    static readonly Color White = Color.Rgb(0xFCFAF2), Shade = Color.Rgb(0xDDE3E0), Line = Color.Rgb(0x8B9C9E);

    // Each cloud is a few banks, from the back to the front.
    static readonly (float Aside, float Y, int Heads, float Tail)[][] Banks =
    [
        [(-50, 125, 3, 290), (50, 170, 4, 300)],
        [(20, 115, 2, 250), (-20, 150, 5, 330), (90, 195, 2, 250)],
        [(110, 115, 2, 330), (-110, 180, 3, 400)],
    ];

    public IEnumerable<string> Paths => Enumerable.Range(0, Banks.Length).Select(shape => new CloudPicture(shape).Path);

    public PictureInfo? Describe(string path) =>
        CloudPicture.Read(path) is { Shape: >= 0 } cloud && cloud.Shape < Banks.Length ? new(760, 300) { Slow = true } : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        using var brush = new Brush(canvas);
        var shape = CloudPicture.Read(path)!.Shape;
        var chance = new Chance(path);
        var side = shape == 1 ? -1 : 1;
        for (var veil = 0; veil < 5; veil++)
            brush.Haze(new(380 + chance.Within(110), 130 + 20 * veil), chance.Range(180, 260), chance.Range(30, 50), White.WithAlpha(0.5f));
        foreach (var (aside, y, heads, tail) in Banks[shape])
        {
            side = -side;
            PaintTail(brush, new(380 + aside, y + 12), side * tail);
            foreach (var head in Enumerable.Range(0, heads).Select(i => i - (heads - 1) / 2f).OrderByDescending(MathF.Abs))
            {
                var centre = new Vector2(380 + aside + head * 54, y + 5 * MathF.Abs(head) + chance.Within(6));
                PaintHead(brush, centre, chance.Range(42, 54) - 10 * MathF.Abs(head), head < 0 ? -1 : 1);
            }
        }
    }

    static void PaintTail(Brush brush, Vector2 root, float length)
    {
        var spine = Brush.Trace(40, part => root + new Vector2(length * part, 10 * MathF.Sin(part * 9)));
        var outline = Brush.Ribbon(spine, i => 46 * (1 - i / 39f) * MathF.Sqrt(MathF.Min(1, i / 7f)));
        brush.Fill(outline, White.WithAlpha(0.62f));
        brush.Strokes([outline[6..40], spine[8..30], outline[42..70]], 1.5f, Line.WithAlpha(0.36f));
    }

    static void PaintHead(Brush brush, Vector2 centre, float radius, int side)
    {
        Vector2 At(float angle, float reach) => centre + reach * new Vector2(side * MathF.Cos(angle), -0.68f * MathF.Sin(angle));
        var rim = Brush.Trace(60, part => At(part * MathF.Tau - 0.5f, radius * (0.92f + 0.1f * MathF.Abs(MathF.Sin(part * 22)))));
        Color[] colors = [White, White.WithAlpha(0.95f), Shade.WithAlpha(0.7f), Shade.WithAlpha(0)];
        brush.Wash(rim, centre.Y - radius * 0.7f, centre.Y + radius * 0.66f, colors);
        var curl = Brush.Trace(36, part => At(3.2f - part * 9, radius * 0.62f * (1 - 0.85f * part)));
        brush.Strokes([rim[..40], curl], 1.9f, Line.WithAlpha(0.5f));
    }
}
