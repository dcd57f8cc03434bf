namespace Fenggu.Game;

/// <summary>Turns a colour into the nearest that a painter could grind. One that is restrained already stays as it is.</summary>
public static class Pigment
{
    const float Neutral = 0.004f, AshHue = 75, AshChroma = 0.03f;
    const float NearlyGrey = 0.08f, Dark = 0.45f, HuePull = 1.6f, Brightest = 0.72f, UnderCream = 0.5f;

    /// <summary>Around the colour circle of Oklab: each mineral's hue in degrees, and the strongest chroma that it gives.</summary>
    static readonly (float Hue, float Chroma)[] Minerals =
    [
        (-42, 0.075f), // 紫
        (30, 0.158f), // 朱砂
        (62, 0.124f), // 赭石
        (88, 0.112f), // 藤黄
        (154, 0.096f), // 石绿
        (205, 0.062f), // 天青
        (242, 0.11f), // 石青
        (318, 0.075f), // 紫
        (390, 0.158f), // 朱砂
    ];

    public static Color Of(Color color)
    {
        var spread = Math.Max(color.R, Math.Max(color.G, color.B)) - Math.Min(color.R, Math.Min(color.G, color.B));
        if (spread < Neutral) return color.R is 0 or 1 ? color : Ash(color);
        if (spread < NearlyGrey) return color;
        var (lightness, chroma, hue) = Oklch.Of(color);
        var next = 1;
        while (Minerals[next].Hue < hue) next++;
        var before = Minerals[next - 1];
        var after = Minerals[next];
        var part = (hue - before.Hue) / (after.Hue - before.Hue);
        var strongest = float.Lerp(before.Chroma, after.Chroma, part) * Math.Min(1, lightness / Dark);
        if (chroma <= strongest) return color;

        // The more it glared, the nearer it comes to a mineral's own hue, and the more of its light it loses.
        var excess = 1 - strongest / chroma;
        return new Oklch(
            float.Lerp(lightness, Math.Min(lightness, Brightest), excess),
            strongest,
            float.Lerp(hue, part < 0.5f ? before.Hue : after.Hue, Math.Min(1, excess * HuePull))).ToColor(color.A);
    }

    /// <summary>No grey is neutral: between black and white it has the warmth of wood ash.</summary>
    static Color Ash(Color grey)
    {
        var lightness = Oklch.Of(grey).Lightness;
        return new Oklch(lightness, AshChroma * 4 * lightness * (1 - lightness), AshHue).ToColor(grey.A);
    }

    /// <summary>The pigment laid on thickly: a ground for cream letters, or an ink for paper.</summary>
    public static Color Deep(Color color)
    {
        var thin = Oklch.Of(Of(color));
        var depth = Math.Min(1, UnderCream / thin.Lightness);
        return new Oklch(thin.Lightness * depth, thin.Chroma * MathF.Sqrt(depth), thin.Hue).ToColor(color.A);
    }
}
