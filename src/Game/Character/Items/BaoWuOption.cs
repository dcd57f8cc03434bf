namespace Fenggu.Game;

/// <summary>An item's row: icon, name, what it gives, kind and grade, and whether it is worn.</summary>
public sealed class BaoWuOption : Button
{
    public const float RowHeight = 128;

    readonly ItemIcon icon = new(108);
    readonly Text name = new("", 42) { Wrap = false, LineSpacing = 1.3f };
    readonly Text gives = new("", Theme.Small, Theme.Faded) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f };
    readonly Text kind = new("", 36) { Wrap = false, Width = 220, Align = Align.End };
    readonly Chip equipped = new("装备中", Theme.Azure);

    public BaoWuOption()
    {
        Skin = Skins.Glimmer;
        Add(new HBox(Theme.Gap) { icon, new VBox { name, gives }.Grown(), equipped, kind }.Padded((18, 0, 40, 0)));
    }

    public M_S_BaoWu? Item { get; private set; }

    public void init(M_S_BaoWu baoWu, int index, Action<M_S_BaoWu> selectBaoWu)
    {
        Item = baoWu;
        var model = baoWu.f_baowu;
        icon.Show(model);
        name.Value = baoWu.f_showname.DarkRareColorText(model.f_rare);
        AccessibleName = baoWu.f_showname;
        var figures = $"{baoWu.StatsText()} {baoWu.EffectsText()}".Trim();
        gives.Value = figures == "" ? baoWu.f_desc.Split('。')[0] : figures;
        kind.Value = $"{model.f_rare} · {model.f_itemtype}";
        equipped.Active = baoWu.f_zhuangbeizhong;
        Background = index % 2 == 1 ? Theme.Stripe : Color.Clear;
        Clicked = () => selectBaoWu(baoWu);
        if (baoWu == TT_07_BaoWu.Treasure) GameTutor.RegisterListener("宝物位置", this);
    }
}
