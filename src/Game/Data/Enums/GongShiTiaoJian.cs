namespace Fenggu.Game;

/// <summary>共事条件: what a person asks before he serves together with the player.</summary>
public enum GongShiTiaoJian { 无, 同意, 物品 }
