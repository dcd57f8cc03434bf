using System.Globalization;

namespace Fenggu.Engine;

/// <summary>Reads the text of a score into timed notes.</summary>
sealed class ScoreParser
{
    static readonly Dictionary<string, float> Dynamics = new() { ["pp"] = .35f, ["p"] = .5f, ["mp"] = .65f, ["mf"] = .8f, ["f"] = .92f, ["ff"] = 1 };

    readonly Dictionary<string, Voice> voices = [];
    readonly Dictionary<string, Tune> tunes = [];
    readonly List<Note> notes = [];
    double seconds, secondsInBeat = 1;
    int key = 60;
    float room;

    public Score Parse(string text)
    {
        foreach (var (index, line) in text.Split('\n').Index())
        {
            try
            {
                Read(line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries));
            }
            catch (FormatException wrong)
            {
                throw new ScoreException(index + 1, wrong.Message);
            }
        }
        return notes.Count > 0 ? new Score(room, seconds, [.. notes.OrderBy(note => note.Start)]) : throw new ScoreException(0, "nothing is played");
    }

    void Read(string[] words)
    {
        switch (words)
        {
            case []: break;
            case ["tempo", var beats] when Number(beats) > 0: secondsInBeat = 60 / Number(beats); break;
            case ["key", var pitch]: key = (int)Number(pitch); break;
            case ["room", var share]: room = Number(share); break;
            case ["rest", var beats]: seconds += Number(beats) * secondsInBeat; break;
            case ["voice", var name, var instruments, var volume, var pan, var octave]:
                var played = instruments.Split('/').Select(instrument => Known(Orchestra.Instruments, instrument));
                voices[name] = new Voice([.. played], Number(volume), Number(pan), (int)Number(octave));
                break;
            case ["tune", var name, .. var steps]: tunes[name] = Tune.Parse(steps); break;
            case ["play", var dynamics, .. { Length: > 0 } parts]: Play(dynamics.Split('<', '>'), parts); break;
            default: throw new FormatException($"「{string.Join(' ', words)}」 is not understood");
        }
    }

    /// <summary>One section: the voices begin together, and the shorter parts repeat until the longest ends.</summary>
    void Play(string[] dynamics, string[] words)
    {
        var from = Known(Dynamics, dynamics[0]);
        var to = Known(Dynamics, dynamics[^1]);
        var parts = Array.ConvertAll(words, ReadPart);
        var length = parts.Max(part => part.Steps.Sum(step => step.Beats));
        foreach (var (voice, steps) in parts)
        {
            var beat = 0.0;
            for (var i = 0; beat < length; i++)
            {
                var step = steps[i % steps.Count];
                var force = float.Lerp(from, to, (float)(beat / length));
                var start = seconds + beat * secondsInBeat;
                notes.AddRange(step.Pitches.Select((pitch, strummed) =>
                    new Note(voice, key, pitch + 12 * voice.Octave, start + strummed * 0.018, step.Beats * secondsInBeat, force, step.Ornament)));
                beat += step.Beats;
            }
        }
        seconds += length * secondsInBeat;
    }

    (Voice Voice, List<Tune.Step> Steps) ReadPart(string word) => word.Split('=') is [var voice, var names]
        ? (Known(voices, voice), [.. names.Split(',').SelectMany(name => Known(tunes, name).Steps)])
        : throw new FormatException($"「{word}」 is not voice=tune");

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    static T Known<T>(IReadOnlyDictionary<string, T> known, string name) =>
        known.TryGetValue(name, out var found) ? found : throw new FormatException($"「{name}」 unknown, known are {string.Join(' ', known.Keys)}");
}
