namespace Fenggu.Game;

/// <summary>灭亡: the end of a faction, whose cities lose their owner and whose officers scatter.</summary>
public static class FactionFall
{
    public static void EndIfLandless(M_S_ShiLi faction)
    {
        if (faction.f_isfinished || faction.GetCities().Count > 0) return;
        faction.GetJunZhu()?.LoseThrone(inWar: true);
        End(faction, $"[em2]{faction.ShowName()}[/em2]势力灭亡了。");
    }

    public static void End(M_S_ShiLi faction, string news)
    {
        var report = WarReports.Add(news);
        report.f_ismiewang = ZhuJue.I.f_shili == faction.f_name;
        Disband(faction).ForEach(Scatter);
        report.f_istongyi = M_S_ShiLi.All.Count(other => !other.f_isfinished) == 1;
    }

    /// <returns>Those who have lost their lord.</returns>
    public static List<M_S_WuJiang> Disband(M_S_ShiLi faction)
    {
        faction.f_isfinished = true;
        foreach (var city in faction.GetCities())
        {
            city.f_shili = "";
            city.f_taishou = "";
        }
        var officers = faction.Officers();
        officers.ForEach(Fortunes.LoseLord);
        return officers;
    }

    static void Scatter(M_S_WuJiang officer)
    {
        if (M_S_City.GetEntity(officer.f_suozai) is { } city) officer.f_suozai = RandomA.One([city, .. city.Neighbours()]).f_name;
        else Service.Wander(officer);
    }
}
