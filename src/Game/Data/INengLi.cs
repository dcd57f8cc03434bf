namespace Fenggu.Game;

/// <summary>能力: thirty sub-abilities (0 to 100) and the known formations. The catalogues name these columns.</summary>
[Columns]
public interface INengLi
{
    /// <summary>步兵: infantry.</summary>
    int f_js_bubing { get; set; }
    /// <summary>弓兵: archers.</summary>
    int f_js_gongbing { get; set; }
    /// <summary>骑兵: cavalry.</summary>
    int f_js_qibing { get; set; }
    /// <summary>水战: naval warfare.</summary>
    int f_js_shuizhan { get; set; }
    /// <summary>攻城: siege.</summary>
    int f_js_gongcheng { get; set; }
    /// <summary>守关: holding passes.</summary>
    int f_js_shouguan { get; set; }
    /// <summary>农垦: farming.</summary>
    int f_nz_nongkeng { get; set; }
    /// <summary>商才: commerce.</summary>
    int f_nz_shangcai { get; set; }
    /// <summary>生产: production.</summary>
    int f_nz_shengchan { get; set; }
    /// <summary>筹集: raising supplies.</summary>
    int f_nz_chouji { get; set; }
    /// <summary>修筑: construction.</summary>
    int f_nz_xiuzhu { get; set; }
    /// <summary>警备: policing.</summary>
    int f_nz_jingbei { get; set; }
    /// <summary>火计: fire.</summary>
    int f_ml_huoji { get; set; }
    /// <summary>破坏: sabotage.</summary>
    int f_ml_pohuai { get; set; }
    /// <summary>煽动: incitement.</summary>
    int f_ml_shandong { get; set; }
    /// <summary>伪报: false reports.</summary>
    int f_ml_weibao { get; set; }
    /// <summary>离间: sowing discord.</summary>
    int f_ml_lijian { get; set; }
    /// <summary>笼络: winning over.</summary>
    int f_ml_longluo { get; set; }
    /// <summary>天文: astronomy.</summary>
    int f_wc_tianwen { get; set; }
    /// <summary>地理: geography.</summary>
    int f_wc_dili { get; set; }
    /// <summary>经史: classics and histories.</summary>
    int f_wc_jingshi { get; set; }
    /// <summary>术数: calculation and divination.</summary>
    int f_wc_shushu { get; set; }
    /// <summary>诗词: poetry.</summary>
    int f_wc_shici { get; set; }
    /// <summary>韵律: prosody and music.</summary>
    int f_wc_yunlv { get; set; }
    /// <summary>突刺: thrusting.</summary>
    int f_wy_tuci { get; set; }
    /// <summary>劈斩: slashing.</summary>
    int f_wy_pizhan { get; set; }
    /// <summary>反击: countering.</summary>
    int f_wy_fanji { get; set; }
    /// <summary>招架: parrying.</summary>
    int f_wy_zhaojia { get; set; }
    /// <summary>虚招: feinting.</summary>
    int f_wy_xuzhao { get; set; }
    /// <summary>闪避: dodging.</summary>
    int f_wy_shanbi { get; set; }
    /// <summary>Knows 方阵.</summary>
    bool f_fangzhen { get; set; }
    /// <summary>Knows 圆阵.</summary>
    bool f_yuanzhen { get; set; }
    /// <summary>Knows 数阵.</summary>
    bool f_shu4zhen { get; set; }
    /// <summary>Knows 疏阵.</summary>
    bool f_shu1zhen { get; set; }
    /// <summary>Knows 雁形阵.</summary>
    bool f_yanxingzhen { get; set; }
    /// <summary>Knows 锥形阵.</summary>
    bool f_zhuixingzhen { get; set; }
    /// <summary>Knows 钩形阵.</summary>
    bool f_gouxingzhen { get; set; }
    /// <summary>Knows 箕形阵.</summary>
    bool f_jixingzhen { get; set; }
}
