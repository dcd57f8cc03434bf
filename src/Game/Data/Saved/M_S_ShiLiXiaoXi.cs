namespace Fenggu.Game;

/// <summary>势力消息: an open task on the player's notice board.</summary>
[Table]
public sealed partial class M_S_ShiLiXiaoXi
{
    /// <summary>Kind of notice.</summary>
    public partial ShiLiXiaoXiType f_type { get; set; }
    /// <summary>Heading.</summary>
    public partial string f_title { get; set; }
    /// <summary>Text, with colour marks.</summary>
    public partial string f_desc { get; set; }
    /// <summary>First the name of the commission or person it belongs to.</summary>
    public partial List<string> f_param_str { get; set; }
    /// <summary>Hidden from the board.</summary>
    public partial bool f_is_hide { get; set; }
}
