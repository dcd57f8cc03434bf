namespace Fenggu.Game;

/// <summary>What a marker on the world map stands for.</summary>
public enum MapPointType { 主线 = 0, 战场 = 1, 任务 = 2, 历史事件 = 3, 事件 = 4, 随机事件 = 5, 匪徒 = 6 }

/// <summary>季节: the seasons, 90 days each.</summary>
public enum JiJie { 春 = 0, 夏 = 1, 秋 = 2, 冬 = 3 }
