namespace Fenggu.Game;

/// <summary>What the rules of duel and debate share: whose abilities count, and which of several fights is the one that happens.</summary>
public static class Contestants
{
    /// <summary>What a second attempt adds to the player's side, and how far he may lie behind to be offered one.</summary>
    public const int RetryBonus = 10;

    const int CloseRating = 3, ClearLead = 5, ResultsKept = 10, WinsOfAStreak = 4;

    /// <summary>One without abilities of his own borrows those of a general of about his rating, or else of the nearest there is.</summary>
    public static M_S_WuJiang AbilitiesOf(M_S_WuJiang person, MissionAttr art)
    {
        if (M_S_NengLi.By_wujiang(person).Count > 0) return person;
        int Gap(M_S_WuJiang general) => Math.Abs(general.Rating(art) - person.Rating(art));
        var generals = M_S_WuJiang.FindEntities(general => general.f_npctype == NPCType.武将);
        return RandomA.Pick(generals.FindAll(general => Gap(general) <= CloseRating)) ?? generals.MinBy(Gap) ?? person;
    }

    public static M_G_Skill? Learned(M_S_WuJiang person, string skillName) =>
        person.Skills().Find(known => known.f_skill.f_name == skillName) is { f_islearn: true } row ? row.f_skill : null;

    /// <summary>A form of -5 to 4 for the day.</summary>
    public static int RollForm() => RandomA.Range(-5, 5);

    /// <summary>The player gets the best run, unless he has won often of late and has no clear lead: then he gets any.</summary>
    public static T Choose<T>(List<T> runs, Func<T, int> merit, List<bool> record, int lead, bool isHelped)
    {
        var ranked = runs.OrderByDescending(merit).ToList();
        var isLeftToChance = record.Count(won => won) >= WinsOfAStreak && !isHelped && lead < ClearLead;
        return isLeftToChance ? RandomA.One(ranked) : ranked[0];
    }

    public static List<bool> Recorded(List<bool> record, bool hasWon) => [.. record.Skip(record.Count >= ResultsKept ? 1 : 0), hasWon];
}
