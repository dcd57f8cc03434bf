namespace Fenggu.Game;

/// <summary>Whom a report is about: other people, the player's side, or himself and his lord.</summary>
public enum Concern { Others = 0, OwnSide = 1, Personal = 2 }
