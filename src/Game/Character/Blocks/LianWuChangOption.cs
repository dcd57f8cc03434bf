namespace Fenggu.Game;

/// <summary>A troop unit's row: its type, its soldiers against its full strength, and those ready for promotion.</summary>
public sealed class LianWuChangOption : Button
{
    public const float RowHeight = 132;

    readonly Picture picture = new(null, 104, 104), kindIcon = new(null, 56, 56);
    readonly Text name = new("", 44) { Wrap = false, Width = 240 };
    readonly Text ready = new("", 36, Theme.Jade) { Wrap = false, Width = 260, Align = Align.End };
    readonly StatBar soldiers = new("兵力", color: Theme.Ochre) { Grow = 1 };
    M_S_BuQu? _BuQu;

    public LianWuChangOption()
    {
        soldiers.Figure.MinWidth = 240;
        Add(new HBox(Theme.Gap) { picture, name, kindIcon, soldiers, ready }.Padded((24, 0, 40, 0)), new Divider().Anchored(Anchor.BottomEdge));
    }

    /// <summary>Without a listener the row only shows.</summary>
    public Action<M_S_BuQu>? SelectBuQu
    {
        get;
        set => (field, Skin, Clicked) = (value, Skins.Glimmer, value == null ? null : OnClick);
    }

    public static string GetTypeIcon(BingZhongType type) =>
        "Texture/Icons/" + (int)type switch { 0 => "兵种_步兵", 1 => "兵种_骑兵", 2 => "兵种_弓兵", 3 => "兵种_弓骑", _ => "" };

    public static Color GetRareColor(int level) => level switch
    {
        2 => Color.Bytes(123, 150, 223),
        3 => Color.Bytes(150, 136, 234),
        4 => Color.Bytes(217, 162, 82),
        _ => Color.Bytes(127, 181, 123),
    };

    public void init(M_S_BuQu unit)
    {
        var type = unit.f_bingzhong!;
        (_BuQu, IgnoresPointer) = (unit, SelectBuQu == null);
        (name.Value, kindIcon.Path) = (type.f_showname, GetTypeIcon(type.f_type));
        (picture.Path, picture.Background) = ("Texture/Icons/" + type.f_tupian, new Surface(GetRareColor(type.f_lv), 8, Theme.Faded));
        ready.Value = unit.f_upgradenumbers > 0 ? $"可升级 {unit.f_upgradenumbers}" : "";
        soldiers.Show(unit.f_qty, unit.f_maxqty, $"{unit.f_qty} / {unit.f_maxqty}");
    }

    public void OnClick() => SelectBuQu?.Invoke(_BuQu!);
}
