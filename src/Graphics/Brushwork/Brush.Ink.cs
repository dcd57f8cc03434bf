namespace Fenggu.Graphics;

// 勾 and 点: lines and dots. Many of one colour go in one call, which is much quicker to draw.
sealed partial class Brush
{
    /// <summary>A line of even width, as drawn along a ruler.</summary>
    public void Line(ReadOnlySpan<Vector2> points, float width, Color color)
    {
        Add(points, closed: false);
        Lay(color, width);
    }

    public void Lines(IEnumerable<Vector2[]> lines, float width, Color color)
    {
        foreach (var line in lines) Add(line, closed: false);
        Lay(color, width);
    }

    /// <summary>A stroke of three points or more that swells quickly, wavers, and runs out thin.</summary>
    public void Stroke(Vector2[] spine, float width, Color color) => Strokes([spine], width, color);

    public void Strokes(IEnumerable<Vector2[]> spines, float width, Color color)
    {
        foreach (var spine in spines)
            Add(Ribbon(spine, i => width * Pressure(i / (spine.Length - 1f), spine[i] / (7 * width))), closed: true);
        Lay(color);
    }

    public void Dots(IEnumerable<Vector2> centres, float halfWidth, float halfHeight, Color color)
    {
        foreach (var (x, y) in centres.Select(centre => (centre.X, centre.Y)))
            builder.AddOval(new(x - halfWidth, y - halfHeight, x + halfWidth, y + halfHeight));
        Lay(color);
    }

    /// <summary>Dots with pointed ends, as the side of the brush leaves them.</summary>
    public void Dabs(IEnumerable<Vector2> centres, float halfWidth, float halfHeight, Color color)
    {
        Vector2 along = new(halfWidth, 0), across = new(-halfWidth / 4, halfHeight);
        foreach (var centre in centres) Add([centre - along, centre - across, centre + along, centre + across], closed: true);
        Lay(color);
    }

    /// <summary>The outline of a band along a spine, with a width at each of its points.</summary>
    public static Vector2[] Ribbon(Vector2[] spine, Func<int, float> width)
    {
        var outline = new Vector2[spine.Length * 2];
        for (var i = 0; i < spine.Length; i++)
        {
            var half = Contour.Across(spine, i) * (width(i) / 2);
            (outline[i], outline[^(i + 1)]) = (spine[i] + half, spine[i] - half);
        }
        return outline;
    }

    /// <summary>Points of a curve, for parts from 0 to 1.</summary>
    public static Vector2[] Trace(int count, Func<float, Vector2> pointAt)
    {
        var points = new Vector2[count];
        for (var i = 0; i < count; i++) points[i] = pointAt(i / (count - 1f));
        return points;
    }

    /// <summary>A curve from one point to another that is drawn towards a third.</summary>
    public static Vector2[] Bow(Vector2 from, Vector2 towards, Vector2 to, int count = 7) =>
        Trace(count, part => Vector2.Lerp(Vector2.Lerp(from, towards, part), Vector2.Lerp(towards, to, part), part));

    static float Pressure(float part, Vector2 place) =>
        (0.08f + 0.92f * MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(part, 0.55f)))) * (1 + 0.35f * Noise.At(place.X, place.Y));
}
