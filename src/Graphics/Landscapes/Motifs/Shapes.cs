namespace Fenggu.Graphics.Landscapes;

/// <summary>Rows of points that the motifs are made of.</summary>
static class Shapes
{
    /// <summary>Each motif takes its chance from its place, so that moving one leaves the others as they are.</summary>
    public static Chance ChanceAt(Vector2 place) => new($"{(int)place.X} {(int)place.Y}");

    public static Vector2 Scatter(this Chance chance, float across, float down) => new(chance.Within(across), chance.Within(down));

    /// <summary>A point in an oval, more likely near its middle.</summary>
    public static Vector2 Cluster(this Chance chance, float across, float down) =>
        Heading(chance.Range(0, MathF.Tau)) * MathF.Pow(chance.Range(0, 1), 0.6f) * new Vector2(across, down);

    public static Vector2 PointIn(this Chance chance, SKRect area) =>
        new(chance.Range(area.Left, area.Right), chance.Range(area.Top, area.Bottom));

    /// <summary>0 is up, and angles turn to the right.</summary>
    public static Vector2 Heading(float radians) => new(MathF.Sin(radians), -MathF.Cos(radians));

    public static T[] Many<T>(int count, Func<T> make) => Many(count, _ => make());

    public static T[] Many<T>(int count, Func<int, T> make) => [.. Enumerable.Range(0, count).Select(make)];

    public static Vector2[] Corners(SKRect box) =>
        [new(box.Left, box.Top), new(box.Right, box.Top), new(box.Right, box.Bottom), new(box.Left, box.Bottom)];

    /// <summary>The whole width of the picture between two heights.</summary>
    public static SKRect Band(float top, float bottom) => new(-8, top, LandscapePainter.Width + 8, bottom);

    public static SKRect Bounds(Vector2[] points)
    {
        Vector2 least = points.Aggregate(Vector2.Min), most = points.Aggregate(Vector2.Max);
        return new(least.X, least.Y, most.X, most.Y);
    }

    public static Vector2[] Every(this Contour contour, float step) => contour.Spaced(Math.Max(4, (int)(contour.Length / step)));

    public static Vector2[] Roughened(this Vector2[] points, float wavelength, float reach) =>
        Array.ConvertAll(points, point => Noise.Warp(point, wavelength, reach, layers: 4));

    public static Vector2[] Moved(this Vector2[] points, Vector2 by) => Array.ConvertAll(points, point => point + by);

    /// <summary>The area under a line, down to a height.</summary>
    public static Vector2[] DownTo(this Vector2[] line, float y) => [.. line, line[^1] with { Y = y }, line[0] with { Y = y }];

    /// <summary>A long line cut into the overlapping lengths that a hand draws in one go.</summary>
    public static IEnumerable<Vector2[]> Broken(this Vector2[] line, Chance chance, int longest = 14)
    {
        for (int from = 0, length; from < line.Length - 3; from += length - 2)
        {
            length = (int)chance.Range(5, longest);
            yield return line[from..Math.Min(line.Length, from + length)];
        }
    }
}
