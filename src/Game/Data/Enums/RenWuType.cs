namespace Fenggu.Game;

/// <summary>The kinds of task on the old faction page.</summary>
public enum RenWuType { 势力任务, 委托任务, 武将任务 }
