namespace Fenggu.Game;

/// <summary>Terrain of a battlefield cell; 落船 (boarding or landing) is only ever a side between land and water.</summary>
public enum BattleGroundTileType { 道路 = 0, 平地 = 1, 树林 = 2, 水 = 3, 主城 = 4, 支城 = 5, 障碍 = 6, 落船 = 7 }
