using System.Runtime.CompilerServices;

namespace Fenggu.Game;

/// <summary>All about one city, in five tabs.</summary>
[Help("城市")]
public sealed class CityPage : Page
{
    const int SheShiTab = 1, WuJiangTab = 2;

    public static readonly Color _Alert = Color.Bytes(255, 96, 88);

    /// <summary>How the page was left at each of its steps in the history, so that going back finds it the same.</summary>
    static readonly ConditionalWeakTable<GamePage.PageHistory, Bookmark> Bookmarks = [];

    readonly CityInfoTab info = new();
    readonly CityJianZhu buildings = new();
    readonly CityGeneralsTab generals = new();
    readonly CityTroopsTab troops = new();
    readonly CityStaffTab staff = new();
    readonly TabView tabs;
    GamePage.PageHistory? step;
    M_S_City? _City;
    CityPage? beneath;

    public CityPage()
    {
        tabs = Body.Add(
            new TabView(("信息", () => info), ("设施", () => buildings), ("武将", () => generals), ("军队", () => troops), ("人事", () => staff)));
        tabs.Changed = _ => SwitchTab();
        foreach (var tab in tabs.Tabs.Toggles) tab.Silent = true;
    }

    public static CityPage? instance { get; private set; }

    public static void Init(M_S_City city) => instance?.init(city);

    public static void ShowSheShi() => instance?.ShowOnly(SheShiTab);

    public static void ShowWuJiang() => instance?.ShowOnly(WuJiangTab);

    public static void ShowHide(bool isShow) => instance?.Active = isShow;

    /// <summary>Opens a person's page and keeps this one, sorted and scrolled as it is, for the way back.</summary>
    public static void ShowPerson(M_S_WuJiang person, Action? afterReturn = null)
    {
        SE.Page.Play();
        var page = Lookup.IsOpen ? null : instance;
        page?.Active = false;
        GamePage.ShowCharacter(person);
        if (page == null) return;
        GamePage.SetBackAction(() =>
        {
            page.Active = true;
            afterReturn?.Invoke();
        });
    }

    public void init(M_S_City city)
    {
        _City = city;
        Title = city.ShowName();
        info.Show(city);
        buildings.Init(city);
        generals.InitWuJiang(city);
    }

    protected override void OnWake()
    {
        beneath = instance;
        instance = this;
    }

    protected override void OnStart()
    {
        base.OnStart();
        step = Ancestor<GamePage>() == null ? null : GamePage.histories.LastOrDefault();
        if (step != null && Bookmarks.TryGetValue(step, out var left))
        {
            tabs.Selected = left.Tab;
            tabs.Tabs.Active = left.HasTabBar;
        }
    }

    protected override void OnHidden()
    {
        if (step != null) Bookmarks.AddOrUpdate(step, new(tabs.Selected, tabs.Tabs.Active));
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = beneath is { IsDestroyed: false } ? beneath : null;
    }

    void ShowOnly(int tab)
    {
        tabs.Selected = tab;
        tabs.Tabs.Active = false;
    }

    void SwitchTab()
    {
        if (generals.IsShown) generals.ShowUnsorted();
        if (troops.IsShown) troops.ShowJunDui(_City!);
        if (staff.IsShown) staff.ShowRenShi(_City!);
    }

    sealed record Bookmark(int Tab, bool HasTabBar);
}
