namespace Fenggu.Game;

/// <summary>献策: the open proposals, one at a time, over a row of those who made them.</summary>
public sealed class XianCeWindow : HallPage
{
    const float SlideSeconds = 0.25f, SlideWay = 1080;
    const int TokensOffered = 3, TokensWithoutOffer = 11;

    readonly Stack sheet = new() { Grow = 1, Clip = true };
    readonly HBox Dots = new(12) { Justify = Align.Center, Grow = 1 };
    readonly EdictTokens zhengLings = new();
    readonly Field funds = new("城市资金");
    readonly GameButton ZhengLingAdsButton;
    List<M_S_XianCe> XianCes = [];

    public XianCeWindow()
    {
        Title = "献策";
        ZhengLingAdsButton = GameButton.Small("增发政令", ZhengLingAds);
        Header.Add(funds.Sized(width: 380), new Text("政令", 36, Theme.Faded), zhengLings, ZhengLingAdsButton);
        Body.Add(sheet, new HBox
        {
            IconButton.Left("上一条", Pre).With(button => button.Shortcut = Key.Left),
            Dots,
            IconButton.Right("下一条", Next).With(button => button.Shortcut = Key.Right),
        });
    }

    public int Index { get; private set; }

    public void init()
    {
        XianCes = XianCeManager.Open;
        Dots.Add(XianCes.Select((proposal, index) => new XianCeDot(proposal, () => Turn(index, Math.Sign(index - Index)))));
        SetIndex(0);
        UpdateZhengLing();
    }

    public void SetIndex(int index)
    {
        Index = index;
        sheet.DestroyChildren();
        sheet.Add(new XianCeOption()).init(XianCes[index], index, XianCes.Count);
        foreach (var (place, dot) in Dots.Children.Cast<XianCeDot>().Index()) dot.changePage(isShown: place == index);
    }

    public void Pre() => Turn((Index + XianCes.Count - 1) % XianCes.Count, -1);

    public void Next() => Turn((Index + 1) % XianCes.Count, 1);

    public void UpdateZhengLing()
    {
        funds.Value = $"{Domain.Home.f_zijin}";
        zhengLings.Show(Option.I.f_zhengling);
        ZhengLingAdsButton.Active = Option.I.f_zhengling < TokensWithoutOffer && Ads.IsCanShow(AdsType.领取政令);
    }

    public void ZhengLingAds() => HudOffers.Ask(
        AdsType.领取政令, "获得政令", $"是否要观看广告，获得<color=#0A73A6>{TokensOffered}</color>个政令？", ZhengLingReward);

    public void ZhengLingReward()
    {
        Option.I.f_zhengling += TokensOffered;
        GameResult.Say($"获得了{TokensOffered}个政令", ResultType.GOOD);
        if (!IsDestroyed) UpdateZhengLing();
    }

    void Turn(int index, int way)
    {
        SetIndex(index);
        var page = sheet.Children[0];
        page.Position = new(way * SlideWay, 0);
        page.MoveTo(Vector2.Zero, SlideSeconds);
    }
}

/// <summary>A proposal's place in the row: the face of the one who made it, and its kind.</summary>
public sealed class XianCeDot : Button
{
    public XianCeDot(M_S_XianCe proposal, Action chosen) : base(chosen)
    {
        AccessibleName = proposal.f_xiance!.f_caozuo;
        (Width, Padding) = (186, (8, 12));
        var work = new Text(AccessibleName, Theme.Small) { Align = Align.Center, Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f };
        Add(new VBox(2) { new PortraitFrame(96, path: proposal.f_tian_wujiang?.TouXiang()).Aligned(Align.Center), work });
    }

    public void changePage(bool isShown) => Skin = isShown ? Skins.ChosenCard : Skins.Glimmer;
}

/// <summary>政令: the edict tokens in hand, as tallies; those that are spent stay as shadows.</summary>
sealed class EdictTokens() : HBox(6)
{
    const int YearlyTokens = 8;

    public void Show(int held)
    {
        DestroyChildren();
        Add(Enumerable.Range(0, Math.Max(held, YearlyTokens)).Select(index => new Seal("令", 52) { Opacity = index < held ? 1 : 0.2f }));
    }
}
