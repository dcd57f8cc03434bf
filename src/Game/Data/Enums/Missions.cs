namespace Fenggu.Game;

/// <summary>How hard a mission is.</summary>
public enum Difficult { 简单 = 0, 一般 = 1, 困难 = 2 }

/// <summary>How hard a task is for the one who does it.</summary>
public enum MissionDifficult { 力有不逮 = 0, 勉为其难 = 1, 力所能及 = 2, 游刃有余 = 3 }

/// <summary>How a mission ended.</summary>
public enum MissionState { 无 = 0, 完成 = 1, 失败 = 2 }

/// <summary>What a result record tells of.</summary>
public enum MissionResultType { 任务 = 0, 献策 = 1, 其他 = 2 }

/// <summary>How a fight ended for the player.</summary>
public enum FightResult { Win = 0, Lost = 1 }
