namespace Fenggu.Game;

/// <summary>What a city earns, harvests, pays and eats in a year.</summary>
public static class CityIncome
{
    /// <summary>The funds a city earns in a year.</summary>
    public static int Funds(M_S_City city)
    {
        var trade = BuildingYield(city, CityJianZhuType.商业, 1 + 0.1f * city.CountBuilt("会馆"));
        var taxes = PeopleYield(city, perHead: 0.635f, least: 960);
        return Mathf.RoundToInt(city.f_fangzhen.CivilFactor() * (trade + taxes) * ZhengCe.ZiJinPercent(city.f_name) * 4);
    }

    /// <summary>The salaries a city pays in a year.</summary>
    public static int Salaries(M_S_City city)
    {
        var salaries = M_S_WuJiang.By_suoshu(city.f_name).Where(person => person.f_shili != "" && person.IsOfficer()).Sum(p => p.f_fenglu);
        return Mathf.RoundToInt(ZhengCe.FengLuPercent(city.f_name) * salaries);
    }

    /// <summary>The grain a city harvests in a year.</summary>
    public static int Harvest(M_S_City city)
    {
        var dams = Option.I.f_jijie is JiJie.春 or JiJie.秋 ? city.CountBuilt("蓄水坝") : 0;
        var farms = BuildingYield(city, CityJianZhuType.农业, 1 + 0.2f * dams);
        var fields = PeopleYield(city, perHead: 1.68f, least: 1560);
        return Mathf.RoundToInt(city.f_fangzhen.CivilFactor() * (farms + fields) * ZhengCe.LiangShiPercent(city.f_name) * 4);
    }

    /// <summary>The grain a city's garrison eats in a year.</summary>
    public static int Rations(M_S_City city)
    {
        var rations = Mathf.RoundToInt((1 - 0.1f * city.CountBuilt("大农庄")) * (city.Soldiers() * 0.18f));
        var campaign = city.f_fangzhen.IsAtWar() ? 1.25f : 1f;
        return Mathf.RoundToInt(campaign * rations * ZhengCe.LiangShiOutPercent(city.f_name) * 4);
    }

    public static bool IsShortOfFunds(M_S_City city) => Funds(city) < Salaries(city);

    public static bool IsShortOfGrain(M_S_City city) => Harvest(city) < Rations(city);

    static int BuildingYield(M_S_City city, CityJianZhuType type, float factor) =>
        city.Buildings(type).Sum(kind => Mathf.RoundToInt(factor * kind.f_param));

    static int PeopleYield(M_S_City city, float perHead, int least) =>
        Mathf.RoundToInt((MathF.Sqrt(city.f_renkou * perHead) + least) * (city.f_fanrongdu / 150f + 1));
}
