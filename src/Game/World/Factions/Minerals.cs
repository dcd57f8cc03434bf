namespace Fenggu.Game;

/// <summary>A faction's stored colour is a bright signal; what is drawn is the painter's pigment that comes nearest to it.</summary>
public static class Minerals
{
    const float FullChroma = 0.62f, Paling = 0.95f, Deepening = 1.25f;

    static readonly Color Soot = Color.Rgb(0x2A2622), Shell = Color.Rgb(0xE9DFC8), Slate = Color.Rgb(0x7D7A73);

    /// <summary>One for each twelfth of the colour wheel, from 朱砂 by way of 藤黄, 石绿 and 石青 to 胭脂.</summary>
    static readonly Color[] Wheel = Array.ConvertAll<uint, Color>(
        [0xB3372B, 0xC77A32, 0xC9A93A, 0x789440, 0x4A8C55, 0x3A8F70, 0x3F9B9B, 0x3579A3, 0x34549B, 0x6A4C96, 0x8E4583, 0xAD3A5C],
        Color.Rgb);

    public static Color Pigment(this M_S_ShiLi faction) => faction.f_color.AsMineral();

    public static Color Pigment(this M_JB_ShiLi faction) => faction.f_color.AsMineral();

    public static Color AsMineral(this Color stored)
    {
        var most = Math.Max(stored.R, Math.Max(stored.G, stored.B));
        var least = Math.Min(stored.R, Math.Min(stored.G, stored.B));
        var chroma = most - least;
        var lightness = (most + least) / 2 - 0.5f;
        var twelfths = chroma == 0 ? 0 : 2 * SixthsOf(stored, most, chroma);
        var pure = Color.Lerp(Wheel[(int)twelfths % Wheel.Length], Wheel[((int)twelfths + 1) % Wheel.Length], twelfths % 1);
        var ground = Color.Lerp(Slate, pure, MathF.Sqrt(Math.Min(1, chroma / FullChroma)));
        return lightness > 0 ? Color.Lerp(ground, Shell, lightness * Paling) : Color.Lerp(ground, Soot, -lightness * Deepening);
    }

    static float SixthsOf(Color color, float most, float chroma) =>
        most == color.R ? (6 + (color.G - color.B) / chroma) % 6
        : most == color.G ? 2 + (color.B - color.R) / chroma
        : 4 + (color.R - color.G) / chroma;
}
