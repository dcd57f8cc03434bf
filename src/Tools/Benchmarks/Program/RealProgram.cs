using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>The game as `./play` builds it, in a window of 1920 × 1080 on a virtual screen of its own, drawn on the CPU.</summary>
sealed class RealProgram : IDisposable
{
    readonly string program = Build();
    readonly DirectoryInfo scratch = Directory.CreateTempSubdirectory("fenggu-");
    int starts;

    public RealProgram() => Screen = new(scratch.FullName);

    public static string Checkout => Path.GetDirectoryName(Assets.Root)!;

    public VirtualScreen Screen { get; }

    /// <summary>As for the first time: with an empty data folder.</summary>
    public RunningGame Start(params string[] words)
    {
        starts++;
        return new(new(program, ["--data", Path.Combine(scratch.FullName, $"{starts}"), "--renderer", "cpu", .. words])
        {
            Environment = { ["DISPLAY"] = Screen.Display, ["SDL_VIDEO_DRIVER"] = "x11", ["SDL_AUDIO_DRIVER"] = "dummy" },
        });
    }

    /// <summary>Lets the <see cref="RobotGuest"/> play, and gives the cells of the lines he writes.</summary>
    public List<string[]> Host(params string[] words)
    {
        using var game = Start(["--guest", typeof(RobotGuest).Assembly.Location, .. words]);
        return [.. game.AwaitEnd().Select(line => line.Split('\t'))];
    }

    public void Dispose()
    {
        Screen.Dispose();
        scratch.Delete(recursive: true);
    }

    static string Build()
    {
        Run("scripts/setup.sh", "--screen");
        Run("play", "--build");
        return Path.Combine(Checkout, "artifacts", "play", "Fenggu.Desktop");
    }

    static void Run(string script, string option)
    {
        using var shell = Process.Start("bash", [Path.Combine(Checkout, script), option]);
        shell.WaitForExit();
        if (shell.ExitCode != 0) throw new InvalidOperationException($"{script} {option} failed");
    }
}
