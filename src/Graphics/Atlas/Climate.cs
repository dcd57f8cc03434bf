namespace Fenggu.Graphics.Atlas;

/// <summary>The character of the country at a place of the sheet, each from 0 to 1.</summary>
static class Climate
{
    /// <summary>The yellow earth of the north-west.</summary>
    public static float Loess(Vector2 place)
    {
        var point = Sheet.PointOf(place);
        return Noise.Ramp(point.Y - MathF.Max(0, point.X - 44) * 0.62f, 57, 72);
    }

    /// <summary>The high west, whose peaks are white all year.</summary>
    public static float Alpine(Vector2 place)
    {
        var point = Sheet.PointOf(place);
        return Noise.Ramp(point.X - 7 * Noise.Ramp(MathF.Abs(point.Y - 52), 16, 4), 11, 4) * Noise.Ramp(point.Y, 18, 32);
    }

    /// <summary>The limestone towers of the south-west.</summary>
    public static float Karst(Vector2 place)
    {
        var point = Sheet.PointOf(place);
        return Noise.Ramp(point.Y, 21, 15) * Noise.Ramp(MathF.Abs(point.X - 38), 27, 18);
    }

    /// <summary>The evergreen south.</summary>
    public static float Warmth(Vector2 place) => Noise.Ramp(Sheet.PointOf(place).Y, 46, 4);

    public static float Snow(Vector2 place, Season season) =>
        season != Season.Winter ? 0 : MathF.Max(Alpine(place), Noise.Ramp(Sheet.PointOf(place).Y + 5 * Noise.At(place.X / 600, 3), 30, 66));
}
