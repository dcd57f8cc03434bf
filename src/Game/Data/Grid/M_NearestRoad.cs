namespace Fenggu.Game;

/// <summary>A shortest way from open ground onto the roads.</summary>
[Table]
public sealed partial class M_NearestRoad
{
    /// <summary>The open cell.</summary>
    [Indexed] public partial M_MapTile? f_startpoint { get; set; }

    /// <summary>A nearest road or city cell.</summary>
    public partial M_MapTile? f_endpoint { get; set; }

    /// <summary>The cells stepped on: without the start, with the end.</summary>
    public partial List<Vector2> f_path { get; set; }
}
