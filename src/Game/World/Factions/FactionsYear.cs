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
    }
}
