namespace Fenggu.Game;

/// <summary>兑换: how many of one offer of the faction's storehouse.</summary>
public sealed class DuiHuanWindow : AmountWindow
{
    readonly ItemIcon iconImg = new(200);
    readonly Text descLabel = new("", 38);
    readonly Field currentGongxian = new("现有贡献"), costGongxian = new("花费"), owned = new("持有");
    StoreGoods? goods;

    public DuiHuanWindow()
    {
        Speaker.Active = false;
        Body.Insert(0, new HBox(Theme.Gap) { iconImg, new Well { descLabel }.Grown().Aligned(Align.Stretch) });
        Body.Add(new Divider(), new Grid(3, Theme.Gap) { currentGongxian, costGongxian, owned });
    }

    protected override bool CanConfirm => Total >= 1 && Total <= ZhuJue.I.f_gongxian;

    int Total => (goods?.Cost ?? 0) * Amount.Value;

    public static int GetCost(M_S_ShiLiShop offer) => StoreGoods.Of(offer).Cost;

    public void Init(M_S_ShiLiShop offer)
    {
        goods = StoreGoods.Of(offer);
        Title = goods.Name;
        descLabel.Value = goods.Description;
        iconImg.Show(goods.Icon, goods.Rare, goods.Tint);
        Ask(0, offer.f_qty, $"/ {offer.f_qty}", count => StoreGoods.Exchange(offer, count));
        Amount.Most = ZhuJue.I.f_gongxian / goods.Cost;
    }

    public override void Refresh()
    {
        base.Refresh();
        if (goods == null) return;
        currentGongxian.Value = $"{ZhuJue.I.f_gongxian}";
        owned.ShowChange(goods.Owned, goods.Owned + Amount.Value);
        CheckGongXian();
    }

    void CheckGongXian() => costGongxian.Value = Total > ZhuJue.I.f_gongxian ? $"-{Total} 不足".Colored(Theme.Vermilion) : $"-{Total}";
}
