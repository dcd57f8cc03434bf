namespace Fenggu.Game;

public static partial class WuGuanManager
{
    /// <summary>The duties, as their points name them: patrol, recruiting, camp raid, tournament.</summary>
    public const string _巡城 = "巡城", _募兵 = "募兵", _劫营 = "劫营", _比武 = "比武";

    /// <summary>Shows the duties that the player's grade allows, where they can be done.</summary>
    public static void SeasonStart()
    {
        var faction = ZhuJue.I.f_shili;
        RefreshDuty(_巡城, GuanJie.九品, owner => Relations.IsHostile(faction, owner));
        RefreshDuty(_比武, GuanJie.八品, _ => false);
        RefreshDuty(_募兵, GuanJie.七品, _ => false);
        RefreshDuty(_劫营, GuanJie.六品, owner => owner == faction);
    }

    static void RefreshDuty(string duty, GuanJie from, Func<string, bool> isHiddenUnder)
    {
        if (ZhuJue.I.f_guanjie < from) return;
        foreach (var point in CityPoints.OfDuty(duty))
        {
            point.f_ishide = isHiddenUnder(M_S_City.GetEntity(point.f_city)?.f_shili ?? "");
            if (point.f_in_cd) point.f_cd_finishday -= GameDay.DaysInYear;
        }
    }
}
