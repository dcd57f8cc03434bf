namespace Fenggu.Game;

// The ways out of a life, and the repair tools.
public sealed partial class OptionPage
{
    public static void BackToStart() => SaveAndLeave(() => TestStart.Return(StartActionType.返回界面));

    public static void qieHuanCunDang() => SaveAndLeave(() => TestStart.Return(StartActionType.切换存档));

    public static void Quit() => SaveAndLeave(Stage.Current.Quit);

    public static void newGameClick()
    {
        GamePage.Back();
        Question.YesOrNo("结束人生", "结束人生将会删除本次游戏进度，确定要这样做吗？", () => TestStart.Return(StartActionType.结束人生)).MakeGrave();
    }

    public static void ResetAds() => Question.YesOrNo("重置广告", "是否要重置广告次数?", () =>
    {
        foreach (var counter in M_S_Ads.All) counter.f_value = 0;
        MainUI.UpdateAll();
        GameResult.Say("广告次数重置", ResultType.NORMAL);
    });

    /// <summary>修复太守: everybody who should govern his home city is made its governor.</summary>
    public static void XiuFuTaiShou()
    {
        var mended = 0;
        foreach (var lord in M_S_WuJiang.FindEntities(ShouldGovern))
        {
            if (lord.GetSuoShuCity() is not { } city || city.f_taishou == lord.f_name) continue;
            city.f_taishou = lord.f_name;
            mended++;
        }
        if (mended > 0)
        {
            Whereabouts.OpenOffices();
            ZhengTingManager.ResetCityPoints();
        }
        GameResult.Say($"发现了{mended}个有bug的太守，已全部修复", ResultType.NORMAL);
    }

    static bool ShouldGovern(M_S_WuJiang person) =>
        person is { f_shenfen: not (ShenFen.一般 or ShenFen.郡丞 or ShenFen.郡尉), f_shili: not "", f_isdengchang: true, f_isdead: false };

    /// <returns>What to ask before leaving, for the caller to show; null when everything is saved.</returns>
    internal static PanDuanWindow? SaveOrAsk(Action leave)
    {
        if (DB.SaveAndWait()) return null;
        var (title, text) = DB.SavesHeld
            ? ("尚未存档", "岁末年初之际不能存档，现在离开，将回到上次存档之时。\n仍要离开吗？")
            : ("存档失败", "现在离开，将失去上次存档之后的进度。\n仍要离开吗？");
        return Question.Unasked(title, text, leave).With(window => window.MakeGrave());
    }

    static void SaveAndLeave(Action leave)
    {
        if (SaveOrAsk(leave) is { } question) GameWindow.ShowWindow(question);
        else leave();
    }
}
