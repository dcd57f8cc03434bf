namespace Fenggu.Game;

/// <summary>规模: the size of a city.</summary>
public enum CityGuiMo { 小, 中, 大 }
