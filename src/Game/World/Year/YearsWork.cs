namespace Fenggu.Game;

/// <summary>What there is to do in the new year: the cities' directions, the missions that follow from them, and the commissions.</summary>
public static class YearsWork
{
    /// <summary>A governor or ruler is sent on no missions.</summary>
    [Step<YearStart>(YearStart.Work)]
    public static void Draw()
    {
        Directions.Decide();
        if (!ZhuJue.I.IsGovernorOrRuler()) GameMissionII.RandomMission();
        GameEvent.RandomEvent();
    }
}
