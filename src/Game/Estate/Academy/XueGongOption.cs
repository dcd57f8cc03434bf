namespace Fenggu.Game;

/// <summary>A subject of the academy on a card, with the points that are in hand.</summary>
public class XueGongOption : Button
{
    readonly Text name = new("", 44) { Face = FontFace.Brush, Wrap = false }, kind = new("", Theme.Small, Theme.Faded) { Wrap = false };

    public XueGongOption()
    {
        Padding = (22, 0);
        Margin = 6;
        Add(new HBox(20) { Icon, new VBox(2) { name, kind }.Grown(), Points });
    }

    protected ItemIcon Icon { get; } = new(128);

    protected Text Points { get; } = new("", Theme.Large, Theme.Jade) { Wrap = false };

    public virtual void Init(M_S_XueGongNengLi item, bool isCurrent, Action clicked)
    {
        var (picture, sort) = item.f_type switch
        {
            XueGongNengLiType.能力 => (PictureFolder.Items.PathOf($"书_{item.f_nengli}"), $"{item.f_nengli}能力"),
            XueGongNengLiType.技能 => (M_G_Attribute.Subs(item.f_nengli)[0].IconSprite(), $"{item.f_skilllv}级{item.f_nengli}技能"),
            _ => (item.Formation()!.IconSprite(), "阵形"),
        };
        Icon.Show(picture, (Rare)Math.Min(item.f_junzhu_lv, (int)Rare.逸品));
        AccessibleName = item.f_showname;
        name.Value = item.f_showname;
        kind.Value = sort;
        Skin = isCurrent ? Skins.ChosenCard : Skins.Card;
        Clicked = clicked;
        Points.Value = item.f_qty > 0 ? $"{item.f_qty}" : "";
    }
}
