namespace Fenggu.Game;

/// <summary>The kinds of notice on the player's board.</summary>
public enum ShiLiXiaoXiType { 比武, 加入条件, 委托 }
