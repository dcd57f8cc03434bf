namespace Fenggu.Game;

/// <summary>方针: a proposal laid before the player in a city's policy meeting.</summary>
[Table]
public sealed partial class M_S_FangZhen
{
    /// <summary>The city.</summary>
    public partial M_S_City f_city { get; set; }

    /// <summary>The proposed direction.</summary>
    public partial FangZhen f_fangzhen { get; set; }

    /// <summary>The generals who back it.</summary>
    public partial List<M_S_WuJiang> f_zanchengzhe { get; set; }

    /// <summary>The target that the player picked for an attack.</summary>
    public partial M_S_City? f_target { get; set; }

    /// <summary>False for an attack when there is nothing to attack.</summary>
    public partial bool f_can_select { get; set; }
}
