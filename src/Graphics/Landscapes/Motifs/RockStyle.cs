namespace Fenggu.Graphics.Landscapes;

/// <summary>The colours and the build of a mass of rock.</summary>
/// <param name="Summit">The mineral colour of the highest folds, which passes through the slope's into the foot's.</param>
sealed record RockStyle(Color Summit, Color Slope, Color Foot, Color Ink)
{
    public static readonly RockStyle BlueGreen = Of(0x2E6C88, 0x62947C, 0xC2A670, 0x142226),
        Mossy = Of(0x386A62, 0x52694F, 0x5E5238, 0x0C1516) with { Fold = 170, Steepness = 1.1f, Line = 4.2f, Solid = 1, Trees = 0 },
        Ochre = Of(0x8E9B84, 0xC0A97A, 0xC9A56F, 0x2A2622),
        Snowy = Of(0xFBFAF3, 0xF0F1EA, 0xD5D9D4, 0x26323C) with { Shade = 0.55f };

    /// <summary>The width of one fold.</summary>
    public float Fold { get; init; } = 105;

    /// <summary>A fold's height over its width.</summary>
    public float Steepness { get; init; } = 2.4f;

    /// <summary>How far the folds lean to the right.</summary>
    public float Lean { get; init; }

    /// <summary>How much ink is washed and rubbed into it.</summary>
    public float Shade { get; init; } = 1;

    public float Line { get; init; } = 3.2f;

    /// <summary>The part of the height that stands clear of the mist.</summary>
    public float Solid { get; init; } = 0.6f;

    /// <summary>The height of the trees on its ledges.</summary>
    public float Trees { get; init; } = 22;

    /// <summary>The same rock seen through air, from 0 to 1.</summary>
    public RockStyle Far(float amount, Color? air = null)
    {
        Color Veiled(Color color) => color.Mix(air ?? Color.Rgb(0xD3D6C0), amount);
        return this with
        {
            Summit = Veiled(Summit),
            Slope = Veiled(Slope),
            Foot = Veiled(Foot),
            Ink = Veiled(Ink),
            Fold = Fold * (1 - amount / 3),
            Line = Line * (1 - amount / 2),
            Trees = Trees * (1 - amount * 0.8f),
        };
    }

    public Color Thinned(float strength) => Ink.WithAlpha(strength * Shade);

    public Color At(float depth) =>
        depth < 0.4f ? Summit.Mix(Slope, Noise.Ramp(depth, 0.05f, 0.4f)) : Slope.Mix(Foot, Noise.Ramp(depth, 0.45f, 1));

    static RockStyle Of(uint summit, uint slope, uint foot, uint ink) =>
        new(Color.Rgb(summit), Color.Rgb(slope), Color.Rgb(foot), Color.Rgb(ink));
}
