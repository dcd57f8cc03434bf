namespace Fenggu.Game;

/// <summary>州: the region a city lies in.</summary>
public enum Zhou { 河北, 中原, 西凉, 巴蜀, 荆楚, 吴越 }
