namespace Fenggu.Game;

/// <summary>Where the calendar would drive the older events. It lets them sleep: their successors tell the same history.</summary>
public static class GameLiShiEvent
{
    public static void SeasonStart() { }

    [Step<YearEnd>(YearEnd.LegacyEvents)]
    public static void SeasonFinish() { }

    public static void EventStart(M_S_LiShiEvent row) { }
}
