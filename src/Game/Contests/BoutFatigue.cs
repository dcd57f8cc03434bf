namespace Fenggu.Game;

/// <summary>What the duel or the debate just fought costs the one who stood on the player's side.</summary>
public static class BoutFatigue
{
    const int IllBelow = 30;

    /// <summary>A friendly bout (切磋) that is lost costs half as much as a real one.</summary>
    public static void AfterDuel() => Spend(
        DanTiaoManager.PlayerWuJiang, DanTiaoManager.UseTili,
        DanTiaoManager.Result == FightResult.Win ? 0.2f : DanTiaoManager.isQieCuo ? 0.3f : 0.6f);

    public static void AfterDebate() => Spend(
        SheZhanManager.PlayerWuJiang, SheZhanManager.UseTili, SheZhanManager.Result == FightResult.Win ? 0.2f : 0.4f);

    static void Spend(M_S_WuJiang contestant, int stake, float share)
    {
        var cost = Mathf.RoundToInt(share * stake * 0.5f);
        if (contestant == ZhuJue.I) ZhuJue.UseTiLi(cost);
        else
        {
            contestant.f_tili = Math.Max(0, contestant.f_tili - cost);
            contestant.f_isshengbing |= contestant.f_tili < IllBelow;
        }
    }
}
