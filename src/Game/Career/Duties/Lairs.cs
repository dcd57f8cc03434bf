namespace Fenggu.Game;

/// <summary>匪徒: the bandit lairs of the year, with their garrisons and their loot.</summary>
public static class Lairs
{
    public const string Chief = "贼首", Follower = "贼徒";
    const int FewestLairs = 7, MostLairs = 10, FewestPrizes = 3, TreasurePercent = 50;

    /// <summary>How hard a lair is to take, and what is found there beside its prizes.</summary>
    public sealed record Tier(int Armies, int ChiefsMen, int FollowersMen, int TroopLevel, int ChiefsRating, int Money, int Grain)
    {
        public int FollowersRating => ChiefsRating - 5;
    }

    static readonly Tier[] Tiers =
    [
        new(2, 1000, 500, 1, 70, 500, 1500),
        new(3, 1500, 750, 1, 75, 1000, 3000),
        new(4, 2400, 1200, 2, 80, 2000, 4500),
        new(5, 3600, 1600, 3, 90, 3000, 6000),
    ];

    static readonly int[] Difficulties = [0, 0, 0, 1, 1, 1, 2, 2, 2, 3, 3];

    public static List<M_S_MapPoint> All => M_S_MapPoint.FindEntities(point => point.f_type == MapPointType.匪徒);

    public static List<M_S_ZhiQuanReward> Loot(M_S_MapPoint lair) => DutyPrizes.Of(WuGuanManager._剿匪, lair.f_name);

    /// <summary>0 to 3, told by the rarity of its first prize.</summary>
    public static int Difficulty(M_S_MapPoint lair) => Loot(lair) is [var best, ..] ? Math.Max(0, best.f_rare - Rare.凡品) : 0;

    public static Tier TierOf(M_S_MapPoint lair) => Tiers[Difficulty(lair)];

    public static int Garrison(M_S_MapPoint lair) =>
        M_S_Army.By_zhanchang(lair).Where(army => army.f_armytype == ArmyType.敌军).Sum(army => army.f_buqus.GetTotalBingLi());

    internal static void Renew()
    {
        All.ForEach(TempField.Remove);
        var cities = M_S_City.FindEntities(city => city != ZhuJue.City);
        var difficulties = new Bag<int>(Difficulties);
        for (var left = RandomA.Range(FewestLairs, MostLairs + 1); left > 0 && cities.Count > 0; left--)
            Found(difficulties.Draw(), RandomA.Take(cities).f_city);
    }

    static void Found(int difficulty, M_G_City city)
    {
        if (Util.RandomPos(city) is not { } place) return;
        var lair = M_S_MapPoint.NewEntity();
        lair.f_name = ID.create();
        lair.f_type = MapPointType.匪徒;
        lair.f_city = city;
        lair.f_showname = city.f_shanzei;
        lair.f_pos = place;
        Stock(lair, Rare.凡品 + difficulty, RandomA.Range(FewestPrizes, FewestPrizes + difficulty + 1));
        Man(new Skirmish(lair), Tiers[difficulty]);
    }

    static void Stock(M_S_MapPoint lair, Rare best, int prizes)
    {
        for (var prize = 0; prize < prizes; prize++)
        {
            var isTreasure = RandomA.Percent(TreasurePercent);
            var rarity = prize == 0 ? best : best - RandomA.Range(0, Math.Min(3, (int)best));
            if (isTreasure) DutyPrizes.AddTreasure(WuGuanManager._剿匪, lair.f_name, rarity, kind => kind.IsLiWu());
            else DutyPrizes.Add(WuGuanManager._剿匪, lair.f_name, RandomA.Pick(DutyPrizes.Blueprints(rarity)));
        }
    }

    static void Man(Skirmish lair, Tier tier)
    {
        lair.AddFoe(0, M_S_WuJiang.Require(Chief), tier.ChiefsMen, tier.TroopLevel);
        for (var place = 1; place < tier.Armies; place++)
            lair.AddFoe(place, M_S_WuJiang.Require(Follower), tier.FollowersMen, tier.TroopLevel);
    }
}
