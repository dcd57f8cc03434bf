namespace Fenggu.Game;

/// <summary>A unit of troops on a card: its type on the colour of its level, and its soldiers.</summary>
public abstract class TroopRow : Button
{
    public const float RowHeight = 160;

    readonly Picture rareColorImg = new(Art.Chip, 120, 120) { Fit = Fit.Stretch, Padding = 3 };
    readonly Picture bingzhongIcon = new(), typeIcon = new(null, 48, 48);
    readonly Text bingzhongName = new("", 44) { Wrap = false };

    protected TroopRow()
    {
        Skin = Skins.Card;
        Padding = (22, 0, 36, 0);
        rareColorImg.Add(bingzhongIcon);
        Details.Add(new HBox(12) { bingzhongName, typeIcon });
        Add(new HBox(28) { rareColorImg, Details, Soldiers });
    }

    protected VBox Details { get; } = new(6) { Grow = 1 };

    protected Text Soldiers { get; } = new("", Theme.Large) { Wrap = false, MinWidth = 150, Align = Align.End };

    protected void Show(M_S_BuQu unit)
    {
        var type = unit.f_bingzhong;
        bingzhongName.Value = type.f_showname;
        Soldiers.Value = $"{unit.f_qty}";
        bingzhongIcon.Path = type.IconSprite();
        typeIcon.Path = type.f_type.GetTypeIcon();
        rareColorImg.Tint = TroopLooks.GetRareColor(type.f_lv);
    }
}
