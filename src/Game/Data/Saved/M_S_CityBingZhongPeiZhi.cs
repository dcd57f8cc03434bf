namespace Fenggu.Game;

/// <summary>征兵方向: how many soldiers of each kind a city aims to hold.</summary>
[Table]
public sealed partial class M_S_CityBingZhongPeiZhi
{
    /// <summary>The city.</summary>
    [Indexed] public partial M_S_City? f_city { get; set; }

    /// <summary>Infantry.</summary>
    public partial int f_bubing { get; set; }

    /// <summary>Archers.</summary>
    public partial int f_gongbing { get; set; }

    /// <summary>Cavalry.</summary>
    public partial int f_qibing { get; set; }

    /// <summary>Special troops.</summary>
    public partial int f_teshubing { get; set; }

    /// <summary>The year start has filled the counts at least once.</summary>
    public partial bool f_is_init { get; set; }
}
