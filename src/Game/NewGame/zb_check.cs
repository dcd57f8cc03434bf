namespace Fenggu.Game;

/// <summary>The filter for names that the player types.</summary>
public static class zb_check
{
    public static IReadOnlyList<string> Words => field ??=
        Assets.Text("shell/banned-words.txt").Split(['，', '\n'], StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    public static bool isBan(string name) => name.Contains('*') || Words.Any(word => name.Contains(word, StringComparison.Ordinal));
}
