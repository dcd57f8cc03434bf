namespace Fenggu.Game;

/// <summary>A city as the scenario builder is given it.</summary>
[Table]
public sealed partial class M_T_JBCity
{
    /// <summary>Its name in the sheets.</summary>
    public partial string f_cityname { get; set; }
    /// <summary>The corps that holds it, if any.</summary>
    public partial string f_shili { get; set; }
    /// <summary>Governor, if any.</summary>
    public partial string f_taishou { get; set; }
    /// <summary>Funds.</summary>
    public partial int f_zijin { get; set; }
    /// <summary>Grain.</summary>
    public partial int f_junliang { get; set; }
    /// <summary>Population.</summary>
    public partial int f_renkou { get; set; }
    /// <summary>Troops.</summary>
    public partial int f_bingli { get; set; }
    /// <summary>Public support; not read.</summary>
    public partial int f_minxin { get; set; }
    /// <summary>Commerce, one half of prosperity.</summary>
    public partial int f_shangye { get; set; }
    /// <summary>Agriculture, the other half.</summary>
    public partial int f_nongye { get; set; }
    /// <summary>Five times the durability of the walls.</summary>
    public partial int f_naijiu { get; set; }
    /// <summary>Size: 低, 中 or 高.</summary>
    public partial string f_fanrong { get; set; }
}
