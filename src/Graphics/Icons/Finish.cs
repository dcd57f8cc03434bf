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
            Finish.Haloed => Halo(),
            _ => SKImageFilter.CreateDropShadow(1.5f, 2.5f, 2, 2, Ink.ToSkia(0.45f)),
        };
        using var colors = finish == Finish.Pale ? Bleach() : null;
        return new() { ImageFilter = edge, ColorFilter = colors };
    }

    static SKImageFilter Halo()
    {
        using var first = SKImageFilter.CreateDropShadow(0, 0, 2, 2, Paper.ToSkia());
        return SKImageFilter.CreateDropShadow(0, 0, 2.5f, 2.5f, Paper.ToSkia(), first);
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
