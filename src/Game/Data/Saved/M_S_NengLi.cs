namespace Fenggu.Game;

/// <summary>能力: what a general can do.</summary>
[Table]
public sealed partial class M_S_NengLi : INengLi
{
    /// <summary>The general.</summary>
    [Indexed] public partial M_S_WuJiang? f_wujiang { get; set; }
}
