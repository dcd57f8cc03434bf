using System.Text.RegularExpressions;

namespace Fenggu.Game;

/// <summary>A spoken text with `{$variable}` and `[var=variable]` places. Texts put in may hold `[var=…]` places themselves.</summary>
public sealed partial class TalkText
{
    readonly List<TalkExpression> pieces;

    /// <exception cref="FormatException">A place can't be read.</exception>
    public TalkText(string source)
    {
        Source = source.Replace("\\n", "\n");
        // Splitting leaves plain text at the even positions and what stood in braces at the odd ones.
        pieces = [.. Braces().Split(Source).Select((piece, at) => at % 2 == 1 ? TalkExpressionParser.Parse(piece) : Plain(piece))];
    }

    public string Source { get; }

    public IEnumerable<string> Reads =>
        pieces.SelectMany(piece => piece.Reads).Concat(Place().Matches(Source).Select(match => match.Groups[1].Value));

    public string Fill(TalkVariables variables)
    {
        var text = string.Concat(pieces.Select(piece => TalkExpression.AsText(piece.Evaluate(variables))));
        return FillPlaces(FillPlaces(text));

        string FillPlaces(string raw) => Place().Replace(raw, match => TalkExpression.AsText(variables[match.Groups[1].Value]));
    }

    static TalkExpression Plain(string text) =>
        text.AsSpan().ContainsAny('{', '}') ? throw new FormatException("a brace has no partner") : new TalkExpression.Constant(text);

    [GeneratedRegex(@"\{([^{}]*)\}")]
    private static partial Regex Braces();

    [GeneratedRegex(@"\[var=(\w+)\]")]
    private static partial Regex Place();
}
