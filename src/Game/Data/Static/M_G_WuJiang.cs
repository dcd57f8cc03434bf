namespace Fenggu.Game;

/// <summary>武将: a person known before a life begins, historical or a service person. A life plays with copies of these.</summary>
[Table]
public sealed partial class M_G_WuJiang
{
    /// <summary>Surname.</summary>
    public partial string f_xing { get; set; }
    /// <summary>Given name.</summary>
    public partial string f_ming { get; set; }
    /// <summary>Courtesy name, if any.</summary>
    public partial string f_zi { get; set; }
    /// <summary>Sex.</summary>
    public partial Sex f_sex { get; set; }
    /// <summary>Year of birth; 0 for service persons.</summary>
    public partial int f_chusheng { get; set; }
    /// <summary>From this year on he may join a faction.</summary>
    public partial int f_dengchang { get; set; }
    /// <summary>Year of death in history.</summary>
    public partial int f_siwang { get; set; }
    /// <summary>A death by violence is put off by ten to twenty years in play.</summary>
    public partial SiYin f_siyin { get; set; }
    /// <summary>Key of the portrait.</summary>
    public partial string f_touxiang { get; set; }
    /// <summary>The rating 军事.</summary>
    public partial int f_r_junshi { get; set; }
    /// <summary>The rating 内政.</summary>
    public partial int f_r_neizheng { get; set; }
    /// <summary>The rating 谋略.</summary>
    public partial int f_r_moulue { get; set; }
    /// <summary>The rating 武艺.</summary>
    public partial int f_r_wuyi { get; set; }
    /// <summary>The rating 文才.</summary>
    public partial int f_r_wencai { get; set; }
    /// <summary>Finished on one of the authoring screens.</summary>
    public partial bool f_hsasave { get; set; }
    /// <summary>Valour, 0 to 4.</summary>
    public partial int f_yongmeng { get; set; }
    /// <summary>Sense of duty, 0 to 4.</summary>
    public partial int f_yili { get; set; }
    /// <summary>Ambition, 0 to 15; -1 when unknown.</summary>
    public partial int f_yexin { get; set; }
    /// <summary>武将 or NPC.</summary>
    public partial NPCType f_type { get; set; }
    /// <summary>Grade.</summary>
    public partial WuJiang_Rare f_rare { get; set; }
    /// <summary>Career.</summary>
    public partial ZhiYe f_zhiye { get; set; }
    /// <summary>Trait slot for 鲁莽 or 谨慎.</summary>
    public partial string f_xingge1 { get; set; }
    /// <summary>Trait slot for 刚烈 or 冷静.</summary>
    public partial string f_xingge2 { get; set; }
    /// <summary>Trait slot for 忠义 or 反骨.</summary>
    public partial string f_xingge3 { get; set; }
    /// <summary>Trait slot for 野心 or 淡泊.</summary>
    public partial string f_xingge4 { get; set; }
    /// <summary>Trait slot for 贪婪 or 慷慨.</summary>
    public partial string f_xingge5 { get; set; }
    /// <summary>Hand-set trait 1; goes before the derived slots.</summary>
    public partial string f_xingge6 { get; set; }
    /// <summary>Hand-set trait 2; goes before the derived slots.</summary>
    public partial string f_xingge7 { get; set; }
    /// <summary>Hand-set trait 3; goes before the derived slots.</summary>
    public partial string f_xingge8 { get; set; }
    /// <summary>Up to three traits, gathered from the slots.</summary>
    public partial List<string> f_xingges { get; set; }
    /// <summary>Likes musical instruments.</summary>
    public partial bool f_l_yueqi { get; set; }
    /// <summary>Likes treasures.</summary>
    public partial bool f_l_baowu { get; set; }
    /// <summary>Likes wine.</summary>
    public partial bool f_l_jiu { get; set; }
    /// <summary>The item he likes best.</summary>
    [Names(typeof(M_G_BaoWu))] public partial string f_special_like { get; set; }
    /// <summary>Troop type of his retinue.</summary>
    [Names(typeof(M_G_BingZhong))] public partial string f_bingzhong { get; set; }
    /// <summary>Belongs to a people of the borders.</summary>
    public partial bool f_is_shaoshuminzu { get; set; }
    /// <summary>The surname his relatives bear.</summary>
    public partial string f_zuxing { get; set; }

    public M_G_NengLi? Abilities => M_G_NengLi.FirstBy_wujiang(this);
}
