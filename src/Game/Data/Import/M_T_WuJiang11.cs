namespace Fenggu.Game;

/// <summary>The roster that gives courtesy names and feeds the name pools.</summary>
[Table]
public sealed partial class M_T_WuJiang11
{
    /// <summary>Full name.</summary>
    public partial string f_xingming { get; set; }
    /// <summary>Courtesy name.</summary>
    public partial string f_biaozi { get; set; }
    /// <summary>Year of birth.</summary>
    public partial string f_chusheng { get; set; }
    /// <summary>Leadership.</summary>
    public partial int f_tongshuai { get; set; }
    /// <summary>Martial strength.</summary>
    public partial int f_wuli { get; set; }
    /// <summary>Intelligence.</summary>
    public partial int f_zhili { get; set; }
    /// <summary>Politics.</summary>
    public partial int f_zhengzhi { get; set; }
    /// <summary>Charm.</summary>
    public partial int f_meili { get; set; }
    /// <summary>Aptitude with spears.</summary>
    public partial string f_qiangbing { get; set; }
    /// <summary>Aptitude with halberds.</summary>
    public partial string f_jibing { get; set; }
    /// <summary>Aptitude with crossbows.</summary>
    public partial string f_nubing { get; set; }
    /// <summary>Aptitude with cavalry.</summary>
    public partial string f_qibing { get; set; }
    /// <summary>Aptitude with engines.</summary>
    public partial string f_bingqi { get; set; }
    /// <summary>Aptitude with ships.</summary>
    public partial string f_shuijun { get; set; }
}
