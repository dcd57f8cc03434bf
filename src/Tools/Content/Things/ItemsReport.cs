namespace Fenggu.Tools;

/// <summary>How many items of each kind and grade there are, and the same for the other things that are drawn by grade.</summary>
sealed class ItemsReport : IContentReport
{
    public string Name => "items";

    public void Print(ContentBuild build, TextWriter output)
    {
        output.WriteLine("Ordinary items (+ unique ones)");
        Line(output, "", grade => grade.ToString(), "all");
        foreach (var kind in CheckItems.Kinds) Items(output, kind.ToString(), M_G_BaoWu.FindEntities(item => item.f_itemtype == kind));
        Items(output, "合计", M_G_BaoWu.All);
        output.WriteLine();
        Counts(output, "材料", [.. M_G_CaiLiao.All.Select(material => material.f_rare)]);
        Counts(output, "图纸", [.. M_S_ShengChanTuZhi.All.Select(blueprint => blueprint.f_rare)]);
        Counts(output, "马种", [.. M_G_MaType.All.Select(breed => breed.f_baowu).OfType<M_G_BaoWu>().Select(horse => horse.f_rare)]);
        Counts(output, "书籍", [.. M_S_LessonII.All.Select(book => book.f_rare)]);
        Counts(output, "古书", [.. M_S_GuShu.All.Select(book => book.f_rare)]);
    }

    static void Items(TextWriter output, string title, IReadOnlyList<M_G_BaoWu> items) =>
        Line(output, title, grade => Tally([.. items.Where(item => item.f_rare == grade)]), Tally(items));

    static string Tally(IReadOnlyList<M_G_BaoWu> items)
    {
        var unique = items.Count(item => item.f_isunique);
        return unique == 0 ? $"{items.Count}" : $"{items.Count - unique}+{unique}";
    }

    static void Counts(TextWriter output, string title, List<Rare> grades) =>
        Line(output, title, grade => $"{grades.Count(other => other == grade)}", $"{grades.Count}");

    static void Line(TextWriter output, string title, Func<Rare, string> cell, string total) =>
        output.WriteLine(string.Join('\t', [title, .. Enum.GetValues<Rare>().Select(cell), total]));
}
