namespace Fenggu.Game;

/// <summary>The level of a faction mission.</summary>
public enum MissionLevel { 下级, 中级, 上级 }
