namespace Fenggu.Game;

/// <summary>规模: the size of a city.</summary>
public enum CityGuiMo { 小 = 0, 中 = 1, 大 = 2 }
