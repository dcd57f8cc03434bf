namespace Fenggu.Game;

/// <summary>The kinds of task on the old faction page.</summary>
public enum RenWuType { 势力任务 = 0, 委托任务 = 1, 武将任务 = 2 }
