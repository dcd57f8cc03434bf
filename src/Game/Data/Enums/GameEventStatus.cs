namespace Fenggu.Game;

/// <summary>Whether a scripted event is pending, completed or void.</summary>
public enum GameEventStatus { 未达成 = 0, 已达成 = 1, 失效 = 2 }
