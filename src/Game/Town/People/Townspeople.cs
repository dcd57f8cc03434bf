namespace Fenggu.Game;

/// <summary>Who does a job in a city.</summary>
public static class Townspeople
{
    /// <param name="trade">One that every city has.</param>
    public static M_S_WuJiang Townsman(this M_S_City city, string trade) => M_S_WuJiang.FindEntity(person =>
        person.f_zhiye == trade && (person.f_suozai == city.f_name || person.f_suozai == CityPoints.Everywhere))!;
}
