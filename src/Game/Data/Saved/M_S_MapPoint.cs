namespace Fenggu.Game;

/// <summary>A marker on the world map; also the ground of a tactical battle.</summary>
[Table]
public sealed partial class M_S_MapPoint
{
    /// <summary>Its label.</summary>
    public partial string f_showname { get; set; }
    /// <summary>Kind of marker.</summary>
    public partial MapPointType f_type { get; set; }
    /// <summary>Texts by kind; on a battlefield first the name of its ground.</summary>
    public partial List<string> f_param { get; set; }
    /// <summary>Duration in days.</summary>
    public partial int f_lastday { get; set; }
    /// <summary>Its cell; (999, 999) and (-999, -999) lie off the map.</summary>
    public partial Vector2 f_pos { get; set; }
    /// <summary>First the rounds of the last battle fought here.</summary>
    public partial List<int> f_params_int { get; set; }
    /// <summary>Not shown on the map.</summary>
    public partial bool f_ishide { get; set; }
    /// <summary>The city a bandit camp or mission belongs to.</summary>
    public partial M_G_City? f_city { get; set; }
}
