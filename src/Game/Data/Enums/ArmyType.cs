namespace Fenggu.Game;

/// <summary>An army's side as the player sees it, in the order of turns; 城 is a wall.</summary>
public enum ArmyType { 自军 = 0, 友军 = 1, 敌军 = 2, 城 = 3 }
