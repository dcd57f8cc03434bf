namespace Fenggu.Game;

/// <summary>The HUD: one bar along the top with the player, his money, stamina and merit, the date, the tabs and the options.</summary>
public sealed partial class MainUI : Stack
{
    public const float BarHeight = 120;

    /// <summary>What the bar leaves to views and pages.</summary>
    public static readonly Rect Content = new(0, BarHeight, Stage.Width, Stage.Height - BarHeight);

    static readonly Color Healthy = Color.Bytes(244, 197, 54), Ill = Color.Bytes(208, 161, 217);

    static readonly Skin Unlit = Skins.Glimmer with { TextColor = Theme.Gold };

    static readonly (string Caption, Action<GameController> Show)[] Tabs =
    [
        ("主角", game => game.ShowZhuJue()), ("势力", game => game.ShowShiLi()), ("地图", game => game.ShowDiTu()),
        ("府邸", game => game.ShowFuDi()), ("情报", game => game.ShowQingBao()),
    ];

    readonly PortraitFrame TouXiang = new(96) { Picture = { Lingers = true } };
    readonly Text ZhuJueName = new("", 42, Theme.Cream) { Face = FontFace.Brush, Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };
    readonly Text nianlingText = HudGauge.Caption("");
    readonly Text goldText = new("", 40, Theme.Cream) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };
    readonly HudGauge TiLi = new("体力") { Width = 190 };
    readonly MeritGauge GongJi = new() { Width = 260 };
    readonly DatePlaque date = new();
    readonly Button ZiJinAdsButton = OfferButton("赠送金币", HudOffers.ZijinAds);
    readonly Button TiLiAdsButton = OfferButton("恢复体力", HudOffers.TiLiAds);
    readonly AlertDot OptionAlert = new() { Position = new(-10, 10) };
    readonly GameButton options = GameButton.Small("设置", ShowOption, Skins.Dark);
    readonly Stack mask = new() { Modal = true };
    readonly Toggle[] toggles;
    bool isCounting;

    public MainUI()
    {
        toggles = [.. Tabs.Select((tab, index) => TabToggle(tab.Caption, () => Choose(index)))];
        var money = new VBox { HudGauge.Caption("资金"), goldText }.Sized(116);
        options.Sized(116).Padded(0).Silent = true;
        options.Add(OptionAlert);
        var bar = new HBox(16)
        {
            PlayerButton(), Rule(), Offered(money, ZiJinAdsButton), Rule(), Offered(TiLi, TiLiAdsButton), Rule(), GongJi,
            date.Grown(), new HBox { toggles }, options,
        };
        bar.Height = BarHeight;
        bar.Padding = (16, 0, 22, 4);
        bar.Anchor = Anchor.TopEdge;
        bar.Background = Theme.Ebony;
        bar.BlocksPointer = true;
        Add(new GameJiYaoManager().Anchored(Anchor.Top, y: BarHeight - 6));
        Add(bar, new Box(Theme.Gold.WithAlpha(0.75f)) { Height = 3 }.Anchored(Anchor.TopEdge, y: BarHeight - 3), mask);
        Select(ZhuJueTab);
        Watch(DimCoveredViews);
        foreach (var tab in toggles) GameTutor.RegisterListener(tab.Caption, tab);
        GameTutor.RegisterListener("体力", TiLi);
        GameTutor.RegisterListener("年度贡献", GongJi);
        GameTutor.RegisterListener("日期", date);
        GM.ListenOn(this);
    }

    public static void ShowZhuJueDetail()
    {
        SE.Page.Play();
        if (!IsOpen("showCharacter", ZhuJue.I)) GamePage.ShowCharacter(ZhuJue.I);
    }

    public static void ShowOption()
    {
        SE.Page.Play();
        if (!IsOpen("showOption", null)) GamePage.ShowOption();
    }

    /// <summary>For trying things out: puts the player on his lord's throne.</summary>
    public static void testJunZhu() => Coup.TakeThrone(ZhuJue.I);

    protected override void OnWake()
    {
        instance = this;
        mask.Active = IsMasked;
        State.IsStill = false;
        UpdateUI();
    }

    // The first tab is on from the beginning, so that its page history survives a side scene; the others return to their root.
    protected override void OnStart()
    {
        if (ToggleIndex != ZhuJueTab) Choose(ToggleIndex);
    }

    // The bar stays in reach above the page it opened; a second click must not cost a second step back.
    static bool IsOpen(string page, object? subject) =>
        GamePage.Current != null && GamePage.histories is [.., var last] && last.n == page && last.p == subject;

    void Choose(int tab)
    {
        if (GameController.instance is { } game) Tabs[tab].Show(game);
        Select(ToggleIndex);
    }

    void Select(int tab)
    {
        foreach (var (index, toggle) in toggles.Index()) toggle.SetQuietly(index == tab);
    }

    /// <summary>Map and mansion stay chosen beneath a page that was opened over them, but they don't shine.</summary>
    void DimCoveredViews()
    {
        var skin = GamePage.isShowing() ? Unlit : Skins.Red;
        if (toggles[DiTuTab].OnSkin != skin)
        {
            toggles[DiTuTab].OnSkin = skin;
            toggles[FuDiTab].OnSkin = skin;
        }
    }

    void UpdateUI()
    {
        UpdateDay(Option.I);
        UpdateMian(ZhuJue.I);
        UpdateGongJi(ZhuJue.I);
        UpdateTiLi(ZhuJue.I);
        OptionAlert.Active = M_S_Mail.AnyUnread;
    }

    void updateMain(M_S_WuJiang player)
    {
        TouXiang.Path = player.TouXiang();
        ZhuJueName.Value = player.FullName();
        goldText.Value = $"{player.f_gold}";
        nianlingText.Value = $"{player.f_old}岁";
        ZiJinAdsButton.Active = Ads.IsCanShow(AdsType.赠送金币);
    }

    void updateTiLi(int tili, bool isIll)
    {
        TiLi.Show($"{tili}%", tili / 100f, isIll ? Ill : Healthy);
        TiLiAdsButton.Active = Ads.IsCanShow(AdsType.体力恢复);
    }

    void CountUp(int fromDay, int fromTiLi, float seconds)
    {
        void ShowAt(float part)
        {
            var day = Mathf.RoundToInt(float.Lerp(fromDay, Option.f_day, part));
            date.Show(Option.I.f_nian, day, (JiJie)Math.Min(day / GameDay.DaysInSeason, (int)Option.I.f_jijie));
            updateTiLi(Mathf.RoundToInt(float.Lerp(fromTiLi, ZhuJue.f_tili, part)), ZhuJue.f_isshengbing);
        }
        ShowAt(0);
        isCounting = true;
        date.StopTweens();
        date.Animate(seconds, ShowAt).Eased(Ease.Linear).Then(() =>
        {
            isCounting = false;
            UpdateUI();
        });
    }

    Button PlayerButton() => new(ShowZhuJueDetail)
    {
        AccessibleName = "主角详情", Silent = true, Skin = Skins.Glimmer,
        Children = { new HBox(16) { TouXiang, new VBox { ZhuJueName, nianlingText }.Sized(126) } },
    };

    /// <summary>A figure with room for its offer, so that nothing moves when the offer runs out.</summary>
    static HBox Offered(Node figure, Button offer) => new(10) { figure, new Stack { offer }.Sized(52, 52) };

    static Box Rule() => new(Theme.Gold.WithAlpha(0.25f)) { Width = 2, Height = 76 };

    static Button OfferButton(string name, Action clicked) => new("＋", clicked)
    {
        AccessibleName = name, Skin = Skins.Round, Padding = 0, Label = { FontSize = Theme.Small, LineSpacing = 1 },
    };

    static Toggle TabToggle(string caption, Action clicked) => new(caption)
    {
        Clicked = clicked, Silent = true, Width = 122, Height = 88, Padding = 0,
        Skin = Unlit, OnSkin = Skins.Red,
        Label = { Face = FontFace.Brush, FontSize = 46 },
    };
}
