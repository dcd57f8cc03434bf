namespace Fenggu.Game;

/// <summary>主角: the player's own page: how he stands, what he can do next, and the end of the year.</summary>
[Help("主角")]
public sealed class ZhuJuePage : TabPage
{
    readonly PersonBanner banner = new();
    readonly RatingBars ratings = new(figureWidth: 130) { Grow = 1 };
    readonly ContributionPanel contribution = new();
    readonly Text NianLing = new("", Theme.Large, Theme.Oxblood) { Wrap = false };
    readonly StatBar TiPo = new("体魄"), MingShu = new("命数");
    readonly TeChangSprite[] TeChangSprites = [new(), new()];
    readonly NextSteps steps = new();
    readonly GameButton shenDanAdsButton = GameButton.Small("求取神丹", ShenDanAds);

    public ZhuJuePage()
    {
        Title = "主角";
        var details = GameButton.Small("查看详情", ShowZhuJueDetail).With(button => button.Silent = true);
        Header.Add(shenDanAdsButton, details);
        var lifespan = new Section("寿数", 6) { TiPo, MingShu, new Text("年岁过了体魄或命数，便有性命之忧。", Theme.Small, Theme.Faded) };
        lifespan.Head.Add(NianLing);
        GameTutor.RegisterListener("寿数", lifespan);
        GameTutor.RegisterListener("查看详情", details);
        var middle = new VBox(20) { ratings, lifespan, new Section("特长", 10) { TeChangSprites } };
        var right = new VBox(20) { contribution, steps.Grown() }.Sized(width: 800);
        Body.Add(new HBox(40) { Grow = 1, Align = Align.Stretch, Children = { banner, middle.Grown(), right } });
    }

    public static ZhuJuePage? instance { get; private set; }

    /// <summary>The player has changed: an open page shows it.</summary>
    public static void NextSeasonFinish() => instance?.Refresh();

    public static void ToNextSeason()
    {
        // Whoever clicks here and reads on expects the year's talks, not a question. Esc still takes the click back at once.
        Stage.Current.Input.ExpectReading(Key.Enter);
        var isLate = Readiness.IsOutOfDays(staysPut: true);
        var open = GameJiYaoManager.OpenEntries.FindAll(memo => memo.f_isimportant);
        if (open.Count > 0) GameWindow.ShowJiDuJieShuTiShiWindow().init(open, isLate);
        else if (isLate) GameController.SeaonFinish();
        else AskToSkip(JiDuJieShuTiShiWindow.TooEarly);
    }

    public static void AskToSkip(string text) => Question.YesOrNo("提醒", text, GameController.SeaonFinish);

    public static void ShowZhuJueDetail()
    {
        MainUI.ShowZhuJueDetail();
        GameTutor.Next("角色界面");
    }

    public static void ShenDanAds() => HudOffers.Ask(
        AdsType.增加属性, "增加属性",
        "是否要观看广告，获得一颗神医华佗研制的「<color=#0A73A6>华佗五圣丹</color>」，服用后五项基本属性各增加<color=#0A73A6>3</color>点？",
        ShenDanReward);

    public override void Refresh()
    {
        var player = ZhuJue.I;
        var option = Option.I;
        banner.Show(player);
        contribution.Show(player);
        NianLing.Value = $"{player.f_old}岁";
        ShowLifespan(TiPo, option.f_tipo);
        ShowLifespan(MingShu, option.f_mingshu);
        TeChangSprites[0].Init(option.f_techang1);
        TeChangSprites[1].Init(option.f_techang2);
        foreach (var kind in Enum.GetValues<MissionAttr>()) ShowRating(kind, player.GetNengLi().Get(kind.RatingColumn()));
        steps.Show();
        shenDanAdsButton.Active = Ads.IsCanShow(AdsType.增加属性);
    }

    protected override void OnWake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    static void ShenDanReward()
    {
        var pill = ShengChenUtil.CreateBaoWu(M_G_BaoWu.Require(ItemUse.WonderPill), ZhuJue.I, false);
        GameResult.Say("获得了一颗" + pill.f_showname.BanKuoHao(), ResultType.GOOD);
    }

    static void ShowLifespan(StatBar bar, int years)
    {
        bar.Show(years);
        bar.Bar.Fill = Art.BarFill(ZhuJue.f_old < years ? Color.Bytes(151, 195, 178) : MeritGauge.Red);
    }

    void ShowRating(MissionAttr kind, NengLiValue rating) =>
        ratings.Show(kind, AbilityFigure.Of(rating), rating.isshengbing ? rating.color : null);
}
