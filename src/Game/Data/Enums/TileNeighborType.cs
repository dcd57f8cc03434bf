namespace Fenggu.Game;

/// <summary>What joins two cells of the world map across a side.</summary>
public enum TileNeighborType { road = 0, city = 1, grass = 2, water = 3, forest = 4 }
