using static Fenggu.Game.BattleGroundTileType;

namespace Fenggu.Game;

/// <summary>阵形: how each formation gets on with each terrain.</summary>
public static class ZhenXingManager
{
    /// <summary>The same for every formation. The ground that one really suits is its `f_type`.</summary>
    public static ZhenXingType GetDiXingType(ZhenXing formation) => ZhenXingType.平地型;

    /// <summary>What a step into this terrain costs a formation.</summary>
    public static int StepCost(ZhenXing formation, BattleGroundTileType terrain) => (terrain, Suits(formation)) switch
    {
        (道路, ZhenXingType.平地型) => 4,
        (平地, ZhenXingType.林地型) => 6,
        (树林, ZhenXingType.平地型) => 8,
        (树林, ZhenXingType.林地型) => 4,
        (树林, _) => 6,
        (水, ZhenXingType.平地型) => formation == ZhenXing.数阵 ? 6 : 8,
        (水, _) => 7,
        (落船, _) => 8,
        (障碍, _) => 0,
        _ => 5,
    };

    /// <summary>What a terrain does to a formation's attack and defence.</summary>
    public static float FormationFactor(ZhenXing formation, BattleGroundTileType terrain) =>
        (Suits(formation), terrain) switch
        {
            (ZhenXingType.平地型, 道路 or 平地) or (ZhenXingType.林地型, 树林) => 1.25f,
            (ZhenXingType.平地型, 树林) or (ZhenXingType.林地型, 道路 or 平地) => 0.8f,
            _ => 1,
        };

    static ZhenXingType Suits(ZhenXing formation) => M_G_ZhenXing.Of(formation).f_type;
}
