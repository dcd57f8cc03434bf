namespace Fenggu.Game;

/// <summary>The kind of a quiz event. Only 结束, an ending, is played differently.</summary>
public enum QAEventType { 普通, 单挑虚拟, 单挑真实, 舌战虚拟, 舌战真实, 战斗虚拟, 战斗真实, 结束 }
