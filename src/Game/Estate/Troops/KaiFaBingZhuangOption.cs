namespace Fenggu.Game;

/// <summary>A blueprint that a unit can learn from: its worth, the copies held, and how many are chosen.</summary>
public sealed class KaiFaBingZhuangOption : Button
{
    readonly ItemIcon icon = new(108);
    readonly Text name = new("", 40) { Wrap = false }, worth = new("", Theme.Small, Theme.Faded) { Wrap = false };
    readonly Text copies = new("", 44) { Wrap = false };

    public KaiFaBingZhuangOption()
    {
        Padding = (20, 0, 36, 0);
        Margin = 5;
        Add(new HBox(22) { icon, new VBox { name, worth }.Grown(), copies });
    }

    public void init(M_S_ShengChanTuZhi blueprint, Action<M_S_ShengChanTuZhi> clicked)
    {
        var product = blueprint.f_chanchu[0];
        var isChosen = blueprint.f_select_qty > 0;
        icon.Show(product.IconSprite(), blueprint.f_rare, product.IconColor());
        name.Value = $"图纸「{blueprint.f_showname}」";
        name.Color = blueprint.f_rare.NameColor();
        worth.Value = $"{blueprint.f_itemtype} · 每张经验{Outfitting.GetTuZhiExp(blueprint.f_rare)}";
        copies.Value = (isChosen ? $"用{blueprint.f_select_qty}".Colored(Theme.Jade) + " / " : "") + $"{blueprint.f_qty}张";
        Skin = isChosen ? Skins.ChosenCard : Skins.Card;
        Clicked = () => clicked(blueprint);
    }
}
