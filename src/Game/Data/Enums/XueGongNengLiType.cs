namespace Fenggu.Game;

/// <summary>学宫: what an academy item trains.</summary>
public enum XueGongNengLiType { 能力, 技能, 阵形 }
