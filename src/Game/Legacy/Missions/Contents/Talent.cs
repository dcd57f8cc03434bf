namespace Fenggu.Game;

/// <summary>
/// What a mission measures: a rating with one sub-ability, or with all six of its own. Those with all six are fought out: 武艺 in a
/// duel, 文才 in a debate, 军事 in a battle.
/// </summary>
public sealed record Talent(MissionAttr Rating, string Ability = "")
{
    public bool IsFought => Ability == "";

    /// <param name="isExact">Whether the mean of six keeps its fraction.</param>
    public float Strength(M_S_WuJiang person, bool isExact)
    {
        var abilities = SubAbilities(person);
        var mean = isExact ? (float)abilities.Sum() / abilities.Count : abilities.Sum() / abilities.Count;
        return Prowess.Of(RatingOf(person), mean);
    }

    public int HelperPay(M_S_WuJiang helper) =>
        IsFought ? MissionPlus.GetHelperRewardByShuXing(RatingOf(helper)) : MissionPlus.GetHelperRewardByNengLi(SubAbilities(helper)[0]);

    int RatingOf(M_S_WuJiang person) => person.GetNengLi().Get(Rating.RatingColumn()).total;

    List<int> SubAbilities(M_S_WuJiang person) => M_G_Attribute
        .FindEntities(row => IsFought ? !row.f_ismain && row.f_type == Rating : row.f_name == Ability)
        .ConvertAll(row => person.GetNengLi().Get(row.f_dbname).total);
}
