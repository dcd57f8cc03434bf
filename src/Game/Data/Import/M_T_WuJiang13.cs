namespace Fenggu.Game;

/// <summary>The roster that gives temper, desire and likes.</summary>
[Table]
public sealed partial class M_T_WuJiang13
{
    /// <summary>Full name.</summary>
    public partial string f_mingzi { get; set; }
    /// <summary>Sex.</summary>
    public partial Sex f_sex { get; set; }
    /// <summary>Leadership.</summary>
    public partial int f_tongshuai { get; set; }
    /// <summary>Martial strength.</summary>
    public partial int f_wuli { get; set; }
    /// <summary>Intelligence.</summary>
    public partial int f_zhili { get; set; }
    /// <summary>Politics.</summary>
    public partial int f_zhengzhi { get; set; }
    /// <summary>Aptitude with spears.</summary>
    public partial string f_qiangbing { get; set; }
    /// <summary>Aptitude with cavalry.</summary>
    public partial string f_qibing { get; set; }
    /// <summary>Aptitude with bows.</summary>
    public partial string f_gongbing { get; set; }
    /// <summary>Year of birth.</summary>
    public partial int f_chusheng { get; set; }
    /// <summary>Year of debut.</summary>
    public partial int f_dengchang { get; set; }
    /// <summary>Year of death.</summary>
    public partial int f_siwang { get; set; }
    /// <summary>Died of illness.</summary>
    public partial string f_bingsi { get; set; }
    /// <summary>Father.</summary>
    public partial string f_fuqin { get; set; }
    /// <summary>Mother.</summary>
    public partial string f_muqin { get; set; }
    /// <summary>Spouse 1.</summary>
    public partial string f_peiou1 { get; set; }
    /// <summary>Spouse 2.</summary>
    public partial string f_peiou2 { get; set; }
    /// <summary>Spouse 3.</summary>
    public partial string f_peiou3 { get; set; }
    /// <summary>Sworn elder brother.</summary>
    public partial string f_yixiong { get; set; }
    /// <summary>Enemy.</summary>
    public partial string f_choudi { get; set; }
    /// <summary>Compatibility.</summary>
    public partial int f_xiangxing { get; set; }
    /// <summary>Temper: 莽撞, 大胆, 冷静 or 小心.</summary>
    public partial string f_gexing { get; set; }
    /// <summary>Type of person.</summary>
    public partial string f_leixing { get; set; }
    /// <summary>"○" when he likes arms.</summary>
    public partial string f_l_wuju { get; set; }
    /// <summary>"○" when he likes books.</summary>
    public partial string f_l_shuji { get; set; }
    /// <summary>"○" when he likes treasures.</summary>
    public partial string f_l_baowu { get; set; }
    /// <summary>"○" when he likes wine.</summary>
    public partial string f_l_jiu { get; set; }
    /// <summary>Desire: 贪心 or 无欲.</summary>
    public partial string f_wuyu { get; set; }
    /// <summary>Rank.</summary>
    public partial string f_pinji { get; set; }
    /// <summary>Voice.</summary>
    public partial string f_yuyin { get; set; }
}
