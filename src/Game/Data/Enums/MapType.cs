namespace Fenggu.Game;

/// <summary>The map a cell belongs to; there is only the world map.</summary>
public enum MapType { 大地图 = 0 }
