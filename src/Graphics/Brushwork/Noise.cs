namespace Fenggu.Graphics;

/// <summary>Smooth chance over a plane, from -1 to 1, with about one swell a unit. The same place always gives the same value.</summary>
static class Noise
{
    public static float At(float x, float y = 0)
    {
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        float across = Ease(x - left), down = Ease(y - top);
        float upper = Corner(left, top), lower = Corner(left, top + 1);
        upper += (Corner(left + 1, top) - upper) * across;
        lower += (Corner(left + 1, top + 1) - lower) * across;
        return upper + (lower - upper) * down;
    }

    /// <summary>With finer and fainter swells laid over the large ones.</summary>
    public static float Rough(float x, float y = 0, int layers = 3)
    {
        var sum = 0f;
        var weight = 0.62f;
        for (var layer = 0; layer < layers; layer++)
        {
            sum += weight * At(x, y);
            (x, y) = (1.7f * x - 1.1f * y + 17.3f, 1.1f * x + 1.7f * y + 5.9f);
            weight *= 0.52f;
        }
        return sum;
    }

    /// <summary>A point pushed about by up to a reach; points less than a wavelength apart move together.</summary>
    public static Vector2 Warp(Vector2 point, float wavelength, float reach, int layers = 2)
    {
        var x = point.X / wavelength;
        var y = point.Y / wavelength;
        return point + reach * new Vector2(Rough(x, y, layers), Rough(x + 41.7f, y - 23.1f, layers));
    }

    /// <summary>0 before one value, 1 beyond the other, and a soft slope between.</summary>
    public static float Ramp(float value, float from, float to) => Ease(Math.Clamp((value - from) / (to - from), 0, 1));

    static float Ease(float part) => part * part * (3 - 2 * part);

    static float Corner(int x, int y)
    {
        var hash = (uint)x * 0x27D4EB2D ^ (uint)y * 0x165667B1;
        hash = (hash ^ hash >> 15) * 0x85EBCA6B;
        hash = (hash ^ hash >> 13) * 0xC2B2AE35;
        return (hash >> 8) / (float)(1 << 23) - 1;
    }
}
