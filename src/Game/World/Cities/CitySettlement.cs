namespace Fenggu.Game;

/// <summary>The year end of the cities.</summary>
public static class CitySettlement
{
    /// <summary>城市结算: a year passes in every city.</summary>
    [Step<YearEnd>(YearEnd.Cities)]
    public static void Settle()
    {
        if (Option.I.f_jijie < JiJie.秋) HarvestPaddies();
        foreach (var city in M_S_City.FindEntities(city => city.HasOwner()))
        {
            CityAccounts.Settle(city);
            CityGrowth.Advance(city);
            Construction.Advance(city);
        }
        foreach (var city in M_S_City.FindEntities(city => !city.HasOwner()))
            city.f_renkou = Math.Max(0, city.f_renkou + RandomA.Range(-2000, 2000));
    }

    /// <summary>秋季粮草: the second harvest of the cities whose paddy fields are worked.</summary>
    public static void HarvestPaddies()
    {
        foreach (var city in M_S_City.All) city.f_liangcao += SecondHarvest(city);
    }

    /// <summary>The grain that a city gains or lacks by the year's end, with the second harvest while it is still to come.</summary>
    public static int GrainBalance(M_S_City city) =>
        city.LiangCaoIn() - city.LiangCaoOut() + (Option.I.f_jijie < JiJie.秋 ? SecondHarvest(city) : 0);

    static int SecondHarvest(M_S_City city)
    {
        var paddy = city.Slots().FirstOrDefault(slot =>
            slot is { f_is_zhengce_active: true, f_status: BuildStatus.已修建, f_jianzhu.f_name: "水田" });
        return paddy is null ? 0 : Mathf.RoundToInt(paddy.f_jianzhu.f_zhengce_value * city.LiangCaoIn() * 0.5f);
    }

    /// <summary>Starts a construction for the city's faction, under its best administrator who is free.</summary>
    public static void Build(M_S_City city, M_S_CityJianZhu slot) =>
        Construction.Start(city, slot, Construction.FreeGenerals(city).MaxBy(general => general.f_r_neizheng));
}
