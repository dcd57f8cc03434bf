namespace Fenggu.Game;

/// <summary>The ground a formation is said to suit; only shown.</summary>
public enum ZhenXingType { 平地型 = 0, 林地型 = 1, 均衡型 = 2 }
