namespace Fenggu.Game;

/// <summary>武将: where and how a historical person stands at the start of a scenario.</summary>
[Table]
public sealed partial class M_JB_WuJiang
{
    /// <summary>The scenario.</summary>
    [Names(typeof(M_JB_JuBen)), Indexed] public partial string f_juben { get; set; }
    /// <summary>The person.</summary>
    [Names(typeof(M_G_WuJiang))] public partial string f_wujiangname { get; set; }
    /// <summary>His city.</summary>
    [Names(typeof(M_G_City))] public partial string f_suozai { get; set; }
    /// <summary>Ruler of his faction, if any.</summary>
    [Names(typeof(M_G_WuJiang))] public partial string f_shili { get; set; }
    /// <summary>Already dead.</summary>
    public partial bool f_isdead { get; set; }
    /// <summary>Years of service.</summary>
    public partial int f_shiguan { get; set; }
    /// <summary>On stage.</summary>
    public partial bool f_isdengchang { get; set; }
    /// <summary>Troops he leads.</summary>
    public partial int f_bingli { get; set; }
    /// <summary>Their morale.</summary>
    [Default(100)] public partial int f_shiqi { get; set; }
    /// <summary>Fame.</summary>
    public partial int f_mingsheng { get; set; }
    /// <summary>Loyalty.</summary>
    public partial int f_zhongcheng { get; set; }
    /// <summary>Official grade.</summary>
    public partial GuanJie f_guanjie { get; set; }
}
