namespace Fenggu.Game;

/// <summary>The player has died, of illness or by fate. An heir or a longer life goes on with `liveOn`; else the life ends here.</summary>
public delegate void PlayerDeathHook(bool ofIllness, Action liveOn);

public sealed partial class GameController
{
    const int GreatestAge = 120;

    /// <summary>Leaves the game for the settlement of the life.</summary>
    public static void EndLife()
    {
        MainUI.ToggleIndex = 0;
        TestStart.Return(StartActionType.结束人生);
    }

    /// <summary>Each year that his age exceeds his physique, or his fate, is one chance in a hundred to die.</summary>
    [Step<YearStart>(YearStart.Death)]
    public static void CheckZhuJueDie(Action liveOn)
    {
        var player = ZhuJue.I;
        bool GivesOut(int strength) => strength < player.f_old && RandomA.Percent(player.f_old - strength);
        var ofIllness = GivesOut(Option.I.f_tipo);
        player.f_isdead = ofIllness || GivesOut(Option.I.f_mingshu) || player.f_old >= GreatestAge;
        if (player.f_isdead) Hooks.Top<PlayerDeathHook>()!(ofIllness, liveOn);
        else liveOn();
    }

    [Hook<PlayerDeathHook>]
    static void AnnounceDeath(bool ofIllness, Action liveOn) => GameDialogue.StartConversation(new D_Die(ofIllness));
}
