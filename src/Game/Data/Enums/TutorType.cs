namespace Fenggu.Game;

/// <summary>The lessons of the tutorial.</summary>
public enum TutorType { 势力任务 = 0, 势力功过 = 1, 将军府邸 = 2, 体力 = 3, 空闲时间 = 4, 战斗 = 5, 宝物 = 6, 太守 = 7, 君主 = 8 }
