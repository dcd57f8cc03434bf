namespace Fenggu.Game;

// What the rules call. Without a HUD on the stage it does nothing, but for remembering the tab and the mask.
public sealed partial class MainUI
{
    public const int ZhuJueTab = 0, ShiLiTab = 1, DiTuTab = 2, FuDiTab = 3, QingBaoTab = 4;

    public static MainUI? instance { get => field is { IsDestroyed: false } ? field : null; private set; }

    /// <summary>The selected tab. It outlives the side scenes.</summary>
    public static int ToggleIndex { get => State.Tab; set => State.Tab = value; }

    public static bool IsMasked => State.Masked;

    /// <summary>The options are in reach: nothing lies over them, and nothing is under way.</summary>
    public static bool OffersOptions =>
        instance is { } hud && Stage.Current.Input.ClickTargetAt(hud.options.Bounds.Center) == hud.options;

    static HudState State => Session.State<HudState>();

    static MainUI? Listening => State.IsStill ? null : instance;

    public static void UpdateDay(M_S_Option? option)
    {
        if (option != null) instance?.date.Show(option.f_nian, option.f_day, option.f_jijie);
    }

    /// <summary>Money and age.</summary>
    public static void UpdateMian(M_S_WuJiang? zhuJue)
    {
        if (zhuJue != null) Listening?.updateMain(zhuJue);
    }

    /// <summary>功绩: the merit bar. While days run it waits, so as not to tell how their work will turn out.</summary>
    public static void UpdateGongJi(M_S_WuJiang? zhuJue)
    {
        if (zhuJue != null && Listening is { isCounting: false } hud) hud.GongJi.Show(zhuJue);
    }

    /// <summary>体力: the stamina bar.</summary>
    public static void UpdateTiLi(M_S_WuJiang? zhuJue)
    {
        if (zhuJue != null) Listening?.updateTiLi(zhuJue.f_tili, zhuJue.f_isshengbing);
    }

    public static void UpdateAll() => instance?.UpdateUI();

    /// <summary>Until <see cref="CatchUp"/> the figures stay as they are: coins are flying, and they would tell how those fall.</summary>
    public static void KeepStill() => State.IsStill = true;

    public static void CatchUp()
    {
        if (!State.IsStill) return;
        State.IsStill = false;
        UpdateAll();
    }

    /// <summary>Counts date and stamina from where they stood to what is already booked, then goes on.</summary>
    public static void ShowDaysRunning(int fromDay, int fromTiLi, float seconds, Action? then)
    {
        instance?.CountUp(fromDay, fromTiLi, seconds);
        if (then != null) GameApp.After(seconds, then);
    }

    /// <summary>Blocks the views, the pages and the HUD; windows and talks stay free.</summary>
    public static void SetMask(bool active)
    {
        State.Masked = active;
        instance?.mask.Active = active;
    }

    public static void SetActive(bool active) => instance?.Active = active;

    /// <summary>Chooses a tab as the player would, unless it is chosen already and in sight.</summary>
    public static void SetToggle(int i)
    {
        if (instance is { } hud && (!hud.toggles[i].IsOn || IsCovered(i))) hud.Choose(i);
    }

    /// <summary>From the root of a tab to what lies beneath it. That may be the hall, where the player was looking something up.</summary>
    public static void LeaveTab()
    {
        if (ZhengTingManager.Page is not { } hall)
        {
            SetToggle(DiTuTab);
            return;
        }
        SE.Page.Play();
        FuDiManager.Close();
        GamePage.Reset();
        GamePage.CloseAll();
        ToggleIndex = DiTuTab;
        instance?.Select(DiTuTab);
        hall.Refresh();
    }

    public static void ShowXieYi() => GameWindow.ShowWindow(new XieYi()).ShowXieYi();

    public static void ShowYinSi() => GameWindow.ShowWindow(new XieYi()).ShowYinSi();

    /// <summary>Whether other pages, or the hall, lie over what a chosen tab shows.</summary>
    static bool IsCovered(int tab) => tab is DiTuTab or FuDiTab
        ? GamePage.isShowing() || ZhengTingManager.Page != null
        : GamePage.histories.Count > 1;

    sealed class HudState
    {
        public int Tab;
        public bool Masked, IsStill;
    }
}
