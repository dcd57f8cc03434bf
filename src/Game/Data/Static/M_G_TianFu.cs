namespace Fenggu.Game;

/// <summary>天赋: one level of a talent that is bought between lives. Bought rows are remembered by name: never rename one.</summary>
[Table]
public sealed partial class M_G_TianFu
{
    /// <summary>The talent: 威, 贤, 智, 雅, 勇, 信, 礼, 富, 贵 or 义.</summary>
    public partial string f_type { get; set; }
    /// <summary>Level; everybody owns level 0.</summary>
    public partial int f_lv { get; set; }
    /// <summary>The talent's top level.</summary>
    public partial int f_maxlv { get; set; }
    /// <summary>Short description; "[value]" stands for the value.</summary>
    public partial string f_desc { get; set; }
    /// <summary>The whole effect at this level.</summary>
    public partial int f_value { get; set; }
    /// <summary>Price of the next level; 0 at the top.</summary>
    public partial int f_cost { get; set; }
    /// <summary>Owned; mirrors the list kept across lives.</summary>
    [RunTime] public partial bool f_isunlock { get; set; }
    /// <summary>Long description; "[value]" stands for the value.</summary>
    public partial string f_detaildesc { get; set; }
    /// <summary>Event recorded when the next level is bought.</summary>
    public partial string f_ds_event { get; set; }
}
