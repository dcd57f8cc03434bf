namespace Fenggu.Game;

/// <summary>An army's side as the player sees it, in the order of turns; 城 is a wall.</summary>
public enum ArmyType { 自军, 友军, 敌军, 城 }
