namespace Fenggu.Game;

/// <summary>The variables that the quiz engine sets, and the person who stands in where there is no enemy general.</summary>
public static class QuizKeys
{
    public const string Player = "zhujue", Item = "baowu", Troops = "bingzhong", Opponent = "duishou";
    public const string Duellist = "dantiaozhe", Debater = "shezhanzhe";
    public const string StandIn = "A守城武将";

    /// <param name="place">From 1.</param>
    public static string Companion(int place) => $"duiyou{place}";
}
