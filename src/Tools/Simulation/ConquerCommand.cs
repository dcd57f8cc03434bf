namespace Fenggu.Tools;

/// <summary>`./dev conquer`: whether a life is long enough to unify the realm.</summary>
sealed class ConquerCommand : IDevCommand
{
    public string Name => "conquer";

    public string Usage =>
        "[--scenario NAME] [--seeds N] [--after YEARS] [--rank R] [--years N]  the player takes the throne of the R-th largest faction "
        + "after so many years, and wages war; a line a seed";

    public int Run(Arguments arguments)
    {
        ContentPack.Load();
        var scenarios = arguments.Scenarios();
        var faults = 0;
        foreach (var scenario in scenarios)
            for (var seed = 1; seed <= arguments.Number("seeds", 3); seed++)
            {
                using var run = new WorldRun(scenario, seed);
                var reign = Reign.Play(run, arguments.Number("after", 20), arguments.Number("rank", 3), arguments.Number("years", 40));
                Console.WriteLine($"{scenario} seed {seed,2}: {reign}");
                foreach (var (fault, year) in run.Faults) Console.WriteLine($"  wrong since {year}: {fault}");
                faults += run.Faults.Count;
            }
        return faults == 0 ? 0 : 1;
    }
}

/// <summary>A <see cref="Conqueror"/>'s years on the throne, with the cities that he held at its start and after each of them.</summary>
sealed record Reign(string House, List<int> Cities, bool HasUnified)
{
    const int ToldEvery = 5;

    public static Reign Play(WorldRun run, int afterYears, int rank, int mostYears)
    {
        for (var year = 0; year < afterYears; year++) run.PlayYear();
        var house = M_S_ShiLi.All.Where(faction => !faction.f_isfinished)
            .OrderByDescending(faction => faction.GetCities().Count).Take(Math.Max(1, rank)).Last();
        var predecessor = house.f_junzhu;
        Service.JoinAsPlayer(house);
        HeadStart.Give(Standing.Ruler);
        List<int> cities = [house.GetCities().Count];
        bool IsAlone() => M_S_ShiLi.All.All(faction => faction.f_isfinished != (faction == house));
        while (cities.Count <= mostYears && !house.f_isfinished && !IsAlone())
        {
            Conqueror.GiveOrders();
            run.PlayYear();
            cities.Add(house.GetCities().Count);
        }
        return new(predecessor, cities, IsAlone());
    }

    public override string ToString() =>
        $"after {House}, cities {string.Join(' ', Cities.Where((_, year) => year % ToldEvery == 0 || year == Cities.Count - 1))}, "
        + $"{(HasUnified ? "unified" : "not unified")} in {Cities.Count - 1} years";
}
