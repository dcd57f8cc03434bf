namespace Fenggu.Game;

/// <summary>头像位置: the side on which a speaker is shown.</summary>
public enum TouXiangWeiZhi { 左 = 0, 右 = 1, 无 = 2 }
