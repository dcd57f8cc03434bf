namespace Fenggu.Game;

/// <summary>A prize on offer, a blueprint or a kind of item, and whether it is picked.</summary>
public sealed class BiWuRewardOptionInfo
{
    public bool isSelectet;

    public BiWuRewardOptionInfo(M_S_ShengChanTuZhi blueprint) : this(blueprint.f_chanchu[0]) => tuZhi = blueprint;

    public BiWuRewardOptionInfo(M_G_BaoWu item) => baoWu = item;

    public M_S_ShengChanTuZhi? tuZhi { get; }

    /// <summary>The item, or the first that the blueprint makes.</summary>
    public M_G_BaoWu baoWu { get; }

    public bool isTuZhi => tuZhi != null;

    public Rare rare => tuZhi?.f_rare ?? baoWu.f_rare;

    public string showname => tuZhi is null ? baoWu.f_showname : $"图纸「{tuZhi.f_showname}」";

    public string KindName => isTuZhi ? "图纸" : $"{baoWu.f_itemtype}";

    /// <summary>Items by their kind, and all blueprints after them.</summary>
    public int KindOrder => isTuZhi ? int.MaxValue : (int)baoWu.f_itemtype;
}

/// <summary>A prize's row: its picture, name, kind and grade.</summary>
public sealed class BiWuRewardOption : MultipleScrollOption
{
    public new const float RowHeight = 144;
    public const float CellWidth = 220;

    readonly ItemIcon icon;
    readonly Text typeLabel = Cell(), rareLabel = Cell();
    BiWuRewardOptionInfo? _info;

    public BiWuRewardOption()
    {
        icon = Lead(new ItemIcon(120));
        NameLable.FontSize = Theme.Large;
        Children[^1].Add(typeLabel, rareLabel);
    }

    protected override bool IsSelected => _info is { isSelectet: true };

    public void init(BiWuRewardOptionInfo info, int Index, Action<BiWuRewardOptionInfo> callback)
    {
        _info = info;
        icon.Show(info.baoWu.IconSprite(), info.rare, info.baoWu.IconColor());
        typeLabel.Value = info.KindName;
        rareLabel.Value = $"{info.rare}".DarkRareColorText(info.rare);
        Bind(Index, info.showname.DarkRareColorText(info.rare), () => callback(info));
    }

    static Text Cell() => new("") { Width = CellWidth, Align = Align.Center };
}
