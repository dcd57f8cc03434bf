namespace Fenggu.Game;

/// <summary>What a fight's scene is set up with, and how the last such fight ended. It outlives the change of scene.</summary>
abstract class FightTerms
{
    public FightResult Result { get; private set; }

    public int Stake { get; private set; }

    public FightOutcome Outcome => new(Result, Champion, Stake, CostOfDefeat);

    protected abstract M_S_WuJiang Champion { get; }

    protected virtual float CostOfDefeat => 0;

    /// <summary>The one place where an outcome is written, for the scene as for whoever decides in its place.</summary>
    public void Decide(FightResult result, int stake = 0)
    {
        Result = result;
        Stake = stake;
    }
}
