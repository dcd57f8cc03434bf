using System.Text.RegularExpressions;

namespace Fenggu.Game;

/// <summary>Reads a <see cref="TalkExpression"/>; throws a <see cref="FormatException"/> that says what is wrong.</summary>
sealed partial class TalkExpressionParser
{
    static readonly string[][] Precedence = [["or"], ["and"], ["==", "!=", "<", "<=", ">", ">="], ["+", "-"]];

    readonly Queue<string> tokens;

    TalkExpressionParser(string source) => tokens = new(Token().Matches(source).Select(match => Canonical(match.Value)));

    public static TalkExpression Parse(string source)
    {
        var parser = new TalkExpressionParser(source);
        var expression = parser.Operation(0);
        return parser.tokens.TryPeek(out var extra) ? throw new FormatException($"「{extra}」 is not expected in 「{source}」") : expression;
    }

    static string Canonical(string token) => token switch { "&&" => "and", "||" => "or", "!" => "not", "is" => "==", _ => token };

    TalkExpression Operation(int level)
    {
        if (level == Precedence.Length) return Operand();
        var left = Operation(level + 1);
        while (tokens.TryPeek(out var next) && Precedence[level].Contains(next))
            left = new TalkExpression.Binary(left, tokens.Dequeue(), Operation(level + 1));
        return left;
    }

    TalkExpression Operand() => (tokens.TryDequeue(out var token) ? token : throw new FormatException("a value is missing")) switch
    {
        "not" => new TalkExpression.Not(Operand()),
        "-" => new TalkExpression.Binary(new TalkExpression.Constant(0), "-", Operand()),
        "(" => Bracketed(),
        "true" or "false" => new TalkExpression.Constant(token == "true"),
        ['$', _, ..] => new TalkExpression.Variable(token[1..]),
        ['"', .. var text, '"'] => new TalkExpression.Constant(text),
        _ when int.TryParse(token, out var number) => new TalkExpression.Constant(number),
        _ => throw new FormatException($"「{token}」 is no value: variables begin with $, texts stand in quotes"),
    };

    TalkExpression Bracketed()
    {
        var inner = Operation(0);
        return tokens.TryDequeue(out var closing) && closing == ")" ? inner : throw new FormatException("a ) is missing");
    }

    [GeneratedRegex("""
        "[^"]*"|\$?\w+|[=!<>]=|&&|\|\||\S
        """)]
    private static partial Regex Token();
}
