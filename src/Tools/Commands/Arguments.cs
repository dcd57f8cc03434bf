namespace Fenggu.Tools;

/// <summary>What follows a command's name: plain words first, then `--flag` and `--option value`.</summary>
public sealed class Arguments(string[] words)
{
    public IReadOnlyList<string> Plain { get; } = [.. words.TakeWhile(word => !word.StartsWith("--"))];

    public bool Has(string flag) => words.Contains("--" + flag);

    public string? Text(string option) =>
        !Has(option) ? null
        : words.ElementAtOrDefault(Array.IndexOf(words, "--" + option) + 1) ?? throw new UsageException($"--{option} needs a value");

    public int Number(string option, int otherwise) =>
        Text(option) is not { } text ? otherwise
        : int.TryParse(text, out var number) ? number : throw new UsageException($"--{option} needs a number, not {text}");
}

/// <summary>The command was called wrongly; the message says how.</summary>
public sealed class UsageException(string message) : Exception(message);
