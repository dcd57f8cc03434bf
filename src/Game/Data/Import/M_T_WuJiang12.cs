namespace Fenggu.Game;

/// <summary>The roster that gives years, ratings, grade, valour and sense of duty.</summary>
[Table]
public sealed partial class M_T_WuJiang12
{
    /// <summary>Full name.</summary>
    public partial string f_mingzi { get; set; }
    /// <summary>Sex.</summary>
    public partial Sex f_sex { get; set; }
    /// <summary>Year of birth.</summary>
    public partial int f_chusheng { get; set; }
    /// <summary>Year of debut.</summary>
    public partial int f_dengchang { get; set; }
    /// <summary>Year of death.</summary>
    public partial int f_siwang { get; set; }
    /// <summary>Manner of death.</summary>
    public partial SiYin f_siyin { get; set; }
    /// <summary>Leadership.</summary>
    public partial int f_tongshuai { get; set; }
    /// <summary>Martial strength.</summary>
    public partial int f_wuli { get; set; }
    /// <summary>Intelligence.</summary>
    public partial int f_zhili { get; set; }
    /// <summary>Politics.</summary>
    public partial int f_zhengzhi { get; set; }
    /// <summary>Compatibility.</summary>
    public partial int f_xiangxing { get; set; }
    /// <summary>Valour.</summary>
    public partial int f_yongmeng { get; set; }
    /// <summary>Sense of duty.</summary>
    public partial int f_yili { get; set; }
    /// <summary>Grade as a full-width letter: Ｓ, Ａ, Ｂ or Ｃ.</summary>
    public partial string f_gefu { get; set; }
    /// <summary>Father.</summary>
    public partial string f_fuqin { get; set; }
    /// <summary>Spouse 1.</summary>
    public partial string f_peou1 { get; set; }
    /// <summary>Spouse 2.</summary>
    public partial string f_peou2 { get; set; }
    /// <summary>Spouse 3.</summary>
    public partial string f_peou3 { get; set; }
    /// <summary>Sworn elder brother.</summary>
    public partial string f_yixiong { get; set; }
    /// <summary>Friend 1.</summary>
    public partial string f_qinai1 { get; set; }
    /// <summary>Friend 2.</summary>
    public partial string f_qinai2 { get; set; }
    /// <summary>Friend 3.</summary>
    public partial string f_qinai3 { get; set; }
    /// <summary>Friend 4.</summary>
    public partial string f_qinai4 { get; set; }
    /// <summary>Foe 1.</summary>
    public partial string f_yanwu1 { get; set; }
    /// <summary>Foe 2.</summary>
    public partial string f_yanwu2 { get; set; }
    /// <summary>Foe 3.</summary>
    public partial string f_yanwu3 { get; set; }
    /// <summary>Foe 4.</summary>
    public partial string f_yanwu4 { get; set; }
    /// <summary>Voice.</summary>
    public partial string f_yuyin { get; set; }
    /// <summary>"○" with the gift 商才.</summary>
    public partial string f_shangcai { get; set; }
    /// <summary>"○" with the gift 耕作.</summary>
    public partial string f_gengzuo { get; set; }
    /// <summary>"○" with the gift 名士.</summary>
    public partial string f_mingshi { get; set; }
    /// <summary>"○" with the gift 兵心.</summary>
    public partial string f_bingxin { get; set; }
    /// <summary>"○" with the gift 练兵.</summary>
    public partial string f_lianbing { get; set; }
    /// <summary>"○" with the gift 收集.</summary>
    public partial string f_shouji { get; set; }
    /// <summary>"○" with the gift 人脉.</summary>
    public partial string f_renmai { get; set; }
    /// <summary>"○" with the gift 监视.</summary>
    public partial string f_jianshi { get; set; }
    /// <summary>"○" with the gift 修补.</summary>
    public partial string f_xiubu { get; set; }
    /// <summary>"○" with the gift 舌战.</summary>
    public partial string f_shezhan { get; set; }
    /// <summary>"○" with the gift 豪杰.</summary>
    public partial string f_haojie { get; set; }
    /// <summary>"○" with the gift 一骑.</summary>
    public partial string f_yiqi { get; set; }
    /// <summary>"○" with the gift 神速.</summary>
    public partial string f_shensu { get; set; }
    /// <summary>"○" with the gift 水练.</summary>
    public partial string f_shuilian { get; set; }
    /// <summary>"○" with the gift 远射.</summary>
    public partial string f_yuanshe { get; set; }
    /// <summary>"○" with the gift 攻城.</summary>
    public partial string f_gongcheng { get; set; }
    /// <summary>"○" with the gift 兵器.</summary>
    public partial string f_bingqi { get; set; }
    /// <summary>"○" with the gift 冷静.</summary>
    public partial string f_lengjing { get; set; }
    /// <summary>"○" with the gift 军师.</summary>
    public partial string f_junshi { get; set; }
    /// <summary>"○" with the gift 鬼谋.</summary>
    public partial string f_guimou { get; set; }
}
