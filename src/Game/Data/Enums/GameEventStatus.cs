namespace Fenggu.Game;

/// <summary>Whether a scripted event is pending, completed or void.</summary>
public enum GameEventStatus { 未达成, 已达成, 失效 }
