namespace Fenggu.Game;

// The questions that features ask before they act.
public sealed partial class GameController
{
    const int LastDay = 359;

    /// <summary>Whether the year's days are used up; if so the player is led to the page where he ends the year.</summary>
    public static bool IsTimeOut(bool isNoAction = false)
    {
        if (M_S_Option.All[0].f_day <= LastDay) return false;
        if (!isNoAction) MainUI.SetToggle(0);
        return true;
    }

    /// <summary>生病: whether the player is too ill to act; if so he is told.</summary>
    public static bool IsShengBing()
    {
        //if (Player.f_isshengbing) GameResult.Say("当前身体欠奉，无法进行此事。", ResultType.BAD);
        return Player.f_isshengbing;
    }

    /// <summary>Starts the talk about an illness that has just begun, and says whether it did. The continuation runs in any case.</summary>
    public static bool CheckShengBing(Action? then = null)
    {
        var option = M_S_Option.All[0];
        var fellIll = option.f_tili_alter && Player.f_isshengbing;
        option.f_tili_alter = false;
        then?.Invoke();
        return fellIll;
    }

    /// <summary>Whether the player governs this city.</summary>
    public static bool IsZhuJuControl(M_S_City city) =>
        Player is { } player && city.f_taishou == player.f_name && city.f_name == player.f_suoshu;

    public static bool showVelmorWindow() => Ads.SubPackID == "270" && DB.LoadKeyToInt(DBKey.VelmorStatus) != -1 && Player.f_old > 20;

    public static bool showIOSRankWindow() => false;

    static M_S_WuJiang Player => M_S_WuJiang.FindEntity(person => person.f_npctype == NPCType.主角)!;
}
