namespace Fenggu.Game;

/// <summary>One side of a cell of the world map.</summary>
[Table]
public sealed partial class M_MapSubTile
{
    /// <summary>The cell whose side it is.</summary>
    public partial M_MapTile? f_startpoint { get; set; }

    /// <summary>The cell across it, if there is one.</summary>
    public partial M_MapTile? f_endpoint { get; set; }

    /// <summary>Which side.</summary>
    public partial MapDirection f_direction { get; set; }

    /// <summary>What joins the two cells.</summary>
    public partial TileNeighborType f_type { get; set; }
}
