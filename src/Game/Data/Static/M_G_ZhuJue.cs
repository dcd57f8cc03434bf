namespace Fenggu.Game;

/// <summary>主角: a role that the player can start a life in.</summary>
[Table]
public sealed partial class M_G_ZhuJue
{
    /// <summary>Caption.</summary>
    public partial string f_showname { get; set; }
    /// <summary>A few lines on who he is, for its card.</summary>
    public partial string f_desc { get; set; }
    /// <summary>Free or bought; mirrors the list kept across lives.</summary>
    [RunTime] public partial bool f_isunlock { get; set; }
    /// <summary>The portrait row offered first.</summary>
    [Names(typeof(M_G_ZhuJueTouXiangs))] public partial string f_touxiang { get; set; }
    /// <summary>The sex offered first.</summary>
    public partial Sex f_sex { get; set; }
    /// <summary>The careers on offer.</summary>
    public partial List<ZhiYe> f_zhiyes { get; set; }
    /// <summary>The career offered first.</summary>
    public partial ZhiYe f_default_zhiye { get; set; }
    /// <summary>Price in banked experience; 0 is free.</summary>
    public partial int f_cost { get; set; }
    /// <summary>First speciality.</summary>
    public partial M_G_TeChang? f_techang1 { get; set; }
    /// <summary>Second speciality.</summary>
    public partial M_G_TeChang? f_techang2 { get; set; }
    /// <summary>Traits.</summary>
    public partial List<string> f_xingges { get; set; }
}
