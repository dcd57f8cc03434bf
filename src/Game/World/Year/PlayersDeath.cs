namespace Fenggu.Game;

/// <summary>Answers in the place of a player who has died, of illness or by fate. The year goes on only with `liveOn`.</summary>
public delegate void PlayerDeathHook(bool ofIllness, Action liveOn);

/// <summary>The yearly chance of the player's death, and the end of his life.</summary>
public static class PlayersDeath
{
    const int GreatestAge = 120;

    /// <summary>Leaves the game for the settlement of the life.</summary>
    public static void EndLife()
    {
        MainUI.ToggleIndex = 0;
        TestStart.Return(StartActionType.结束人生);
    }

    /// <summary>Each year that his age exceeds his physique, or his fate, is one chance in a hundred to die.</summary>
    /// <returns>Whether he has died. Then his last talk has begun, and the year waits for it.</returns>
    public static bool FaceDeath()
    {
        var player = ZhuJue.I;
        bool GivesOut(int strength) => strength < player.f_old && RandomA.Percent(player.f_old - strength);
        var ofIllness = GivesOut(Option.I.f_tipo);
        player.f_isdead = ofIllness || GivesOut(Option.I.f_mingshu) || player.f_old >= GreatestAge;
        if (!player.f_isdead) return false;
        if (Hooks.Answer<PlayerDeathHook>() is { } answer) answer(ofIllness, GameController.SeasonStartEnd);
        else GameDialogue.StartConversation(new D_Die(ofIllness));
        return true;
    }

    [Step<YearStart>(YearStart.Death)]
    static void LiveOnOrDie(Action next)
    {
        if (!FaceDeath()) next();
    }
}
