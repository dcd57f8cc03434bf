namespace Fenggu.Game;

/// <summary>How hard a mission is.</summary>
public enum Difficult { 简单, 一般, 困难 }

/// <summary>How hard a task is for the one who does it.</summary>
public enum MissionDifficult { 力有不逮, 勉为其难, 力所能及, 游刃有余 }

/// <summary>How a mission ended.</summary>
public enum MissionState { 无, 完成, 失败 }

/// <summary>What a result record tells of.</summary>
public enum MissionResultType { 任务, 献策, 其他 }

/// <summary>How a fight ended for the player.</summary>
public enum FightResult { Win, Lost }
