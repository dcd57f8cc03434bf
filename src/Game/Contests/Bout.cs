namespace Fenggu.Game;

/// <summary>Who meets in a duel or a debate.</summary>
abstract class Bout : FightTerms
{
    public M_S_WuJiang Player = null!, Enemy = null!;

    protected override M_S_WuJiang Champion => Player;
}

sealed class DebateBout : Bout
{
    protected override float CostOfDefeat => 0.2f;
}

/// <summary>A friendly duel that is lost costs half as much as a real one.</summary>
sealed class DuelBout : Bout
{
    public bool IsFriendly;

    protected override float CostOfDefeat => IsFriendly ? 0.15f : 0.3f;
}
