namespace Fenggu.Engine;

/// <summary>Turns a written note into the strokes that a player makes for it.</summary>
static class Playing
{
    static readonly int[] Pentatonic = [0, 2, 4, 7, 9];

    public static IEnumerable<(double Delay, Stroke Stroke)> Strokes(Note note, bool sustains)
    {
        Stroke On(int pitch, double length, float force) =>
            new(440 * MathF.Pow(2, (note.Key + pitch - 69) / 12f), (float)length, note.Force * force, note.Ornament);

        var force = note.Ornament.HasFlag(Ornament.Accent) ? 1.2f : 1;
        if (note.Ornament.HasFlag(Ornament.Tremolo) && !sustains)
            return Enumerable.Range(0, Math.Max(2, (int)(note.Length * 13)))
                .Select(i => (i / 13.0, On(note.Pitch, 0.06, i == 0 ? force : 0.66f + i % 2 * 0.07f)));
        if (note.Ornament.HasFlag(Ornament.Sweep))
            return Enumerable.Range(0, 8)
                .Select(i => (i * 0.04, i == 7 ? On(note.Pitch, note.Length, force) : On(Neighbour(note.Pitch, i - 7), 0.3, 0.5f + i * 0.03f)));
        if (note.Ornament.HasFlag(Ornament.Grace))
            return [(0, On(Neighbour(note.Pitch, 1), 0.05, 0.8f)), (0.075, On(note.Pitch, Math.Max(0.05, note.Length - 0.075), force))];
        return [(0, On(note.Pitch, note.Length, force))];
    }

    /// <summary>The pitch so many steps of the five-tone scale above or below.</summary>
    static int Neighbour(int pitch, int steps)
    {
        for (var left = Math.Abs(steps); left > 0;)
        {
            pitch += Math.Sign(steps);
            if (Pentatonic.Contains((pitch % 12 + 12) % 12)) left--;
        }
        return pitch;
    }
}
