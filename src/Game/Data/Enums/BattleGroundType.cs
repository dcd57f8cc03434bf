namespace Fenggu.Game;

/// <summary>The kinds of battlefield: seven around a city, then four in open country (野).</summary>
public enum BattleGroundType { 水战, 单桥, 双桥, 要塞1, 要塞2, 平原, 密林, 野水战, 野平原, 野密林, 野一般 }

public static partial class ExtensionMethods
{
    /// <summary>A ground for sieges, with a main city and a branch castle.</summary>
    public static bool IsAroundCity(this BattleGroundType ground) => ground < BattleGroundType.野水战;
}
