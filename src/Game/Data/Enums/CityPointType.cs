namespace Fenggu.Game;

/// <summary>What a button inside a facility starts: a mission, a duty or the government hall.</summary>
public enum CityPointType { 任务 = 0, 职权 = 1, 政厅 = 2 }
