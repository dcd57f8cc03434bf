namespace Fenggu.Tools;

/// <summary>`./dev simulate`: plays the world without a screen and tells how it fared.</summary>
sealed class SimulateCommand : IDevCommand
{
    public string Name => "simulate";

    public string Usage =>
        "[--scenario NAME] [--years N] [--seed S [--csv FILE] [--conquests] | --seeds N]  plays the world, a line a year or a line a seed; "
        + "--history [--scenario NAME] [--seeds N] [--seed FIRST] [--until YEAR]  a line an episode";

    public int Run(Arguments arguments)
    {
        ContentPack.Load();
        var scenarios = arguments.Scenarios();
        if (arguments.Has("history")) return PrintHistory(arguments.Text("scenario"), arguments) ? 0 : 1;
        var years = arguments.Number("years", 60);
        if (years < 1) throw new UsageException("--years needs at least 1");
        var isSound = arguments.Has("seeds")
            ? Survey.Print(scenarios, arguments.Number("seeds", 10), years)
            : PrintYears(scenarios[0], arguments.Number("seed", 1), years, arguments.Text("csv"), arguments.Has("conquests"));
        return isSound ? 0 : 1;
    }

    static bool PrintHistory(string? named, Arguments arguments)
    {
        var seeds = arguments.Number("seeds", 5);
        if (seeds < 1) throw new UsageException("--seeds needs at least 1");
        int? until = arguments.Has("until") ? arguments.Number("until", 0) : null;
        List<string> scenarios = named != null ? [named] : [.. M_JB_JuBen.All.Where(row => !row.f_is_huanxiang).Select(row => row.f_name)];
        return scenarios.Count(scenario => !new HistorySurvey(scenario).Print(arguments.Number("seed", 1), seeds, until)) == 0;
    }

    static bool PrintYears(string scenario, int seed, int years, string? csv, bool withConquests)
    {
        using var run = new WorldRun(scenario, seed);
        Console.WriteLine(Aligned(YearFigures.Headings));
        for (var year = 0; year < years; year++)
        {
            var owners = M_S_City.All.ToDictionary(city => city, city => city.f_shili);
            Console.WriteLine(Aligned(run.PlayYear().Values.Select(value => $"{value}")) + (withConquests ? Conquests(owners) : ""));
        }
        if (csv != null)
            File.WriteAllLines(csv, [string.Join(',', YearFigures.Headings), .. run.Years.Select(year => string.Join(',', year.Values))]);
        foreach (var (fault, year) in run.Faults) Console.WriteLine($"wrong since {year}: {fault}");
        if (run.Faults.Count == 0) Console.WriteLine("nothing is wrong");
        Console.WriteLine($"hash {Catalogue.Database.Hash()}");
        return run.Faults.Count == 0;
    }

    /// <summary>The cities that have changed hands; a star marks those that a siege took, the others passed in an episode.</summary>
    static string Conquests(Dictionary<M_S_City, string> owners) => string.Concat(M_S_City.All
        .Where(city => city.f_shili != owners[city])
        .Select(city => $"  {city.f_name}{(city.f_ismianzhan ? "*" : "")} {owners[city]}>{city.f_shili}"));

    static string Aligned(IEnumerable<string> cells) =>
        string.Join(' ', cells.Zip(YearFigures.Headings, (cell, heading) => cell.PadLeft(Math.Max(7, heading.Length))));
}
