namespace Fenggu.Game;

/// <summary>The kind of a mission of the earlier line.</summary>
public enum MissionType { 时间任务, 目标任务, 对决任务, 论战任务, 战斗任务, 跑腿任务, 剧情任务 }
