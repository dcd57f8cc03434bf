namespace Fenggu.Game;

/// <summary>The stock of a merchant or a physician. No more can be ticked than the purse will pay.</summary>
public sealed class BuyWindow : CounterWindow
{
    readonly GameButton selectAll;
    List<M_S_Shop> _shops = [];

    public BuyWindow() : base("购买", "买下") => selectAll = Foot.Add(GameButton.Small("全选", SelectAll));

    bool isSelectAll => _shops.TrueForAll(offer => offer.f_selected);

    int Total => _shops.Where(offer => offer.f_selected).Sum(Price);

    public void Init(M_S_WuJiang seller)
    {
        _shops = M_S_Shop.FindEntities(offer => offer.f_shangren == seller.f_name);
        Trader.Show(seller, City, Markup());
        Detail.Hint = _shops.Count > 0 ? "点选货物，可一并买下" : "新货须待来年";
        List.EmptyText = "今年的货已售罄";
        foreach (var offer in _shops) offer.f_selected = false;
        List.init(_shops.Count, (index, row) =>
        {
            var offer = _shops[index];
            row.init(WareOf(offer), index, offer.f_selected, !offer.f_disabled, () => selectGoods(offer));
        });
        Refresh();
    }

    public override void Refresh()
    {
        var left = ZhuJue.f_gold - Total;
        foreach (var offer in _shops) offer.f_disabled = !offer.f_selected && Price(offer) > left;
        selectAll.Caption = isSelectAll ? "全不选" : "全选";
        selectAll.Active = _shops.Count > 0;
        List.Rebind();
        UpdateGold(-Total);
    }

    public void selectGoods(M_S_Shop offer)
    {
        if (!offer.f_disabled) offer.f_selected = !offer.f_selected;
        Refresh();
        ShowDetail(offer);
        if (offer.f_disabled) ShowShortfall(Total + Price(offer) - ZhuJue.f_gold);
    }

    public void ShowDetail(M_S_Shop offer) => Detail.Show(WareOf(offer));

    public void SelectAll()
    {
        var wantsAll = !isSelectAll;
        if (wantsAll && _shops.Sum(Price) > ZhuJue.f_gold) GameResult.Say("资金不足", ResultType.BAD);
        else _shops.ForEach(offer => offer.f_selected = wantsAll);
        Refresh();
    }

    protected override void Deal()
    {
        SE.Coin.Play();
        var bought = _shops.FindAll(offer => offer.f_selected);
        _shops = [];
        Dealings.Buy(bought, City);
        GameDialogue.ContinueConversation("buyback");
    }

    static int Price(M_S_Shop offer) => offer.f_baowu.BuyJiaGe(City);

    static Ware WareOf(M_S_Shop offer) => Ware.Of(offer.f_baowu, Price(offer));
}
