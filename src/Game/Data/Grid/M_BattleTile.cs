namespace Fenggu.Game;

/// <summary>A cell of a battlefield of 5 × 10 cells.</summary>
[Table]
public sealed partial class M_BattleTile
{
    /// <summary>Its battlefield.</summary>
    public partial BattleGroundType f_ground_type { get; set; }

    /// <summary>Column, 0 to 4.</summary>
    public partial int f_x { get; set; }

    /// <summary>Row, 0 to 9, growing upward.</summary>
    public partial int f_y { get; set; }

    /// <summary>Its terrain.</summary>
    public partial BattleGroundTileType f_tile_type { get; set; }

    /// <summary>Scratch of the battle: a deployment mark, or the movement points left on arriving.</summary>
    [RunTime] public partial int f_weight { get; set; }

    /// <summary>Scratch of the battle: the cell the best way comes from.</summary>
    [RunTime] public partial M_BattleTile? f_parent { get; set; }

    /// <summary>Its four sides, in the order of <see cref="MapDirection"/>.</summary>
    public partial List<M_BattleSubTile> f_neighbors { get; set; }

    public static string NameAt(BattleGroundType ground, int x, int y) => $"{ground}_{x}_{y}";

    public static M_BattleTile? At(BattleGroundType ground, int x, int y) => GetEntity(NameAt(ground, x, y));
}
