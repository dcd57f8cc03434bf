namespace Fenggu.Game;

/// <summary>马: how a foal was obtained: bought in one of three classes, or bred.</summary>
public enum MaType { 下等马 = 0, 中等马 = 1, 上等马 = 2, 配种 = 3 }
