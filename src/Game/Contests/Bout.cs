namespace Fenggu.Game;

/// <summary>Who meets in a debate.</summary>
class Bout : FightTerms
{
    public M_S_WuJiang Player = null!, Enemy = null!;

    protected override M_S_WuJiang Champion => Player;

    protected override float CostOfDefeat => 0.2f;
}

/// <summary>Who meets in a duel. A friendly one that is lost costs half as much as a real one.</summary>
sealed class DuelBout : Bout
{
    public bool IsFriendly;

    protected override float CostOfDefeat => IsFriendly ? 0.15f : 0.3f;
}
