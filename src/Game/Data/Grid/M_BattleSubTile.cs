namespace Fenggu.Game;

/// <summary>One side of a battlefield cell.</summary>
[Table]
public sealed partial class M_BattleSubTile
{
    /// <summary>The cell whose side it is.</summary>
    public partial M_BattleTile? f_startpoint { get; set; }

    /// <summary>The cell across it; none at the border.</summary>
    public partial M_BattleTile? f_endpoint { get; set; }

    /// <summary>Which side.</summary>
    public partial MapDirection f_direction { get; set; }

    /// <summary>What a step across it enters.</summary>
    public partial BattleGroundTileType f_type { get; set; }
}
