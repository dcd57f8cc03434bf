namespace Fenggu.Game;

/// <summary>特产: a material that surveying a region can yield.</summary>
[Table]
public sealed partial class M_S_TeChan
{
    /// <summary>The region.</summary>
    public partial Zhou f_zhou { get; set; }

    /// <summary>The material.</summary>
    [Vital] public partial M_G_CaiLiao f_cailiao { get; set; }

    /// <summary>The player has received it from this region.</summary>
    public partial bool f_isknow { get; set; }

    /// <summary>Order within the region; picks its range among the council hall's parameters.</summary>
    public partial int f_index { get; set; }
}
