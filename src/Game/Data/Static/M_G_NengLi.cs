namespace Fenggu.Game;

/// <summary>能力: what a historical person can do at the start.</summary>
[Table]
public sealed partial class M_G_NengLi : INengLi
{
    /// <summary>The person.</summary>
    [Indexed] public partial M_G_WuJiang? f_wujiang { get; set; }
}
