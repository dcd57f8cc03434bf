namespace Fenggu.Game;

/// <summary>
/// One horse's run round the track, decided in steps of a fixed length: it slows in the two bends, and its pace drifts by chance.
/// </summary>
public sealed class RaceRun
{
    const float Step = 1 / 60f, SlowestSeconds = 13, Drift = 0.02f, BendRadius = 350, BendPace = 0.6f;
    const int Subdivisions = 10;

    static readonly Vector2 Start = new(325, -590);

    readonly List<float> progress = [0];

    public RaceRun(int speed)
    {
        var seconds = SlowestSeconds - speed / 100f;
        Vector2 first = Shifted(new(300, 684)), second = Shifted(new(-300, 684));
        var track = Smooth([Start, first, second, new(-325 + RandomA.Range(-50, 50), -590)]);
        var share = 0f;
        var pace = 1f;
        while (share < 1)
        {
            pace = Math.Clamp(pace + RandomA.Range(-2, 3) / 2 * Drift, 0.8f, 1.2f);
            var place = PlaceOn(track, share);
            var toBend = Math.Min(Vector2.Distance(place, first), Vector2.Distance(place, second));
            var gain = seconds > 0 ? Step * pace * float.Lerp(BendPace, 1, Math.Min(1, toBend / BendRadius)) / seconds : float.MaxValue;
            Seconds += Step * Math.Min(1, (1 - share) / gain);
            share = Math.Min(1, share + gain);
            progress.Add(share);
        }
    }

    /// <summary>When it arrives.</summary>
    public float Seconds { get; }

    /// <summary>How much of the track lies behind it, from 0 to 1.</summary>
    public float ShareAt(float seconds) =>
        seconds >= Seconds ? 1 : float.Lerp(ShareAfter((int)(seconds / Step)), ShareAfter((int)(seconds / Step) + 1), seconds / Step % 1);

    static Vector2 Shifted(Vector2 bend) => bend + new Vector2(RandomA.Range(-100, 100), RandomA.Range(-50, 50));

    /// <summary>A Catmull-Rom curve through the points, each of its corners with the way up to it.</summary>
    static List<(Vector2 Place, float Way)> Smooth(Vector2[] points)
    {
        List<(Vector2 Place, float Way)> track = [(points[0], 0)];
        for (var leg = 0; leg < points.Length - 1; leg++)
        {
            var a = points[Math.Max(0, leg - 1)];
            var b = points[leg];
            var c = points[leg + 1];
            var d = points[Math.Min(points.Length - 1, leg + 2)];
            for (var part = 1; part <= Subdivisions; part++)
            {
                var t = (float)part / Subdivisions;
                var place = b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
                track.Add((place, track[^1].Way + Vector2.Distance(track[^1].Place, place)));
            }
        }
        return track;
    }

    static Vector2 PlaceOn(List<(Vector2 Place, float Way)> track, float share)
    {
        var way = share * track[^1].Way;
        var next = track.FindIndex(1, corner => corner.Way >= way);
        var from = track[next - 1];
        var to = track[next];
        return Vector2.Lerp(from.Place, to.Place, (way - from.Way) / (to.Way - from.Way));
    }

    float ShareAfter(int steps) => progress[Math.Min(steps, progress.Count - 1)];
}
