namespace Fenggu.Game;

/// <summary>What lies at a map point.</summary>
public static class MapPoints
{
    const float OffTheMap = -999;

    public static bool HasPlace(this M_S_MapPoint point) => point.f_pos.X != OffTheMap;

    public static M_S_MissionII? Mission(this M_S_MapPoint point) => M_S_MissionII.FindEntity(row => row.f_map_point == point);

    public static M_S_Event? Event(this M_S_MapPoint point) => M_S_Event.FindEntity(row => row.f_mappoint == point);

    public static M_S_LiShiEvent? HistoricalEvent(this M_S_MapPoint point) => M_S_LiShiEvent.FindEntity(row => row.f_mappoint == point);

    public static M_S_ZhuXian? StoryStep(this M_S_MapPoint point) => M_S_ZhuXian.FindEntity(row => row.f_mappoint == point);

    /// <summary>The men of a bandit camp.</summary>
    public static int Bandits(this M_S_MapPoint camp) =>
        M_S_Army.By_zhanchang(camp).Where(army => army.f_armytype == ArmyType.敌军).Sum(army => army.f_buqus.GetTotalBingLi());
}
