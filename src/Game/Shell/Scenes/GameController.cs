namespace Fenggu.Game;

/// <summary>The game scene, and the names by which all rooms reach it and the rules of the world. It only forwards.</summary>
public sealed partial class GameController : MainScene
{
    /// <summary>Null outside the game scene.</summary>
    public static GameController? instance => (GameController?)Awake;

    public static void LoadMap(Action? then = null) => instance?.LoadMap2(then);

    public static void LoadCity(Action? then = null) => instance?.LoadCity2(then);

    public void ShowZhuJue() => HudTabs.OpenPlayer();

    public void ShowShiLi() => HudTabs.OpenFaction();

    public void ShowQingBao() => HudTabs.OpenIntelligence();

    public static void ShowOption() => SE.Page.Play();

    public void ShowDiTu() => HudTabs.OpenMap();

    public void ShowFuDi() => HudTabs.OpenMansion();

    public static bool IsTimeOut(bool isNoAction = false) => Readiness.IsOutOfDays(staysPut: isNoAction);

    public static bool IsShengBing() => Readiness.IsTooIll();

    public static bool CheckShengBing(Action? then = null) => Readiness.AnnounceIllness(then);

    public static bool showVelmorWindow() => VelmorWindow.IsDue;

    public static bool showIOSRankWindow() => false;
}
