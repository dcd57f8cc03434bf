namespace Fenggu.Game;

/// <summary>Who says the same thing often says it in other words, which take turns.</summary>
static class Turns
{
    /// <summary>Counts from 0 up to the number of wordings and round again, for each subject by itself.</summary>
    public static int Next(string subject, int wordings)
    {
        var turns = Session.State<Counts>().BySubject;
        turns[subject] = (turns.GetValueOrDefault(subject, -1) + 1) % wordings;
        return turns[subject];
    }

    sealed class Counts
    {
        public Dictionary<string, int> BySubject { get; } = [];
    }
}
