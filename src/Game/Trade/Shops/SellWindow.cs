namespace Fenggu.Game;

/// <summary>What a merchant offers for the player's items. Those he wears are not on the list.</summary>
public sealed class SellWindow : CounterWindow
{
    readonly GameButton selectAll;
    List<M_S_BaoWu> _BaoWus = [];

    public SellWindow() : base("出售", "卖出") => selectAll = Foot.Add(GameButton.Small("全选", SelectAll));

    bool isSelectAll => _BaoWus.TrueForAll(item => item.f_selected);

    public static int getJiaGe(M_S_BaoWu item) => item.SellJiaGe(City);

    public void Init()
    {
        _BaoWus = ZhuJue.I.Items().FindAll(item => !item.f_zhuangbeizhong);
        Trader.Show(City.Townsman("商人"), City, $"按原价的{Mathf.RoundToInt(TradeStanding.In(City).SellFactor * 100)}%收货");
        Detail.Hint = _BaoWus.Count > 0 ? "点选物品，可一并卖出" : "装备中的物品须先卸下";
        List.EmptyText = "没有可卖的物品";
        foreach (var item in _BaoWus) item.f_selected = false;
        List.init(_BaoWus.Count, (index, row) =>
        {
            var item = _BaoWus[index];
            row.init(WareOf(item), index, item.f_selected, isAffordable: true, () => selectBaoWu(item));
        });
        Refresh();
    }

    public override void Refresh()
    {
        selectAll.Caption = isSelectAll ? "全不选" : "全选";
        selectAll.Active = _BaoWus.Count > 0;
        List.Rebind();
        UpdateGold(_BaoWus.Where(item => item.f_selected).Sum(getJiaGe));
    }

    public void selectBaoWu(M_S_BaoWu item)
    {
        item.f_selected = !item.f_selected;
        Refresh();
        ShowDetail(item);
    }

    public void ShowDetail(M_S_BaoWu item) => Detail.Show(WareOf(item));

    public void SelectAll()
    {
        var wantsAll = !isSelectAll;
        foreach (var item in _BaoWus) item.f_selected = wantsAll;
        Refresh();
    }

    // Other windows read the same marks.
    protected override void OnDestroy() => _BaoWus.ForEach(item => item.f_selected = false);

    protected override void Deal()
    {
        SE.Coin.Play();
        var sold = _BaoWus.FindAll(item => item.f_selected);
        _BaoWus = [];
        Dealings.Sell(sold, City);
        GameDialogue.ContinueConversation("sellback");
    }

    static Ware WareOf(M_S_BaoWu item) => Ware.Of(item, getJiaGe(item));
}
