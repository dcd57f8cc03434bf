using System.Globalization;

namespace Fenggu.Game;

/// <summary>A condition or value in a script: texts, whole numbers, truth values and `$variables` joined by operators.</summary>
public abstract record TalkExpression
{
    public abstract object Evaluate(TalkVariables variables);

    /// <summary>The names of the variables it reads.</summary>
    public virtual IEnumerable<string> Reads => [];

    public bool Holds(TalkVariables variables) => Evaluate(variables) switch
    {
        bool flag => flag,
        string text => text.Length > 0,
        var number => Number(number) != 0,
    };

    public static string AsText(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    static double Number(object value) => Convert.ToDouble(value, CultureInfo.InvariantCulture);

    public sealed record Constant(object Value) : TalkExpression
    {
        public override object Evaluate(TalkVariables variables) => Value;
    }

    public sealed record Variable(string Name) : TalkExpression
    {
        public override IEnumerable<string> Reads => [Name];

        public override object Evaluate(TalkVariables variables) => variables[Name];
    }

    public sealed record Not(TalkExpression Operand) : TalkExpression
    {
        public override IEnumerable<string> Reads => Operand.Reads;

        public override object Evaluate(TalkVariables variables) => !Operand.Holds(variables);
    }

    public sealed record Binary(TalkExpression Left, string Operator, TalkExpression Right) : TalkExpression
    {
        public override IEnumerable<string> Reads => Left.Reads.Concat(Right.Reads);

        public override object Evaluate(TalkVariables variables) => Operator switch
        {
            "and" => Left.Holds(variables) && Right.Holds(variables),
            "or" => Left.Holds(variables) || Right.Holds(variables),
            _ => Apply(Left.Evaluate(variables), Right.Evaluate(variables)),
        };

        object Apply(object left, object right) => Operator switch
        {
            "==" => AsText(left) == AsText(right),
            "!=" => AsText(left) != AsText(right),
            "<" => Number(left) < Number(right),
            "<=" => Number(left) <= Number(right),
            ">" => Number(left) > Number(right),
            ">=" => Number(left) >= Number(right),
            "+" when left is string || right is string => AsText(left) + AsText(right),
            "+" => (int)(Number(left) + Number(right)),
            _ => (int)(Number(left) - Number(right)),
        };
    }
}
