namespace Fenggu.Game;

/// <summary>The kinds of scripted event.</summary>
public enum GameEventType { 历史事件, 主线事件, 随机事件, 通用事件 }
