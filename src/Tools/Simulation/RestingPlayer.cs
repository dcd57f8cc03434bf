namespace Fenggu.Tools;

/// <summary>Answers the year's hooks for a player who only rests and never dies, so that the world can be watched for ever.</summary>
public sealed class RestingPlayer : IDisposable
{
    readonly IDisposable[] answers =
    [
        Plainly<PlayerSiegeHook>(),
        Hooks.Replace<PlayerDeathHook>(LiveOn),
    ];

    /// <summary>Gives the last answer to every question, which is the one that declines, and wins a fight that he cannot avoid.</summary>
    /// <param name="answer">Chooses otherwise: from the number of answers on offer, the place of one.</param>
    public static void SitThroughEvent(Func<int, int>? answer = null)
    {
        using var unavoidable = Hooks.Top<StandInHook>() == null ? SideTrip.StandIn(_ => FightResult.Win) : null;
        while (GameDialogue._info is EventIICommon && GameDialogue.Running is { Choices.Count: > 0 and var offered })
            GameDialogue.Choose(answer?.Invoke(offered) ?? offered - 1);
    }

    public void Dispose()
    {
        foreach (var answer in answers) answer.Dispose();
    }

    /// <summary>The hook's default, whatever screen has taken it over.</summary>
    static IDisposable Plainly<THook>() where THook : Delegate => Hooks.Replace(Hooks.All<THook>()[0]);

    static void LiveOn(bool ofIllness, Action liveOn)
    {
        ZhuJue.I.f_isdead = false;
        liveOn();
    }
}
