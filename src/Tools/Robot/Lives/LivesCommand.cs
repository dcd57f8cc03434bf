using System.Collections.Concurrent;

namespace Fenggu.Tools;

/// <summary>`./dev lives`: many robots of all kinds. None may fail, and together they must meet every screen that play can open.</summary>
sealed class LivesCommand : IDevCommand
{
    public string Name => "lives";

    public string Usage =>
        "[--count 100] [--years 40] [--jobs N] [--seed FIRST]  plays robots of all kinds and scenarios side by side, a line each;\n" +
        "      fails when one fails, or when the screens that none met are not those marked [Unopened]";

    public int Run(Arguments arguments)
    {
        var count = arguments.Number("count", 100);
        var years = arguments.Number("years", 40);
        var jobs = arguments.Number("jobs", Environment.ProcessorCount);
        var first = arguments.Number("seed", 1);
        if (new[] { count, years, jobs, first }.Min() < 1) throw new UsageException("each number needs to be at least 1");
        ContentPack.Load();
        List<string> scenarios = [.. M_JB_JuBen.All.Select(scenario => scenario.f_name)];
        List<RobotRun> runs = [.. Enumerable.Range(first, count).Select(seed => new RobotRun(seed, years, scenarios))];

        var reports = PlayAll(runs, jobs);
        foreach (var run in runs.Where(run => reports[run].Failure != null))
            Console.WriteLine($"\n./dev robot {run.Options}\n{reports[run].Failure}");
        var tally = new Tally([.. reports.Values]);
        Console.WriteLine($"\n{string.Join('\n', tally.Lines())}");
        return tally.IsSound ? 0 : 1;
    }

    static ConcurrentDictionary<RobotRun, RobotReport> PlayAll(List<RobotRun> runs, int jobs)
    {
        var reports = new ConcurrentDictionary<RobotRun, RobotReport>();
        var oneByOne = Partitioner.Create(runs, EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(oneByOne, new() { MaxDegreeOfParallelism = jobs }, run =>
        {
            var report = run.Play();
            reports[run] = report;
            var fault = report.Failure?.Split('\n').Last(line => line.StartsWith("Fault:"));
            Console.WriteLine($"{(fault == null ? "ok    " : "FAILED")} {run.Options}: {report} {fault}".TrimEnd());
        });
        return reports;
    }
}
