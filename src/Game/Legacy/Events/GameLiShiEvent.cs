namespace Fenggu.Game;

/// <summary>Where the calendar would drive the older events. It leaves them asleep: their successors move the same persons and cities.</summary>
public static class GameLiShiEvent
{
    public static void SeasonStart() { }

    [Step<YearEnd>(YearEnd.LegacyEvents)]
    public static void SeasonFinish() { }

    public static void EventStart(M_S_LiShiEvent row) { }
}
