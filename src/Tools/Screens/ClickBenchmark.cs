using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>The robot's clicks through the real screens, first openings included, with the game's code as `./play` precompiles it.</summary>
sealed class ClickBenchmark : IBenchmark
{
    const int SlowestNamed = 6;
    const double Wanted = 20;

    public IEnumerable<Figure> Measure()
    {
        var clicks = Play(ToolsOver(PlayBuild.Make())).OrderByDescending(click => click.Worked).ToList();
        foreach (var click in clicks.Take(SlowestNamed)) yield return new($"click_slowest[{click.What.Replace(' ', '_')}]", click.Worked, "ms");
        yield return new("click_slowest_by_the_clock", clicks.Max(click => click.Passed), "ms");
        yield return new("click_median", clicks[clicks.Count / 2].Worked, "ms");
        yield return new("clicks_over_20_ms", clicks.Count(click => click.Worked > Wanted), "clicks");
        yield return new("clicks_timed", clicks.Count, "clicks");
    }

    /// <summary>A copy of these tools in which the game's assemblies and runtime settings are those of another build.</summary>
    static string ToolsOver(string game)
    {
        var copy = game + "-tools";
        foreach (var file in Directory.GetFiles(AppContext.BaseDirectory, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(AppContext.BaseDirectory, file);
            var games = Path.Combine(game, name.Replace("Tools.runtimeconfig", "Desktop.runtimeconfig"));
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(copy, name))!);
            File.Copy(File.Exists(games) ? games : file, Path.Combine(copy, name), overwrite: true);
        }
        return Path.Combine(copy, "Fenggu.Tools.dll");
    }

    static List<(double Worked, double Passed, string What)> Play(string tools)
    {
        using var robot = Process.Start(new ProcessStartInfo("dotnet", [tools, "clicks"]) { RedirectStandardOutput = true })!;
        var lines = robot.StandardOutput.ReadToEnd().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
        robot.WaitForExit();
        if (robot.ExitCode != 0) throw new InvalidOperationException("the robot did not finish its year");
        return [.. lines.Select(line => line.Split('\t')).Select(cells => (double.Parse(cells[0]), double.Parse(cells[1]), cells[2]))];
    }
}
