namespace Fenggu.Game;

/// <summary>委托: a commission offered by a city or lying on the map.</summary>
[Table]
public sealed partial class M_S_Event
{
    /// <summary>The template it was made from.</summary>
    [Vital] public partial M_G_Event f_eventg { get; set; }
    /// <summary>Title.</summary>
    public partial string f_showname { get; set; }
    /// <summary>Unused.</summary>
    public partial List<int> f_param_int { get; set; }
    /// <summary>The destination or the opponent, for the kinds that have one.</summary>
    public partial List<string> f_param_str { get; set; }
    /// <summary>Always -1.</summary>
    public partial int f_endday { get; set; }
    /// <summary>Where it is done; a city's commission has none until accepted.</summary>
    public partial M_S_MapPoint? f_mappoint { get; set; }
    /// <summary>It is being run.</summary>
    public partial bool f_iscurrent { get; set; }
    /// <summary>Never set: finished commissions are deleted.</summary>
    public partial bool f_isfinish { get; set; }
    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }
    /// <summary>A roll from 0 to 99 that fixes the grade of what is found.</summary>
    public partial float f_random { get; set; }
    /// <summary>Offered by a city, not lying on the map.</summary>
    public partial bool f_isweituo { get; set; }
    /// <summary>The offering city.</summary>
    public partial string f_cityname { get; set; }
    /// <summary>The player has taken it.</summary>
    public partial bool f_isaccept { get; set; }
    /// <summary>The reward as it is shown.</summary>
    public partial string f_reward { get; set; }
}
