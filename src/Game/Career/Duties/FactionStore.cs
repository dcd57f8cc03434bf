namespace Fenggu.Game;

/// <summary>内府物资: the goods that the faction's storehouse offers the player this year. All tables go by grade, 九品 to 一品.</summary>
public static class FactionStore
{
    static readonly int[] ResourceKinds = [1, 2, 2, 3, 3, 3, 3, 3, 3];
    static readonly int[] WoodAndIron = [100, 200, 300, 400, 500, 600, 800, 1000, 1200];
    static readonly int[] Grain = [150, 300, 450, 600, 750, 900, 1200, 1500, 1800];
    static readonly int[] Materials = [0, 1, 1, 2, 2, 3, 3, 4, 4];
    static readonly int[] Books = [1, 2, 2, 3, 3, 3, 4, 4, 4];
    static readonly int[] Blueprints = [0, 1, 2, 2, 3, 3, 4, 4, 4];

    static readonly Dictionary<Rare, (int[] Least, int[] Most)> MaterialAmounts = new()
    {
        [Rare.凡品] = ([0, 2, 2, 4, 4, 6, 8, 8, 10], [0, 4, 6, 8, 10, 12, 14, 16, 18]),
        [Rare.上品] = ([0, 0, 0, 2, 2, 4, 4, 6, 8], [0, 0, 0, 4, 6, 8, 10, 12, 14]),
        [Rare.珍品] = ([0, 0, 0, 0, 0, 2, 2, 4, 4], [0, 0, 0, 0, 0, 4, 6, 8, 10]),
        [Rare.逸品] = ([0, 0, 0, 0, 0, 0, 2, 2, 4], [0, 0, 0, 0, 0, 0, 4, 6, 6]),
    };

    /// <summary>Whether an officer of that grade finds materials of that rarity there in some years.</summary>
    public static bool CarriesMaterials(Rare rarity, GuanJie grade) => Materials[(int)grade] > 0
        && GradeTables.MaterialRarities(grade).Contains(rarity) && MaterialAmounts.GetValueOrDefault(rarity).Most?[(int)grade] > 0;

    public static bool CarriesBlueprints(Rare rarity, GuanJie grade) =>
        Blueprints[(int)grade] > 0 && GradeTables.BlueprintRarities(grade).Contains(rarity);

    public static void Stock()
    {
        var grade = ZhuJue.I.f_guanjie;
        foreach (var (name, amount) in Spoils.DrawResources(ByGrade(ResourceKinds), ByGrade(WoodAndIron), ByGrade(Grain)))
            Offer(ShiLiShangPinType.材料, name, amount);
        StockMaterials(GradeTables.MaterialRarities(grade));
        for (var left = ByGrade(Books); left > 0; left--) Offer(ShiLiShangPinType.书籍, GradeTables.DrawBook(grade)?.f_name, 1);
        for (var left = ByGrade(Blueprints); left > 0; left--) Offer(ShiLiShangPinType.图纸, GradeTables.DrawBlueprint(grade)?.f_name, 1);
    }

    static void StockMaterials(IReadOnlyList<Rare> allowed)
    {
        var pool = M_G_CaiLiao.FindEntities(material => material.f_rare != Rare.下品 && allowed.Contains(material.f_rare));
        for (var left = ByGrade(Materials); left > 0 && RandomA.Pick(pool) is { } material; left--)
        {
            var (least, most) = MaterialAmounts[material.f_rare];
            Offer(ShiLiShangPinType.材料, material.f_name, RandomA.Range(ByGrade(least), ByGrade(most) + 1));
        }
    }

    static int ByGrade(int[] values) => WuGuanManager.GetValueByGuanJie(ZhuJue.I, values);

    static void Offer(ShiLiShangPinType type, string? name, int amount)
    {
        if (name == null) return;
        var offer = M_S_ShiLiShop.NewEntity();
        offer.f_name = ID.create();
        offer.f_type = type;
        offer.f_itemname = name;
        offer.f_qty = amount;
    }
}
