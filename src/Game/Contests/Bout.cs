namespace Fenggu.Game;

/// <summary>Who meets in a duel or a debate, and how it ended. It outlives the change of scene.</summary>
class Bout
{
    public M_S_WuJiang Player = null!, Enemy = null!;
    public FightResult Result;
    public int Stake;
}
