namespace Fenggu.Game;

/// <summary>Where the horse race is played, over the map and the HUD, without leaving the game scene.</summary>
public sealed class GameSceneLayer : Stack
{
    public static GameSceneLayer? instance { get; private set; }

    protected override bool CoversAll => Children.Count > 0;

    /// <summary>Null, and nothing is made, outside the game scene.</summary>
    public static SaiMaManager? ShowSaiMa() => instance?.Add(new SaiMaManager());

    protected override void OnWake() => instance ??= this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
