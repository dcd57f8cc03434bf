namespace Fenggu.Tools;

/// <summary>Answers the year's hooks for a player who only rests and never dies, so that the world can be watched for ever.</summary>
public sealed class RestingPlayer : IDisposable
{
    readonly IDisposable[] answers =
    [
        Plainly<PlayerSiegeHook>(),
        Hooks.Replace<PlayerDeathHook>(LiveOn),
    ];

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
