namespace Fenggu.Game;

/// <summary>Soldiers whom a mission brings to a garrison.</summary>
static class Recruits
{
    public static M_G_BingZhong? Basic(BingZhongType arm) =>
        M_G_BingZhong.FindEntity(type => type is { f_isbasic: true, f_lv: 1 } && type.f_type == arm);

    public static void Join(M_S_City city, M_G_BingZhong? type, int soldiers)
    {
        if (type == null || soldiers < 1) return;
        (city.GetBuQus().Find(unit => unit.f_bingzhong == type) ?? M_S_BuQu.Create(city, type, 0)).Grow(soldiers);
    }

    /// <summary>Shares up to so many soldiers among the arms, by how far each falls short of what the city wants to keep.</summary>
    public static void Share(M_S_City city, int soldiers)
    {
        if (M_S_CityBingZhongPeiZhi.FirstBy_city(city) is not { } wanted) return;
        var garrison = city.GetBuQus();
        int Present(BingZhongType arm) =>
            garrison.Where(unit => unit.f_bingzhong!.f_isbasic && unit.f_bingzhong.f_type == arm).GetTotalBingLi();
        var cavalry = wanted.f_qibing - Present(BingZhongType.骑兵);
        var archers = wanted.f_gongbing - Present(BingZhongType.弓兵);
        var special = wanted.f_teshubing - garrison.Where(unit => !unit.f_bingzhong!.f_isbasic).GetTotalBingLi();
        var rooms = wanted.f_bubing - Present(BingZhongType.步兵) + cavalry + archers + special;
        if (rooms == 0) return;
        var given = Math.Min(soldiers, wanted.f_bubing + wanted.f_qibing + wanted.f_gongbing + wanted.f_teshubing - garrison.GetTotalBingLi());
        int Part(int room) => Mathf.FloorToInt((float)given * room / rooms);
        Join(city, Basic(BingZhongType.步兵), given - Part(cavalry) - Part(archers) - Part(special));
        Join(city, Basic(BingZhongType.骑兵), Part(cavalry));
        Join(city, Basic(BingZhongType.弓兵), Part(archers));
        Join(city, Special(city), Part(special));
    }

    static M_G_BingZhong? Special(M_S_City city) => M_G_BingZhong.All.LastOrDefault(type =>
        type is { f_isbasic: false, f_qianzhibingzhong: "" }
        && city.Slots().Any(slot => slot.f_status == BuildStatus.已修建 && slot.f_jianzhu?.f_name == type.f_jianzhuname));
}
