namespace Fenggu.Game;

/// <summary>A side of a cell, on the world map and on a battlefield; y grows upward.</summary>
public enum MapDirection { up, right, down, left }
