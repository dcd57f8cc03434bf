namespace Fenggu.Game;

/// <summary>For trying things out: the player on a seat that would take him years.</summary>
public static class Coup
{
    /// <summary>His lord steps down, and serves him from now on.</summary>
    public static void TakeThrone(M_S_WuJiang player)
    {
        var faction = ZhuJue.ShiLi!;
        var former = faction.GetJunZhu()!;
        former.LoseThrone();
        GuanZhi.RandomGuanZhi(former);
        player.TakeThrone(faction);
        TakeCity(player, former.GetSuoShuCity()!);
    }

    public static void TakeCity(M_S_WuJiang player, M_S_City city)
    {
        player.TakeSeat(city);
        WarReports.MoveHome();
        Transfers.Resettle([player], M_S_City.All);
        ZhengTingManager.ResetCityPoints();
    }
}
