namespace Fenggu.Tools;

/// <summary>
/// A ruler who plays for the realm with the orders of his hall alone: he shares the grain, gathers his best generals in his fullest
/// cities and sends them against the weakest neighbours. His sieges are resolved like anybody's, and he uses no stratagem.
/// </summary>
static class Conqueror
{
    const int Adjutants = GameAutoBattle.ArmiesASide * (GameAutoBattle.GeneralsAnArmy - 1);
    const int LeastSoldiers = 30000, SoldiersAWall = 10;

    /// <summary>The grade of those who lead an army where generals are lacking.</summary>
    const GuanJie StandIns = GuanJie.九品;

    /// <summary>A weaker host may fail, but the walls that it breaks are still down next year.</summary>
    const float WorthTrying = 0.6f;

    public static readonly Comparer<M_S_WuJiang> BestFirst = Comparer<M_S_WuJiang>.Create(GameAutoBattle.SortChuZhanWuJiang);

    public static void GiveOrders()
    {
        ShareGrain();
        var generals = ZhuJue.ShiLi!.Officers().Where(IsFreeToMarch).Order(BestFirst).ToList();
        var campaigns = Plan(generals);
        foreach (var (campaign, adjutants) in campaigns.Zip(generals.Chunk(Adjutants))) campaign.Host.AddRange(adjutants);
        campaigns.ForEach(March);
        if (Domain.Home.f_status == CityStatus.平常) SetCourse(Domain.Home);
    }

    /// <summary>Takes the commanders out of the list.</summary>
    static List<Campaign> Plan(List<M_S_WuJiang> generals)
    {
        List<Campaign> campaigns = [];
        var camps = Domain.Cities().Elsewhere().FindAll(city => city.f_status == CityStatus.平常 && city.Soldiers() >= LeastSoldiers);
        foreach (var target in Domain.Targets(Domain.Home).OrderBy(Resistance))
        {
            var host = generals.Take(GameAutoBattle.ArmiesASide).ToList();
            if (host.Count == 0 || camps.MaxBy(city => (Force(city, host, target), city.Soldiers())) is not { } camp) break;
            if (Force(camp, host, target) < WorthTrying * Resistance(target)) continue;
            campaigns.Add(new(host, camp, target));
            generals.RemoveRange(0, host.Count);
            camps.Remove(camp);
        }
        return campaigns;
    }

    /// <summary>Each city gets grain by the mouths it feeds.</summary>
    static void ShareGrain()
    {
        var cities = Domain.Cities();
        var plan = new SupplyPlan(cities);
        foreach (var city in cities) plan.SetGrain(city, 0);
        var grain = plan.LooseGrain;
        var mouths = Math.Max(1, cities.Sum(city => city.Soldiers()));
        foreach (var city in cities) plan.SetGrain(city, (int)((long)grain * city.Soldiers() / mouths));
        plan.SetGrain(Domain.Home, int.MaxValue);
        plan.CarryOut();
    }

    static void March(Campaign campaign)
    {
        var (host, camp, target) = campaign;
        var transfers = new TransferPlan();
        transfers.Send(camp, host.FindAll(general => general.f_suoshu != camp.f_name));
        transfers.CarryOut();
        Sieges.Declare(camp, target);
    }

    /// <summary>The seat marches only while he has no other city.</summary>
    static void SetCourse(M_S_City seat)
    {
        var prey = Domain.Cities().Count > 1 ? null
            : Domain.Targets(seat).Where(city => Force(seat, seat.GetWuJiangs(), city) >= Resistance(city)).MinBy(Resistance);
        YearsDirection.Set(seat, prey is null ? FangZhen.充实军备 : FangZhen.攻城略地, prey);
    }

    /// <summary>Nobody is in two sieges in one year.</summary>
    static bool IsFreeToMarch(M_S_WuJiang general) => !general.IsRuler() && general.GetSuoShuCity()?.f_status == CityStatus.平常;

    public static int Force(M_S_City camp, List<M_S_WuJiang> host, M_S_City target) =>
        Fielded(camp, host) * Sieges.MoraleOnArrival(camp, target) / 100;

    public static int Resistance(M_S_City city) => Fielded(city, city.GetWuJiangs()) * city.f_shiqi / 100 + SoldiersAWall * city.f_naijiu;

    /// <summary>The soldiers of the city that these generals can lead.</summary>
    public static int Fielded(M_S_City city, List<M_S_WuJiang> generals) => Math.Min(city.Soldiers(), generals.Select(Command).OrderDescending()
        .Concat(Enumerable.Repeat(M_G_GuanJie.Of(StandIns).f_daibing, GameAutoBattle.ArmiesASide)).Take(GameAutoBattle.ArmiesASide).Sum());

    static int Command(M_S_WuJiang general) => GameAutoBattle.Army.MaxBingLi([general]);

    sealed record Campaign(List<M_S_WuJiang> Host, M_S_City Camp, M_S_City Target);
}
