using System.Text.RegularExpressions;

namespace Fenggu.Tools;

/// <summary>What stands in square brackets in an authored line: `[var=name]` places and marks of emphasis.</summary>
static partial class LineMarks
{
    public static IEnumerable<string> Variables(string line) => Variable().Matches(line).Select(match => match.Groups[1].Value);

    public static string FillVariables(string line, string value) => Variable().Replace(line, value);

    /// <summary>The number of characters outside all brackets.</summary>
    public static int PlainLength(string line) => Mark().Replace(line, "").Length;

    [GeneratedRegex(@"\[var=(\w*)\]")]
    private static partial Regex Variable();

    [GeneratedRegex(@"\[[^\]]*\]")]
    private static partial Regex Mark();
}
