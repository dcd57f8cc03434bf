namespace Fenggu.Game;

/// <summary>冶兵坊: a copy of a blueprint, its materials and some days make a weapon, with luck the finer of two.</summary>
public static class Workshop
{
    public const string Name = "冶兵坊", DeftHands = "心灵手巧";
    const int PlainChance = 20, DeftChance = 40, ChanceALevel = 10;

    public static readonly ItemType[] Kinds = [ItemType.佩剑, ItemType.佩刀, ItemType.大刀, ItemType.长兵, ItemType.弓];

    public static int Level => Mansion.LevelOf(Name);

    public static bool HasWork => M_S_ShengChanTuZhi.All.Any(blueprint => IsHeld(blueprint) && CanForge(blueprint));

    public static List<M_S_ShengChanTuZhi> Blueprints(ItemType? kind) =>
        SortList(M_S_ShengChanTuZhi.All.Where(blueprint => IsHeld(blueprint) && blueprint.f_itemtype == (kind ?? blueprint.f_itemtype)));

    public static bool IsFitFor(M_S_ShengChanTuZhi blueprint) => Level >= blueprint.f_requirelv;

    public static bool CanForge(M_S_ShengChanTuZhi blueprint) => IsFitFor(blueprint) && HasMaterials(blueprint);

    public static bool HasMaterials(M_S_ShengChanTuZhi blueprint) => M_S_ShengChanCaiLiao.By_tuzhi(blueprint).TrueForAll(IsInStock);

    public static string StockState(M_S_ShengChanTuZhi blueprint) => HasMaterials(blueprint) ? "可以生产" : "材料不足";

    public static bool IsInStock(M_S_ShengChanCaiLiao need) => CangKu.GetCaiLiaoQty(need.f_cailiaoname) >= need.f_qty;

    /// <summary>How many of a hundred pieces turn out fine.</summary>
    public static int FinePercent(Rare grade) =>
        Math.Clamp((Level - (int)grade) * ChanceALevel + (JiaZu.hasTeChang(DeftHands) ? DeftChance : PlainChance), 0, 100);

    /// <summary>What may come of a blueprint, and how often.</summary>
    public static IEnumerable<(M_G_BaoWu Product, int Percent)> Odds(M_S_ShengChanTuZhi blueprint)
    {
        var products = blueprint.f_chanchu.OrderBy(product => product.f_rare);
        var fine = FinePercent(blueprint.f_rare);
        return ShengChenUtil.GoesByWorkmanship(blueprint) ? products.Zip([100 - fine, fine])
            : products.Select(product => (product, 100 / blueprint.f_chanchu.Count));
    }

    public static (M_S_BaoWu Weapon, bool IsFine) Forge(M_S_ShengChanTuZhi blueprint)
    {
        var isFine = RandomA.Percent(FinePercent(blueprint.f_rare));
        var weapon = ShengChenUtil.CreateBaoWu(blueprint, ZhuJue.I, NeedCaiLiao: true, isFine);
        blueprint.f_qty--;
        GameChengJiu.Up(ChengJiu.锻造);
        MingShu.Do(XingWei.锻造);
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}打造出了{weapon.f_showname.DarkRareColorText(weapon.f_baowu.f_rare)}。");
        Toil.Spend(blueprint.f_day);
        return (weapon, isFine);
    }

    /// <summary>What the workshop is fit for comes first, and the better before the plainer.</summary>
    static List<M_S_ShengChanTuZhi> SortList(IEnumerable<M_S_ShengChanTuZhi> blueprints) =>
        [.. blueprints.OrderByDescending(IsFitFor).ThenByDescending(blueprint => blueprint.f_rare)];

    static bool IsHeld(M_S_ShengChanTuZhi blueprint) => blueprint.f_qty > 0 && blueprint.f_itemtype.IsWuQi();
}
