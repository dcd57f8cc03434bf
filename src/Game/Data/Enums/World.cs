namespace Fenggu.Game;

/// <summary>What a marker on the world map stands for.</summary>
public enum MapPointType { 主线, 战场, 任务, 历史事件, 事件, 随机事件, 匪徒 }

/// <summary>季节: the seasons, 90 days each.</summary>
public enum JiJie { 春, 夏, 秋, 冬 }
