namespace Fenggu.Game;

/// <summary>What a year adds to a city that has an owner: prosperity, walls, recruits, drill and people.</summary>
public static class CityGrowth
{
    public const int MaxProsperity = 1000;

    public static void Advance(M_S_City city)
    {
        city.f_fanrongdu = Math.Min(MaxProsperity, city.f_fanrongdu + Mathf.RoundToInt(Prosperity(city)));
        city.f_naijiu = Math.Min(city.f_maxnaijiu, city.f_naijiu + Mathf.RoundToInt(Repairs(city)));
        new Garrison(city).Levy(Mathf.RoundToInt(Recruits(city)));
        city.GetBuQus().AddExp(Mathf.RoundToInt(Drill(city)), autoUpgrade: true);
        var births = city.f_status == CityStatus.平常 ? RandomA.Range(6000, 10000) : RandomA.Range(-10000, -6000);
        city.f_renkou += births + Mathf.RoundToInt(ZhengCe.RenKouPercent(city.f_name) * 10000);
    }

    public static float Prosperity(M_S_City city) => city.f_fangzhen.CivilFactor() * 25 * ZhengCe.FanRongPercent(city.f_name);

    /// <summary>The durability that the walls regain.</summary>
    public static float Repairs(M_S_City city) => city.f_fangzhen.MilitaryFactor() * 150 * ZhengCe.NaiJiuPercent(city.f_name);

    public static float Recruits(M_S_City city)
    {
        var protectorates = 1 + 0.1f * city.CountBuilt("都护府");
        return city.f_fangzhen.MilitaryFactor() * (city.f_renkou / 40) * ZhengCe.ShiBingPercent(city.f_name) * protectorates;
    }

    /// <summary>The experience that the garrison shares.</summary>
    public static float Drill(M_S_City city)
    {
        var tallyOffices = 1 + 0.1f * city.CountBuilt("符节台");
        return city.f_fangzhen.MilitaryFactor() * (80000 * ((int)city.f_guimo + 1)) * tallyOffices;
    }
}
