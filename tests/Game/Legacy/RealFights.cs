namespace Fenggu.Game.Tests;

/// <summary>Until it is disposed, the umpire decides every duel, debate and battle, and their results are noted.</summary>
sealed class RealFights : IDisposable
{
    readonly IDisposable umpire = Umpire.Preside(), scribe;

    public RealFights()
    {
        var fight = Hooks.Answer<StandInHook>()!;
        scribe = Hooks.Replace<StandInHook>(scene =>
        {
            var end = fight(scene);
            Results.Add(end.Result);
            return end;
        });
    }

    public List<FightResult> Results { get; } = [];

    public void Dispose()
    {
        scribe.Dispose();
        umpire.Dispose();
    }
}
