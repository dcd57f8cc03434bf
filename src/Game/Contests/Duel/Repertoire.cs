namespace Fenggu.Game;

/// <summary>The moves that a fighter has: two plain ones, and those whose skill he has learned.</summary>
public static class Repertoire
{
    // The order matters: a favoured fighter always uses the last he has.
    static readonly Action<DanTiaoWj, Stance, List<IZhaoShi>, CharacterNengLi>[] Kinds =
    [
        ZS_JinGong.AddObjects, ZS_FangShou.AddObjects, ZS_HuiMaQiang.AddObjects, ZS_ShiZiPi.AddObjects,
        ZS_ErLianCi.AddObjects, ZS_HuiTouWangYue.AddObjects, ZS_MangSheChuDong.AddObjects, ZS_HengSaoQianJun.AddObjects,
        ZS_BaoHuGuiShan.AddObjects, ZS_BaiSheTuXin.AddObjects, ZS_DanFengChuanHua.AddObjects, ZS_BaWangJuDing.AddObjects,
        ZS_QingLongSanBaiWei.AddObjects,
    ];

    /// <summary>Each move as often as its weight, to be drawn from.</summary>
    public static List<IZhaoShi> GetZhaoShiList(DanTiaoWj fighter)
    {
        List<IZhaoShi> list = [];
        foreach (var addObjects in Kinds) addObjects(fighter, fighter.Stance, list, fighter.NengLi);
        return list;
    }

    public static IEnumerable<IZhaoShi> NamedMoves(DanTiaoWj fighter) =>
        GetZhaoShiList(fighter).Distinct().Where(move => move.rare != Rare.下品);
}
