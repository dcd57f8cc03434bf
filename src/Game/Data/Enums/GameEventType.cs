namespace Fenggu.Game;

/// <summary>The kinds of scripted event.</summary>
public enum GameEventType { 历史事件 = 0, 主线事件 = 1, 随机事件 = 2, 通用事件 = 3 }
