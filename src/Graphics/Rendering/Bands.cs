namespace Fenggu.Graphics;

/// <summary>Turns recorded strokes into pixels on several cores, each in a band of the picture.</summary>
public static class Bands
{
    const int LeastHeight = 96;

    /// <param name="draw">Is given a canvas of the whole, cut to one band.</param>
    public static void Draw(SKImageInfo info, nint pixels, int rowBytes, int cores, Action<SKCanvas> draw)
    {
        // More bands than cores, for some hold far more strokes than others.
        var bands = cores == 1 ? 1 : Math.Clamp(info.Height / LeastHeight, 1, 2 * cores);
        Parallel.For(0, bands, new() { MaxDegreeOfParallelism = cores }, band =>
        {
            using var surface = SKSurface.Create(info, pixels, rowBytes);
            surface.Canvas.ClipRect(new(0, info.Height * band / bands, info.Width, info.Height * (band + 1) / bands));
            draw(surface.Canvas);
        });
    }
}
