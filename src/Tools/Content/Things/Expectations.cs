namespace Fenggu.Tools;

/// <summary>What the checks of things share.</summary>
static class Expectations
{
    /// <summary>The grades that rewards, shops and gifts draw from.</summary>
    public static readonly Rare[] DrawnGrades = [Rare.凡品, Rare.上品, Rare.珍品, Rare.逸品];

    public static void Expect(this ContentBuild build, Row row, bool holds, string otherwise)
    {
        if (!holds) build.Error(row, otherwise);
    }

    /// <summary>A rule on one cell, reported where that cell was written.</summary>
    public static void Expect(this ContentBuild build, Row row, string column, bool holds, string otherwise)
    {
        if (!holds) build.Error(build.PlaceOf(row, column), $"「{row.f_name}」 {otherwise}");
    }

    /// <summary>Some rule draws among the rows that pass the filter, so there must be one.</summary>
    public static void ExpectSome<T>(this ContentBuild build, string what, Predicate<T> filter) where T : Row<T>, IRowClass
    {
        if (Row<T>.FindEntity(filter) == null) build.Error(build.FileOf<T>(), $"the rules need {what}, but there is none");
    }

    public static void ExpectDistinctNames<T>(this ContentBuild build) where T : Row<T>, IRowClass
    {
        foreach (var row in Row<T>.All) build.Expect(row, Row<T>.GetEntity(row.f_name) == row, "stands twice");
    }
}
