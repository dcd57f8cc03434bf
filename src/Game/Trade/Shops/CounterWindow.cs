namespace Fenggu.Game;

/// <summary>A trader's counter: the trader, his list, the ware looked at, and the player's purse beside the sum.</summary>
[Help("商店")]
public abstract class CounterWindow : Window
{
    readonly Field currentgold = new("现有资金") { Width = 360 };
    readonly Text usegold = new("", Theme.Large) { Wrap = false, MinWidth = 200 };
    readonly Text shortfall = new("", 36, Theme.Vermilion) { Wrap = false };
    readonly GameButton confirmButton;

    protected CounterWindow(string title, string deed, bool closesQuietly = false) : base(2300, Tall)
    {
        Title = title;
        Foot = new HBox(Theme.Gap) { currentgold, usegold, shortfall, new Spacer() }.Sized(height: 68);
        var wares = new HBox(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { List, Detail } };
        Body.Add(new HBox(32) { Align = Align.Stretch, Grow = 1, Children = { Trader, new VBox(Theme.Gap) { wares, Foot }.Grown() } });
        confirmButton = Buttons.Add(deed, Confirm);
        if (closesQuietly) AddQuietExit("取消");
        else Buttons.Add("取消", Cancel);
    }

    protected static M_S_City City => Option.GetCurrentCity()!;

    protected TraderPlate Trader { get; } = new();

    protected ScrollViewContentVertical<ShangPinOption> List { get; } = new(ShangPinOption.RowHeight);

    protected WareDetail Detail { get; } = new();

    /// <summary>The line of the purse; what is added stands at its right end.</summary>
    protected HBox Foot { get; }

    protected virtual bool ClosesAfterDeal => true;

    public void Confirm()
    {
        if (IsDestroyed || !confirmButton.Enabled) return;
        Deal();
        if (ClosesAfterDeal) Close();
        else Refresh();
        DB.Save();
    }

    public void Cancel() => Close();

    protected abstract void Deal();

    /// <param name="change">What the deal does to the purse; 0 while nothing is chosen.</param>
    protected void UpdateGold(int change, bool canDeal = true)
    {
        currentgold.Value = $"{ZhuJue.f_gold}";
        usegold.Value = $"{change:+0;-0;''}";
        usegold.Color = change > 0 ? Theme.Jade : Theme.Vermilion;
        confirmButton.Enabled = canDeal && change != 0 && ZhuJue.f_gold >= -change;
        ShowShortfall(-change - ZhuJue.f_gold);
    }

    protected void ShowShortfall(int missing) => shortfall.Value = missing > 0 ? $"资金不足，尚缺{missing}" : "";

    /// <summary>How far the prices here lie above the fair one.</summary>
    protected static string Markup() => Mathf.RoundToInt((TradeStanding.In(City).BuyFactor - 1) * 10) is > 0 and var tenths
        ? $"要价高出{(tenths == 2 ? "两" : tenths.GetChnNumber())}成\n常来常往，价钱自降"
        : "贵客临门，分文不加";
}
