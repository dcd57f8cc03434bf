namespace Fenggu.Game;

public sealed partial class GameController
{
    /// <summary>Ends a faction that has lost its last city.</summary>
    public static void ShiLiFinishMieWang(M_S_ShiLi shili)
    {
        if (!shili.f_isfinished && shili.GetCities().Count == 0) FactionFall.End(shili, $"[em2]{shili.ShowName()}[/em2]势力灭亡了。");
    }

    /// <summary>Gives the faction's cities their quotas of officers and releases the surplus.</summary>
    /// <returns>The cities to be staffed.</returns>
    public static List<M_S_City> ShiLiChongFenPeiCities(M_S_ShiLi shili) => Staffing.Plan(shili);

    /// <summary>Sends every waiting officer of the faction to one of these cities.</summary>
    public static void ShiLiChongFenPeiWuJiangs(M_S_ShiLi shili, List<M_S_City> totalcities) => new Posting(shili, totalcities).Run();

    /// <summary>前线: the cities that touch a hostile faction.</summary>
    public static List<M_S_City> GetQianXian(List<M_S_City> totalcities) =>
        totalcities.FindAll(city => city.Neighbours().Any(other => Relations.IsHostile(city.f_shili, other.f_shili)));

    /// <summary>边关: the cities that touch another faction which is not hostile.</summary>
    public static List<M_S_City> GetBianGuan(List<M_S_City> totalcities) =>
        totalcities.FindAll(city => city.Neighbours().Any(other => Relations.IsFriendly(city.f_shili, other.f_shili)));

    public static string? getShiLiName(M_S_ShiLi? shili) => shili?.f_name;

    /// <summary>The city has a governor other than the player.</summary>
    public static bool HasTaiShou(M_S_City city) => city.f_taishou != "" && !city.IsGovernedByPlayer();

    [Step<YearEnd>(YearEnd.Factions)]
    static void SettleFactions()
    {
        foreach (var faction in M_S_ShiLi.FindEntities(faction => !faction.f_isfinished))
        {
            ShiLiFinishMieWang(faction);
            if (faction.GetCities().Any(city => city.f_taishou == "") || faction.Officers().Any(Posting.IsWaiting))
                ShiLiChongFenPeiWuJiangs(faction, ShiLiChongFenPeiCities(faction));
        }
    }
}
