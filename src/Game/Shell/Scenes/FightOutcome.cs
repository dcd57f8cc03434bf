namespace Fenggu.Game;

/// <summary>How a fight ended, as whoever began it is told.</summary>
/// <param name="Champion">Who fought on the player's side: he himself, or the one he sent.</param>
/// <param name="Stake">The stamina that he put into it. The fight itself took none of it; after a battle there is none to take.</param>
/// <param name="CostOfDefeat">The share of the stake that a defeat takes, unless the caller has shares of his own.</param>
public sealed record FightOutcome(FightResult Result, M_S_WuJiang Champion, int Stake, float CostOfDefeat)
{
    const float CostOfVictory = 0.1f;

    public bool IsWon => Result == FightResult.Win;

    public void PayStamina() => PayStamina(CostOfVictory, CostOfDefeat);

    /// <summary>Takes the champion's stamina, by other shares than the usual ones.</summary>
    public void PayStamina(float ifWon, float ifLost)
    {
        var cost = Mathf.RoundToInt(Stake * (IsWon ? ifWon : ifLost));
        if (Champion == ZhuJue.I)
        {
            ZhuJue.UseTiLi(cost);
            return;
        }
        Champion.f_tili = Math.Max(0, Champion.f_tili - cost);
        Champion.f_isshengbing |= Champion.f_tili < ZhuJue.IllBelow;
    }
}
