namespace Fenggu.Game;

/// <summary>Why the title is shown: the program starts, a plain return, another slot is wanted, the life has ended.</summary>
public enum StartActionType { 开始游戏, 返回界面, 切换存档, 结束人生 }
