namespace Fenggu.Game;

/// <summary>The memos on better equipment: lying idle, or to be forged.</summary>
static class GearMemos
{
    public static string? Weapon() => Idle("武器", kind => kind.IsWuQi(), name => name.BanKuoHao());

    public static string? Anthology() => Idle("文集", kind => kind == ItemType.文集, name => name);

    public static string? Mount() => Idle("坐骑", kind => kind == ItemType.骏马, name => name.BanKuoHao());

    public static bool CanForgeBetter => BetterDesigns().Exists(CanForge);

    public static string? Forging()
    {
        if (BetterDesigns().Count == 0) return null;
        return CanForgeBetter
            ? "你可以打造出更好的武器，去<color=#0A73A6>冶兵坊</color>进行锻造吧。"
            : "你的冶兵坊可以打造出更好的武器，在各地<color=#0A73A6>酒馆</color>参加比武可获得武器图纸。";
    }

    static List<M_S_ShengChanTuZhi> BetterDesigns()
    {
        if (HouseMemos.Built("冶兵坊") is not { } forge) return [];
        var borne = Owned(kind => kind.IsWuQi()).Find(weapon => weapon.f_zhuangbeizhong)?.f_baowu;
        return M_S_ShengChanTuZhi.FindEntities(design =>
            design.f_requirelv <= forge.f_lv && (borne == null || design.f_rare > borne.f_rare));
    }

    static bool CanForge(M_S_ShengChanTuZhi design) =>
        design.f_qty > 0
        && M_S_ShengChanCaiLiao.By_tuzhi(design).TrueForAll(line => CangKu.GetCaiLiaoQty(line.f_cailiaoname) >= line.f_qty);

    static List<M_S_BaoWu> Owned(Func<ItemType, bool> isOfKind) =>
        ZhuJue.I.Items().FindAll(item => isOfKind(item.f_baowu.f_itemtype));

    static string? Idle(string what, Func<ItemType, bool> isOfKind, Func<string, string> quote)
    {
        var items = Owned(isOfKind);
        if (items.FindAll(ItemUse.IsBetterThanWorn).MaxBy(item => item.Worth()) is not { } best) return null;
        var state = items.Exists(item => item.f_zhuangbeizhong) ? "你有了更好的" : "未装备";
        return $"{state}{what}，建议装备{Life.MingCi(quote(best.f_showname))}";
    }
}
