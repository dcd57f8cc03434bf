using static System.Environment.SpecialFolder;

namespace Fenggu.Desktop;

enum Drawing { Auto, Gl, Cpu }

/// <summary>The game cannot start; the message tells the player why.</summary>
sealed class CannotStartException(string message) : Exception(message);

/// <summary>What the command line and the environment ask for.</summary>
sealed record Settings
{
    const string Usage = "用法：play [--renderer auto|gl|cpu] [--data 存档目录] [--fullscreen]";

    public Drawing Drawing { get; init; }

    public string DataFolder { get; init; } =
        Path.Combine(Environment.GetFolderPath(LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Fenggu");

    public bool FullScreen { get; init; }

    /// <summary>A screen to show instead of the title, and the assembly with an <see cref="ISampleOpener"/> who knows it.</summary>
    public (string Assembly, string Name)? Sample { get; init; }

    /// <summary>An assembly with an <see cref="IGuest"/>, and the words for him: all that follow it.</summary>
    public (string Assembly, string[] Words)? Guest { get; init; }

    /// <summary>Reports frames and buttons on the standard output.</summary>
    public bool Trace { get; init; }

    /// <summary>Fixes the rolls of the rules, so that a script meets the same world on every run.</summary>
    public ulong? Seed { get; init; }

    public static Settings Read(ReadOnlySpan<string> words)
    {
        var settings = new Settings { Drawing = ReadDrawing(Environment.GetEnvironmentVariable("FENGGU_RENDERER") ?? "auto") };
        while (words.Length > 0)
        {
            (settings, var used) = words switch
            {
                ["--renderer", var name, ..] => (settings with { Drawing = ReadDrawing(name) }, 2),
                ["--data", var folder, ..] => (settings with { DataFolder = folder }, 2),
                ["--sample", var file, var name, ..] => (settings with { Sample = (file, name) }, 3),
                ["--seed", var text, ..] when ulong.TryParse(text, out var seed) => (settings with { Seed = seed }, 2),
                ["--guest", var file, .. var rest] => (settings with { Guest = (file, rest.ToArray()) }, words.Length),
                ["--fullscreen", ..] => (settings with { FullScreen = true }, 1),
                ["--trace", ..] => (settings with { Trace = true }, 1),
                _ => throw new CannotStartException($"无法识别的参数 {words[0]}\n{Usage}"),
            };
            words = words[used..];
        }
        return settings;
    }

    static Drawing ReadDrawing(string name) => name switch
    {
        "auto" => Drawing.Auto,
        "gl" => Drawing.Gl,
        "cpu" => Drawing.Cpu,
        _ => throw new CannotStartException($"没有名为 {name} 的绘图方式\n{Usage}"),
    };
}
