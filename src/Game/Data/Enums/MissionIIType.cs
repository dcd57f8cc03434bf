namespace Fenggu.Game;

/// <summary>How a faction mission is done: at its point, by handing in materials, by handing in a forged item.</summary>
public enum MissionIIType { 普通 = 0, 材料 = 1, 生产 = 2 }
