namespace Fenggu.Graphics;

/// <summary>The tooth of silk and the grains of mineral colour, laid over a finished picture.</summary>
static class Grain
{
    const int Side = 256;

    static readonly SKImage Tile = Weave();

    /// <param name="size">Of one grain, in the canvas's units.</param>
    public static void Cover(SKCanvas canvas, SKRect area, float size = 1.4f)
    {
        using var shader = Tile.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKMatrix.CreateScale(size, size));
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(area, paint);
    }

    static SKImage Weave()
    {
        var specks = new SKColor[Side * Side];
        for (var i = 0; i < specks.Length; i++)
        {
            var (y, x) = Math.DivRem(i, Side);
            var value = 0.6f * Noise.At(x, y) + 0.3f * Noise.At(x / 8f, y + Side) + 0.25f * Noise.At(x + Side, y / 8f);
            specks[i] = value > 0 ? new(255, 250, 230, (byte)(value * 20)) : new(70, 50, 20, (byte)(-value * 14));
        }
        using var bitmap = new SKBitmap(Side, Side) { Pixels = specks };
        return SKImage.FromBitmap(bitmap);
    }
}
