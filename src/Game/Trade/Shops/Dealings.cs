namespace Fenggu.Game;

/// <summary>Items change hands between the player and a city's sellers.</summary>
public static class Dealings
{
    /// <summary>Each item raises his standing in the city, so the later ones of a basket may come cheaper than they were marked.</summary>
    public static void Buy(List<M_S_Shop> offers, M_S_City city)
    {
        GameResult.Begin();
        var due = 0;
        foreach (var offer in offers)
        {
            var item = offer.f_baowu;
            due += item.BuyJiaGe(city);
            item.f_wujiang = ZhuJue.I;
            city.f_guanxi++;
            offer.Delete();
            GameResult.Append($"获得了{item.f_showname.BanKuoHao()}", ResultType.GOOD);
        }
        ZhuJue.f_gold -= due;
    }

    /// <summary>A unique item stays in the world, and may turn up at some merchant's in a later year.</summary>
    public static void Sell(List<M_S_BaoWu> items, M_S_City city)
    {
        var proceeds = items.Sum(item => item.SellJiaGe(city));
        foreach (var item in items)
        {
            item.f_selected = false;
            if (item.f_baowu.f_isunique) item.f_wujiang = null;
            else item.DeleteWithDetail();
        }
        ZhuJue.f_gold += proceeds;
        GameResult.Say($"获得了{proceeds}资金", ResultType.GOOD);
    }
}
