namespace Fenggu.Game;

/// <summary>
/// The gains and losses of a quiz step. They and the HUD wait until their page is seen, or they would give a throw of coins away.
/// </summary>
public sealed class QuizNotes
{
    readonly List<(string Text, ResultType Type)> lines = [];

    static List<(string Text, ResultType Type)> Waiting => Session.State<QuizNotes>().lines;

    public static void Add(string text, ResultType type) => Waiting.Add((text, type));

    public static void Tell()
    {
        MainUI.CatchUp();
        if (Waiting.Count == 0) return;
        GameResult.Begin();
        foreach (var (text, type) in Waiting) GameResult.Append(text, type);
        Waiting.Clear();
    }
}
