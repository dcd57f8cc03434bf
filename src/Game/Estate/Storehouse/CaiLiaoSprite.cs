namespace Fenggu.Game;

/// <summary>材料: a material with its quantity and name. One that lies in the storehouse opens its description.</summary>
public sealed class CaiLiaoSprite : Button
{
    readonly ItemIcon icon;
    readonly Text quantity = new("", Theme.Small, Theme.Cream)
    {
        Anchor = Anchor.BottomRight, Outline = Theme.Ebony, Wrap = false, ShrinkToFit = true, Margin = (12, 2),
    };
    readonly Text name = new("", Theme.Small) { Align = Align.Center, Wrap = false };

    public CaiLiaoSprite() : this(176) { }

    public CaiLiaoSprite(float size)
    {
        Skin = Skins.Glimmer;
        Padding = 8;
        icon = new(size) { AlignSelf = Align.Center, Children = { quantity } };
        Add(new VBox(4) { Justify = Align.Center, Children = { icon, name } });
    }

    public CaiLiaoSprite Init(M_S_CangKu cangKu)
    {
        Init(cangKu.f_cailiao, $"×{cangKu.f_qty}");
        Clicked = () => GameWindow.ShowBaoWuWindow().init(cangKu);
        IgnoresPointer = false;
        return this;
    }

    public CaiLiaoSprite Init(M_S_LinShiCangKu cangKu) => Init(cangKu.f_cailiao, $"×{cangKu.f_qty}");

    public CaiLiaoSprite Init(M_G_CaiLiao cailiao, string qty)
    {
        icon.Show(cailiao);
        quantity.Value = qty;
        name.Value = cailiao.f_showname;
        name.Color = cailiao.f_rare.NameColor();
        Clicked = null;
        IgnoresPointer = true;
        return this;
    }
}
