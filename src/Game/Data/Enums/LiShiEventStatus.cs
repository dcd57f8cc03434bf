namespace Fenggu.Game;

/// <summary>The state of a story step or an earlier historical event.</summary>
public enum LiShiEventStatus { 未发生, 发生中, 已完成, 已失效 }
