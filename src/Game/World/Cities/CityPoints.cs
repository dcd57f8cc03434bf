namespace Fenggu.Game;

/// <summary>The buttons inside the cities' facilities: which show, and which are cooling down.</summary>
public static class CityPoints
{
    public const string Everywhere = "ALL";

    const int CoolDownDays = 90;

    /// <summary>The visible points of a facility: missions first, then duties, then the hall.</summary>
    public static List<M_S_CityPoint> In(string city, string facility) =>
    [
        .. M_S_CityPoint.All
            .Where(point => !point.f_ishide && point.f_sheshi == facility && (point.f_city == city || point.f_city == Everywhere))
            .OrderBy(point => point.f_type),
    ];

    public static List<M_S_CityPoint> OfDuty(string duty) =>
        M_S_CityPoint.FindEntities(point => point.f_type == CityPointType.职权 && point.f_param_str == duty);

    /// <summary>Whether a duty is barred in a city until the next year lays the points out anew, whatever has changed since.</summary>
    public static bool IsBarred(string duty, M_S_City city) => OfDuty(duty).Exists(point => point.f_city == city.f_name && point.f_ishide);

    public static void StartCoolDown(this M_S_CityPoint point)
    {
        point.f_in_cd = true;
        point.f_cd_finishday = Option.I.f_day + CoolDownDays;
    }

    /// <summary>The days until the point can be clicked again; a cool-down that has run out ends here.</summary>
    public static int DaysLeft(this M_S_CityPoint point)
    {
        if (point.f_cd_finishday <= Option.I.f_day) point.f_in_cd = false;
        return point.f_in_cd ? point.f_cd_finishday - Option.I.f_day : 0;
    }
}
