namespace Fenggu.Game;

/// <summary>马: how a foal was obtained: bought in one of three classes, or bred.</summary>
public enum MaType { 下等马, 中等马, 上等马, 配种 }
