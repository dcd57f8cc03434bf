namespace Fenggu.Graphics.Atlas;

/// <summary>Measures and cuts up the long lines of the map.</summary>
static class Lines
{
    public static Vector2 CentreOf(Vector2[] outline) => outline.Aggregate(Vector2.Add) / outline.Length;

    /// <summary>The runs of a line on which a condition holds, each with the point before and after it.</summary>
    public static IEnumerable<Vector2[]> Stretches(Vector2[] line, Func<Vector2, bool> holds)
    {
        for (var start = 0; start < line.Length; start++)
        {
            var end = start;
            while (end < line.Length && holds(line[end])) end++;
            if (end > start) yield return line[Math.Max(0, start - 1)..Math.Min(line.Length, end + 1)];
            start = end;
        }
    }
}
