namespace Fenggu.Game;

/// <summary>The date of a day of a year, for showing. Days past the year's end already belong to the next year.</summary>
public readonly record struct GameDay
{
    public const int DaysInMonth = 30, DaysInSeason = 90, DaysInYear = 360;

    public GameDay(int nian, int daynum)
    {
        year = nian + daynum / DaysInYear;
        month = daynum % DaysInYear / DaysInMonth + 1;
        day = daynum % DaysInMonth + 1;
    }

    /// <summary>The days that the player has left this year.</summary>
    public static int LeftInYear => Math.Max(0, DaysInYear - Option.f_day);

    public int year { get; }

    /// <summary>1 to 12.</summary>
    public int month { get; }

    /// <summary>1 to 30.</summary>
    public int day { get; }
}
