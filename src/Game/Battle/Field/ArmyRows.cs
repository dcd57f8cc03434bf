namespace Fenggu.Game;

/// <summary>What is asked of a battlefield's army rows before the fight.</summary>
public static class ArmyRows
{
    /// <summary>The commander first.</summary>
    public static List<M_S_WuJiang> Generals(this M_S_Army row) =>
        [.. new[] { row.f_wujiang1, row.f_wujiang2, row.f_wujiang3 }.OfType<M_S_WuJiang>()];

    /// <summary>The armies of one side, without the walls.</summary>
    public static List<M_S_Army> Side(this M_S_MapPoint field, bool isAttacker) =>
        M_S_Army.By_zhanchang(field).FindAll(row => row.f_isattacker == isAttacker && row.f_armytype != ArmyType.城);

    public static List<M_S_Army> Armies(this M_S_MapPoint field, ArmyType type) =>
        M_S_Army.By_zhanchang(field).FindAll(row => row.f_armytype == type);

    /// <summary>Whether any of the generals has learned the formation.</summary>
    public static bool Know(this IEnumerable<M_S_WuJiang> generals, ZhenXing formation) =>
        generals.Any(general => general.KnownFormations().Any(known => known.f_zhenxing == formation));
}
