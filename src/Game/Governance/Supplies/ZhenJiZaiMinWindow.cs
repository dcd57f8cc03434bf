namespace Fenggu.Game;

/// <summary>赈济灾民: the player's own money buys him standing with the people of a city.</summary>
[Help("赈济")]
public sealed class ZhenJiZaiMinWindow : Window
{
    /// <summary>The price of one point of standing.</summary>
    const int _DanJia = 100;

    readonly Field CityName = new("城市"), CurrentZiJin = new("资金"), CostZiJin = new("花费");
    readonly Field YingXiangLiBefore = new("眼下"), YingXiangLiAfter = new("赈济后");
    readonly StatBar bar = new("影响力", color: Theme.Jade);
    readonly AmountSlider slider;
    readonly GameButton youhaoButton, aidaiButton, zunchongButton, ConfirmButton;
    M_S_City _City = null!;

    public ZhenJiZaiMinWindow() : base(1300)
    {
        Title = "赈济灾民";
        slider = new AmountSlider(0, ZhuJue.f_gold, _ => Refresh()) { Stride = _DanJia };
        var plea = new Text($"设棚施粥，散钱济困。每{_DanJia}资金，添1点影响力，零头不计。", 36, Theme.Faded);
        var figures = new Grid(2, 16) { CurrentZiJin, CostZiJin, YingXiangLiBefore, YingXiangLiAfter };
        youhaoButton = GameButton.Small("至友好", ClickYouHao);
        aidaiButton = GameButton.Small("至爱戴", ClickAiDai);
        zunchongButton = GameButton.Small("至尊崇", ClickZunChong);
        Body.Add(plea, new Well(16) { CityName, figures, bar }, slider);
        Body.Add(new HBox(20) { Justify = Align.Center, Children = { youhaoButton, aidaiButton, zunchongButton } });
        ConfirmButton = Buttons.Add("确定", Confirm);
        Buttons.Add("取消", Close);
    }

    public void init(M_S_City city)
    {
        _City = city;
        CityName.Value = city.ShowName();
        CurrentZiJin.Value = $"{ZhuJue.f_gold}";
        SetYingXiangLi(YingXiangLiBefore, city.f_guanxi);
        SetButton(youhaoButton, TradeStanding.KnownFrom);
        SetButton(aidaiButton, TradeStanding.TrustedFrom);
        SetButton(zunchongButton, TradeStanding.HonouredFrom);
    }

    public void ClickYouHao() => AimAt(TradeStanding.KnownFrom);

    public void ClickAiDai() => AimAt(TradeStanding.TrustedFrom);

    public void ClickZunChong() => AimAt(TradeStanding.HonouredFrom);

    public override void Refresh()
    {
        var after = _City.f_guanxi + slider.Value / _DanJia;
        SetYingXiangLi(YingXiangLiAfter, after);
        bar.Show(after);
        CostZiJin.Value = slider.Value > 0 ? $"-{slider.Value}".Colored(Theme.Vermilion) : "—";
        ConfirmButton.Enabled = slider.Value > 0;
    }

    public void Confirm()
    {
        var spent = slider.Value;
        _City.f_guanxi += spent / _DanJia;
        ZhuJue.f_gold -= spent;
        GameResult.Begin();
        if (spent >= _DanJia) GameResult.Append($"你在{_City.ShowName()}的影响力提升了", ResultType.GOOD);
        GameResult.Append($"失去了{spent}资金", ResultType.BAD);
        DB.Save();
        Close();
        GameDialogue.ContinueConversation("zhenjifinish");
    }

    static void SetYingXiangLi(Field field, int standing)
    {
        var level = Wording.GuanXiText(standing).Text;
        field.Value = level.Colored(CityScrollView.StandingColor(level));
    }

    /// <summary>A level is offered when it is still to be reached, and he can pay for it.</summary>
    void SetButton(GameButton button, int standing) =>
        button.interactable = standing > _City.f_guanxi && (standing - _City.f_guanxi) * _DanJia <= ZhuJue.f_gold;

    void AimAt(int standing) => slider.Value = (standing - _City.f_guanxi) * _DanJia;
}
