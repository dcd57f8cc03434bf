namespace Fenggu.Graphics.Townscape;

/// <summary>The unevenness of washes on old silk, browner towards the edges: it makes one painting of many flat colours.</summary>
static class OldSilk
{
    const int Width = 512, Height = 256;

    static readonly SKImage Stains = Stain();

    public static void Cover(SKCanvas canvas, SKSize size, float strength)
    {
        using var paint = new SKPaint { Color = Color.White.WithAlpha(strength).ToSkia() };
        canvas.DrawImage(Stains, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    static SKImage Stain()
    {
        var stains = new SKColor[Width * Height];
        for (var i = 0; i < stains.Length; i++)
        {
            var (y, x) = Math.DivRem(i, Width);
            var rim = new Vector2(2f * x / Width - 1, 2f * y / Height - 1).Length();
            var depth = 0.05f + 0.085f * Noise.Rough(x / 13f, y / 7f, 5) + 0.11f * Noise.Ramp(rim, 0.7f, 1.45f);
            stains[i] = new(134, 98, 40, Color.ToByte(depth));
        }
        using var bitmap = new SKBitmap(Width, Height) { Pixels = stains };
        return SKImage.FromBitmap(bitmap);
    }
}
