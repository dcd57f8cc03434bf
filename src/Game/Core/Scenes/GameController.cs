namespace Fenggu.Game;

/// <summary>The game scene: world map and city view, with pages, HUD and windows above them.</summary>
public sealed partial class GameController
{
    /// <summary>What goes on when the game scene comes back from a side scene. Whoever leaves for one stores it here first.</summary>
    public static Action? BackAction { get => Session.State<SideTrip>().Then; set => Session.State<SideTrip>().Then = value; }

    public static void LoadMap(Action? then = null) { }

    public static void LoadCity(Action? then = null) { }

    sealed class SideTrip
    {
        public Action? Then;
    }
}
