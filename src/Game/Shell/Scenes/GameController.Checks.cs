namespace Fenggu.Game;

// The questions that features ask before they act.
public sealed partial class GameController
{
    /// <summary>Whether the year's days are used up; if so the player is led to the page where he ends the year.</summary>
    public static bool IsTimeOut(bool isNoAction = false)
    {
        if (Option.f_day < GameDay.DaysInYear) return false;
        if (!isNoAction) MainUI.SetToggle(0);
        return true;
    }

    /// <summary>生病: whether the player is too ill to act; if so he is told.</summary>
    public static bool IsShengBing()
    {
        if (ZhuJue.f_isshengbing) GameResult.Say("当前身体欠奉，无法进行此事。", ResultType.BAD);
        return ZhuJue.f_isshengbing;
    }

    /// <summary>Starts the talk about an illness that has just begun, and says whether it did. The continuation runs in any case.</summary>
    public static bool CheckShengBing(Action? then = null)
    {
        var fellIll = Option.I.f_tili_alter && ZhuJue.f_isshengbing;
        Option.I.f_tili_alter = false;
        if (fellIll) GameDialogue.StartConversation(new D_ShengBing(then));
        else then?.Invoke();
        return fellIll;
    }

    /// <summary>Whether the player governs this city.</summary>
    public static bool IsZhuJuControl(M_S_City city) => city.f_taishou == ZhuJue.I.f_name && city.f_name == ZhuJue.I.f_suoshu;

    public static bool showVelmorWindow() => Ads.SubPackID == "270" && DB.LoadKeyToInt(DBKey.VelmorStatus) != -1 && ZhuJue.f_old > 20;

    public static bool showIOSRankWindow() => false;
}
