namespace Fenggu.Game;

/// <summary>The kinds of battlefield: seven around a city, then four in open country (野).</summary>
public enum BattleGroundType
{
    水战 = 0, 单桥 = 1, 双桥 = 2, 要塞1 = 3, 要塞2 = 4, 平原 = 5, 密林 = 6, 野水战 = 7, 野平原 = 8, 野密林 = 9, 野一般 = 10,
}

/// <summary>What the kinds of battlefield have in common.</summary>
public static class BattleGroundTypes
{
    /// <summary>A ground for sieges, with a main city and a branch castle.</summary>
    public static bool IsAroundCity(this BattleGroundType ground) => ground < BattleGroundType.野水战;
}
