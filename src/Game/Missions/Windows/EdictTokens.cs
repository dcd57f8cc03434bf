namespace Fenggu.Game;

/// <summary>政令: the tokens that the player has left this year, and the offer of more.</summary>
sealed class EdictTokens : HBox
{
    readonly HBox tokens = new(10);
    readonly GameButton ZhengLingAdsButton;
    readonly Action changed;

    public EdictTokens(Action changed) : base(gap: 22)
    {
        this.changed = changed;
        ZhengLingAdsButton = GameButton.Small("增领", ZhengLingAds);
        Add(new Text("政令", 36, Theme.Faded) { Wrap = false }, tokens.Grown(), ZhengLingAdsButton);
    }

    /// <summary>How many places are shown, held or not.</summary>
    public int Slots { get; init; } = 5;

    /// <summary>How many the offer brings, and from how many in hand it is no longer made.</summary>
    public (int Tokens, int Below) Offer { get; init; } = (1, 5);

    public float TokenSize { get; init; } = 68;

    public void Show()
    {
        var held = Option.I.f_zhengling;
        tokens.DestroyChildren();
        for (var slot = 0; slot < Math.Max(Slots, held); slot++) tokens.Add(new Seal("令", TokenSize) { Opacity = slot < held ? 1 : 0.18f });
        ZhengLingAdsButton.Active = held < Offer.Below && Ads.IsCanShow(AdsType.领取政令);
    }

    void ZhengLingAds()
    {
        if (!Ads.IsCanShow(AdsType.领取政令)) return;
        var question = $"是否要观看广告，获得{Offer.Tokens.Colored(Ink.Name)}个政令？";
        Question.YesOrNo("获得政令", question, () => Ads.play(AdsType.领取政令, ZhengLingReward)).SetButtonType(3);
    }

    void ZhengLingReward()
    {
        Option.I.f_zhengling += Offer.Tokens;
        GameResult.Say($"获得了{Offer.Tokens}个政令", ResultType.GOOD);
        DB.Save();
        if (!IsDestroyed) changed();
    }
}
