namespace Fenggu.Game;

/// <summary>The pictures of map points: as markers on the map, and as icons in lists.</summary>
public static class MapIcons
{
    const string Folder = "Texture/MapPoint/";
    const int MissionLevels = 3;

    public const string Event = Folder + "事件图标", RandomEvent = Folder + "随机事件图标", History = Folder + "历史事件图标";
    public const string Story = Folder + "主线图标", Bandits = Folder + "强盗图标", Task = Folder + "军事任务1";

    /// <summary>An older mission is known by its rating.</summary>
    public static string Of(M_G_Mission template) =>
        $"{Folder}{template.f_attrtype switch { MissionAttr.文才 => "舌战", MissionAttr.武艺 => "单挑", var kind => $"{kind}" }}任务";

    public static string Of(M_S_MissionII mission) => $"{Folder}军事任务{Rank(mission)}";

    public static string MarkerOf(M_S_MapPoint point) => Folder + point.f_type switch
    {
        MapPointType.任务 => $"军事{Rank(point.Mission())}",
        MapPointType.匪徒 => "强盗地图",
        var kind => $"{kind}",
    };

    public static string ShadowOf(M_S_MapPoint point) => Folder + (point.f_type == MapPointType.历史事件 ? "历史事件shadow" : "shadow");

    /// <summary>Only a 武官's missions have a picture for each level.</summary>
    static int Rank(M_S_MissionII? mission) =>
        ZhuJue.I.f_wj_zhiye == ZhiYe.武官 && (int?)mission?.f_mission?.f_level is int level and >= 0 and < MissionLevels ? level + 1 : 1;
}
