namespace Fenggu.Game;

/// <summary>The ending a result belongs to: any, the player won the event's fight, or he did not.</summary>
public enum SpecialFinishType { 普通 = 0, 特殊达成 = 1, 非特殊达成 = 2 }
