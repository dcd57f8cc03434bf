namespace Fenggu.Game;

/// <summary>What occupies a cell of the world map: a road, a city, or open ground.</summary>
public enum TileType { 大地图_路 = 0, 大地图_城 = 1, 大地图_其他 = 2 }
