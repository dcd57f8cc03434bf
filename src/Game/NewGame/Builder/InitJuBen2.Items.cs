namespace Fenggu.Game;

// The scenario's famous items, and what every general and the player start with.
public static partial class InitJuBen2
{
    static IEnumerable<BuildProgress> initBaoWu(M_JB_JuBen juBen)
    {
        var generals = M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将 && person.isDengChang());
        var phases = Phase(M_JB_BaoWu.By_juben(juBen.f_name), 100, "初始化宝物", PlaceItem)
            .Concat(Phase(generals, 100, "初始化宝物", general => general.CreateChuShiZhuangBei()));
        foreach (var progress in phases) yield return progress;
        ZhuJue.I.CreateWuQi(Rare.凡品);
        ZhuJue.I.CreateWenji(Rare.凡品);
    }

    static void PlaceItem(M_JB_BaoWu placement)
    {
        var item = FirstRows.Item(placement);
        var kind = placement.f_baowu;
        item.f_showname = kind.f_showname;
        item.f_desc = kind.f_desc;
        if (kind.f_itemtype.IsWuQi() || kind.f_itemtype is ItemType.骏马 or ItemType.文集) item.RollStats();
    }
}
