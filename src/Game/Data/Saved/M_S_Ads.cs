namespace Fenggu.Game;

/// <summary>The counter of one kind of rewarded offer.</summary>
[Table]
public sealed partial class M_S_Ads
{
    /// <summary>Which offer.</summary>
    public partial AdsType f_type { get; set; }
    /// <summary>Rewards taken so far.</summary>
    public partial int f_value { get; set; }
    /// <summary>The cap; above 100 there is none.</summary>
    public partial int f_max { get; set; }
    /// <summary>Its interlude is being shown.</summary>
    public partial bool f_iscurrent { get; set; }
    /// <summary>Unused.</summary>
    public partial string f_android_id { get; set; }
    /// <summary>Unused.</summary>
    public partial string f_ios_id { get; set; }
}
