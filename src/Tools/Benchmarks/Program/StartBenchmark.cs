using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>The start, seen from outside: from asking for the process until the pixels of the screen have changed for the last time.</summary>
sealed class StartBenchmark : IBenchmark
{
    const int Starts = 9;
    static readonly TimeSpan Stillness = TimeSpan.FromSeconds(1.5), Patience = TimeSpan.FromSeconds(30);

    public IEnumerable<Figure> Measure()
    {
        using var program = new RealProgram();
        var starts = Enumerable.Range(0, Starts).Select(_ => Watch(program)).OrderBy(start => start.Seconds).ToList();
        return
        [
            new("start_to_finished_title", starts[Starts / 2].Seconds, "s"),
            new("start_to_finished_title_slowest", starts[^1].Seconds, "s"),
            new("start_processor_time", starts[Starts / 2].Worked, "s"),
        ];
    }

    static (double Seconds, double Worked) Watch(RealProgram program)
    {
        // The window of the start before has to go first.
        Thread.Sleep(300);
        var empty = program.Screen.Glance();
        var clock = Stopwatch.StartNew();
        using var game = program.Start();
        var seen = empty;
        var changed = TimeSpan.Zero;
        var worked = TimeSpan.Zero;
        for (; seen == empty || clock.Elapsed < changed + Stillness; Thread.Sleep(2))
        {
            if (game.HasEnded || clock.Elapsed > Patience) throw new InvalidOperationException("the title did not come to stand");
            var sight = program.Screen.Glance();
            if (sight == seen) continue;
            seen = sight;
            changed = clock.Elapsed;
            worked = game.ProcessorTime;
        }
        return (changed.TotalSeconds, worked.TotalSeconds);
    }
}
