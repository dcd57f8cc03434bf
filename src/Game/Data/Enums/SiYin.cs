namespace Fenggu.Game;

/// <summary>死因: how a historical person died.</summary>
public enum SiYin { 自然死 = 0, 不自然死 = 1 }
