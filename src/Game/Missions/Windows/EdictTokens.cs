namespace Fenggu.Game;

/// <summary>政令: the tokens that the player has left this year, and the offer of one more.</summary>
sealed class EdictTokens : HBox
{
    const int Slots = 5;

    readonly HBox tokens = new(10);
    readonly GameButton ZhengLingAdsButton;
    readonly Action changed;

    public EdictTokens(Action changed) : base(gap: 22)
    {
        this.changed = changed;
        ZhengLingAdsButton = GameButton.Small("增领", ZhengLingAds);
        Add(new Text("政令", 36, Theme.Faded) { Wrap = false }, tokens.Grown(), ZhengLingAdsButton);
    }

    public void Show()
    {
        var held = Option.I.f_zhengling;
        tokens.DestroyChildren();
        for (var slot = 0; slot < Math.Max(Slots, held); slot++) tokens.Add(new Seal("令", 68) { Opacity = slot < held ? 1 : 0.18f });
        ZhengLingAdsButton.Active = held < Slots && Ads.IsCanShow(AdsType.领取政令);
    }

    void ZhengLingAds()
    {
        if (!Ads.IsCanShow(AdsType.领取政令)) return;
        var question = GameWindow.ShowPanDuanWindow();
        question.init("获得政令", "是否要观看广告，获得<color=#0A73A6>1</color>个政令？");
        question.SetButtonType(3);
        question.YesAction = () => Ads.play(AdsType.领取政令, ZhengLingReward);
    }

    void ZhengLingReward()
    {
        Option.I.f_zhengling++;
        GameResult.Say("获得了1个政令", ResultType.GOOD);
        DB.Save();
        if (!IsDestroyed) changed();
    }
}
