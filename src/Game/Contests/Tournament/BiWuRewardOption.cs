namespace Fenggu.Game;

/// <summary>A blueprint on offer, and whether it is picked.</summary>
public sealed class BiWuRewardOptionInfo(M_S_ShengChanTuZhi blueprint)
{
    public bool isSelectet;

    public M_S_ShengChanTuZhi tuZhi => blueprint;

    public Rare rare => blueprint.f_rare;

    public string showname => $"图纸「{blueprint.f_showname}」";
}

/// <summary>A prize's row: what the blueprint makes, its name, kind and grade.</summary>
public sealed class BiWuRewardOption : MultipleScrollOption
{
    public new const float RowHeight = 144;
    public const float CellWidth = 220;

    readonly ItemIcon icon;
    readonly Text rareLabel = Cell("");
    BiWuRewardOptionInfo? _info;

    public BiWuRewardOption()
    {
        icon = Lead(new ItemIcon(120));
        NameLable.FontSize = Theme.Large;
        Children[^1].Add(Cell("图纸"), rareLabel);
    }

    protected override bool IsSelected => _info is { isSelectet: true };

    public void init(BiWuRewardOptionInfo info, int Index, Action<BiWuRewardOptionInfo> callback)
    {
        _info = info;
        var product = info.tuZhi.f_chanchu[0];
        icon.Show(product.IconSprite(), info.rare, product.IconColor());
        rareLabel.Value = $"{info.rare}".DarkRareColorText(info.rare);
        Bind(Index, info.showname.DarkRareColorText(info.rare), () => callback(info));
    }

    static Text Cell(string words) => new(words) { Width = CellWidth, Align = Align.Center };
}
