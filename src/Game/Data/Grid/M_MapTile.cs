namespace Fenggu.Game;

/// <summary>A cell of the world map; sea and high mountains have none.</summary>
[Table]
public sealed partial class M_MapTile
{
    /// <summary>Its map.</summary>
    public partial MapType f_map_type { get; set; }

    /// <summary>Road, city or open ground.</summary>
    public partial TileType f_tile_type { get; set; }

    /// <summary>Its coordinates; y grows upward.</summary>
    public partial Vector2 f_v2xy { get; set; }

    /// <summary>Its four sides, in the order of <see cref="MapDirection"/>.</summary>
    public partial List<M_MapSubTile> f_neighbors { get; set; }

    /// <summary>Scratch of the path-value tool: the cheapest way here.</summary>
    public partial List<M_MapTile> f_path_lowest { get; set; }

    /// <summary>Scratch of the path-value tool: the cost of that way.</summary>
    public partial int f_path_lowest_value { get; set; }

    /// <summary>Always empty: searches may overlap, so each keeps its predecessors to itself.</summary>
    public partial M_MapTile? f_parent { get; set; }

    public static string NameAt(Vector2 cell) => "BIGMAP_" + GridCell.Text(cell);

    /// <summary>The cell at these coordinates, found by index.</summary>
    public static M_MapTile? At(Vector2 cell) => GridCell.IsWhole(cell) ? GetEntity(NameAt(cell)) : null;
}
