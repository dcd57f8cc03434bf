namespace Fenggu.Game;

/// <summary>A city at the start of a scenario.</summary>
[Table]
public sealed partial class M_JB_City
{
    /// <summary>The scenario.</summary>
    [Names(typeof(M_JB_JuBen)), Indexed] public partial string f_juben { get; set; }
    /// <summary>The city.</summary>
    [Names(typeof(M_G_City))] public partial string f_cityname { get; set; }
    /// <summary>Ruler of the owning faction, if any.</summary>
    [Names(typeof(M_G_WuJiang))] public partial string f_shili { get; set; }
    /// <summary>Governor, if any.</summary>
    [Names(typeof(M_G_WuJiang))] public partial string f_taishou { get; set; }
    /// <summary>Funds; a life starts with four times as much.</summary>
    public partial int f_zijin { get; set; }
    /// <summary>Grain; a life starts with twice as much.</summary>
    public partial int f_liangcao { get; set; }
    /// <summary>Population.</summary>
    public partial int f_renkou { get; set; }
    /// <summary>Troops.</summary>
    public partial int f_bingli { get; set; }
    /// <summary>Morale.</summary>
    public partial int f_shiqi { get; set; }
    /// <summary>Durability of the walls.</summary>
    public partial int f_naijiu { get; set; }
    /// <summary>Size.</summary>
    public partial CityGuiMo f_guimo { get; set; }
    /// <summary>Income of funds.</summary>
    public partial int f_zijinshouru { get; set; }
    /// <summary>Income of grain.</summary>
    public partial int f_liangcaoshouru { get; set; }
    /// <summary>Most troops.</summary>
    public partial int f_maxbingli { get; set; }
    /// <summary>Most durability.</summary>
    public partial int f_maxnaijiu { get; set; }
    /// <summary>Prosperity; also decides how much of the building plan stands.</summary>
    public partial int f_fanrongdu { get; set; }
}
