namespace Fenggu.Engine;

/// <summary>A colour as the eye measures it: lightness from 0 to 1, chroma up to about 0.3, and hue in degrees.</summary>
public readonly record struct Oklch(float Lightness, float Chroma, float Hue)
{
    public static Oklch Of(Color color)
    {
        var r = Linear(color.R);
        var g = Linear(color.G);
        var b = Linear(color.B);
        var l = MathF.Cbrt(0.41222147f * r + 0.53633254f * g + 0.05144599f * b);
        var m = MathF.Cbrt(0.21190350f * r + 0.68069955f * g + 0.10739696f * b);
        var s = MathF.Cbrt(0.08830246f * r + 0.28171884f * g + 0.62997870f * b);
        var red = 1.97799850f * l - 2.42859221f * m + 0.45059371f * s;
        var yellow = 0.02590404f * l + 0.78277177f * m - 0.80867577f * s;
        return new(0.21045426f * l + 0.79361779f * m - 0.00407205f * s, float.Hypot(red, yellow),
            (float.RadiansToDegrees(MathF.Atan2(yellow, red)) + 360) % 360);
    }

    public Color ToColor(float alpha = 1)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Hue));
        var red = Chroma * cosine;
        var yellow = Chroma * sine;
        var l = MathF.Pow(Lightness + 0.39633778f * red + 0.21580376f * yellow, 3);
        var m = MathF.Pow(Lightness - 0.10556135f * red - 0.06385417f * yellow, 3);
        var s = MathF.Pow(Lightness - 0.08948418f * red - 1.29148555f * yellow, 3);
        return new(Encoded(4.07674166f * l - 3.30771159f * m + 0.23096993f * s),
            Encoded(-1.26843800f * l + 2.60975740f * m - 0.34131940f * s),
            Encoded(-0.00419609f * l - 0.70341861f * m + 1.70761470f * s), alpha);
    }

    static float Linear(float part) => part <= 0.04045f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);

    static float Encoded(float part) => Math.Clamp(part <= 0.0031308f ? part * 12.92f : 1.055f * MathF.Pow(part, 1 / 2.4f) - 0.055f, 0, 1);
}
