namespace Fenggu.Game;

// What a duel or a debate costs the one who stood on the player's side.
public sealed partial class GameController
{
    /// <summary>单挑体力. A friendly bout (切磋) that is lost costs half as much as a real one.</summary>
    public static void DanTiaoTiLi(M_S_WuJiang contestant, FightResult result, int useTili, bool isQieCuo) =>
        SpendStake(contestant, useTili, result == FightResult.Win ? 0.2f : isQieCuo ? 0.3f : 0.6f);

    /// <summary>舌战体力.</summary>
    public static void SheZhanTiLi(M_S_WuJiang contestant, FightResult result, int useTili) =>
        SpendStake(contestant, useTili, result == FightResult.Win ? 0.2f : 0.4f);

    static void SpendStake(M_S_WuJiang contestant, int stake, float share)
    {
        const int illBelow = 30;
        var cost = Mathf.RoundToInt(share * stake * 0.5f);
        if (contestant == ZhuJue.I) ZhuJue.UseTiLi(cost);
        else
        {
            contestant.f_tili = Math.Max(0, contestant.f_tili - cost);
            contestant.f_isshengbing |= contestant.f_tili < illBelow;
        }
    }
}
