using System.Diagnostics;

namespace Fenggu.Tools;

public readonly record struct Figure(string Name, double Value, string Unit);

/// <summary>Measures a few figures for `./dev bench`. Every class that implements it is found by itself.</summary>
public interface IBenchmark
{
    IEnumerable<Figure> Measure();
}

/// <summary>Times an action for the benchmarks.</summary>
public static class Timing
{
    public static double Milliseconds(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static double MedianMilliseconds(int runs, Action action) =>
        Enumerable.Range(0, runs).Select(_ => Milliseconds(action)).Order().ElementAt(runs / 2);
}

sealed class BenchCommand : IDevCommand
{
    public string Name => "bench";

    public string Usage => "[NAME]  measures the game, one line a figure";

    public int Run(Arguments arguments)
    {
        var wanted = arguments.Plain.FirstOrDefault() ?? "";
        var benchmarks = Discover.All<IBenchmark>().FindAll(b => b.GetType().Name.Contains(wanted, StringComparison.OrdinalIgnoreCase));
        if (benchmarks.Count == 0) throw new UsageException($"no benchmark is called {wanted}");
        foreach (var figure in benchmarks.SelectMany(benchmark => benchmark.Measure()))
            Console.WriteLine($"{figure.Name} {figure.Value:0.###} {figure.Unit}");
        return 0;
    }
}
