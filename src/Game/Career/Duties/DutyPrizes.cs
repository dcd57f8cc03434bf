namespace Fenggu.Game;

/// <summary>The prizes of this year's tournaments, the bounties of its wanted men and the loot of its lairs.</summary>
public static class DutyPrizes
{
    static readonly Rare[] TournamentRarities = [Rare.凡品, Rare.上品, Rare.珍品, Rare.逸品];

    /// <param name="owner">The row name of the tournament's point, the criminal or the lair.</param>
    public static List<M_S_ZhiQuanReward> Of(string duty, string owner) =>
        M_S_ZhiQuanReward.FindEntities(prize => prize.f_type == duty && prize.f_point_id == owner);

    public static M_S_ShengChanTuZhi? Blueprint(this M_S_ZhiQuanReward prize) =>
        prize.f_reward_type == Tribute.Blueprint ? M_S_ShengChanTuZhi.GetEntity(prize.f_reward) : null;

    public static M_G_BaoWu? Treasure(this M_S_ZhiQuanReward prize) =>
        prize.f_reward_type == Tribute.Treasure ? M_G_BaoWu.GetEntity(prize.f_reward) : null;

    /// <summary>Empty for a prize that names nothing.</summary>
    public static string ShowName(this M_S_ZhiQuanReward prize) =>
        prize.Blueprint() is { } blueprint ? "图纸" + blueprint.f_showname.BanKuoHao() : prize.Treasure()?.f_showname ?? "";

    public static string ColoredName(this M_S_ZhiQuanReward prize) =>
        prize.ShowName() is [_, ..] name ? name.DarkRareColorText(prize.f_rare) : "";

    /// <summary>Hands it to the player; the row stays.</summary>
    public static void Grant(this M_S_ZhiQuanReward prize)
    {
        prize.Blueprint()?.f_qty += 1;
        if (prize.Treasure() is { } treasure) ShengChenUtil.CreateBaoWu(treasure, ZhuJue.I, NeedCaiLiao: false);
    }

    internal static List<M_S_ShengChanTuZhi> Blueprints(Rare rarity) => M_S_ShengChanTuZhi.FindEntities(row => row.f_rare == rarity);

    /// <summary>One blueprint of each rarity for every tournament; none comes twice while others of its rarity are left.</summary>
    internal static void StockTournaments()
    {
        var bags = Array.ConvertAll(TournamentRarities, rarity => new Bag<M_S_ShengChanTuZhi>(Blueprints(rarity)));
        foreach (var point in CityPoints.OfDuty(WuGuanManager._比武))
            foreach (var bag in bags.Where(bag => !bag.IsEmpty))
                Add(WuGuanManager._比武, point.f_name, bag.Draw());
    }

    internal static void Add(string duty, string owner, M_S_ShengChanTuZhi? blueprint)
    {
        if (blueprint != null) Add(duty, owner, Tribute.Blueprint, blueprint.f_name, blueprint.f_rare);
    }

    /// <summary>Any item of these kinds and this rarity that is not unique; nothing where there is none.</summary>
    internal static void AddTreasure(string duty, string owner, Rare rarity, Func<ItemType, bool> isWanted)
    {
        var pool = M_G_BaoWu.FindEntities(item => item.f_rare == rarity && !item.f_isunique && isWanted(item.f_itemtype));
        if (RandomA.Pick(pool) is { } treasure) Add(duty, owner, Tribute.Treasure, treasure.f_name, rarity);
    }

    static void Add(string duty, string owner, string kind, string name, Rare rarity) => M_S_ZhiQuanReward.NewEntity(prize =>
    {
        prize.f_name = ID.create();
        prize.f_type = duty;
        prize.f_point_id = owner;
        prize.f_reward_type = kind;
        prize.f_reward = name;
        prize.f_qty = 1;
        prize.f_rare = rarity;
    });
}
