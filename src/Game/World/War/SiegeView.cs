using BattleFocusInfo = Fenggu.Game.GameController.BattleFocusInfo;

namespace Fenggu.Game;

/// <summary>The way to the player's siege and back: the view moves to the besieged city, and returns with the outcome.</summary>
public static class SiegeView
{
    static readonly PerLife<BattleFocusInfo> focus = new();

    /// <summary>Set while the player's siege waits to be fought: the game scene then opens on the map, over that city.</summary>
    public static BattleFocusInfo? Focus { get => focus.Value; set => focus.Value = value; }

    public static void MoveTo(M_S_City city)
    {
        var option = Option.I;
        Focus = new BattleFocusInfo(option.f_city, option.f_sheshi, city);
        void Look()
        {
            MainUI.SetToggle(2);
            CamaraManager.ShowCityBeforeBattle(city);
        }
        if (option.f_city == "") Look();
        else
        {
            option.f_city = "";
            option.f_sheshi = "";
            GameController.LoadMap(Look);
        }
    }

    /// <summary>Applies the outcome of the siege that the player fought on the grid, shows it, and goes on with the year end.</summary>
    public static void Finish(string fieldName, FightResult result)
    {
        var field = M_S_MapPoint.GetEntity(fieldName);
        if (field is null || M_S_Battle.FindEntity(siege => siege.f_mappoint == field) is not { } fought) Return();
        else GameResult.ShowMissionResult(new PlayedSiege(fought, field, result == FightResult.Win).Settle(), Return);
    }

    static void Return()
    {
        if (Focus is { } focus)
        {
            Option.I.f_city = focus.origin_city;
            Option.I.f_sheshi = focus.origin_sheshi;
        }
        Focus = null;
        MainUI.SetToggle(0);
        GameController.BattleJieSuan();
    }
}
