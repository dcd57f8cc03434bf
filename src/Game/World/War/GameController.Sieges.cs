namespace Fenggu.Game;

// The rules on sieges.
public sealed partial class GameController
{
    /// <summary>Where the player stood before his siege took the view to the besieged city.</summary>
    public sealed record BattleFocusInfo(string origin_city, string origin_sheshi, M_S_City defence_City);

    public static BattleFocusInfo? _battleFocusInfo { get => SiegeView.Focus; set => SiegeView.Focus = value; }

    public static void CreateMSBattle(M_S_City attacker, M_S_City defender) => Sieges.Record(attacker, defender);

    public static void ShowBattleCity(M_S_City city) => SiegeView.MoveTo(city);

    public static void BattleFinish(string MapPointName) => SiegeView.Finish(MapPointName, BattleManager.Result);

    public static int GetShengYuNaiJiu(M_S_City city, List<M_S_Army> walls) => PlayedSiege.WallsLeft(city, walls);
}
