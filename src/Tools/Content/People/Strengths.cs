namespace Fenggu.Tools;

/// <summary>What tradition knows a person for: sub-abilities that get his best draws, and skills that he has for sure.</summary>
sealed record Strengths(IReadOnlyList<M_G_Attribute> Subs, IReadOnlyList<M_G_Skill> Skills)
{
    public static readonly Strengths None = new([], []);

    public static Strengths Read(ContentBuild build, SheetLine line)
    {
        var words = line.List("strengths");
        var known = M_G_Attribute.SubAbilities.Concat<Row>(M_G_Skill.All).Select(row => row.f_name).ToList();
        foreach (var word in words.Except(known)) build.Unknown(line, "strengths", word, known);
        return new Strengths(
            [.. words.Select(word => M_G_Attribute.GetEntity(word)).OfType<M_G_Attribute>().Where(sub => !sub.f_ismain)],
            [.. words.Select(word => M_G_Skill.GetEntity(word)).OfType<M_G_Skill>()]);
    }

    /// <summary>Swaps values under each rating until the named sub-abilities hold the highest, in their order. The sums stay.</summary>
    public void MoveBestDraws(M_G_NengLi abilities)
    {
        foreach (var (index, sub) in Subs.Index())
        {
            var best = M_G_Attribute.Subs(sub.f_type).Except(Subs.Take(index)).MaxBy(other => other.In(abilities))!;
            var own = sub.In(abilities);
            var highest = best.In(abilities);
            abilities.Set(best.f_dbname, own);
            abilities.Set(sub.f_dbname, highest);
        }
    }
}
