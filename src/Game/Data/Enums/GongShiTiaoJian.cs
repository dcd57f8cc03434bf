namespace Fenggu.Game;

/// <summary>共事条件: what a person asks before he serves together with the player.</summary>
public enum GongShiTiaoJian { 无 = 0, 同意 = 1, 物品 = 2 }
