namespace Fenggu.Game;

/// <summary>Puts right what an event's results leave open, whatever play had made of the world before them.</summary>
public static class Aftermath
{
    /// <summary>A faction without a city falls, and every officer has a home and a standing that fits it.</summary>
    /// <returns>Further lines for the scroll.</returns>
    public static List<string> Settle()
    {
        List<string> lines = [.. TakeReports()];
        foreach (var faction in M_S_ShiLi.FindEntities(faction => !faction.f_isfinished))
        {
            if (faction.GetCities() is not [_, ..] cities) lines.Add(Dissolve(faction));
            else
                foreach (var officer in faction.Officers().Where(officer => !cities.Contains(officer.GetSuoShuCity()!)))
                    officer.ServeIn(RandomA.One(cities));
        }
        DismissStrangeGovernors();
        foreach (var governor in M_S_WuJiang.All.Where(person => person.IsOfficer() && person.f_shenfen == ShenFen.太守))
            if (governor.GetSuoShuCity()?.f_taishou != governor.f_name) governor.LoseOffice();
        return lines;
    }

    /// <summary>Its people are free, and stay in the towns where they are.</summary>
    internal static string Dissolve(M_S_ShiLi faction)
    {
        FactionFall.Disband(faction);
        return $"{EventIICommon.Named(faction)}灭亡。";
    }

    static void DismissStrangeGovernors()
    {
        foreach (var city in M_S_City.All)
            if (city.GetTaiShou() is not { f_isdead: false } governor || governor.f_shili != city.f_shili) city.f_taishou = "";
    }

    /// <summary>A succession reports itself as at a year's end; here it belongs on the event's scroll.</summary>
    static List<string> TakeReports()
    {
        var reports = M_S_XiaoXi.All.ToList();
        var lines = reports.ConvertAll(report => report.f_message);
        foreach (var report in reports) report.Delete();
        return lines;
    }
}
