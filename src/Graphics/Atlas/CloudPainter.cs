namespace Fenggu.Graphics.Atlas;

/// <summary>Paints "Texture/Map/Cloud0" to "2": banks of mist with curling, finely outlined heads.</summary>
public sealed class CloudPainter : IPainter
{
    static readonly Color White = Color.Rgb(0xFCFAF2), Shade = Color.Rgb(0xDDE3E0), Line = Color.Rgb(0x8B9C9E);

    public IEnumerable<string> Paths => Enumerable.Range(0, 3).Select(shape => $"Texture/Map/Cloud{shape}");

    public PictureInfo? Describe(string path) => Paths.Contains(path) ? new(760, 300) { Slow = true } : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        using var brush = new Brush(canvas);
        var chance = new Chance(path);
        brush.Haze(new(380, 175), 370, 95, White.WithAlpha(0.6f));
        for (var tier = 0; tier < 3; tier++)
        {
            var (middle, y, heads) = (380 + chance.Within(70), 125 + 34 * tier, 2 + 2 * tier - tier / 2);
            PaintTail(brush, new(middle, y + 16), (tier % 2 * 2 - 1) * chance.Range(240, 300));
            foreach (var head in Enumerable.Range(0, heads).Select(i => i - (heads - 1) / 2f).OrderByDescending(MathF.Abs))
                PaintHead(brush, new(middle + head * 62, y + chance.Within(8)), chance.Range(40, 52) - 6 * MathF.Abs(head), head < 0 ? -1 : 1);
        }
    }

    static void PaintTail(Brush brush, Vector2 root, float length)
    {
        var spine = Brush.Trace(30, part => root + new Vector2(length * part, 11 * MathF.Sin(part * 8)));
        var outline = Brush.Ribbon(spine, i => 46 * (1 - i / 29f));
        brush.Fill(outline, White.WithAlpha(0.7f));
        brush.Strokes([outline[..30], spine[6..24]], 1.6f, Line.WithAlpha(0.45f));
    }

    static void PaintHead(Brush brush, Vector2 centre, float radius, int side)
    {
        Vector2 At(float angle, float reach) => centre + reach * new Vector2(side * MathF.Cos(angle), -0.68f * MathF.Sin(angle));
        var rim = Brush.Trace(60, part => At(part * MathF.Tau - 0.5f, radius * (0.92f + 0.1f * MathF.Abs(MathF.Sin(part * 22)))));
        brush.Wash(rim, centre.Y - radius * 0.7f, centre.Y + radius * 0.66f, [White, White.WithAlpha(0.95f), Shade.WithAlpha(0.7f), Shade.WithAlpha(0)]);
        var curl = Brush.Trace(36, part => At(3.2f - part * 9, radius * 0.62f * (1 - 0.85f * part)));
        brush.Strokes([rim[..40], curl], 1.9f, Line.WithAlpha(0.6f));
    }
}
