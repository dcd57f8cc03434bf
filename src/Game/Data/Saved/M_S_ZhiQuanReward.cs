namespace Fenggu.Game;

/// <summary>职权奖励: a prize, bounty or loot of one of this year's duty points.</summary>
[Table]
public sealed partial class M_S_ZhiQuanReward
{
    /// <summary>The duty: "比武", "通缉" or "剿匪".</summary>
    public partial string f_type { get; set; }

    /// <summary>The name of the tournament's point, the criminal or the lair.</summary>
    public partial string f_point_id { get; set; }

    /// <summary>"宝物" or "图纸".</summary>
    public partial string f_reward_type { get; set; }

    /// <summary>The name of the item template or blueprint.</summary>
    public partial string f_reward { get; set; }

    /// <summary>Always 1.</summary>
    public partial int f_qty { get; set; }

    /// <summary>Grade of the reward; that of a lair's first row is its difficulty.</summary>
    public partial Rare f_rare { get; set; }
}
