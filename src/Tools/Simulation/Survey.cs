namespace Fenggu.Tools;

/// <summary>Many seeds of a scenario side by side, a line each: what the content is balanced by.</summary>
static class Survey
{
    const int Decade = 10;

    /// <summary>The years after which the median treasury is told.</summary>
    static readonly int[] Milestones = [1, 10, 20, 40, 60];

    /// <returns>Whether nothing was wrong in any run.</returns>
    public static bool Print(List<string> scenarios, int seeds, int years)
    {
        var faults = 0;
        foreach (var scenario in scenarios)
            for (var seed = 1; seed <= seeds; seed++)
            {
                using var run = new WorldRun(scenario, seed);
                for (var year = 0; year < years; year++) run.PlayYear();
                Console.WriteLine($"{scenario} seed {seed,2}: {Describe(run.Years)}");
                foreach (var (fault, year) in run.Faults) Console.WriteLine($"  wrong since {year}: {fault}");
                faults += run.Faults.Count;
            }
        return faults == 0;
    }

    static string Describe(List<YearFigures> years)
    {
        var decades = years.Chunk(Decade).ToList();
        string ByDecade(Func<YearFigures[], int> figure) => string.Join(' ', decades.Select(decade => $"{figure(decade),2}"));
        int Usual(Func<YearFigures, int> figure) => YearFigures.Median(years.Select(figure));
        string Span(Func<YearFigures, int> figure) => $"{years.Min(figure)}-{years.Max(figure)}";
        return string.Join(" | ",
            $"factions {ByDecade(decade => decade[^1].Factions)}",
            $"taken {ByDecade(decade => decade.Sum(year => year.Taken))} of {years.Sum(year => year.Sieges),3} sieges",
            $"funds {string.Join(' ', Milestones.Where(year => year <= years.Count).Select(year => years[year - 1].Funds))}",
            $"living {Span(year => year.Living)} grown {Span(year => year.Grown)}",
            $"starved {years.Sum(year => year.Starving)} broke {years.Sum(year => year.Broke)} times",
            $"ungoverned {Usual(year => year.Ungoverned)}",
            string.Join(' ', M_S_ShiLi.All.OrderByDescending(Size).Take(3).Select(faction => $"{faction.f_name} {Size(faction)}")));
    }

    static int Size(M_S_ShiLi faction) => faction.GetCities().Count;
}
