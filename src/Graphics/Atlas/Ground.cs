namespace Fenggu.Graphics.Atlas;

/// <summary>The first washes, of land and of sea. They hold nothing sharp, so a small image stretched over the sheet will do.</summary>
sealed class Ground(Survey survey, Palette palette)
{
    const float Step = 12;

    static readonly Color Loess = Color.Rgb(0xDCC594), Sand = Color.Rgb(0xE5CE9E), Jungle = Color.Rgb(0x93B88A),
        Deep = Color.Rgb(0x5A8E92), SnowShade = Color.Rgb(0xD9E0E2), Rock = Color.Rgb(0xB9B79F), Frost = Color.Rgb(0xC6CAC2);

    public static SKShader Wash(Func<Vector2, Color> colorAt)
    {
        var columns = (int)(Sheet.Width / Step);
        var rows = (int)(Sheet.Height / Step);
        var colors = new SKColor[columns * rows];
        Parallel.For(0, rows, y =>
        {
            for (var x = 0; x < columns; x++) colors[y * columns + x] = colorAt(new Vector2(x + 0.5f, y + 0.5f) * Step).ToSkia();
        });
        using var bitmap = new SKBitmap(columns, rows, isOpaque: true) { Pixels = colors };
        using var image = SKImage.FromBitmap(bitmap);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        return image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, smooth, SKMatrix.CreateScale(Step, Step));
    }

    public Color LandAt(Vector2 place)
    {
        // Drawn out sideways, as level ground is seen from a height.
        var broad = Noise.Rough(place.X / 520, place.Y / 260);
        var fine = Noise.Rough(place.X / 130, place.Y / 42);
        var wild = survey.Wild[place];
        var warmth = Climate.Warmth(place);
        var lush = 0.4f + 0.55f * broad + 0.3f * fine + 0.5f * MathF.Min(survey.Damp[place], 0.4f) + 0.2f * warmth;
        if (palette.Season == Season.Summer) lush += 0.18f;
        var color = Palette.Paper.Mix(palette.Grass.Mix(Jungle, warmth * 0.55f), Math.Clamp(lush, 0, 1))
            .Mix(Loess, Climate.Loess(place) * Math.Clamp(0.75f - 0.4f * broad - 0.3f * fine - survey.Damp[place], 0, 1))
            .Mix(palette.Grass, survey.Steppe[place] * 0.5f)
            .Mix(palette.Slope, survey.Forest[place] * 0.35f + survey.Hills[place] * 0.08f)
            .Mix(palette.Foot.Mix(palette.Slope, 0.4f - 0.3f * Climate.Loess(place)), wild * 0.6f)
            .Mix(Rock, Climate.Alpine(place) * wild * 0.8f)
            .Mix(palette.Water, survey.Marsh[place] * 0.5f)
            .Mix(Sand.Deep(0.04f + 0.05f * fine), Noise.Ramp(survey.Desert[place] + 0.25f * fine, 0.2f, 0.7f));
        var cold = Climate.Snow(place, palette.Season);
        if (cold == 0) return color;
        var snow = Noise.Ramp(cold + 0.35f * broad + 0.7f * fine, 0.35f, 0.85f) * Noise.Ramp(cold, 0, 0.2f);
        var drift = Palette.Snow.Mix(SnowShade, Math.Clamp(0.25f + 0.6f * fine + 0.4f * wild, 0, 1));
        return color.Mix(Frost, cold * 0.8f).Mix(drift, snow * 0.9f);
    }

    public Color SeaAt(Vector2 place)
    {
        if (survey.Offing[place] < 0.02f) return palette.Water;
        var depth = Noise.Ramp(survey.Offing[place], 0.4f, 1.05f) * (0.68f + 0.3f * Noise.Rough(place.X / 480, place.Y / 170));
        return palette.Water.Mix(Deep, depth).Pale(0.22f * Noise.Ramp(survey.Shore[place], 0.95f, 0.5f));
    }
}
