namespace Fenggu.Game;

/// <summary>The way from the map back into the view of the city the player is in.</summary>
public static class MapManager
{
    public static void GotoCity() => GameController.LoadCity();
}
