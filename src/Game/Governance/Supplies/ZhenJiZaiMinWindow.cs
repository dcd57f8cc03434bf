namespace Fenggu.Game;

/// <summary>赈济灾民: the player's own money buys him standing with the people of a city.</summary>
[Help("赈济")]
public sealed class ZhenJiZaiMinWindow : Window
{
    /// <summary>The price of one point of standing.</summary>
    const int _DanJia = 100;

    static readonly (string Name, int From)[] Levels = [("友好", 34), ("爱戴", 67), ("尊崇", 100)];

    readonly Field CityName = new("城市"), CurrentZiJin = new("资金"), standing = new("影响力"), CostZiJin = new("花费");
    readonly StatBar bar = new("民望", color: Theme.Jade);
    readonly HBox targets = new(20) { Justify = Align.Center };
    readonly AmountSlider slider;
    readonly GameButton ConfirmButton;
    M_S_City _City = null!;

    public ZhenJiZaiMinWindow() : base(1300)
    {
        Title = "赈济灾民";
        slider = new AmountSlider(0, ZhuJue.f_gold / _DanJia, _ => Refresh());
        var plea = new Text($"设棚施粥，散钱济困。每{_DanJia}资金，可添一分民望。", 36, Theme.Faded);
        Body.Add(plea, new Well(16) { new Grid(2, 16) { CityName, CurrentZiJin, standing, CostZiJin }, bar }, slider, targets);
        ConfirmButton = Buttons.Add("确定", Confirm);
        Buttons.Add("取消", Close);
    }

    public void init(M_S_City city)
    {
        _City = city;
        CityName.Value = city.ShowName();
        CurrentZiJin.Value = $"{ZhuJue.f_gold}";
        foreach (var (name, from) in Levels)
        {
            var points = from - city.f_guanxi;
            var target = targets.Add(GameButton.Small($"至{name}", () => slider.Value = points));
            target.interactable = points > 0 && points * _DanJia <= ZhuJue.f_gold;
        }
    }

    public override void Refresh()
    {
        var after = _City.f_guanxi + slider.Value;
        standing.Value = slider.Value > 0 ? $"{Level(_City.f_guanxi)} → {Level(after)}" : Level(after);
        bar.Show(after);
        CostZiJin.Value = slider.Value > 0 ? $"-{slider.Value * _DanJia}".Colored(Theme.Vermilion) : "—";
        ConfirmButton.Enabled = slider.Value > 0;
    }

    public void Confirm()
    {
        var spent = slider.Value * _DanJia;
        _City.f_guanxi += slider.Value;
        ZhuJue.f_gold -= spent;
        GameResult.Say($"你在{_City.ShowName()}的影响力提升了", ResultType.GOOD);
        GameResult.Append($"失去了{spent}资金", ResultType.BAD);
        DB.Save();
        Close();
        GameDialogue.ContinueConversation("zhenjifinish");
    }

    static string Level(int points)
    {
        var name = Levels.LastOrDefault(level => points >= level.From).Name ?? "陌生";
        return name.Colored(CityScrollView.StandingColor(name));
    }
}
