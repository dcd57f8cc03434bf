namespace Fenggu.Game;

/// <summary>The contribution (贡献) that the older events and quests pay.</summary>
static class Merits
{
    /// <summary>To the player's whole life, his year, and the tally of the coming review.</summary>
    public static void Credit(int points)
    {
        ZhuJue.I.f_gongxian += points;
        ZhuJue.I.f_jidugongxian += points;
        ZhuJue.f_niangongxian += points;
    }
}
