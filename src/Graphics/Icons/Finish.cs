using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>What is done to a whole icon once it is drawn.</summary>
enum Finish
{
    Plain,
    Shadowed,

    /// <summary>Shadowed, with its colours thinned so that it takes a tint.</summary>
    Pale,

    /// <summary>With a light edge that lifts it off a busy map.</summary>
    Haloed,
}

static class Finishes
{
    public static SKPaint ToPaint(this Finish finish)
    {
        using var edge = finish switch
        {
            Finish.Plain => null,
            Finish.Haloed => Edge(Paper, 3, 0),
            _ => Edge(Ink.WithAlpha(0.5f), 2, 1.2f),
        };
        using var colors = finish == Finish.Pale ? Bleach() : null;
        return new() { ImageFilter = edge, ColorFilter = colors };
    }

    /// <summary>A soft edge behind the solid parts; glows and smoke cast none.</summary>
    static SKImageFilter Edge(Color color, float blur, float shift)
    {
        using var solidOnly =
            SKColorFilter.CreateColorMatrix([0, 0, 0, 0, color.R, 0, 0, 0, 0, color.G, 0, 0, 0, 0, color.B, 0, 0, 0, 8, -7]);
        using var strengthen = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 2 * color.A, 0]);
        using var silhouette = SKImageFilter.CreateColorFilter(solidOnly);
        using var spread = SKImageFilter.CreateBlur(blur, blur, silhouette);
        using var shifted = SKImageFilter.CreateOffset(shift * 0.6f, shift, spread);
        using var edge = SKImageFilter.CreateColorFilter(strengthen, shifted);
        return SKImageFilter.CreateBlendMode(SKBlendMode.SrcOver, edge);
    }

    // Half of the colour goes and the middle tones rise; the ink stays dark.
    static SKColorFilter Bleach() => SKColorFilter.CreateColorMatrix(
    [
        0.88f, 0.37f, 0.07f, 0, -0.02f,
        0.26f, 0.99f, 0.07f, 0, -0.02f,
        0.26f, 0.37f, 0.69f, 0, -0.02f,
        0, 0, 0, 1, 0,
    ]);
}
