namespace Fenggu.Maps;

/// <summary>A smooth line through given points, kept as short straight pieces.</summary>
public sealed class Curve
{
    const float PieceLength = 0.4f;

    public Curve(IReadOnlyList<Vector2> through, bool closed = false)
    {
        Vector2 Knot(int i) => through[closed ? (i + through.Count) % through.Count : Math.Clamp(i, 0, through.Count - 1)];
        var spans = Enumerable.Range(0, closed ? through.Count : through.Count - 1);
        Points = [through[0], .. spans.SelectMany(i => Span(Knot(i - 1), Knot(i), Knot(i + 1), Knot(i + 2)))];
        Min = Points.Aggregate(Vector2.Min);
        Max = Points.Aggregate(Vector2.Max);
    }

    /// <summary>The ends of its pieces; a closed curve ends where it starts.</summary>
    public Vector2[] Points { get; }

    public Vector2 Min { get; }

    public Vector2 Max { get; }

    public bool IsNear(Vector2 point, float reach) =>
        Vector2.Distance(point, Vector2.Clamp(point, Min, Max)) <= reach && DistanceTo(point) <= reach;

    public float DistanceTo(Vector2 point)
    {
        var least = Vector2.Distance(point, Points[0]);
        for (var i = 1; i < Points.Length; i++)
        {
            var start = Points[i - 1];
            var piece = Points[i] - start;
            var along = piece == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(point - start, piece) / piece.LengthSquared(), 0, 1);
            least = MathF.Min(least, Vector2.Distance(point, start + piece * along));
        }
        return least;
    }

    /// <summary>Whether a closed curve runs around the point.</summary>
    public bool Encloses(Vector2 point)
    {
        if (Vector2.Clamp(point, Min, Max) != point) return false;
        var inside = false;
        for (var i = 1; i < Points.Length; i++)
        {
            var a = Points[i - 1];
            var b = Points[i];
            if (a.Y > point.Y != b.Y > point.Y && point.X < float.Lerp(a.X, b.X, (point.Y - a.Y) / (b.Y - a.Y))) inside = !inside;
        }
        return inside;
    }

    // The tangents are as long as the span itself, so a short span beside a long one doesn't loop.
    static IEnumerable<Vector2> Span(Vector2 before, Vector2 from, Vector2 to, Vector2 after)
    {
        var length = Vector2.Distance(from, to);
        var leave = from + Heading(before, from, to) * length / 3;
        var arrive = to - Heading(from, to, after) * length / 3;
        var pieces = (int)MathF.Ceiling(length / PieceLength);
        for (var i = 1; i <= pieces; i++)
        {
            var t = (float)i / pieces;
            var u = 1 - t;
            yield return u * u * u * from + 3 * u * u * t * leave + 3 * u * t * t * arrive + t * t * t * to;
        }
    }

    static Vector2 Heading(Vector2 before, Vector2 at, Vector2 after) => Unit(Unit(at - before) + Unit(after - at));

    static Vector2 Unit(Vector2 vector) => vector == Vector2.Zero ? vector : Vector2.Normalize(vector);
}
