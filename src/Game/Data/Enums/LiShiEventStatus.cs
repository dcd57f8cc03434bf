namespace Fenggu.Game;

/// <summary>The state of a story step or an earlier historical event.</summary>
public enum LiShiEventStatus { 未发生 = 0, 发生中 = 1, 已完成 = 2, 已失效 = 3 }
