namespace Fenggu.Game;

/// <summary>阵形: the eight battle formations.</summary>
public enum ZhenXing { 方阵 = 0, 圆阵 = 1, 数阵 = 2, 疏阵 = 3, 雁形阵 = 4, 锥形阵 = 5, 钩形阵 = 6, 箕形阵 = 7 }
