namespace Fenggu.Game;

/// <summary>The pictures of map points: as markers on the map, and as icons in lists.</summary>
public static class MapIcons
{
    const int MissionLevels = 3;

    public static readonly string Event = PictureFolder.MapPoints.PathOf("事件图标");
    public static readonly string RandomEvent = PictureFolder.MapPoints.PathOf("随机事件图标");
    public static readonly string History = PictureFolder.MapPoints.PathOf("历史事件图标");
    public static readonly string Story = PictureFolder.MapPoints.PathOf("主线图标");
    public static readonly string Bandits = PictureFolder.MapPoints.PathOf("强盗图标");
    public static readonly string Task = PictureFolder.MapPoints.PathOf("军事任务1");

    /// <summary>An older mission is known by its rating.</summary>
    public static string Of(M_G_Mission template) => PictureFolder.MapPoints.PathOf(template.f_attrtype switch
    {
        MissionAttr.文才 => "舌战任务",
        MissionAttr.武艺 => "单挑任务",
        var kind => $"{kind}任务",
    });

    public static string Of(M_S_MissionII mission) => PictureFolder.MapPoints.PathOf($"军事任务{Rank(mission)}");

    public static string MarkerOf(M_S_MapPoint point) => PictureFolder.MapPoints.PathOf(point.f_type switch
    {
        MapPointType.任务 => $"军事{Rank(point.Mission())}",
        MapPointType.匪徒 => "强盗地图",
        var kind => $"{kind}",
    });

    public static string ShadowOf(M_S_MapPoint point) =>
        PictureFolder.MapPoints.PathOf(point.f_type == MapPointType.历史事件 ? "历史事件shadow" : "shadow");

    /// <summary>Only a 武官's missions have a picture for each level.</summary>
    static int Rank(M_S_MissionII? mission) =>
        ZhuJue.I.f_wj_zhiye == ZhiYe.武官 && (int?)mission?.f_mission?.f_level is int level and >= 0 and < MissionLevels ? level + 1 : 1;
}
