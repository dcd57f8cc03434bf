namespace Fenggu.Game;

/// <summary>Reports outcomes above every scene. Without a stage nothing is shown and continuations run at once.</summary>
public sealed partial class GameResult
{
    static readonly List<(string Text, ResultType Type)> lines = [];

    /// <summary>The lines of the floating panel begun last.</summary>
    public static IReadOnlyList<(string Text, ResultType Type)> Lines => lines;

    public static void Begin() => lines.Clear();

    public static void Begin(int delay) => Begin();

    public static void Begin(bool hold) => Begin();

    public static void Append(string text, ResultType type) => lines.Add((text, type));

    public static void End() => lines.Clear();

    /// <summary>A panel of one line.</summary>
    public static void Say(string text, ResultType type = ResultType.NORMAL)
    {
        Begin();
        Append(text, type);
    }

    /// <summary>The answer to a click on something that isn't built yet.</summary>
    public static void NotYet() => Say("此事尚在筹备，请稍待时日");

    public static void ShowResult(string title, string label, Action? then = null) => then?.Invoke();

    public static void NextSeason(int year, JiJie jiJie, Action? action) => action?.Invoke();

    public static void NextSeasonStart(int year, JiJie jiJie) { }

    public static void NextSeasonProgress(float percent) { }

    public static void NextSeasonFinish() { }

    public static void ShowProgress(string ProgressLabel, Action? action) => ShowProgress(ProgressLabel, null, action);

    public static void ShowProgress(string ProgressLabel, Color? ProgressColor, Action? action) => action?.Invoke();

    public static void StartProgress(string ProgressLabel, Color? ProgressColor = null) { }

    public static void AddProgress(float percent, Action? action) => action?.Invoke();

    public static void EndProgress() { }
}
