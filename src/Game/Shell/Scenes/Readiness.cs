namespace Fenggu.Game;

/// <summary>The questions that features ask before they let the player act.</summary>
public static class Readiness
{
    /// <summary>Whether he has days left and is well; if not he learns why.</summary>
    public static bool MayAct() => !IsOutOfDays() && !IsTooIll();

    /// <summary>Whether the year's days are used up; if so the player is led to the page where he ends the year.</summary>
    public static bool IsOutOfDays(bool staysPut = false)
    {
        if (Option.f_day < GameDay.DaysInYear) return false;
        if (!staysPut) MainUI.SetToggle(0);
        return true;
    }

    /// <summary>Whether the player is too ill to act; if so he is told.</summary>
    public static bool IsTooIll()
    {
        if (ZhuJue.f_isshengbing) GameResult.Say("当前身体欠奉，无法进行此事。", ResultType.BAD);
        return ZhuJue.f_isshengbing;
    }

    /// <summary>Starts the talk about an illness that has just begun, and says whether it did. The continuation runs in any case.</summary>
    public static bool AnnounceIllness(Action? then = null)
    {
        var fellIll = Option.I.f_tili_alter && ZhuJue.f_isshengbing;
        Option.I.f_tili_alter = false;
        if (fellIll) GameDialogue.StartConversation(new D_ShengBing(then));
        else then?.Invoke();
        return fellIll;
    }
}
