namespace Fenggu.Graphics;

/// <summary>A smooth curve through a few points, written "x y, x y!, x y"; a "!" makes a point a corner.</summary>
sealed class Contour(Vector2[] knots, bool[]? corners = null)
{
    const float Step = 9;

    /// <summary>Its points lie close together already, and are joined as they are.</summary>
    public bool IsTraced { get; init; }

    public static implicit operator Contour(string text)
    {
        var count = text.AsSpan().Count(',') + 1;
        var knots = new Vector2[count];
        var corners = new bool[count];
        var i = 0;
        foreach (var range in text.AsSpan().Split(','))
        {
            var part = text.AsSpan(range).Trim();
            knots[i] = ParsePoint(part);
            corners[i++] = part[^1] == '!';
        }
        return new(knots, corners);
    }

    public static Contour Oval(float x, float y, float width, float height) =>
        new([.. Enumerable.Range(0, 10).Select(i =>
            new Vector2(x + width * MathF.Cos(i * MathF.Tau / 10), y + height * MathF.Sin(i * MathF.Tau / 10)))]);

    /// <summary>The area between two curves that run the same way.</summary>
    public static Contour Between(Contour one, Contour other)
    {
        return new([.. one.Trace(), .. other.Trace().Reverse()]) { IsTraced = true };
    }

    /// <summary>The curve that lies a part of the way from one curve to another.</summary>
    public static Contour Blend(Contour one, Contour other, float part) =>
        new([.. one.Spaced(10).Zip(other.Spaced(10), (a, b) => Vector2.Lerp(a, b, part))]);

    /// <summary>The direction across a row of points: to the left of the picture for a row that runs down it.</summary>
    public static Vector2 Across(Vector2[] points, int index)
    {
        var along = Direction(points[Math.Min(index + 1, points.Length - 1)] - points[Math.Max(index - 1, 0)]);
        return new(-along.Y, along.X);
    }

    public static bool Encloses(Vector2[] outline, Vector2 point)
    {
        var isInside = false;
        for (var i = 1; i < outline.Length; i++)
        {
            Vector2 from = outline[i - 1], to = outline[i];
            isInside ^= from.Y > point.Y != to.Y > point.Y && point.X < float.Lerp(from.X, to.X, (point.Y - from.Y) / (to.Y - from.Y));
        }
        return isInside;
    }

    public Contour Beside(float distance) => new([.. knots.Select((knot, i) => knot + Across(knots, i) * distance)], corners);

    public Contour Moved(float x, float y) => new([.. knots.Select(knot => knot + new Vector2(x, y))], corners);

    public float Length
    {
        get
        {
            var points = Trace();
            return points.Zip(points.Skip(1), Vector2.Distance).Sum();
        }
    }

    /// <summary>Points close enough to each other to be joined by straight lines.</summary>
    public Vector2[] Trace(bool closed = false)
    {
        if (IsTraced) return closed ? [.. knots, knots[0]] : knots;
        var points = new List<Vector2>(knots.Length * 8 + 1);
        for (var i = 0; i < (closed ? knots.Length : knots.Length - 1); i++)
        {
            var next = (i + 1) % knots.Length;
            Vector2 from = knots[i], to = knots[next], chord = to - from;
            Vector2 leave = from + Handle(i, chord, closed), arrive = to - Handle(next, chord, closed);
            var steps = Math.Clamp((int)(chord.Length() / Step) + 2, 3, 8);
            for (var step = 0; step < steps; step++)
            {
                float t = (float)step / steps, rest = 1 - t;
                points.Add(rest * rest * rest * from + 3 * rest * t * (rest * leave + t * arrive) + t * t * t * to);
            }
        }
        points.Add(closed ? knots[0] : knots[^1]);
        return [.. points];
    }

    /// <summary>So many points at even distances, from end to end.</summary>
    public Vector2[] Spaced(int count)
    {
        var points = Trace();
        var reach = new float[points.Length];
        for (var i = 1; i < points.Length; i++) reach[i] = reach[i - 1] + Vector2.Distance(points[i - 1], points[i]);
        var spaced = new Vector2[count];
        for (int i = 0, at = 1; i < count; i++)
        {
            var wanted = reach[^1] * i / (count - 1);
            while (at < points.Length - 1 && reach[at] < wanted) at++;
            spaced[i] = Vector2.Lerp(points[at - 1], points[at], (wanted - reach[at - 1]) / Math.Max(reach[at] - reach[at - 1], 1e-4f));
        }
        return spaced;
    }

    Vector2 Handle(int index, Vector2 chord, bool closed)
    {
        if (corners?[index] == true || !closed && (index == 0 || index == knots.Length - 1)) return chord / 4;
        Vector2 before = knots[(index + knots.Length - 1) % knots.Length], after = knots[(index + 1) % knots.Length];
        return Direction(Direction(knots[index] - before) + Direction(after - knots[index])) * chord.Length() * 0.34f;
    }

    static Vector2 Direction(Vector2 vector) => vector / Math.Max(vector.Length(), 1e-4f);

    static Vector2 ParsePoint(ReadOnlySpan<char> text)
    {
        var space = text.IndexOf(' ');
        return new(float.Parse(text[..space]), float.Parse(text[(space + 1)..].TrimEnd('!')));
    }
}
