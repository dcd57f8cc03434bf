namespace Fenggu.Game;

/// <summary>势力关系: how one faction stands toward another. Rows come in mirrored pairs.</summary>
[Table]
public sealed partial class M_S_ShiLiGuanXi
{
    /// <summary>The faction whose attitude this is.</summary>
    [Indexed] public partial M_S_ShiLi? f_shili1 { get; set; }
    /// <summary>The faction it is toward.</summary>
    public partial M_S_ShiLi? f_shili2 { get; set; }
    /// <summary>Friendliness: 50 is neutral, below it hostile.</summary>
    public partial int f_youhao { get; set; }
}
