namespace Fenggu.Game;

/// <summary>The shortest route from one city to another.</summary>
[Table]
public sealed partial class M_CityBestPath
{
    /// <summary>The city it leaves.</summary>
    [Indexed] public partial M_G_City f_startpoint { get; set; }

    /// <summary>The city it reaches.</summary>
    public partial M_G_City f_endpoint { get; set; }

    /// <summary>Its legs in travel order.</summary>
    public partial List<M_CityPath> f_path { get; set; }

    /// <summary>Its road cells.</summary>
    public partial int f_length { get; set; }

    /// <summary>There is one for any two different cities.</summary>
    public static M_CityBestPath? Between(M_G_City start, M_G_City end) => By_startpoint(start).Find(route => route.f_endpoint == end);
}
