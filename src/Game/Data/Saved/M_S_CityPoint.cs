namespace Fenggu.Game;

/// <summary>A button inside a city's facility: a mission, a duty or the government hall.</summary>
[Table]
public sealed partial class M_S_CityPoint
{
    /// <summary>The label, and the key by which lessons point at it.</summary>
    public partial string f_showname { get; set; }

    /// <summary>What a click does.</summary>
    public partial CityPointType f_type { get; set; }

    /// <summary>The city it stands in; "ALL" for every city.</summary>
    [Names(typeof(M_G_City), "ALL")] public partial string f_city { get; set; }

    /// <summary>The facility it stands in.</summary>
    public partial string f_sheshi { get; set; }

    /// <summary>The button's background.</summary>
    public partial Color f_color { get; set; }

    /// <summary>The picture, in <see cref="PictureFolder.MapPoints"/>.</summary>
    public partial string f_icon { get; set; }

    /// <summary>Which duty a duty point is.</summary>
    public partial string f_param_str { get; set; }

    /// <summary>Not shown.</summary>
    public partial bool f_ishide { get; set; }

    /// <summary>Cooling down: shown, but not clickable.</summary>
    public partial bool f_in_cd { get; set; }

    /// <summary>The day of this year on which the cool-down ends; may exceed 359.</summary>
    public partial int f_cd_finishday { get; set; }
}
