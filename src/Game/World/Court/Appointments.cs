namespace Fenggu.Game;

/// <summary>The player's identity has changed; a ceremony is due at the step `YearStart.Appointment`.</summary>
public delegate void NewIdentityHook(ShenFen identity);

/// <summary>The governor would leave the choice among these slots to the player, his aide.</summary>
/// <returns>Whether the question will be put to him; if not, the governor chooses.</returns>
public delegate bool AideQuestionHook(List<M_S_CityJianZhu> slots);

/// <summary>What the world's rules tell the player's career.</summary>
static class Appointments
{
    public static void Announce()
    {
        foreach (var listener in Hooks.All<NewIdentityHook>()) listener(ZhuJue.I.f_shenfen);
    }

    public static bool AskAide(List<M_S_CityJianZhu> slots) => Hooks.Top<AideQuestionHook>()?.Invoke(slots) ?? false;
}
