using System.Diagnostics;

namespace Fenggu.Tools;

readonly record struct Figure(string Name, double Value, string Unit);

/// <summary>Measures a few figures for `./dev bench`. Every class that implements it is found by itself.</summary>
interface IBenchmark
{
    /// <summary>It takes so long that it runs only when it is asked for.</summary>
    bool IsLong => false;

    IEnumerable<Figure> Measure();
}

/// <summary>Times an action for the benchmarks.</summary>
static class Timing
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

    public string Usage => "[NAME]  measures the game, one line a figure; `bench Hour` plays for an hour by the clock, and runs only by its name";

    public int Run(Arguments arguments)
    {
        var wanted = string.Join(' ', arguments.Plain);
        var benchmarks = Discover.All<IBenchmark>();
        if (benchmarks.Find(benchmark => benchmark.GetType().Name == wanted) is { } named)
        {
            foreach (var figure in named.Measure()) Console.WriteLine($"{figure.Name} {figure.Value:0.###} {figure.Unit}");
            return 0;
        }
        var names = benchmarks.FindAll(benchmark => wanted != "" || !benchmark.IsLong).ConvertAll(benchmark => benchmark.GetType().Name)
            .FindAll(name => name.Contains(wanted, StringComparison.OrdinalIgnoreCase));
        return names.Count > 0 ? names.Max(RunAlone) : throw new UsageException($"no benchmark is called {wanted}");
    }

    /// <summary>In a process of its own, or what an earlier benchmark painted and compiled would flatter it.</summary>
    static int RunAlone(string name)
    {
        using var alone = Process.Start("dotnet", [typeof(BenchCommand).Assembly.Location, "bench", name]);
        alone.WaitForExit();
        return alone.ExitCode;
    }
}
