namespace Fenggu.Game;

/// <summary>The kind of a mission of the earlier line.</summary>
public enum MissionType { 时间任务 = 0, 目标任务 = 1, 对决任务 = 2, 论战任务 = 3, 战斗任务 = 4, 跑腿任务 = 5, 剧情任务 = 6 }
