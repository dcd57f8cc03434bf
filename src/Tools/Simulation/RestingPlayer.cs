namespace Fenggu.Tools;

/// <summary>Answers the year's hooks for a player who only rests and never dies, so that the world can be watched for ever.</summary>
sealed class RestingPlayer : IDisposable
{
    readonly IDisposable[] answers =
    [
        Hooks.Replace<PlayerSiegeHook>(SiegeSeason.ResolveWithoutPlayer),
        Hooks.Replace<PlayerDeathHook>(LiveOn),
    ];

    /// <summary>Gives the last answer to every question, which is the one that declines, and wins a fight that he cannot avoid.</summary>
    /// <param name="answer">Chooses otherwise: from the number of answers on offer, the place of one.</param>
    public static void SitThroughEvent(Func<int, int>? answer = null)
    {
        using var unavoidable = Hooks.Answer<StandInHook>() == null ? SideTrip.StandIn(_ => FightResult.Win) : null;
        while (GameDialogue._info is EventIICommon && GameDialogue.Running is { Choices.Count: > 0 and var offered })
            GameDialogue.Choose(answer?.Invoke(offered) ?? offered - 1);
    }

    public void Dispose()
    {
        foreach (var answer in answers) answer.Dispose();
    }

    static void LiveOn(bool ofIllness, Action liveOn)
    {
        ZhuJue.I.f_isdead = false;
        liveOn();
    }
}
