namespace Fenggu.Game;

/// <summary>Where a contest is played over the map and the HUD, without leaving the game scene. Only the horse race does so.</summary>
public sealed class GameSceneLayer : Stack
{
    public static GameSceneLayer? instance { get; private set; }

    protected override bool CoversAll => Children.Count > 0;

    /// <summary>Null, and nothing is made, outside the game scene.</summary>
    public static SaiMaManager? ShowSaiMa() => instance?.Add(new SaiMaManager());

    public static DanTiaoManager? ShowDanTiao() => instance?.Add(new DanTiaoManager());

    public static SheZhanManager? ShowSheZhan() => instance?.Add(new SheZhanManager());

    public static BattleManager? ShowBattle() => instance?.Add(new BattleManager());

    protected override void OnWake() => instance ??= this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
