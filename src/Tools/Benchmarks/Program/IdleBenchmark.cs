using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>
/// The real program left alone for five seconds, on its title and on the screens where a player thinks: the frames it draws, and how
/// many of them move nothing on the screen. Troops that wait for orders mark time.
/// </summary>
sealed class IdleBenchmark : IBenchmark
{
    static readonly string[] Samples = ["character/protagonist", "city/streets", "map/world", "mansion/grand", "battle/deploy", "battle/move"];
    static readonly TimeSpan Settling = TimeSpan.FromSeconds(8), Idling = TimeSpan.FromSeconds(5), Margin = TimeSpan.FromSeconds(0.1);

    public IEnumerable<Figure> Measure()
    {
        using var program = new RealProgram();
        var tools = typeof(SampleOpener).Assembly.Location;
        return [.. Idle(program, "title"), .. Samples.SelectMany(sample => Idle(program, sample, "--sample", tools, sample))];
    }

    static Figure[] Idle(RealProgram program, string name, params string[] words)
    {
        using var game = program.Start(["--trace", .. words]);
        Thread.Sleep(Settling);
        if (game.Frames == 0) throw new InvalidOperationException($"{name} did not come up");
        // A frame is on the screen a moment before it is reported.
        var seen = program.Screen.Study();
        Thread.Sleep(Margin);
        var before = game.Frames;
        var work = game.ProcessorTime;
        var frames = 0;
        var changes = 0;
        for (var clock = Stopwatch.StartNew(); clock.Elapsed < Idling; Thread.Sleep(Margin))
        {
            frames = game.Frames - before;
            var sight = program.Screen.Study();
            if (sight == seen) continue;
            seen = sight;
            changes++;
        }
        return
        [
            new($"idle_frames[{name}]", frames, "frames"),
            new($"idle_frames_that_move_nothing[{name}]", Math.Max(0, frames - changes), "frames"),
            new($"idle_cpu[{name}]", 100 * (game.ProcessorTime - work) / Idling, "%"),
        ];
    }
}
