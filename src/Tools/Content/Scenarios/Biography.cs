namespace Fenggu.Tools;

/// <summary>A historical person with what decides his place in a scenario: the city nearest his birthplace, and his career.</summary>
sealed record Biography(M_G_WuJiang Person, string Home, Career Career)
{
    public string Name => Person.f_name;

    /// <summary>How much he is worth to a lord: his three best ratings together.</summary>
    public int Talent { get; } = M_G_Attribute.Ratings.Select(rating => rating.In(Person)).OrderDescending().Take(3).Sum();

    public static Biography Read(ContentBuild build, SheetLine line)
    {
        var career = Career.Read(build, line);
        foreach (var posting in career.Postings)
        {
            if (posting.Lord != "") build.Find<M_G_WuJiang>(line, "lord", posting.Lord);
            if (posting.City != "") build.Find<M_G_City>(line, "city", posting.City);
        }
        build.Find<M_G_City>(line, "home", line["home"]);
        return new Biography(M_G_WuJiang.Require(line["name"]), line["home"], career);
    }
}
