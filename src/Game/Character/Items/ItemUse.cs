namespace Fenggu.Game;

/// <summary>What the player does with his own items: wearing equipment and taking elixirs. Each tells him how it went.</summary>
public static class ItemUse
{
    /// <summary>The pill that raises all five ratings.</summary>
    public const string WonderPill = "华佗五圣丹";
    const string StonePowder = "五石散";
    const int PillGain = 3, StaminaPerGrade = 20;

    /// <summary>Takes a worn item off, or puts one on in place of the one in its slot.</summary>
    public static void ToggleEquipped(M_S_BaoWu item)
    {
        GameResult.Begin();
        if (item.f_zhuangbeizhong) TakeOff(item);
        else
        {
            GameResult.Append($"装备了「{item.f_showname}」", ResultType.NORMAL);
            if (WornInPlaceOf(item) is { } worn) TakeOff(worn);
            item.f_zhuangbeizhong = true;
        }
    }

    /// <returns>Whether the elixir was used up.</returns>
    public static bool Take(M_S_BaoWu elixir)
    {
        var isPill = elixir.f_baowu.f_name == WonderPill;
        if (!isPill && ZhuJue.f_tili > 99)
        {
            GameResult.Say("你正在最佳状态，无需服用");
            return false;
        }
        GameResult.Begin();
        if (isPill) RaiseRatings();
        else Restore(elixir.f_baowu);
        elixir.Delete();
        return true;
    }

    /// <summary>What the player would take off for it.</summary>
    public static M_S_BaoWu? WornInPlaceOf(M_S_BaoWu item) =>
        ZhuJue.I.Items().Find(worn => worn != item && worn.f_zhuangbeizhong && ShareSlot(worn, item));

    /// <summary>Among equals the one in use counts as the best.</summary>
    public static bool IsBetterThanWorn(M_S_BaoWu item) =>
        item is { f_baowu.f_isequipment: true, f_zhuangbeizhong: false } && !(WornInPlaceOf(item)?.Worth() >= item.Worth());

    static bool ShareSlot(M_S_BaoWu one, M_S_BaoWu other)
    {
        var kind = one.f_baowu.f_itemtype;
        var otherKind = other.f_baowu.f_itemtype;
        return kind.IsWuQi() ? otherKind.IsWuQi() : kind is ItemType.文集 or ItemType.骏马 && kind == otherKind;
    }

    static void TakeOff(M_S_BaoWu item)
    {
        item.f_zhuangbeizhong = false;
        GameResult.Append($"卸下了「{item.f_showname}」", ResultType.NORMAL);
    }

    static void RaiseRatings()
    {
        foreach (var kind in Enum.GetValues<MissionAttr>())
        {
            ZhuJue.I.Set(kind.RatingColumn(), ZhuJue.I.Rating(kind) + PillGain);
            GameResult.Append($"{kind}+{PillGain}", ResultType.GOOD);
        }
    }

    static void Restore(M_G_BaoWu elixir)
    {
        ZhuJue.f_tili = Math.Min(100, ZhuJue.f_tili + StaminaPerGrade * (int)elixir.f_rare);
        if (elixir.f_name == StonePowder)
        {
            Option.I.f_tipo = Math.Max(0, Option.I.f_tipo - 5);
            Option.I.f_mingshu = Math.Min(100, Option.I.f_mingshu + 2);
        }
        GameResult.Append("体力恢复了", ResultType.GOOD);
        if (!ZhuJue.f_isshengbing || ZhuJue.f_tili < ZhuJue.CuredFrom) return;
        ZhuJue.f_isshengbing = false;
        GameResult.Append("你的身体已恢复健康", ResultType.GOOD);
    }
}
