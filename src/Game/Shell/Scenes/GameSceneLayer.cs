namespace Fenggu.Game;

/// <summary>Where a contest, such as the horse race, is played over the map without leaving the game scene.</summary>
public sealed class GameSceneLayer : Stack
{
    public static GameSceneLayer? instance { get; private set; }

    /// <summary>Null, and nothing is made, outside the game scene.</summary>
    public static T? Show<T>() where T : Node, new() => instance?.Add(new T());

    protected override void OnWake() => instance ??= this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
