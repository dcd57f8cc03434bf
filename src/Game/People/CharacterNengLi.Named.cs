namespace Fenggu.Game;

// The five ratings and thirty sub-abilities by name.
public sealed partial class CharacterNengLi
{
    public NengLiValue f_r_junshi => Get("r_junshi");
    public NengLiValue f_r_neizheng => Get("r_neizheng");
    public NengLiValue f_r_moulue => Get("r_moulue");
    public NengLiValue f_r_wuyi => Get("r_wuyi");
    public NengLiValue f_r_wencai => Get("r_wencai");

    public NengLiValue f_js_bubing => Get("js_bubing");
    public NengLiValue f_js_gongbing => Get("js_gongbing");
    public NengLiValue f_js_qibing => Get("js_qibing");
    public NengLiValue f_js_shuizhan => Get("js_shuizhan");
    public NengLiValue f_js_gongcheng => Get("js_gongcheng");
    public NengLiValue f_js_shouguan => Get("js_shouguan");

    public NengLiValue f_nz_nongkeng => Get("nz_nongkeng");
    public NengLiValue f_nz_shangcai => Get("nz_shangcai");
    public NengLiValue f_nz_shengchan => Get("nz_shengchan");
    public NengLiValue f_nz_chouji => Get("nz_chouji");
    public NengLiValue f_nz_xiuzhu => Get("nz_xiuzhu");
    public NengLiValue f_nz_jingbei => Get("nz_jingbei");

    public NengLiValue f_ml_huoji => Get("ml_huoji");
    public NengLiValue f_ml_pohuai => Get("ml_pohuai");
    public NengLiValue f_ml_shandong => Get("ml_shandong");
    public NengLiValue f_ml_weibao => Get("ml_weibao");
    public NengLiValue f_ml_lijian => Get("ml_lijian");
    public NengLiValue f_ml_longluo => Get("ml_longluo");

    public NengLiValue f_wc_tianwen => Get("wc_tianwen");
    public NengLiValue f_wc_dili => Get("wc_dili");
    public NengLiValue f_wc_jingshi => Get("wc_jingshi");
    public NengLiValue f_wc_shushu => Get("wc_shushu");
    public NengLiValue f_wc_shici => Get("wc_shici");
    public NengLiValue f_wc_yunlv => Get("wc_yunlv");

    public NengLiValue f_wy_tuci => Get("wy_tuci");
    public NengLiValue f_wy_pizhan => Get("wy_pizhan");
    public NengLiValue f_wy_fanji => Get("wy_fanji");
    public NengLiValue f_wy_zhaojia => Get("wy_zhaojia");
    public NengLiValue f_wy_xuzhao => Get("wy_xuzhao");
    public NengLiValue f_wy_shanbi => Get("wy_shanbi");
}
