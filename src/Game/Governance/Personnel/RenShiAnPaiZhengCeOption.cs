namespace Fenggu.Game;

/// <summary>A policy with its conditions, at half strength while it is not in force.</summary>
public sealed class RenShiAnPaiZhengCeOption : Stack
{
    public const float RowHeight = 176;

    readonly Picture edict = new(null, 120, 120);
    readonly Text Title = Line(Theme.Body), Desc = Line(Theme.Small), TiaoJians = Line(Theme.Small);
    readonly Chip standing = new() { Anchor = Anchor.TopRight, Position = new(-40, 16) };
    readonly HBox content;

    public RenShiAnPaiZhengCeOption()
    {
        content = Add(new HBox(20) { edict, new VBox { Title, Desc, TiaoJians }.Grown() }.Padded((24, 0)));
        Add(standing);
    }

    public void init(M_S_CityJianZhu slot, int index)
    {
        var kind = slot.f_jianzhu;
        edict.Path = kind.PolicySprite();
        Title.Value = $"{kind.f_zhengce_showname.Colored(kind.f_zhengce_rare.NameColor())}【{kind.f_showname}】";
        Desc.Value = kind.f_zhengce_desc;
        TiaoJians.Value = string.Join(" ", ZhengCeWindow.Conditions(slot));
        content.Opacity = slot.f_is_zhengce_active ? 1 : 0.5f;
        var (staffing, color) = ZhengCeWindow.Staffing(slot);
        standing.Show(staffing, color);
        Background = index % 2 == 1 ? Theme.Stripe : Color.Clear;
    }

    static Text Line(float size) => new("", size) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.35f };
}
