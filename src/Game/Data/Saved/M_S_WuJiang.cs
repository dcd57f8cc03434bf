namespace Fenggu.Game;

/// <summary>武将: a person in play: the player, a general, a townsman, a child. The dead keep their rows.</summary>
[Table]
public sealed partial class M_S_WuJiang
{
    /// <summary>The row of the nameless general who leads where a side has none of its own.</summary>
    public const string StandIn = "A守城武将";

    /// <summary>Family name.</summary>
    public partial string f_xing { get; set; }
    /// <summary>Given name.</summary>
    public partial string f_ming { get; set; }
    /// <summary>Courtesy name; may be empty.</summary>
    public partial string f_zi { get; set; }
    /// <summary>Kind of person. Exactly one row is 主角, the player: he is found by this, never by name.</summary>
    [Default(NPCType.NPC)] public partial NPCType f_npctype { get; set; }
    /// <summary>Chooses name pools and forms of address.</summary>
    public partial Sex f_sex { get; set; }
    /// <summary>Age in years.</summary>
    public partial int f_old { get; set; }
    /// <summary>Portrait key.</summary>
    public partial string f_touxiang { get; set; }
    /// <summary>Stamina, 0 to 100.</summary>
    public partial int f_tili { get; set; }
    /// <summary>Coins owned.</summary>
    public partial int f_gold { get; set; }
    /// <summary>Map position of the player's first city.</summary>
    public partial Vector2 f_pos { get; set; }
    /// <summary>Known to the player; for 华佗 and 左慈: their service was used this year.</summary>
    public partial bool f_isknow { get; set; }
    /// <summary>Intimacy with the player, shown within 0 to 100.</summary>
    public partial int f_qinmi { get; set; }
    /// <summary>Fame.</summary>
    public partial int f_mingsheng { get; set; }
    /// <summary>Prestige.</summary>
    public partial int f_weiwang { get; set; }
    /// <summary>Loyalty to the faction, shown within 0 to 100.</summary>
    public partial int f_zhongcheng { get; set; }
    /// <summary>Salary a year, in coins.</summary>
    public partial int f_fenglu { get; set; }
    /// <summary>The facility of the city where he can be met; empty for none.</summary>
    public partial string f_sheshi { get; set; }
    /// <summary>Rating 军事.</summary>
    public partial int f_r_junshi { get; set; }
    /// <summary>Rating 内政.</summary>
    public partial int f_r_neizheng { get; set; }
    /// <summary>Rating 谋略.</summary>
    public partial int f_r_moulue { get; set; }
    /// <summary>Rating 武艺.</summary>
    public partial int f_r_wuyi { get; set; }
    /// <summary>Rating 文才.</summary>
    public partial int f_r_wencai { get; set; }
    /// <summary>Years of service.</summary>
    public partial int f_shiguan { get; set; }
    /// <summary>Sworn brother; unused.</summary>
    public partial string f_yixiong { get; set; }
    /// <summary>For a child born in play: the player at its birth.</summary>
    public partial string f_fuqin { get; set; }
    /// <summary>For a child born in play: that player's spouse.</summary>
    public partial string f_muqin { get; set; }
    /// <summary>Unused: spouses stand in the family table.</summary>
    public partial string f_peiou1 { get; set; }
    /// <summary>Unused.</summary>
    public partial string f_peiou2 { get; set; }
    /// <summary>Unused.</summary>
    public partial string f_peiou3 { get; set; }
    /// <summary>Unused: agreement follows from the traits.</summary>
    public partial int f_xiangxing { get; set; }
    /// <summary>Year of birth.</summary>
    public partial int f_chusheng { get; set; }
    /// <summary>Year of first appearance.</summary>
    public partial int f_dengchang { get; set; }
    /// <summary>The year after which he may die of age.</summary>
    public partial int f_siwang { get; set; }
    /// <summary>On stage: has appeared in the world.</summary>
    public partial bool f_isdengchang { get; set; }
    /// <summary>Soldiers in the older troop scheme.</summary>
    public partial int f_bingli { get; set; }
    /// <summary>Morale of his troops, 0 to 100.</summary>
    public partial int f_shiqi { get; set; }
    /// <summary>Dead.</summary>
    public partial bool f_isdead { get; set; }
    /// <summary>A townsman's trade, which decides what a click on him starts; "武将" for placed generals.</summary>
    public partial string f_zhiye { get; set; }
    /// <summary>What he asks before serving together with the player.</summary>
    public partial GongShiTiaoJian f_join_tiaojian { get; set; }
    /// <summary>The blueprint whose product he asked for.</summary>
    public partial string f_join_param { get; set; }
    /// <summary>A teammate of the player.</summary>
    public partial bool f_isteammate { get; set; }
    /// <summary>Mark of the selection window that is open.</summary>
    public partial bool f_isselected { get; set; }
    /// <summary>Help on missions left this year.</summary>
    public partial int f_helptimes { get; set; }
    /// <summary>Standing in the faction.</summary>
    [Default(ShenFen.一般)] public partial ShenFen f_shenfen { get; set; }
    /// <summary>Experience toward the next point of 军事; 100 make one.</summary>
    public partial int f_exp_junshi { get; set; }
    /// <summary>Experience toward 内政.</summary>
    public partial int f_exp_neizheng { get; set; }
    /// <summary>Experience toward 谋略.</summary>
    public partial int f_exp_moulue { get; set; }
    /// <summary>Experience toward 文才.</summary>
    public partial int f_exp_wencai { get; set; }
    /// <summary>Experience toward 武艺.</summary>
    public partial int f_exp_wuyi { get; set; }
    /// <summary>Merits in the current grade.</summary>
    public partial int f_gong { get; set; }
    /// <summary>Merits needed for the next grade.</summary>
    public partial int f_gong_max { get; set; }
    /// <summary>Demerits in the current grade.</summary>
    public partial int f_guo { get; set; }
    /// <summary>Demerits that end in dismissal.</summary>
    public partial int f_guo_max { get; set; }
    /// <summary>The player's contribution points, a currency.</summary>
    public partial int f_gongxian { get; set; }
    /// <summary>Name of his faction; empty for none.</summary>
    [Indexed] public partial string f_shili { get; set; }
    /// <summary>Name of the city he serves in; "待分配" while he waits for a new one.</summary>
    [Indexed] public partial string f_suoshu { get; set; }
    /// <summary>Name of the city he is in; "ALL" for a townsman found in every city.</summary>
    [Indexed] public partial string f_suozai { get; set; }
    /// <summary>Official grade; a ruler has 无.</summary>
    public partial GuanJie f_guanjie { get; set; }
    /// <summary>The player's contribution of the period in the older mission line.</summary>
    public partial int f_jidugongxian { get; set; }
    /// <summary>Unused.</summary>
    public partial int f_yincanggongxian { get; set; }
    /// <summary>Ill: abilities count half.</summary>
    public partial bool f_isshengbing { get; set; }
    /// <summary>The player's contribution this year.</summary>
    public partial int f_niangongxian { get; set; }
    /// <summary>Bravery.</summary>
    public partial int f_yongmeng { get; set; }
    /// <summary>Righteousness, 0 to 4: slows the loss of loyalty.</summary>
    public partial int f_yili { get; set; }
    /// <summary>Ambition, 0 to 15: feeds the will to attack.</summary>
    public partial int f_yexin { get; set; }
    /// <summary>评价: his rank among all persons.</summary>
    public partial WuJiang_Rare f_rare { get; set; }
    /// <summary>Profession.</summary>
    public partial ZhiYe f_wj_zhiye { get; set; }
    /// <summary>Traits of character.</summary>
    public partial List<string> f_xingges { get; set; }
    /// <summary>Likes musical instruments.</summary>
    public partial bool f_l_yueqi { get; set; }
    /// <summary>Likes treasures.</summary>
    public partial bool f_l_baowu { get; set; }
    /// <summary>Likes wine.</summary>
    public partial bool f_l_jiu { get; set; }
    /// <summary>A special liking.</summary>
    public partial string f_special_like { get; set; }
    /// <summary>Kind of teammate.</summary>
    public partial TeammateType f_teammate_type { get; set; }
    /// <summary>Title of his post; empty for none.</summary>
    public partial string f_guanzhi { get; set; }
    /// <summary>Performance of the year, by which the court meeting ranks.</summary>
    public partial float f_p_niangongxian { get; set; }
    /// <summary>He accepted a gift and will teach one skill for it.</summary>
    public partial bool f_has_songli { get; set; }
    /// <summary>Day from which he spars or discusses again.</summary>
    public partial int f_cd_qiecuo { get; set; }
    /// <summary>That wait is running.</summary>
    public partial bool f_in_qiecuocd { get; set; }
    /// <summary>For a person made in play: the historical person he is modelled on.</summary>
    public partial string f_yuanxing { get; set; }
    /// <summary>How often he was put to work this year.</summary>
    public partial int f_work_times { get; set; }
    /// <summary>His transfer to the player was refused this year.</summary>
    public partial bool f_tiaodong_reject { get; set; }
    /// <summary>Academy trainings received.</summary>
    public partial int f_peiyang_times { get; set; }
    /// <summary>His marriage introduction was refused this year.</summary>
    public partial bool f_has_jieshao { get; set; }
}
