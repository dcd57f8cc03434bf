namespace Fenggu.Tools;

/// <summary>The world after one year, in a few numbers. Funds and grain are those of the median city that has an owner.</summary>
/// <remarks>The living generals are born and not dead; the grown are those of them whose debut has come.</remarks>
sealed record YearFigures(
    int Year, int Factions, int Largest, int Living, int Grown, int Sieges, int Taken, int Funds, int Grain,
    int Starving, int Broke, int Ungoverned, int Homeless, int Population)
{
    public static readonly string[] Headings =
    [
        "year", "factions", "largest", "living", "grown", "sieges", "taken", "funds", "grain",
        "starving", "broke", "ungoverned", "homeless", "population",
    ];

    public int[] Values =>
        [Year, Factions, Largest, Living, Grown, Sieges, Taken, Funds, Grain, Starving, Broke, Ungoverned, Homeless, Population];

    public static YearFigures Count(int year, int sieges)
    {
        var owned = M_S_City.FindEntities(city => city.HasOwner());
        var living = M_S_WuJiang.FindEntities(person =>
            person is { f_npctype: NPCType.武将, f_isdead: false } && person.f_chusheng <= Option.I.f_nian);
        var shortages = CityAccounts.LastShortages;
        return new YearFigures(
            year,
            Factions: M_S_ShiLi.All.Count(faction => !faction.f_isfinished),
            Largest: M_S_ShiLi.All.Max(faction => faction.GetCities().Count),
            Living: living.Count,
            Grown: living.Count(general => general.f_dengchang <= Option.I.f_nian),
            sieges,
            Taken: M_S_City.All.Count(city => city.f_ismianzhan),
            Funds: Median(owned.Select(city => city.f_zijin)),
            Grain: Median(owned.Select(city => city.f_liangcao)),
            Starving: owned.Count(shortages.Starving.Contains),
            Broke: owned.Count(shortages.Broke.Contains),
            Ungoverned: owned.Count(city => city.f_taishou == ""),
            Homeless: M_S_WuJiang.All.Count(WorldFaults.IsHomeless),
            Population: M_S_City.All.Sum(city => city.f_renkou));
    }

    public static T? Median<T>(IEnumerable<T> values) => values.Order().ToList() is [_, ..] sorted ? sorted[sorted.Count / 2] : default;
}
