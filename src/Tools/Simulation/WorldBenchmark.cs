namespace Fenggu.Tools;

/// <summary>What a year of the world costs: late in a long life, in a world twice as large, and in rows and memory kept.</summary>
sealed class WorldBenchmark : IBenchmark
{
    const int Years = 100, LateYears = 30, EarlyYears = 15, EventfulYears = 40, Seeds = 8;

    public IEnumerable<Figure> Measure() => [.. YearsWithEvents(), .. LongRun(), DoubledWorld()];

    /// <summary>The first years of every scenario, in which history's events happen.</summary>
    static Figure[] YearsWithEvents()
    {
        static List<double> TimeScenario(string scenario)
        {
            using var run = new WorldRun(scenario, seed: 1);
            return TimeYears(EventfulYears);
        }
        ContentPack.Load();
        var times = M_JB_JuBen.All.Select(scenario => scenario.f_name).ToList().ConvertAll(TimeScenario);
        return
        [
            new("world-year-with-events-median", YearFigures.Median(times.SelectMany(years => years)), "ms"),
            new("world-year-with-events-median-of-slowest-scenario", times.Max(YearFigures.Median), "ms"),
        ];
    }

    static List<Figure> LongRun()
    {
        using var run = new WorldRun(scenario: null, seed: 1);
        for (var year = 0; year < Years - LateYears; year++) WorldRun.PassYear();
        var before = Stock.Take();
        var times = TimeYears(LateYears);
        var after = Stock.Take();
        return
        [
            new("world-year-median", YearFigures.Median(times), "ms"),
            new("world-year-worst", times.Max(), "ms"),
            new("world-growth-persons", (after.Persons - before.Persons) / (double)LateYears, "rows/year"),
            new("world-growth-their-rows", (after.PersonsRows - before.PersonsRows) / (double)LateYears, "rows/year"),
            new("world-growth-other-rows", (after.OtherRows - before.OtherRows) / (double)LateYears, "rows/year"),
            new("world-growth-memory", (after.Bytes - before.Bytes) / 1024.0 / LateYears, "KB/year"),
        ];
    }

    /// <summary>Early years only: later the rules let both worlds shrink to the same number of generals.</summary>
    static Figure DoubledWorld()
    {
        static double UsualYear(int seed, Action? prepare)
        {
            using var run = new WorldRun(scenario: null, seed, prepare);
            var usual = YearFigures.Median(TimeYears(EarlyYears));
            TwinRealm.Remove();
            return usual;
        }
        var ratios = Enumerable.Range(1, Seeds).Select(seed => UsualYear(seed, TwinRealm.Add) / UsualYear(seed, null));
        return new Figure("world-doubled", YearFigures.Median(ratios), "times");
    }

    static List<double> TimeYears(int years) => [.. Enumerable.Range(0, years).Select(_ => Timing.Milliseconds(WorldRun.PassYear))];

    /// <summary>The rules keep the dead with what they owned, and the chronicle. Other rows should not grow.</summary>
    sealed record Stock(int Persons, int PersonsRows, int OtherRows, long Bytes)
    {
        public static Stock Take()
        {
            var all = Catalogue.Database.Tables.Sum(table => table.Rows.Count);
            var owned = M_S_NengLi.CountEntities + M_S_Skill.CountEntities + M_S_Life.CountEntities
                + M_S_BuQu.All.Count(unit => unit.f_wujiang != null)
                + M_S_BaoWu.All.Count(item => item.f_wujiang != null) + M_S_BaoWuDetail.All.Count(line => line.f_baowu?.f_wujiang != null);
            var persons = M_S_WuJiang.CountEntities;
            return new Stock(persons, owned, all - persons - owned, GC.GetTotalMemory(forceFullCollection: true));
        }
    }
}
