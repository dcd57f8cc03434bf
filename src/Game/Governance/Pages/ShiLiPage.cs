namespace Fenggu.Game;

/// <summary>势力: any faction of the realm: its ruler and means, its cities, its generals, and how it stands to the others.</summary>
public sealed class ShiLiPage : Page
{
    const int CitiesTab = 1, GeneralsTab = 2;

    TabView tabs = null!;
    CityScrollView? CityScroll;
    WuJiangScrollView? WuJiangScroll;
    FactionRelations? WaiJiaoScrollView;

    public static ShiLiPage? instance { get; private set; }

    public static void Init(M_S_ShiLi shiLi) => instance?.init(shiLi);

    public static void ShowCity() => instance?.ShowOnly(CitiesTab);

    public static void ShowWuJiang() => instance?.ShowOnly(GeneralsTab);

    public static void ShowHide(bool show) => instance?.Active = show;

    public void init(M_S_ShiLi shiLi)
    {
        Title = shiLi.ShowName();
        if (shiLi.f_isfinished) Header.Add(new Chip("已灭亡", Theme.Vermilion));
        Body.DestroyChildren();
        tabs = Body.Add(new TabView(
            ("信息", () => new FactionFigures(shiLi)), ("城市", () => InitCity(shiLi)), ("武将", () => InitWuJiang(shiLi)),
            ("外交", () => UpdateWaiJiao(shiLi)))
        { Changed = _ => ClearSort() });
    }

    public void ClearSort()
    {
        CityScroll?.ShowUnsorted();
        WuJiangScroll?.ShowUnsorted();
        WaiJiaoScrollView?.ShowUnsorted();
    }

    protected override void OnWake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    Node InitCity(M_S_ShiLi shiLi) => CityScroll = PageJump.Cities(shiLi.GetCities(),
        "太守 武将 影响力:影响", Ledgers.Arms, "繁荣 规模 状态", Ledgers.Works, Ledgers.FundsFlow, Ledgers.GrainFlow);

    Node InitWuJiang(M_S_ShiLi shiLi) => WuJiangScroll = PageJump.Generals(shiLi.Officers(),
        "评价 所属 身份", Ledgers.Ratings, Ledgers.Arts, "部曲 士气", "职别 官职 官阶", "字 年龄", "性别 亲密 忠诚");

    Node UpdateWaiJiao(M_S_ShiLi shiLi) => WaiJiaoScrollView = new FactionRelations(shiLi);

    void ShowOnly(int tab)
    {
        tabs.Selected = tab;
        tabs.Tabs.Active = false;
    }
}
