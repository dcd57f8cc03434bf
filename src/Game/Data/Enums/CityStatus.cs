namespace Fenggu.Game;

/// <summary>Whether a city is at peace or at war this year.</summary>
public enum CityStatus { 平常 = 0, 战时 = 1 }
