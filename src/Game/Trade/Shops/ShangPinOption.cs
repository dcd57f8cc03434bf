namespace Fenggu.Game;

/// <summary>商品: a row at a counter, with the ware's picture, name, kind and price. A price beyond the purse is red.</summary>
public sealed class ShangPinOption : Button
{
    public const float RowHeight = 124;

    static readonly Color TooDear = Color.Bytes(166, 24, 16);

    readonly ItemIcon icon = new(104);
    readonly Text name = new("", 42) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f };
    readonly Text kind = new("", Theme.Small, Theme.Faded) { Wrap = false, LineSpacing = 1.3f };
    readonly Text price = new() { Wrap = false, MinWidth = 170, Align = Align.End };
    readonly Picture tick = new(Art.Check, 48, 48) { Tint = Theme.Vermilion };

    public ShangPinOption()
    {
        Skin = Skins.Glimmer;
        Add(new HBox(20) { icon, new VBox { name, kind }.Grown(), tick, price }.Padded((16, 0, 36, 0)));
    }

    public Ware? Ware { get; private set; }

    public bool IsAffordable { get; private set; }

    public void init(Ware ware, int index, bool isTicked, bool isAffordable, Action clicked)
    {
        Ware = ware;
        IsAffordable = isAffordable;
        Clicked = clicked;
        icon.Show(ware.Model);
        name.Value = ware.Name.DarkRareColorText(ware.Rare);
        AccessibleName = ware.Name;
        kind.Value = $"{ware.Kind}　{ware.Remark}".TrimEnd();
        price.Value = $"{ware.Price}金";
        price.Color = isAffordable ? Theme.Ink : TooDear;
        icon.Opacity = isAffordable ? 1 : 0.55f;
        tick.Active = isTicked;
        Background = isTicked ? Theme.Ochre.WithAlpha(0.22f) : index % 2 == 1 ? Theme.Stripe : Color.Clear;
    }
}
