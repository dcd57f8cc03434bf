namespace Fenggu.Game;

/// <summary>An ability as it is shown on lacquer: its text, its colour, and the amount for its bar.</summary>
public readonly record struct AbilityFigure(string Text, Color Color, int Amount)
{
    /// <summary>The rating that fills a bar.</summary>
    public const float FullRating = 120;

    public static AbilityFigure Plain(int value) => new($"{value}", NengLiValue.GradeColor(value), value);

    /// <summary>With the bonus of an item behind it, small.</summary>
    public static AbilityFigure Of(NengLiValue value) =>
        new($"{value.value}" + (value.plus < 1 ? "" : $"<size={Theme.Small}> +{value.plus}</size>"), value.color, value.total);

    /// <summary>A child's ability is unknown until raising has brought it to light.</summary>
    public static AbilityFigure OfChild(M_S_WuJiang child, M_G_Attribute ability) =>
        child.Growth(ability) is { f_isshow: true } growth
            ? Plain(growth.f_current + growth.f_add)
            : Plain(0) with { Text = "未知" };

    /// <summary>The grade of the middle of a role's range.</summary>
    public static AbilityFigure OfRange(List<int> range)
    {
        var middle = (range[0] + range[1]) / 2;
        return Plain(middle) with { Text = middle switch { >= 80 => "优", >= 60 => "良", >= 30 => "中", _ => "差" } };
    }
}
