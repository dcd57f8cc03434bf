namespace Fenggu.Game;

/// <summary>The lessons of the tutorial.</summary>
public enum TutorType { 势力任务, 势力功过, 将军府邸, 体力, 空闲时间, 战斗, 宝物, 太守, 君主 }
