namespace Fenggu.Game;

/// <summary>兵种: the kind of a soldier.</summary>
public enum BingZhongType { 步兵, 骑兵, 弓兵, 弓骑兵 }
