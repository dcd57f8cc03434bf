namespace Fenggu.Game;

/// <summary>头像位置: the side on which a speaker is shown.</summary>
public enum TouXiangWeiZhi { 左, 右, 无 }
