namespace Fenggu.Game;

/// <summary>At the year end the factions without a city fall, and the others fill their vacant posts.</summary>
static class FactionsYear
{
    [Step<YearEnd>(YearEnd.Factions)]
    static void SettleFactions()
    {
        foreach (var faction in M_S_ShiLi.FindEntities(faction => !faction.f_isfinished))
        {
            FactionFall.EndIfLandless(faction);
            if (faction.GetCities().Any(city => city.f_taishou == "") || faction.Officers().Any(Posting.IsWaiting))
                new Posting(faction, Staffing.Plan(faction)).Run();
        }
        ProclaimUnity();
    }

    /// <summary>Where the last rival fell in an episode of history, no report has told that the realm is one.</summary>
    static void ProclaimUnity()
    {
        var hadRivals = M_S_ShiLi.CountEntities > 1;
        if (!hadRivals || M_S_XiaoXi.All.Any(report => report.f_istongyi)) return;
        if (M_S_ShiLi.FindEntities(faction => !faction.f_isfinished) is [var victor])
            WarReports.Add($"四海之内，只余[em2]{victor.ShowName()}[/em2]一家旗号。").f_istongyi = true;
    }
}
