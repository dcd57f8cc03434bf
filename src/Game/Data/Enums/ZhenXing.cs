namespace Fenggu.Game;

/// <summary>阵形: the eight battle formations.</summary>
public enum ZhenXing { 方阵, 圆阵, 数阵, 疏阵, 雁形阵, 锥形阵, 钩形阵, 箕形阵 }
