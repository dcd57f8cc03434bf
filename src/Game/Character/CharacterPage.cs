namespace Fenggu.Game;

/// <summary>The page of one person: picture, ratings, and tabs for status, abilities, items, skills and troops.</summary>
[Help("武将")]
public sealed class CharacterPage : Page
{
    const int ItemsTab = 2;
    const int TroopsTab = 4;

    readonly PersonBanner banner = new();
    readonly RatingStrip ratings = new();
    readonly CharacterStatus status = new();
    readonly CharacterBaoWu BaowuInfo = new();
    readonly TabView tabs;
    CharacterDetail? DetailInfo;
    bool isChild;
    CharacterPage? beneath;

    public CharacterPage()
    {
        tabs = new(("状态", () => status), ("属性", Tag_ShuXing), ("宝物", () => BaowuInfo), ("技能", Tag_Skill), ("部曲", ShowBuQu));
        tabs.Changed = TabChosen;
        GameTutor.RegisterListener("五项能力", ratings);
        GameTutor.RegisterListener("宝物界面", tabs.Tabs.Toggles[ItemsTab]);
        Body.Add(new HBox(40) { Grow = 1, Align = Align.Stretch, Children = { banner, new VBox(Theme.Gap) { ratings, tabs }.Grown() } });
    }

    public static CharacterPage? instance { get; private set; }

    public M_S_WuJiang _WuJiang { get; private set; } = null!;

    public static void Init(M_S_WuJiang wuJiang) => instance?.init(wuJiang);

    /// <summary>For a child of the player's family that has not come of age.</summary>
    public static void Init(M_S_JiaZu zisi) => instance?.init(zisi);

    /// <summary>An item was used, put on or taken off.</summary>
    public static void UpdateBaoWu() => instance?.Refresh();

    public static void NextSeasonFinish() => Init(ZhuJue.I);

    /// <summary>The older way to end the year, by the season. No button leads here: the protagonist's page has the one in use.</summary>
    public static void ToNextSeason()
    {
        if ((int)Option.I.f_jijie < Option.f_day / GameDay.DaysInSeason) GameController.SeaonFinish();
        else ZhuJuePage.AskToSkip("时候尚早,\n是否要跳过本季度?");
    }

    public void init(M_S_WuJiang wuJiang) => Show(wuJiang, asChild: false);

    public void init(M_S_JiaZu zisi) => Show(zisi.f_chengyuan, asChild: true);

    public override void Refresh()
    {
        if (isChild) banner.ShowChild(_WuJiang);
        else banner.Show(_WuJiang);
        ratings.Show(rating => _WuJiang.Figure(rating, isChild), rating => isChild ? 0 : _WuJiang.Get<int>(rating.f_dbexpname));
        status.Show(_WuJiang, isChild);
        BaowuInfo.UpdateBaowu(keepPlace: true);
        DetailInfo?.Show(_WuJiang, isChild);
    }

    protected override void OnWake()
    {
        beneath = instance;
        instance = this;
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = beneath is { IsDestroyed: false } ? beneath : null;
    }

    [Step<YearStart>(YearStart.CharacterPage)]
    static void ShowNewYear()
    {
        instance?.Refresh();
        ZhuJuePage.NextSeasonFinish();
    }

    void Show(M_S_WuJiang person, bool asChild)
    {
        _WuJiang = person;
        isChild = asChild;
        tabs.Tabs.Toggles[ItemsTab].Active = !asChild;
        tabs.Tabs.Toggles[TroopsTab].Active = !asChild;
        Title = asChild ? "子嗣" : person.IsPlayer() ? "主角" : "武将";
        BaowuInfo.init(person);
        Refresh();
    }

    void TabChosen(int index)
    {
        if (index == ItemsTab) Tag_BaoWu();
    }

    void Tag_BaoWu()
    {
        BaowuInfo.ClearSort();
        BaowuInfo.UpdateBaowu();
        GameTutor.Next("宝物界面");
    }

    CharacterDetail Tag_ShuXing() => DetailInfo = new(_WuJiang, isChild);

    CharacterSkill Tag_Skill() => new(_WuJiang, isChild);

    VBox ShowBuQu()
    {
        var units = _WuJiang.GetBuQus();
        var BuQuScrollView =
            new ScrollViewContentVertical<LianWuChangOption>(TroopRow.RowHeight, gap: 16) { Padding = 20, EmptyText = "帐下尚无部曲" };
        BuQuScrollView.init(units.Count, (index, row) => row.init(units[index]));
        var totals = new HBox(Theme.Gap)
        {
            new Field("兵力", $"{units.GetTotalBingLi()} / {units.GetMaxBingLi()}").Grown(),
            new StatBar("士气", _WuJiang.f_shiqi, color: Theme.Ochre).Grown(),
        };
        return new(14) { totals.Sized(height: 68), BuQuScrollView };
    }
}
