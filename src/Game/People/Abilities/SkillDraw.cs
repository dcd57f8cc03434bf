namespace Fenggu.Game;

/// <summary>The skills that a person starts with: more and higher ones under a high rating, the best fitting first.</summary>
public static class SkillDraw
{
    /// <summary>How many skills a rating brings.</summary>
    public static int getNum(int value) => value switch
    {
        > 110 => Session.Dice.Range(11, 13),
        > 100 => Session.Dice.Range(8, 11),
        > 95 => Session.Dice.Range(6, 9),
        > 90 => Session.Dice.Range(5, 8),
        > 85 => Session.Dice.Range(4, 7),
        > 80 => Session.Dice.Range(3, 6),
        > 70 => Session.Dice.Range(2, 4),
        > 60 => Session.Dice.Range(1, 2),
        > 50 => Session.Dice.Range(0, 2),
        _ => 0,
    };

    /// <summary>Draws under all five ratings of a person, historical or in play.</summary>
    public static List<M_G_Skill> Draw(Row person, Row abilities) =>
        [.. M_G_Attribute.Ratings.SelectMany(rating => Draw(rating.f_type, rating.In(person), sub => sub.In(abilities)))];

    public static List<M_G_Skill> Draw(MissionAttr kind, int rating, Func<M_G_Attribute, int> level) =>
        Draw(kind, rating, level, getNum(rating));

    public static List<M_G_Skill> Draw(MissionAttr kind, int rating, Func<M_G_Attribute, int> level, int count)
    {
        var candidates = M_G_Skill.All.Where(skill => skill.f_attrtype == kind && IsWithinReach(skill, rating, level))
            .OrderByDescending(skill => Mathf.RoundToInt(skill.Fit(level) * 100)).ToList();
        var drawn = new List<M_G_Skill>();
        while (drawn.Count < count && candidates.Count > 0)
        {
            var index = drawn.Count == 0 ? 0 : Session.Dice.Range(0, candidates.Count);
            drawn.Add(candidates[index]);
            candidates.RemoveAt(index);
        }
        return drawn;
    }

    /// <summary>Whether a skill can be drawn. Less is asked here than of one who learns it from a teacher.</summary>
    public static bool IsWithinReach(M_G_Skill skill, int rating, Func<M_G_Attribute, int> level) =>
        skill.Tier == 30
            || (rating >= LeastRating(skill) && skill.Requirements.All(need => ComesClose(level(need.Attribute), need.f_value)));

    static bool ComesClose(int level, int needed) => level > 45 && (float)level / needed > 0.7f;

    static int LeastRating(M_G_Skill skill) => (skill.Tier, ForContests: skill.f_attrtype is MissionAttr.文才 or MissionAttr.武艺) switch
    {
        (50, ForContests: true) => 71,
        (70, ForContests: true) => 81,
        (90, ForContests: true) => 96,
        (50, _) => 0,
        (70, _) => 73,
        (90, _) => 86,
        _ => int.MaxValue,
    };
}
