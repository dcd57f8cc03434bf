namespace Fenggu.Game;

/// <summary>能力: the sub-abilities and formations that a historical person starts with.</summary>
[Table]
public sealed partial class M_G_NengLi
{
    /// <summary>The person.</summary>
    [Indexed] public partial M_G_WuJiang? f_wujiang { get; set; }
    /// <summary>步兵, infantry.</summary>
    public partial int f_js_bubing { get; set; }
    /// <summary>弓兵, archers.</summary>
    public partial int f_js_gongbing { get; set; }
    /// <summary>骑兵, cavalry.</summary>
    public partial int f_js_qibing { get; set; }
    /// <summary>水战, naval warfare.</summary>
    public partial int f_js_shuizhan { get; set; }
    /// <summary>攻城, siege.</summary>
    public partial int f_js_gongcheng { get; set; }
    /// <summary>守关, holding passes.</summary>
    public partial int f_js_shouguan { get; set; }
    /// <summary>农垦, farming.</summary>
    public partial int f_nz_nongkeng { get; set; }
    /// <summary>商才, commerce.</summary>
    public partial int f_nz_shangcai { get; set; }
    /// <summary>生产, production.</summary>
    public partial int f_nz_shengchan { get; set; }
    /// <summary>筹集, raising supplies.</summary>
    public partial int f_nz_chouji { get; set; }
    /// <summary>修筑, construction.</summary>
    public partial int f_nz_xiuzhu { get; set; }
    /// <summary>警备, policing.</summary>
    public partial int f_nz_jingbei { get; set; }
    /// <summary>火计, fire attacks.</summary>
    public partial int f_ml_huoji { get; set; }
    /// <summary>破坏, sabotage.</summary>
    public partial int f_ml_pohuai { get; set; }
    /// <summary>煽动, incitement.</summary>
    public partial int f_ml_shandong { get; set; }
    /// <summary>伪报, false reports.</summary>
    public partial int f_ml_weibao { get; set; }
    /// <summary>离间, sowing discord.</summary>
    public partial int f_ml_lijian { get; set; }
    /// <summary>笼络, winning people over.</summary>
    public partial int f_ml_longluo { get; set; }
    /// <summary>天文, astronomy.</summary>
    public partial int f_wc_tianwen { get; set; }
    /// <summary>地理, geography.</summary>
    public partial int f_wc_dili { get; set; }
    /// <summary>经史, classics and histories.</summary>
    public partial int f_wc_jingshi { get; set; }
    /// <summary>术数, calculation and divination.</summary>
    public partial int f_wc_shushu { get; set; }
    /// <summary>诗词, poetry.</summary>
    public partial int f_wc_shici { get; set; }
    /// <summary>韵律, music.</summary>
    public partial int f_wc_yunlv { get; set; }
    /// <summary>突刺, thrusting.</summary>
    public partial int f_wy_tuci { get; set; }
    /// <summary>劈斩, slashing.</summary>
    public partial int f_wy_pizhan { get; set; }
    /// <summary>反击, counter-attack.</summary>
    public partial int f_wy_fanji { get; set; }
    /// <summary>招架, parrying.</summary>
    public partial int f_wy_zhaojia { get; set; }
    /// <summary>虚招, feints.</summary>
    public partial int f_wy_xuzhao { get; set; }
    /// <summary>闪避, dodging.</summary>
    public partial int f_wy_shanbi { get; set; }
    /// <summary>Knows 方阵.</summary>
    public partial bool f_fangzhen { get; set; }
    /// <summary>Knows 圆阵.</summary>
    public partial bool f_yuanzhen { get; set; }
    /// <summary>Knows 数阵.</summary>
    public partial bool f_shu4zhen { get; set; }
    /// <summary>Knows 疏阵.</summary>
    public partial bool f_shu1zhen { get; set; }
    /// <summary>Knows 雁形阵.</summary>
    public partial bool f_yanxingzhen { get; set; }
    /// <summary>Knows 锥形阵.</summary>
    public partial bool f_zhuixingzhen { get; set; }
    /// <summary>Knows 钩形阵.</summary>
    public partial bool f_gouxingzhen { get; set; }
    /// <summary>Knows 箕形阵.</summary>
    public partial bool f_jixingzhen { get; set; }
}
