namespace Fenggu.Game;

/// <summary>The buttons inside the cities' facilities: which there are, which show, and which are cooling down.</summary>
public static class CityPoints
{
    public const string Everywhere = "ALL";
    public const string Patrol = "巡城", Recruiting = "募兵", CampRaid = "劫营", Tournament = "比武";

    const int CoolDownDays = 90;

    public static readonly Color MissionColor = Color.Bytes(244, 194, 54);
    public static readonly Color ZhiQuanColor = Color.Bytes(178, 195, 229);
    public static readonly Color ZhengTingColor = Color.Bytes(255, 232, 1);

    /// <summary>The visible points of a facility: missions first, then duties, then the hall.</summary>
    public static List<M_S_CityPoint> In(string city, string facility) =>
    [
        .. M_S_CityPoint.All
            .Where(point => !point.f_ishide && point.f_sheshi == facility && (point.f_city == city || point.f_city == Everywhere))
            .OrderBy(point => point.f_type),
    ];

    public static List<M_S_CityPoint> OfDuty(string duty) =>
        M_S_CityPoint.FindEntities(point => point.f_type == CityPointType.职权 && point.f_param_str == duty);

    /// <summary>Puts a government hall into every city that the player governs, and into no other.</summary>
    [Step<YearStart>(YearStart.Halls)]
    public static void RebuildHalls()
    {
        foreach (var hall in M_S_CityPoint.FindEntities(point => point.f_type == CityPointType.政厅)) hall.Delete();
        foreach (var city in M_S_City.FindEntities(city => city.IsGovernedByPlayer()))
        {
            var hall = M_S_CityPoint.NewEntity();
            hall.f_name = ID.create();
            hall.f_type = CityPointType.政厅;
            hall.f_showname = hall.f_icon = "政厅";
            hall.f_color = ZhengTingColor;
            hall.f_city = city.f_name;
            hall.f_sheshi = "官署";
        }
    }

    /// <summary>At the year start: shows the duties that a military official's grade allows, where they can be done.</summary>
    [Step<YearStart>(YearStart.Duties)]
    public static void RefreshDuties()
    {
        var player = ZhuJue.I;
        if (player.f_wj_zhiye != ZhiYe.武官) return;
        RefreshDuty(Patrol, GuanJie.九品, owner => Relations.IsHostile(player.f_shili, owner));
        RefreshDuty(Tournament, GuanJie.八品, _ => false);
        RefreshDuty(Recruiting, GuanJie.七品, _ => false);
        RefreshDuty(CampRaid, GuanJie.六品, owner => owner == player.f_shili);
    }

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

    static void RefreshDuty(string duty, GuanJie from, Func<string, bool> isHiddenUnder)
    {
        if (ZhuJue.I.f_guanjie < from) return;
        foreach (var point in OfDuty(duty))
        {
            point.f_ishide = isHiddenUnder(M_S_City.GetEntity(point.f_city)?.f_shili ?? "");
            if (point.f_in_cd) point.f_cd_finishday -= GameDay.DaysInYear;
        }
    }
}
