namespace Fenggu.Game;

/// <summary>A type in the tree, with the player's soldiers of it. A seal marks the unit's own, a dot those it can rise to.</summary>
public sealed class BingZhongTuButton : Button
{
    readonly Text name;

    public BingZhongTuButton(M_G_BingZhong type, BingZhongTu tree) : base(() => tree.SelectBingZhong(type))
    {
        Kind = type;
        IsOpen = tree.IsRedPoint(type);
        Width = 340;
        Padding = 18;
        AccessibleName = type.f_showname;
        name = new(type.f_showname, 46) { Face = FontFace.Brush, Align = Align.Center, Wrap = false };
        var soldiers = TrainingGround.Units.Where(own => own.f_bingzhong == type).GetTotalBingLi();
        var figure = new Stack { new Picture(type.IconSprite()) { Margin = 10 } }.Sized(height: 330);
        figure.Background = Art.Tinted(Art.Chip, TroopLooks.GetRareColor(type.f_lv));
        var count =
            new Text(soldiers > 0 ? $"{type.f_lv}阶 · 现有{soldiers}" : $"{type.f_lv}阶", Theme.Small, Theme.Faded) { Align = Align.Center };
        Add(new VBox(6) { figure, name, count });
        if (tree.IsCurrentBuDui(type)) Add(new Seal("本队").Anchored(Anchor.TopLeft, 8, 8));
        if (IsOpen) Add(new AlertDot());
    }

    public M_G_BingZhong Kind { get; }

    /// <summary>Soldiers of the unit are ready to become of this type.</summary>
    public bool IsOpen { get; }

    public void ShowPicked(bool isPicked) => (Skin, name.Color) = isPicked ? (Skins.ChosenCard, Theme.Vermilion) : (Skins.Card, Theme.Ink);
}
