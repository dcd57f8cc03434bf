namespace Fenggu.Game;

/// <summary>势力关系: how one faction stands with another at the start. Each pair has a row in both directions.</summary>
[Table]
public sealed partial class M_JB_ShiLiGuanXi
{
    /// <summary>The scenario.</summary>
    [Names(typeof(M_JB_JuBen)), Indexed] public partial string f_juben { get; set; }
    /// <summary>Ruler of the first faction.</summary>
    [Names(typeof(M_G_WuJiang))] public partial string f_shili1 { get; set; }
    /// <summary>Ruler of the second faction.</summary>
    [Names(typeof(M_G_WuJiang))] public partial string f_shili2 { get; set; }
    /// <summary>Friendliness; 50 is neutral.</summary>
    public partial int f_guanxi { get; set; }
}
