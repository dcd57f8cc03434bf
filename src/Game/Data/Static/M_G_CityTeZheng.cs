namespace Fenggu.Game;

/// <summary>城市特征: one line of a city's pop-up on the world map.</summary>
[Table]
public sealed partial class M_G_CityTeZheng
{
    /// <summary>The city it belongs to.</summary>
    [Indexed] public partial M_G_City? f_city { get; set; }

    /// <summary>The line's text.</summary>
    public partial string f_showname { get; set; }

    /// <summary>The grade of the thing it names.</summary>
    public partial Rare f_rare { get; set; }
}
