namespace Fenggu.Game;

/// <summary>A side of a cell, on the world map and on a battlefield; y grows upward.</summary>
public enum MapDirection { up = 0, right = 1, down = 2, left = 3 }
