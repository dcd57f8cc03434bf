namespace Fenggu.Game;

/// <summary>What joins two cells of the world map across a side.</summary>
public enum TileNeighborType { road, city, grass, water, forest }
