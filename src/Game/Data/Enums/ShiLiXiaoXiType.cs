namespace Fenggu.Game;

/// <summary>The kinds of notice on the player's board.</summary>
public enum ShiLiXiaoXiType { 比武 = 0, 加入条件 = 1, 委托 = 2 }
