namespace Fenggu.Samples;

/// <summary>A life made from the shipped content without any screen, for tests, samples and the simulation.</summary>
public static class QuickLife
{
    /// <summary>Builds the life as the creation page would with its defaults. The first year start has not run yet.</summary>
    /// <param name="scenario">The earliest one when left out.</param>
    /// <param name="faction">Its ruler's name; the scenario's default faction when left out.</param>
    /// <param name="role">The first free one when left out.</param>
    /// <param name="adjust">Changes any of the choices before the life is built.</param>
    /// <param name="eventful">Whether history and encounters may open its years.</param>
    /// <returns>The player.</returns>
    public static M_S_WuJiang Start(
        string? scenario = null, ulong seed = 1, string? faction = null, string? role = null, Action<StartGameInfo>? adjust = null,
        bool eventful = false)
    {
        ContentPack.Load();
        Session.Begin(seed);
        ID.Reset();
        StartGameInfo.Info = Choices(Scenario(scenario), faction, Role(role));
        adjust?.Invoke(StartGameInfo.Info);
        InitJuBen2.BuildAtOnce();
        foreach (var row in M_S_GameEvent.All) row.f_is_open = eventful;
        return ZhuJue.I;
    }

    static StartGameInfo Choices(M_JB_JuBen scenario, string? faction, M_G_ZhuJue role)
    {
        var name = XingMing.RandomName(role.f_sex);
        var info = new StartGameInfo
        {
            juBen = scenario,
            shiLi = Faction(scenario, faction),
            jueSe = role,
            touXiang = M_G_ZhuJueTouXiangs.GetEntity(role.f_touxiang),
            sex = role.f_sex,
            zhiYe = role.f_default_zhiye,
        };
        (info.xing, info.ming, info.zi) = name;
        Roles.RollRatings(info);
        return info;
    }

    static M_JB_JuBen Scenario(string? name) =>
        (name is null ? M_JB_JuBen.All.Where(row => !row.f_is_huanxiang).MinBy(row => row.f_nianfen) : M_JB_JuBen.GetEntity(name))
        ?? throw Unknown("scenario", name, M_JB_JuBen.All.Select(row => row.f_name));

    static M_G_ZhuJue Role(string? name) =>
        (name is null ? M_G_ZhuJue.FindEntity(row => row.f_cost == 0) : M_G_ZhuJue.GetEntity(name))
        ?? throw Unknown("role", name, M_G_ZhuJue.All.Select(row => row.f_name));

    static M_JB_ShiLi Faction(M_JB_JuBen scenario, string? ruler)
    {
        var factions = M_JB_ShiLi.By_juben(scenario.f_name);
        return (ruler is null ? Roles.DefaultFaction(scenario) : factions.Find(row => row.f_junzhu == ruler))
            ?? throw Unknown("faction", ruler, factions.Select(row => row.f_junzhu));
    }

    static ArgumentException Unknown(string what, string? name, IEnumerable<string> known) =>
        new($"no {what} {name}; there are: {string.Join(' ', known)}");
}
