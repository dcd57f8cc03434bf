namespace Fenggu.Game;

/// <summary>The level of a faction mission.</summary>
public enum MissionLevel { 下级 = 0, 中级 = 1, 上级 = 2 }
