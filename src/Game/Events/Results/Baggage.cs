namespace Fenggu.Game;

/// <summary>辎重: the gold, grain and soldiers that a faction carries from the cities it gives up to its new seat.</summary>
sealed class Baggage
{
    const float Carried = 0.8f, LeftBehind = 0.2f;

    static readonly BingZhongType[] Arms = [BingZhongType.步兵, BingZhongType.骑兵, BingZhongType.弓兵];

    int gold, grain, soldiers;

    /// <summary>The city loses its owner, and keeps this share of its stores and its garrison.</summary>
    public static void Abandon(M_S_City city, float share)
    {
        city.f_shili = city.f_taishou = "";
        city.f_zijin = Mathf.RoundToInt(city.f_zijin * share);
        city.f_liangcao = Mathf.RoundToInt(city.f_liangcao * share);
        foreach (var unit in city.GetBuQus())
            (unit.f_qty, unit.f_maxqty) = (Mathf.RoundToInt(unit.f_qty * share), Mathf.RoundToInt(unit.f_maxqty * share));
    }

    public void Load(M_S_City city)
    {
        gold += Mathf.RoundToInt(city.f_zijin * Carried);
        grain += Mathf.RoundToInt(city.f_liangcao * Carried);
        soldiers += city.GetBuQus().Sum(unit => Mathf.RoundToInt(unit.f_qty * Carried));
        Abandon(city, LeftBehind);
    }

    public void Unload(M_S_City seat)
    {
        seat.f_zijin += gold;
        seat.f_liangcao += grain;
        if (M_S_CityBingZhongPeiZhi.FirstBy_city(seat) is { } mix)
            Quarter(seat, [mix.f_bubing, mix.f_qibing, mix.f_gongbing, mix.f_teshubing]);
    }

    /// <summary>The soldiers fill the room that the seat's troop mix leaves, each arm in proportion; the rest go home.</summary>
    void Quarter(M_S_City seat, int[] room)
    {
        var units = seat.GetBuQus();
        foreach (var unit in units)
            room[unit.f_bingzhong!.f_isbasic ? Array.IndexOf(Arms, unit.f_bingzhong.f_type) : Arms.Length] -= unit.f_qty;
        var left = Math.Min(soldiers, room.Sum());
        if (left <= 0) return;
        int[] shares = [.. room.Select(free => (int)Math.Floor((double)left * free / room.Sum()))];
        shares[0] += left - shares.Sum();
        M_G_BingZhong?[] types = [.. Arms.Select(arm => M_G_BingZhong.Basic(arm)), SpecialTroop(seat)];
        foreach (var (type, share) in types.Zip(shares).Where(arm => arm is { First: not null, Second: > 0 }))
            (units.Find(unit => unit.f_bingzhong == type) ?? M_S_BuQu.Create(seat, type, 0)).Grow(share);
    }

    static M_G_BingZhong? SpecialTroop(M_S_City seat) =>
        M_G_BingZhong.All.LastOrDefault(type => type.StartsSpecialLine && seat.CountBuilt(type.f_jianzhuname) > 0);
}
