namespace Fenggu.Game;

/// <summary>军符: the tallies of troop types, which the player gets for contribution in cities that have the type's camps.</summary>
public static class Tallies
{
    public const int Most = 5;

    public static M_S_ZhuJueBingZhong Of(M_G_BingZhong type) => M_S_ZhuJueBingZhong.FirstBy_bingzhong(type)!;

    public static string Held(M_G_BingZhong type) => type.f_lv > 1 ? $"{Of(type).f_qty}/{Most}" : "-/-";

    public static M_S_CityBingZhong Offer(M_S_City city, M_G_BingZhong type) =>
        M_S_CityBingZhong.By_city(city.f_city).First(offer => offer.f_bingzhong == type);

    /// <summary>Opens the exchange of every type whose camps stand in the city: two for the third level, else one.</summary>
    public static void Unlock(M_S_City city)
    {
        foreach (var offer in M_S_CityBingZhong.By_city(city.f_city))
            if (offer is { f_ishave: true, f_isunlock: false, f_bingzhong: { } type })
                offer.f_isunlock = city.CountBuilt(type.f_jianzhuname) >= (type.f_lv == 3 ? 2 : 1);
    }

    /// <summary>For a type of the third level, the second-level type whose tallies must stay ahead of its own.</summary>
    public static M_G_BingZhong? Prerequisite(M_G_BingZhong type) =>
        type.f_lv == 3 ? M_G_BingZhong.FindEntity(other => other.f_type == type.f_type && other.f_lv == 2) : null;

    /// <summary>Whether the city's officer offers the exchange at all.</summary>
    public static bool IsOffered(M_S_City city, M_G_BingZhong type) =>
        type.f_lv > 1 && Offer(city, type).f_isunlock && Of(type).f_qty < Most && ZhuJue.I.f_gongxian >= type.f_cost;

    public static bool Exchange(M_S_City city, M_G_BingZhong type)
    {
        if (!IsOffered(city, type)) return false;
        if (Prerequisite(type) is { } lower && Of(type).f_qty >= Of(lower).f_qty)
        {
            GameResult.Say($"请先兑换足够的「{lower.f_showname}」军符", ResultType.BAD);
            return false;
        }
        Of(type).f_qty++;
        ZhuJue.I.f_gongxian -= type.f_cost;
        DB.Save();
        GameResult.Say($"获得了「{type.f_showname}」军符", ResultType.GOOD);
        return true;
    }
}
