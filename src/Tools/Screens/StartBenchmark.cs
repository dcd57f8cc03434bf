using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>The real program as `./play` builds it, on a virtual screen where there is no other: its start, and its rest.</summary>
sealed class StartBenchmark : IBenchmark
{
    const int Starts = 5;
    static readonly TimeSpan Settling = TimeSpan.FromSeconds(4), Idling = TimeSpan.FromSeconds(5);

    public IEnumerable<Figure> Measure()
    {
        var program = Path.Combine(PlayBuild.Make(), "Fenggu.Desktop.dll");
        var needsScreen = OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));
        if (needsScreen && !IsInstalled("Xvfb"))
        {
            Console.Error.WriteLine("the start is not measured: there is no screen, and no Xvfb (scripts/setup.sh --screen)");
            return [];
        }
        using var screen = needsScreen ? new Child(new("Xvfb", ["-displayfd", "1", "-noreset", "-screen", "0", "1920x1080x24"])) : null;
        var data = Directory.CreateTempSubdirectory();
        var game = new ProcessStartInfo("dotnet", [program, "--trace", "--data", data.FullName]);
        if (screen != null) (game.Environment["DISPLAY"], game.Environment["SDL_AUDIO_DRIVER"]) = (":" + screen.FirstLine, "dummy");

        var start = Enumerable.Range(0, Starts).Select(_ => MillisecondsToFirstFrame(game)).Order().ElementAt(Starts / 2);
        List<Figure> figures = [new("start_to_title", start / 1000, "s"), .. Idle(game)];
        data.Delete(recursive: true);
        return figures;
    }

    static bool IsInstalled(string program) =>
        (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, program)));

    static double MillisecondsToFirstFrame(ProcessStartInfo program)
    {
        var clock = Stopwatch.StartNew();
        using var game = new Child(program);
        return game.FirstLine == "frame"
            ? clock.Elapsed.TotalMilliseconds
            : throw new InvalidOperationException("the game did not come up");
    }

    static Figure[] Idle(ProcessStartInfo program)
    {
        using var game = new Child(program);
        Thread.Sleep(Settling);
        var (frames, work) = (game.Frames, game.ProcessorTime);
        Thread.Sleep(Idling);
        return [new("idle_frames_in_5s", game.Frames - frames, "frames"), new("idle_cpu", 100 * (game.ProcessorTime - work) / Idling, "%")];
    }

    /// <summary>A program whose output is followed, and which is ended with this object.</summary>
    sealed class Child : IDisposable
    {
        readonly Process process;
        readonly TaskCompletionSource<string?> first = new();

        public Child(ProcessStartInfo program)
        {
            program.RedirectStandardOutput = true;
            process = Process.Start(program)!;
            process.OutputDataReceived += (_, line) =>
            {
                first.TrySetResult(line.Data);
                if (line.Data == "frame") Frames++;
            };
            process.BeginOutputReadLine();
        }

        public string? FirstLine => first.Task.WaitAsync(TimeSpan.FromSeconds(30)).Result;

        public int Frames { get; private set; }

        public TimeSpan ProcessorTime => process.TotalProcessorTime;

        public void Dispose()
        {
            process.Kill();
            process.WaitForExit();
            process.Dispose();
        }
    }
}
