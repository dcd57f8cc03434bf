namespace Fenggu.Game;

/// <summary>Days in the words that all screens use for them.</summary>
public static class DayWords
{
    public static string YearLeft => $"（今年剩余 {GameDay.LeftInYear.Colored(Ink.Price)} 天）";

    public static string Of(int days) => $"{days.Colored(Ink.Price)}天";

    /// <summary>What something takes, against what the year has left.</summary>
    public static string Taking(int days) => Of(days) + YearLeft;
}
