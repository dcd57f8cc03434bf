namespace Fenggu.Game;

/// <summary>What a year adds to a city that has an owner: prosperity, walls, recruits, drill and people.</summary>
public static class CityGrowth
{
    public const int MaxProsperity = 1000;

    public static void Advance(M_S_City city)
    {
        var military = city.f_fangzhen.MilitaryFactor();
        var prosperity = Mathf.RoundToInt(city.f_fangzhen.CivilFactor() * 25 * ZhengCe.FanRongPercent(city.f_name));
        city.f_fanrongdu = Math.Min(MaxProsperity, city.f_fanrongdu + prosperity);
        var repair = Mathf.RoundToInt(military * 150 * ZhengCe.NaiJiuPercent(city.f_name));
        city.f_naijiu = Math.Min(city.f_maxnaijiu, city.f_naijiu + repair);
        Recruit(city, military);
        Drill(city, military);
        var births = city.f_status == CityStatus.平常 ? RandomA.Range(6000, 10000) : RandomA.Range(-10000, -6000);
        city.f_renkou += births + Mathf.RoundToInt(ZhengCe.RenKouPercent(city.f_name) * 10000);
    }

    static void Recruit(M_S_City city, float military)
    {
        var protectorates = 1 + 0.1f * city.CountBuilt("都护府");
        var recruits = Mathf.RoundToInt(military * (city.f_renkou / 40) * ZhengCe.ShiBingPercent(city.f_name) * protectorates);
        new Garrison(city).Recruit(Math.Min(recruits, city.f_maxbingli - city.GetBuQus().GetMaxBingLi()));
    }

    static void Drill(M_S_City city, float military)
    {
        var tallyOffices = 1 + 0.1f * city.CountBuilt("符节台");
        city.GetBuQus().AddExp(Mathf.RoundToInt(military * (80000 * (int)city.f_guimo + 80000) * tallyOffices), true);
    }
}
