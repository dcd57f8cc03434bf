namespace Fenggu.Tools;

/// <summary>A faction as it is authored. Its first city is the capital; its officers serve it whatever their careers say.</summary>
sealed record FactionPlan(string Ruler, IReadOnlyList<string> Cities, IReadOnlyList<string> Officers)
{
    public string Capital => Cities[0];

    public static FactionPlan Read(ContentBuild build, SheetLine line)
    {
        foreach (var name in line.List("officers").Prepend(line["ruler"])) build.Find<M_G_WuJiang>(line, "person", name);
        foreach (var name in line.List("cities").DefaultIfEmpty("")) build.Find<M_G_City>(line, "city", name);
        return new FactionPlan(line["ruler"], [.. line.List("cities").DefaultIfEmpty("")], line.List("officers"));
    }
}
