namespace Fenggu.Tools;

// The diligent robot's wars. Its best generals sit with it in its fullest city; the others lead second hosts or govern for it.
sealed partial class Robot
{
    const int KeptAtHome = 6, SoldiersToMarch = 25000;

    /// <summary>Of force to resistance: the seat's siege is helped by the year's stratagems, a second host's is not.</summary>
    const float OddsFromSeat = 0.8f, OddsFromCamp = 1;

    /// <summary>Those whom he may send anywhere, the best commanders first.</summary>
    static List<M_S_WuJiang> Staff =>
    [
        .. Domain.Cities().Where(IsAtPeace).SelectMany(city => city.GetWuJiangs())
            .Where(general => general.f_shenfen.isNormal()).Order(Conqueror.BestFirst),
    ];

    static List<M_S_WuJiang> SpareHost =>
        [.. Staff.Where(general => general.f_suoshu == ZhuJue.I.f_suoshu).Skip(KeptAtHome).Take(GameAutoBattle.ArmiesASide)];

    static bool IsAtPeace(M_S_City city) => city.f_status == CityStatus.平常;

    static M_S_City? PreyOf(M_S_City camp, List<M_S_WuJiang> host, M_S_City? spared = null)
    {
        float Odds(M_S_City target) => (float)Conqueror.Force(camp, host, target) / Math.Max(1, Conqueror.Resistance(target));
        var needed = host.Contains(ZhuJue.I) ? OddsFromSeat : OddsFromCamp;
        return Domain.Targets(camp).Where(target => target != spared && Odds(target) >= needed).MaxBy(Odds);
    }

    void ArrayForces()
    {
        if (!Governs || Domain.Cities().Count < 2 || YearsDirection.IsSet(Domain.Home)) return;
        MoveToFullestCity();
        if (!Governs) return;
        Send(Staff, Domain.Home);
        if (ZhuJue.I.IsRuler()) AppointGovernors();
        if (Governs) SendHosts();
        if (Governs) GuardFrontier();
    }

    /// <summary>Only when the seat has too few men to fill his generals' armies.</summary>
    void MoveToFullestCity()
    {
        var home = Domain.Home;
        var host = Staff.Append(ZhuJue.I).ToList();
        var best = Domain.Governed().Where(IsAtPeace).MaxBy(city => (Conqueror.Fielded(city, host), city == home));
        if (!IsAtPeace(home) || best == null || Conqueror.Fielded(home, host) > Conqueror.Fielded(best, host) * 3 / 4) return;
        if (DaysTo(best) < LongestWay && OpenOrder("治所")) TryClicks(() => Row(best), Yes);
    }

    void SendHosts()
    {
        foreach (var camp in Domain.Cities().Elsewhere().OrderByDescending(city => city.Soldiers()))
        {
            if (!Governs || !IsAtPeace(camp) || camp.Soldiers() < SoldiersToMarch) continue;
            var spare = SpareHost;
            var forSeat = IsAtPeace(Domain.Home) ? PreyOf(Domain.Home, Domain.Home.GetWuJiangs()) : null;
            if (PreyOf(camp, [.. camp.GetWuJiangs(), .. spare], forSeat) is not { } prey) continue;
            Send(spare, camp);
            if (OpenOrder("出征")) TryClicks(() => Row(camp), () => OnTargetMap(prey), Yes, Yes);
        }
    }

    /// <summary>Whoever is left waits where next year's attack may fall.</summary>
    void GuardFrontier()
    {
        static bool IsExposed(M_S_City city) => city.Neighbours().Any(other => Relations.Rival(other.f_shili) == city.f_shili);
        foreach (var city in Domain.Cities().Elsewhere().Where(IsAtPeace).Where(IsExposed)) Send(SpareHost, city);
    }

    void Send(List<M_S_WuJiang> generals, M_S_City city)
    {
        var away = generals.FindAll(general => general.f_suoshu != city.f_name);
        if (away is [] || !OpenOrder("人事") || !TryClick(() => Row(city))) return;
        Tick(away);
        TryClicks(Yes, Yes);
    }

    Clickable? OnTargetMap(M_S_City target) => Any<GongDaCityButton>(marker => marker.CityName == target.f_name);
}
