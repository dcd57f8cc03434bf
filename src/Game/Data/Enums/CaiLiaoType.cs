namespace Fenggu.Game;

/// <summary>材料: the kind of a material.</summary>
public enum CaiLiaoType { 木材 = 0, 矿石 = 1, 宝石 = 2, 其他 = 3 }
