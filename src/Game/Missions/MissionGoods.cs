namespace Fenggu.Game;

/// <summary>The goods that a hand-in mission asks for: a material to gather, or an item to forge.</summary>
public static class MissionGoods
{
    const int HandedIn = 1;

    public static bool IsHandIn(this M_S_MissionII mission) => mission.f_mission is { f_type: not MissionIIType.普通 };

    /// <summary>The contribution is paid and only the report is due. Goods that merely lie ready set `f_isfinish` too.</summary>
    public static bool IsDone(this M_S_MissionII mission) => mission.IsHandIn() ? mission.f_result == HandedIn : mission.f_isfinish;

    public static M_G_CaiLiao? Material(this M_S_MissionII mission) =>
        mission is { f_mission.f_type: MissionIIType.材料, f_param_str: [var name, ..] } ? M_G_CaiLiao.GetEntity(name) : null;

    public static M_S_ShengChanTuZhi? Blueprint(this M_S_MissionII mission) =>
        mission is { f_mission.f_type: MissionIIType.生产, f_param_str: [var name, ..] } ? M_S_ShengChanTuZhi.GetEntity(name) : null;

    /// <summary>Notes in a hand-in mission whether its goods are at hand, or were handed in already.</summary>
    public static void CheckGoods(this M_S_MissionII mission)
    {
        if (mission.IsHandIn()) mission.f_isfinish = mission.IsDone() || AreAtHand(mission);
    }

    /// <summary>The player's items of this blueprint that he isn't wearing.</summary>
    public static List<M_S_BaoWu> Products(M_S_ShengChanTuZhi blueprint) =>
        [.. ZhuJue.I.Items().Where(item => !item.f_zhuangbeizhong && blueprint.f_chanchu.Contains(item.f_baowu))];

    /// <summary>The cities that yield a material and are not unfriendly to the player's faction.</summary>
    public static List<M_S_City> Sources(M_G_CaiLiao material)
    {
        var unfriendly = M_S_ShiLiGuanXi.FindEntities(row => row.f_shili1 == ZhuJue.ShiLi && row.f_youhao < Relations.Neutral)
            .Select(row => row.f_shili2?.f_name).ToHashSet();
        return M_S_City.FindEntities(city => city.f_city.f_techan == material && !unfriendly.Contains(city.f_shili));
    }

    public static M_S_City? NearestSource(M_G_CaiLiao material)
    {
        if (ZhuJue.City?.f_city.f_pos is not { } home) return null;
        return Sources(material).MinBy(city => (int)Math.Abs(city.f_city.f_pos.X - home.X) + (int)Math.Abs(city.f_city.f_pos.Y - home.Y));
    }

    /// <summary>Where the goods come from that a mission asks for; none for an ordinary one.</summary>
    public static string? Provenance(this M_S_MissionII mission)
    {
        if (mission.Blueprint() != null) return "在府邸的冶兵坊打造";
        if (mission.Material() is not { } material) return null;
        return NearestSource(material) is { } city ? $"在{city.ShowName()}等出产之地巡城可得" : "在出产之地巡城可得";
    }

    internal static void MarkHandedIn(M_S_MissionII mission) => mission.f_result = HandedIn;

    static bool AreAtHand(M_S_MissionII mission) => mission.Material() is { } material
        ? CangKu.GetCaiLiaoQty(material.f_name) >= mission.f_param_int[0]
        : mission.Blueprint() is { } blueprint && Products(blueprint).Count > 0;
}
