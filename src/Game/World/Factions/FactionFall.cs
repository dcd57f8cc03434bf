namespace Fenggu.Game;

/// <summary>灭亡: the end of a faction, whose cities lose their owner and whose officers scatter.</summary>
public static class FactionFall
{
    public static void EndIfLandless(M_S_ShiLi faction)
    {
        if (!faction.f_isfinished && faction.GetCities().Count == 0) End(faction, $"[em2]{faction.ShowName()}[/em2]势力灭亡了。");
    }

    public static void End(M_S_ShiLi faction, string news)
    {
        faction.f_isfinished = true;
        var report = WarReports.Add(news);
        report.f_ismiewang = ZhuJue.I.f_shili == faction.f_name;
        report.f_istongyi = M_S_ShiLi.All.Count(other => !other.f_isfinished) == 1;
        foreach (var city in faction.GetCities()) city.f_shili = "";
        foreach (var officer in faction.Officers()) Scatter(officer);
    }

    static void Scatter(M_S_WuJiang officer)
    {
        if (M_S_City.GetEntity(officer.f_suozai) is { } city) officer.f_suozai = RandomA.Pick([city, .. city.Neighbours()])!.f_name;
        else Service.Wander(officer);
        if (officer.IsRuler()) officer.f_guanjie = officer.IsPlayer() ? GuanJie.一品 : GuanJie.四品;
        officer.f_shili = officer.f_suoshu = officer.f_guanzhi = "";
        officer.f_shenfen = ShenFen.一般;
        officer.f_shiguan = 0;
    }
}
