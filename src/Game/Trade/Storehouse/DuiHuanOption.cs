namespace Fenggu.Game;

/// <summary>An offer on the shelves of the faction's storehouse: what one costs, and how many are left.</summary>
public sealed class DuiHuanOption : Button
{
    public DuiHuanOption(M_S_ShiLiShop offer, Action clicked) : base(clicked)
    {
        var goods = StoreGoods.Of(offer);
        Skin = Skins.Card;
        Padding = 26;
        AccessibleName = goods.Name;
        Enabled = offer.f_qty > 0;
        var isAffordable = goods.Cost <= ZhuJue.I.f_gongxian;
        var facts = new VBox
        {
            new Text(goods.Name.DarkRareColorText(goods.Rare)) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f },
            new Text($"{goods.Cost} 贡献", 36, isAffordable ? Theme.Ink : Theme.Vermilion) { Wrap = false, LineSpacing = 1.3f },
            new Text($"{offer.f_type} · 余 {offer.f_qty}", Theme.Small, Theme.Faded) { Wrap = false, LineSpacing = 1.3f },
        };
        Add(new HBox(Theme.Gap) { new ItemIcon().Show(goods.Icon, goods.Rare, goods.Tint), facts.Grown() }).Opacity = Enabled ? 1 : 0.45f;
        if (!Enabled) Add(new Seal("兑罄", 120) { Anchor = Anchor.Right, Rotation = 8 });
    }
}
