namespace Fenggu.Game;

/// <summary>The variables that the quiz engine sets.</summary>
public static class QuizKeys
{
    public const string Player = "zhujue", Item = "baowu", Troops = "bingzhong", Opponent = "duishou";
    public const string Duellist = "dantiaozhe", Debater = "shezhanzhe";

    /// <param name="place">From 1.</param>
    public static string Companion(int place) => $"duiyou{place}";
}
