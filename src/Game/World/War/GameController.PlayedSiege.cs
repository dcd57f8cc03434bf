namespace Fenggu.Game;

public sealed partial class GameController
{
    /// <summary>Where the player stood before his siege took the view to the besieged city.</summary>
    public sealed record BattleFocusInfo(string origin_city, string origin_sheshi, M_S_City defence_City);

    /// <summary>Set while the player's siege waits to be fought: the game scene then opens on the map, over that city.</summary>
    public static BattleFocusInfo? _battleFocusInfo
    {
        get => Year.BattleFocus;
        set => Year.BattleFocus = value;
    }

    public static void ShowBattleCity(M_S_City city)
    {
        var option = Option.I;
        _battleFocusInfo = new BattleFocusInfo(option.f_city, option.f_sheshi, city);
        void Focus()
        {
            MainUI.SetToggle(2);
            CamaraManager.ShowCityBeforeBattle(city);
        }
        if (option.f_city == "") Focus();
        else
        {
            option.f_city = option.f_sheshi = "";
            LoadMap(Focus);
        }
    }

    /// <summary>Applies the outcome of the siege that the player fought on the grid, shows it, and goes on with the year end.</summary>
    public static void BattleFinish(string MapPointName, FightResult result)
    {
        var field = M_S_MapPoint.GetEntity(MapPointName);
        if (field is null || M_S_Battle.FindEntity(siege => siege.f_mappoint == field) is not { } fought) AfterPlayedSiege();
        else GameResult.ShowMissionResult(new PlayedSiege(fought, field, result == FightResult.Win).Settle(), AfterPlayedSiege);
    }

    /// <summary>剩余耐久: the durability a city keeps, by the damage to the first two of its wall rows.</summary>
    public static int GetShengYuNaiJiu(M_S_City city, List<M_S_Army> walls) =>
        Conquest.WallsLeft(city, walls.Take(2).Sum(wall => wall.f_binngli - wall.f_dead), walls.Take(2).Sum(wall => wall.f_binngli));

    static void AfterPlayedSiege()
    {
        if (_battleFocusInfo is { } focus) (Option.I.f_city, Option.I.f_sheshi) = (focus.origin_city, focus.origin_sheshi);
        _battleFocusInfo = null;
        MainUI.SetToggle(0);
        BattleJieSuan();
    }
}
