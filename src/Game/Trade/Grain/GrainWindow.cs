namespace Fenggu.Game;

/// <summary>买入粮食: the player's city buys from a grain dealer.</summary>
public sealed class MaiRuLiangShiWindow() : GrainWindow("买入粮食", isPurchase: true);

/// <summary>卖出粮食: the player's city sells to a grain dealer.</summary>
public sealed class MaiChuLiangShiWindow() : GrainWindow("卖出粮食", isPurchase: false);

/// <summary>Asks how much grain, and shows the home city's granary and treasury before and after.</summary>
public abstract class GrainWindow : AmountWindow
{
    readonly Field rate = new("今年行市"), stock = new("米商现有"), gold = new("府库资金"), grain = new("仓中粮食");
    readonly Section home = new("");
    readonly bool isPurchase;
    GrainDeal? deal;

    protected GrainWindow(string title, bool isPurchase)
    {
        Title = title;
        this.isPurchase = isPurchase;
        home.Add(gold, grain);
        Body.Add(new HBox(48) { Align = Align.Start, Children = { new Section("米行") { rate, stock }.Grown(), home.Grown() } });
    }

    /// <param name="city">Where the dealer is.</param>
    public void init(M_S_City city)
    {
        deal = new(city, ZhuJue.City!, isPurchase);
        Speaker.Show(city.Townsman("米商"));
        Speaker.Words.Say(deal.Most == 0 ? "一头没粮，或是一头没钱，这买卖今日是做不成了。"
            : isPurchase ? "要多少只管开口。粮车径送[var=zhujuecity]官仓，账也记在府库头上。" : "[var=zhujuecity]的余粮，小号照价全收，钱款即日解入府库。");
        home.Heading.Value = deal.Home.ShowName();
        rate.Value = $"100 资金 = {deal.Rate} 粮食";
        stock.Value = isPurchase ? $"{city.f_mishang_liangshi} 粮食" : $"{city.f_mishang_zijin} 资金";
        Ask(0, deal.Most, "粮食", Trade);
    }

    public override void Refresh()
    {
        base.Refresh();
        if (deal == null) return;
        var change = deal.Change(Amount.Value);
        gold.ShowChange(deal.Home.f_zijin, deal.Home.f_zijin + change.Gold);
        grain.ShowChange(deal.Home.f_liangcao, deal.Home.f_liangcao + change.Grain);
    }

    void Trade(int amount)
    {
        SE.Coin.Play();
        deal!.Strike(amount);
        GameDialogue.ContinueConversation("jiaoyiback");
        DB.Save();
    }
}
