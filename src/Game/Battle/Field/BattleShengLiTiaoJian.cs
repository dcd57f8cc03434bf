namespace Fenggu.Game;

/// <summary>胜利条件: take the main city, destroy every enemy, hold out, destroy the target.</summary>
public enum BattleShengLiTiaoJian { 攻陷, 全歼, 坚守, 消灭目标 }
