namespace Fenggu.Game;

/// <summary>兵种: the kind of a soldier.</summary>
public enum BingZhongType { 步兵 = 0, 骑兵 = 1, 弓兵 = 2, 弓骑兵 = 3 }
