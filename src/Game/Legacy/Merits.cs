namespace Fenggu.Game;

/// <summary>The contribution (贡献) that the older missions, events and quests pay.</summary>
static class Merits
{
    /// <summary>To a person's whole life, his year, and the tally of the coming review.</summary>
    public static void Credit(M_S_WuJiang person, int points)
    {
        person.f_gongxian += points;
        person.f_jidugongxian += points;
        if (person.IsPlayer()) ZhuJue.f_niangongxian += points;
        else person.f_niangongxian += points;
    }
}
