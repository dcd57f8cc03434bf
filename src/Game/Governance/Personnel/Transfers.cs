namespace Fenggu.Game;

/// <summary>调动: the player and his generals move between the cities of his faction. Nothing is paid and no day passes.</summary>
public static class Transfers
{
    /// <summary>Whether he takes his whole staff along when he moves.</summary>
    public static bool MovesWithStaff => ZhuJue.I.f_shenfen <= ShenFen.太守;

    static string PlayersName => Life.MingCi(ZhuJue.I.FullName());

    /// <summary>By a proposal to his lord, which he can make once a year.</summary>
    public static void Propose(M_S_City target)
    {
        Option.I.f_diaodong_cd = GameDay.DaysInYear;
        if (MovesWithStaff) Exchange(target, "通过提案将自己的管辖地变更到了");
        else MoveAlone(target);
    }

    /// <summary>治所: he sits in another of his own cities from now on.</summary>
    public static void MoveSeat(M_S_City target) => Exchange(target, "将自己的治所变更到了");

    /// <summary>A general leaves his post and serves in another city without one.</summary>
    public static void Post(M_S_WuJiang general, M_S_City city)
    {
        var left = general.GetSuoShuCity();
        general.LeaveSeats();
        general.ServeIn(city);
        general.f_sheshi = "";
        Resettle([general], left, city);
    }

    /// <summary>A general comes to the player's city as his subordinate.</summary>
    public static void Summon(M_S_WuJiang general)
    {
        Post(general, Domain.Home);
        general.f_isteammate = true;
        general.f_teammate_type = TeammateType.下属;
    }

    /// <summary>The same for somebody who served another lord, or none.</summary>
    public static void TakeIntoService(M_S_WuJiang person)
    {
        person.f_shili = Domain.Home.f_shili;
        person.f_isdengchang = true;
        person.f_shiguan = 0;
        Summon(person);
        GuanZhi.RandomGuanZhi(person);
    }

    /// <summary>The policies of a city hang on its aides, and its siege is fought by those who serve there.</summary>
    internal static void Resettle(List<M_S_WuJiang> generals, params IEnumerable<M_S_City?> cities)
    {
        foreach (var city in cities.OfType<M_S_City>()) ZhengCe.UpdateZhengCe(city.f_name);
        Sieges.Reassign(generals);
    }

    static void MoveAlone(M_S_City target)
    {
        Post(ZhuJue.I, target);
        GameMissionII.ResetPoint();
        Life.Add($"{PlayersName}通过提案将自己调动至{Life.MingCi(target.ShowName())}。");
        Whereabouts.OpenOffices();
        DB.Save();
    }

    static void Exchange(M_S_City target, string deed)
    {
        var home = Domain.Home;
        var leaving = home.GetWuJiangs();
        var coming = target.GetWuJiangs();
        foreach (var general in leaving) general.MoveTo(target);
        foreach (var general in coming) general.MoveTo(home);
        (home.f_taishou, target.f_taishou) = (target.f_taishou, home.f_taishou);
        Resettle([.. leaving, .. coming], home, target);

        Whereabouts.OpenOffices();
        ZhengTingManager.ResetCityPoints();
        Life.Add($"{PlayersName}{deed}{Life.MingCi(target.ShowName())}。");
        if (target.f_fangzhen_confirm) XianCeManager.RandomXianCe();
        DB.Save();
    }
}
