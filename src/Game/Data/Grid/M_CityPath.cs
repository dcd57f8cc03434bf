namespace Fenggu.Game;

/// <summary>A road leg: the way from a city to a neighbour, in one direction.</summary>
[Table]
public sealed partial class M_CityPath
{
    /// <summary>The city it leaves.</summary>
    [Indexed] public partial M_G_City f_startpoint { get; set; }

    /// <summary>The city it reaches.</summary>
    public partial M_G_City? f_endpoint { get; set; }

    /// <summary>Its road cells in travel order, without city cells.</summary>
    public partial List<Vector2> f_path { get; set; }

    /// <summary>The city cell it leaves from.</summary>
    public partial Vector2 f_citystartpoint { get; set; }

    /// <summary>The city cell it arrives at.</summary>
    public partial Vector2 f_cityendpoint { get; set; }

    /// <summary>No rule reads it.</summary>
    public partial string f_citytype { get; set; }

    /// <summary>Where an army that comes this way besieges the city at its end.</summary>
    public partial BattleGroundType f_battleground { get; set; }
}
