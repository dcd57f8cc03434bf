namespace Fenggu.Game;

/// <summary>The kind of a quiz event. Only 结束, an ending, is played differently.</summary>
public enum QAEventType { 普通 = 0, 单挑虚拟 = 1, 单挑真实 = 2, 舌战虚拟 = 3, 舌战真实 = 4, 战斗虚拟 = 5, 战斗真实 = 6, 结束 = 7 }
