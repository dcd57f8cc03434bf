using System.Text.RegularExpressions;

namespace Fenggu.Engine;

/// <summary>A line of numbered notation (简谱).</summary>
sealed partial class Tune
{
    const int BeatsInBar = 4;
    const string Marks = "~/^*>@";
    static readonly int[] Semitones = [0, 2, 4, 5, 7, 9, 11];

    /// <summary>A note, a chord, or without pitches a rest.</summary>
    public sealed record Step(int[] Pitches, double Beats, Ornament Ornament);

    public List<Step> Steps { get; } = [];

    public double Beats => Steps.Sum(step => step.Beats);

    /// <exception cref="FormatException">A word is no note, or a bar is too long or too short.</exception>
    public static Tune Parse(IEnumerable<string> words)
    {
        var tune = new Tune();
        var bars = 0;
        foreach (var word in words)
        {
            if (word == "-" && tune.Steps.Count > 0) tune.Steps[^1] = tune.Steps[^1] with { Beats = tune.Steps[^1].Beats + 1 };
            else if (word != "|") tune.Steps.Add(ParseStep(word));
            else
            {
                bars++;
                if (tune.Beats != bars * BeatsInBar) throw new FormatException($"bar {bars} has {tune.Beats - (bars - 1) * BeatsInBar} beats");
            }
        }
        return tune.Steps.Count > 0 ? tune : throw new FormatException("the tune has no notes");
    }

    static Step ParseStep(string word)
    {
        if (StepPattern().Match(word) is not { Success: true, Groups: var parts }) throw new FormatException($"「{word}」 is no note");
        var pitches = parts["pitch"].Captures.Select(pitch => pitch.Value)
            .Select(pitch => Semitones[pitch[0] - '1'] + 12 * (pitch.Count('\'') - pitch.Count(',')));
        var beats = (parts["dot"].Success ? 1.5 : 1) / (1 << parts["halves"].Length);
        return new Step([.. pitches], beats, parts["marks"].Value.Aggregate(Ornament.None, (all, mark) => all | (Ornament)(1 << Marks.IndexOf(mark))));
    }

    [GeneratedRegex(@"^(?:0|(?<pitch>[1-7][',]*)(?:\+(?<pitch>[1-7][',]*))*)(?<halves>_*)(?<dot>\.)?(?<marks>[~/^*>@]*)$")]
    private static partial Regex StepPattern();
}
