namespace Fenggu.Game;

/// <summary>家族: one member of the player's household, the spouse or a child.</summary>
[Table]
public sealed partial class M_S_JiaZu
{
    /// <summary>The member.</summary>
    [Indexed] public partial M_S_WuJiang f_chengyuan { get; set; }
    /// <summary>Role title, such as "夫人" or "长子".</summary>
    public partial string f_shenfen { get; set; }
    /// <summary>This is the spouse.</summary>
    public partial bool f_ispeiou { get; set; }
    /// <summary>The spouse's speciality.</summary>
    public partial M_G_TeChang? f_techang { get; set; }
    /// <summary>Day from which the spouse's next gift is due.</summary>
    public partial int f_songli_cd { get; set; }
    /// <summary>A child's raisings not yet used, 0 to 3.</summary>
    public partial int f_peiyang_times { get; set; }
    /// <summary>The child has come of age.</summary>
    public partial bool f_is_chengnian { get; set; }
    /// <summary>First training plan on offer.</summary>
    public partial PeiYangType f_peiyang1_type { get; set; }
    /// <summary>The ability or general it names.</summary>
    public partial string f_peiyang1_param { get; set; }
    /// <summary>Second plan.</summary>
    public partial PeiYangType f_peiyang2_type { get; set; }
    /// <summary>The ability or general it names.</summary>
    public partial string f_peiyang2_param { get; set; }
    /// <summary>Third plan.</summary>
    public partial PeiYangType f_peiyang3_type { get; set; }
    /// <summary>The ability or general it names.</summary>
    public partial string f_peiyang3_param { get; set; }
}
