namespace Fenggu.Game;

/// <summary>势力: the officer's own page: where he stands, his mission, his colleagues and the powers of his office.</summary>
[Help("官阶")]
public sealed class WuGuanShiLiPage : TabPage
{
    readonly StandingColumn standing = new();
    readonly MissionTab mission = new();
    readonly PowersTab powers = PowersTab.All();
    readonly ColleaguesTab colleagues;
    bool wasCovered;

    public WuGuanShiLiPage()
    {
        Title = "势力";
        colleagues = new(SelectWuJiang);
        var tabs = new TabView(("任务", () => mission), (Colleagues.Word, () => colleagues), ("职权", () => powers));
        Body.Add(new HBox(48) { Grow = 1, Align = Align.Stretch, Children = { standing, tabs } });
        Watch(WatchWindows);
    }

    public static WuGuanShiLiPage? instance { get; private set; }

    public static void UpdateTongLiao() => instance?.colleagues.ShowTongLiao();

    public override void Refresh()
    {
        standing.Show(ZhuJue.I);
        mission.Show();
        colleagues.ShowTongLiao();
        powers.ShowZhiQuan();
    }

    /// <summary>Whatever changes the page happens in a window, or ends with a save.</summary>
    public void KeepUp()
    {
        if (IsShown) Refresh();
    }

    public void SelectWuJiang(M_S_WuJiang general)
    {
        ShowHide(false);
        GamePage.ShowCharacter(general);
        GamePage.SetBackAction(() => ShowHide(true));
    }

    public void ShowHide(bool show) => Active = show;

    protected override void OnWake()
    {
        GameJiYaoManager.CheckJiYao();
        if (GameMissionII.Taken?.IsHandIn() == true) DB.Save();
        instance = this;
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    void WatchWindows()
    {
        if (wasCovered && !GameWindow.isShowing()) KeepUp();
        wasCovered = GameWindow.isShowing();
    }
}
