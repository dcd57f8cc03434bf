namespace Fenggu.Graphics.Townscape;

/// <summary>Traces the closed lines around all that lies deeper than a half. Lines around islands run the other way round.</summary>
static class Shorelines
{
    const float Pitch = 9;
    const int Beyond = 4;

    public static Vector2[][] Trace(SKSize size, Func<Vector2, float> depthAt)
    {
        var across = (int)(size.Width / Pitch) + 2 * Beyond;
        var down = (int)(size.Height / Pitch) + 2 * Beyond;
        Vector2 PlaceOf((int X, int Y) knot) => Pitch * new Vector2(knot.X - Beyond, knot.Y - Beyond);
        var depths = new float[across + 1, down + 1];
        for (var x = 1; x < across; x++)
            for (var y = 1; y < down; y++) depths[x, y] = depthAt(PlaceOf((x, y)));

        bool IsWet((int X, int Y) knot) => depths[knot.X, knot.Y] > 0.5f;
        Vector2 Crossing((int X, int Y) wet, (int X, int Y) dry) =>
            Vector2.Lerp(PlaceOf(wet), PlaceOf(dry), (depths[wet.X, wet.Y] - 0.5f) / (depths[wet.X, wet.Y] - depths[dry.X, dry.Y]));

        Dictionary<Vector2, Vector2> next = [];
        for (var x = 0; x < across; x++)
            for (var y = 0; y < down; y++)
            {
                (int, int)[] corners = [(x, y), (x + 1, y), (x + 1, y + 1), (x, y + 1)];
                for (var first = 0; first < 4; first++)
                {
                    if (!IsWet(corners[first]) || IsWet(corners[(first + 3) % 4])) continue;
                    var last = first;
                    while (IsWet(corners[(last + 1) % 4])) last = (last + 1) % 4;
                    next[Crossing(corners[first], corners[(first + 3) % 4])] = Crossing(corners[last], corners[(last + 1) % 4]);
                }
            }
        return [.. Loops(next)];
    }

    /// <summary>All lines as one outline, whose islands stay open when it is filled.</summary>
    public static Vector2[] Joined(Vector2[][] lines) => [.. lines.SelectMany(line => line.Append(line[0]).Append(lines[0][0]))];

    static IEnumerable<Vector2[]> Loops(Dictionary<Vector2, Vector2> next)
    {
        while (next.Count > 0)
        {
            List<Vector2> loop = [];
            for (var point = next.Keys.First(); next.Remove(point, out var following); point = following) loop.Add(point);
            yield return [.. loop];
        }
    }
}
