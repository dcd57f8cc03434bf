namespace Fenggu.Game;

/// <summary>The ground a formation is said to suit; only shown.</summary>
public enum ZhenXingType { 平地型, 林地型, 均衡型 }
