namespace Fenggu.Game;

/// <summary>贡献: what the player earns for his career and for this year.</summary>
static class Contribution
{
    /// <param name="countsForRank">A ruler's noble rank grows only by what his hall earns and by a mission's bonus.</param>
    public static void Credit(int points, bool countsForRank = false)
    {
        ZhuJue.I.f_gongxian += points;
        ZhuJue.f_niangongxian += points;
        if (countsForRank && ZhuJue.I.IsRuler()) Option.f_junzhuexp += points;
    }
}
