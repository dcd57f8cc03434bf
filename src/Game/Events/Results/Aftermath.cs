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
                    Lodge(officer, RandomA.Pick(cities)!);
        }
        DismissStrangeGovernors();
        foreach (var officer in M_S_WuJiang.All.Where(person => person.IsOfficer() && person.f_shenfen == ShenFen.太守))
            if (officer.GetSuoShuCity()?.f_taishou != officer.f_name) officer.f_shenfen = ShenFen.一般;
        return lines;
    }

    /// <summary>Its people are free, and stay in the towns where they are.</summary>
    internal static string Dissolve(M_S_ShiLi faction)
    {
        faction.f_isfinished = true;
        foreach (var city in faction.GetCities()) city.f_shili = city.f_taishou = "";
        foreach (var person in M_S_WuJiang.By_shili(faction.f_name).FindAll(person => person.isDengChang()))
        {
            person.f_shili = person.f_suoshu = "";
            MakeCommoner(person);
        }
        return $"{EventIICommon.Named(faction)}灭亡。";
    }

    /// <summary>Makes a city an officer's home. A ruler takes it over from its governor; anybody else comes without office.</summary>
    public static void Lodge(M_S_WuJiang officer, M_S_City city)
    {
        officer.MoveTo(city);
        if (!officer.IsRuler())
        {
            Unseat(officer);
            officer.f_shenfen = ShenFen.一般;
            return;
        }
        if (city.GetTaiShou() is { f_shenfen: ShenFen.太守 } governor && governor.f_suoshu == city.f_name) governor.f_shenfen = ShenFen.一般;
        city.f_taishou = officer.f_name;
    }

    public static void Unseat(M_S_WuJiang person)
    {
        foreach (var city in M_S_City.All.Where(city => city.f_taishou == person.f_name)) city.f_taishou = "";
    }

    internal static void MakeCommoner(M_S_WuJiang person)
    {
        person.TakeGrade(person.f_guanjie != GuanJie.无 ? person.f_guanjie : person.IsRuler() ? GuanJie.四品 : GuanJie.九品);
        person.f_shenfen = ShenFen.一般;
    }

    internal static void DismissStrangeGovernors()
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
