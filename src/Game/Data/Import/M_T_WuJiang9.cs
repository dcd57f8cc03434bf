namespace Fenggu.Game;

/// <summary>The roster that gives loyalty, ambition and the courtesy names of women.</summary>
[Table]
public sealed partial class M_T_WuJiang9
{
    /// <summary>Courtesy name.</summary>
    public partial string f_zi { get; set; }
    /// <summary>男 or 女.</summary>
    public partial string f_xingbie { get; set; }
    /// <summary>Year of birth.</summary>
    public partial int f_chusheng { get; set; }
    /// <summary>Personality.</summary>
    public partial string f_xingge { get; set; }
    /// <summary>Compatibility.</summary>
    public partial int f_xiangxing { get; set; }
    /// <summary>Lifespan.</summary>
    public partial int f_shouming { get; set; }
    /// <summary>Loyalty, 0 to 15.</summary>
    public partial int f_qingyi { get; set; }
    /// <summary>Ambition, 0 to 15.</summary>
    public partial int f_yexin { get; set; }
    /// <summary>Leadership.</summary>
    public partial int f_tongshuai { get; set; }
    /// <summary>Martial strength.</summary>
    public partial int f_wuli { get; set; }
    /// <summary>Intelligence.</summary>
    public partial int f_zhili { get; set; }
    /// <summary>Politics.</summary>
    public partial int f_zhengzhi { get; set; }
}
