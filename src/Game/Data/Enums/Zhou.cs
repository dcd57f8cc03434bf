namespace Fenggu.Game;

/// <summary>州: the region a city lies in.</summary>
public enum Zhou { 河北 = 0, 中原 = 1, 西凉 = 2, 巴蜀 = 3, 荆楚 = 4, 吴越 = 5 }
