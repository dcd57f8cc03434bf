namespace Fenggu.Game;

/// <summary>材料: the kind of a material.</summary>
public enum CaiLiaoType { 木材, 矿石, 宝石, 其他 }
