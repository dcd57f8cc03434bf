namespace Fenggu.Engine;

[Flags]
public enum Ornament { None = 0, Vibrato = 1, Slide = 2, Grace = 4, Tremolo = 8, Accent = 16, Sweep = 32 }

/// <summary>One player. With several instruments he takes the next one each time the piece comes round.</summary>
public sealed record Voice(IReadOnlyList<Instrument> Instruments, float Volume, float Pan, int Octave);

/// <param name="Key">The pitch of 宫, where 60 is the middle C.</param>
/// <param name="Pitch">Semitones above the key's 宫.</param>
/// <param name="Start">Seconds from the start of the piece.</param>
public sealed record Note(Voice Voice, int Key, int Pitch, double Start, double Length, float Force, Ornament Ornament);

/// <summary>A piece of music or an effect; `content/sound/README.md` tells how one is written.</summary>
/// <param name="Room">How much of the hall is heard, 0 to 1.</param>
/// <param name="Notes">In the order of their starts.</param>
public sealed record Score(float Room, double Seconds, IReadOnlyList<Note> Notes)
{
    /// <exception cref="ScoreException">The text is no score.</exception>
    public static Score Load(string file) => new ScoreParser().Parse(Assets.Text(file));
}

public sealed class ScoreException(int line, string message) : Exception(message)
{
    public int Line => line;
}
