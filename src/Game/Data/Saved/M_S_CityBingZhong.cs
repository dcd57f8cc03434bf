namespace Fenggu.Game;

/// <summary>城市兵种: whether a city offers a troop type.</summary>
[Table]
public sealed partial class M_S_CityBingZhong
{
    /// <summary>The static city.</summary>
    [Indexed, Vital] public partial M_G_City f_city { get; set; }

    /// <summary>The troop type.</summary>
    [Vital] public partial M_G_BingZhong f_bingzhong { get; set; }

    /// <summary>The city offers the type.</summary>
    public partial bool f_ishave { get; set; }

    /// <summary>Its camps are built, so its tallies can be exchanged here.</summary>
    public partial bool f_isunlock { get; set; }
}
