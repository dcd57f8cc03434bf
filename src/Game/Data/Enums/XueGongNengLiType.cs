namespace Fenggu.Game;

/// <summary>学宫: what an academy item trains.</summary>
public enum XueGongNengLiType { 能力 = 0, 技能 = 1, 阵形 = 2 }
