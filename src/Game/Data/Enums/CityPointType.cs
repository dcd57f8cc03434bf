namespace Fenggu.Game;

/// <summary>What a button inside a facility starts: a mission, a duty or the government hall.</summary>
public enum CityPointType { 任务, 职权, 政厅 }
