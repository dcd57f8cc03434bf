namespace Fenggu.Tools;

/// <summary>Answers the year's hooks for a player who only rests and never dies, so that the world can be watched for ever.</summary>
public sealed class RestingPlayer : IDisposable
{
    readonly IDisposable[] answers =
    [
        Plainly<PlayerSiegeHook>(),
        Plainly<MoveHook>(),
        Plainly<NewFactionHook>(),
        Plainly<MeritHook>(),
        Plainly<DismissalHook>(),
        Plainly<CourtMeetingHook>(),
        Hooks.Replace<AideQuestionHook>(_ => false),
        Hooks.Replace<NewIdentityHook>(_ => { }),
        Hooks.Replace<ReportsHook>((reports, next) => reports.Conclude(next)),
        Hooks.Replace<UnificationHook>(ServeTheVictor),
        Hooks.Replace<PlayerDeathHook>(LiveOn),
    ];

    public void Dispose()
    {
        foreach (var answer in answers) answer.Dispose();
    }

    /// <summary>The hook's default, whatever screen has taken it over.</summary>
    static IDisposable Plainly<THook>() where THook : Delegate => Hooks.Replace(Hooks.All<THook>()[0]);

    static void ServeTheVictor(string news, Action next)
    {
        if (ZhuJue.ShiLi is null) Hooks.Top<NewFactionHook>()!(next);
        else next();
    }

    static void LiveOn(bool ofIllness, Action liveOn)
    {
        ZhuJue.I.f_isdead = false;
        liveOn();
    }
}
