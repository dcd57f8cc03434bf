using System.Text.RegularExpressions;

namespace Fenggu.Tools;

/// <summary>What follows a command's name: plain words first, then `--flag` and `--option value`.</summary>
sealed class Arguments(string[] words)
{
    public IReadOnlyList<string> Plain { get; } = [.. words.TakeWhile(word => !word.StartsWith("--"))];

    /// <summary>A command takes the options that its usage names, and plain words if that begins with one.</summary>
    /// <exception cref="UsageException">There is another word: overlooked, it would let the command do what nobody asked for.</exception>
    public static Arguments For(IDevCommand command, string[] words)
    {
        var arguments = new Arguments(words);
        var known = Regex.Matches(command.Usage, "--[a-z]+").Select(option => option.Value);
        var unknown = words.Where(word => word.StartsWith("--")).Except(known);
        if (!Regex.IsMatch(command.Usage, @"^\[?[A-Z]")) unknown = unknown.Concat(arguments.Plain);
        return unknown.FirstOrDefault() is { } word ? throw new UsageException($"{command.Name} knows no {word}") : arguments;
    }

    public bool Has(string flag) => words.Contains("--" + flag);

    public string? Text(string option) =>
        !Has(option) ? null
        : words.ElementAtOrDefault(Array.IndexOf(words, "--" + option) + 1) ?? throw new UsageException($"--{option} needs a value");

    public int Number(string option, int otherwise) =>
        Text(option) is not { } text ? otherwise
        : int.TryParse(text, out var number) ? number : throw new UsageException($"--{option} needs a number, not {text}");
}

/// <summary>The command was called wrongly; the message says how.</summary>
sealed class UsageException(string message) : Exception(message);
