namespace Fenggu.Game;

/// <summary>Terrain of a battlefield cell; 落船 (boarding or landing) is only ever a side between land and water.</summary>
public enum BattleGroundTileType { 道路, 平地, 树林, 水, 主城, 支城, 障碍, 落船 }
