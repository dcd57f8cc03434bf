namespace Fenggu.Game;

/// <summary>政厅: the government hall. It lies over the city view and shows one page at a time.</summary>
public static partial class ZhengTingManager
{
    /// <summary>Null while the player is not in the hall.</summary>
    public static Screen? Page => HallView.instance?.Page;

    public static void Enter()
    {
        if (HallView.instance == null) CityManager.instance?.Parent?.Add(new HallView());
        ShowZhengTingMianPage();
    }

    /// <summary>Also when the year ends, for in the next he may govern no longer.</summary>
    [Step<YearEnd>(YearEnd.LeaveHall)]
    public static void Exit() => HallView.instance?.Destroy();

    public static ZhengTingMianPage ShowZhengTingMianPage() => Show(new ZhengTingMianPage()).With(page => page.Init());

    public static ZhiDingFangZhenPage ShowZhiDingFangZhenPage() => Show(new ZhiDingFangZhenPage());

    public static XianCeWindow ShowXianCeWindow() => Show(new XianCeWindow());

    public static ZhengTingCityPage ShowZhengTingCityPage() => Show(new ZhengTingCityPage());

    /// <summary>Days and outcome are booked at once; then the coins fall, and the scroll tells what came of it.</summary>
    public static void ShowXianCeResult(M_S_XianCe xianCe, List<M_S_WuJiang> wuJiangs, XianCeJudge judge)
    {
        Option.DayPass(judge.day, judge.coinsQty * XianCeResult.SecondsACoin);
        var result = XianCeManager.FinishXianCe(xianCe, wuJiangs, judge);
        HallView.instance?.Clear();
        GameWindow.ShowWindow(new XianCeResult(xianCe, wuJiangs)).ShowResult(judge, () => GameResult.ShowMissionResult(result, () =>
        {
            XianCeFinish();
            Option.ShowJueWeiShengJi();
        }));
    }

    public static void XianCeFinish()
    {
        if (XianCeManager.Open.Count > 0) ShowXianCeWindow().init();
        else ShowZhengTingMianPage().XianCeAllFinish();
    }

    /// <summary>When the year's days are used up he leaves the hall, for the page where he ends the year.</summary>
    public static bool IsTimeOut()
    {
        if (!Readiness.IsOutOfDays(staysPut: true)) return false;
        Exit();
        MainUI.SetToggle(MainUI.ZhuJueTab);
        return true;
    }

    static T Show<T>(T page) where T : Screen => HallView.instance?.Show(page) ?? page;
}
