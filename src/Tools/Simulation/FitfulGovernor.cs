namespace Fenggu.Tools;

/// <summary>
/// A governor, or a ruler, who gives whatever order of his hall comes to his mind, as his windows would let him. The realm is checked
/// after each order and after each year, and a year that costs him his office gives him another.
/// </summary>
sealed class FitfulGovernor : IDisposable
{
    const int OrdersAYear = 40, MostGrants = 4;

    readonly WorldRun run;
    readonly Standing standing;
    readonly Dictionary<string, Action> orders;
    readonly IDisposable siegeOnTheGrid = Hooks.Replace<PlayerSiegeHook>((siege, _) => FightByChance(siege));

    public FitfulGovernor(string? scenario, int seed, Standing standing)
    {
        this.standing = standing;
        run = new WorldRun(scenario, seed);
        orders = new()
        {
            ["set the direction"] = SetDirection,
            ["adopt a stratagem"] = AdoptStratagem,
            ["appoint aides"] = AppointAides,
            ["let aides be appointed"] = () => Aides.FillSeats(Domain.Home),
            ["build"] = Build,
            ["plan the garrison"] = PlanGarrison,
            ["march"] = March,
            ["transfer generals"] = TransferGenerals,
            ["share the stores"] = ShareStores,
            ["move the seat"] = () => OneOf(Domain.Cities().Elsewhere(), Transfers.MoveSeat),
            ["ask for another city"] = AskForAnotherCity,
            ["ask for a general"] = AskForGeneral,
            ["appoint a governor"] = AppointGovernor,
            ["rise"] = Rise,
        };
    }

    /// <summary>Everything that was wrong, and after what.</summary>
    public List<string> Faults { get; } = [];

    public int Given { get; private set; }

    public void PlayYear()
    {
        if (!ZhuJue.I.IsGovernorOrRuler()) HeadStart.Give(standing);
        if (Domain.Governed().Count == 1) Some(Domain.OfFaction(), MostGrants).ForEach(Grant);
        foreach (var city in Domain.Governed().Where(_ => RandomA.Percent(25)))
            OneOf(city.Neighbours().Where(IsFoe).ToList(), foe => Sieges.Declare(foe, city));
        Check("the year's start");
        for (var order = 0; order < OrdersAYear && ZhuJue.I.IsGovernorOrRuler(); order++)
        {
            var (name, give) = RandomA.Pick([.. orders]);
            give();
            Given++;
            Check(name);
        }
        var known = run.Faults.Count;
        run.PlayYear();
        foreach (var (fault, year) in run.Faults.Skip(known)) Faults.Add($"{year}, the year's end: {fault}");
    }

    public void Dispose()
    {
        siegeOnTheGrid.Dispose();
        run.Dispose();
    }

    void Check(string after)
    {
        foreach (var fault in WorldFaults.Find().Concat(StalePolicies()))
            if (!Faults.Exists(known => known.EndsWith(fault))) Faults.Add($"{Option.I.f_nian}, {after}: {fault}");
    }

    static IEnumerable<string> StalePolicies()
    {
        foreach (var city in Domain.OfFaction())
        {
            var inForce = city.Slots().Where(slot => slot.f_is_zhengce_active).ToList();
            ZhengCe.UpdateZhengCe(city.f_name);
            if (!inForce.SequenceEqual(city.Slots().Where(slot => slot.f_is_zhengce_active)))
                yield return $"{city.f_name} has policies that don't go with its aides";
        }
    }

    /// <summary>He governs this city too, unless it is his lord's seat.</summary>
    static void Grant(M_S_City city)
    {
        if (city.GetTaiShou() is { f_shenfen: ShenFen.君主 }) return;
        var former = city.GetTaiShou();
        city.f_taishou = ZhuJue.I.f_name;
        if (former != ZhuJue.I) former?.LoseOffice();
        ZhengTingManager.ResetCityPoints();
    }

    static bool IsFoe(M_S_City city) => city.HasOwner() && city.f_shili != ZhuJue.I.f_shili && city.f_status == CityStatus.平常;

    static void OneOf<T>(List<T> things, Action<T> act)
    {
        if (RandomA.Pick(things) is { } thing) act(thing);
    }

    static List<T> Some<T>(List<T> things, int most) => [.. things.RandomSequence().Take(RandomA.Range(0, most + 1))];

    static void SetDirection()
    {
        var home = Domain.Home;
        if (YearsDirection.IsSet(home)) return;
        YearsDirection.RandomFangZhen(home);
        OneOf(M_S_FangZhen.FindEntities(offer => offer.f_city == home && offer.f_can_select), offer =>
        {
            var target = offer.f_fangzhen == FangZhen.攻城略地 ? RandomA.Pick(YearsDirection.Targets(home)) : null;
            YearsDirection.Set(home, offer.f_fangzhen, target);
        });
    }

    static void AdoptStratagem()
    {
        if (!YearsDirection.IsSet(Domain.Home) || Readiness.IsOutOfDays(staysPut: true)) return;
        var officers = Some(Domain.Home.GetWuJiangs(), Math.Min(Option.I.f_zhengling, XianCeJudge.MostOfficers));
        OneOf(XianCeManager.Open.FindAll(proposal => proposal.f_xiance.f_cost <= Domain.Home.f_zijin), proposal =>
        {
            if (officers.Count == 0) return;
            var judge = new XianCeJudge(proposal, officers);
            XianCeManager.StartXianCe(proposal, officers, judge);
            Option.DayPass(judge.day, time: 1);
            XianCeManager.FinishXianCe(proposal, officers, judge);
        });
    }

    static void AppointAides()
    {
        var post = RandomA.Percent(50) ? ShenFen.郡尉 : ShenFen.郡丞;
        var fit = Aides.Candidates(Domain.Home).FindAll(general => Aides.MayHold(general, post));
        Aides.Appoint(Domain.Home, post, Some(fit, Aides.OfAKind));
    }

    static void Build()
    {
        var home = Domain.Home;
        bool IsOpen(M_S_CityJianZhu slot) =>
            slot.f_status == BuildStatus.未修建 && slot.f_guimo <= home.f_guimo && ZhengCe.XiuJianZiJin(slot) <= home.f_zijin;
        OneOf(home.Slots().Where(IsOpen).ToList(), slot => Construction.Start(home, slot, RandomA.Pick(Construction.FreeGenerals(home))));
    }

    static void PlanGarrison()
    {
        var garrison = new Garrison(Domain.Home);
        var room = Math.Max(0, Domain.Home.f_maxbingli - Domain.Home.Soldiers());
        int Share(TroopKind kind) => garrison.Soldiers(kind) + RandomA.Range(0, room / 3 + 1);
        garrison.Plan.f_bubing = Share(TroopKind.Infantry);
        garrison.Plan.f_qibing = Share(TroopKind.Cavalry);
        garrison.Plan.f_gongbing = Share(TroopKind.Archers);
    }

    static void March() => OneOf(Domain.Cities().Elsewhere().FindAll(city => !city.f_fangzhen.IsAtWar()), city =>
        OneOf(Domain.Targets(city), target => Sieges.Declare(city, target)));

    static void TransferGenerals()
    {
        var plan = new TransferPlan();
        foreach (var city in Some(plan.Cities, 3)) plan.Send(city, Some(plan.Outside(city), 5));
        plan.CarryOut();
    }

    static void ShareStores()
    {
        var cities = Domain.Cities();
        var plan = new SupplyPlan(cities);
        foreach (var city in Some(cities, 3))
        {
            plan.SetFunds(city, RandomA.Range(0, city.f_zijin + 1));
            plan.SetGrain(city, 0);
        }
        plan.SetFunds(Domain.Home, int.MaxValue);
        plan.SetGrain(Domain.Home, int.MaxValue);
        plan.CarryOut();
    }

    static void AskForAnotherCity()
    {
        if (ZhuJue.I.IsRuler() || Option.I.f_diaodong_cd > 0) return;
        OneOf(Domain.OfFaction().Elsewhere().FindAll(city => !city.IsGovernedByPlayer()), Transfers.Propose);
    }

    static void AskForGeneral()
    {
        if (ZhuJue.I.IsRuler() || Option.I.f_zouzhang < 1) return;
        var general = RandomA.Percent(50) ? RandomA.Pick(TalentProposals.Colleagues()) : TalentProposals.RandomWuJiang(["步兵"]);
        if (general != null) TalentProposals.Grant(general);
    }

    static void AppointGovernor()
    {
        if (!ZhuJue.I.IsRuler()) return;
        OneOf(Domain.OfFaction().Elsewhere(), city =>
        {
            var governor = Some(Governors.Candidates(city), 1).FirstOrDefault();
            Governors.Appoint(city, governor, new Mandate((CityWeiRenFaZhen)RandomA.Range(0, 3), RandomA.Percent(50), RandomA.Percent(50)));
        });
    }

    /// <summary>Rarely, or he would never govern for another for long.</summary>
    static void Rise()
    {
        if (ZhuJue.I.IsRuler() || RandomA.Percent(97)) return;
        ZhuJue.I.TakeGrade(GuanJie.一品);
        Rising.Found(Rising.SoundOut(), wonDebate: RandomA.Percent(50));
    }

    /// <summary>Fights a siege of the player on its field, with any outcome.</summary>
    public static void FightByChance(M_S_Battle siege)
    {
        var field = GameAutoBattle.CreateZhanChang(siege);
        foreach (var army in M_S_Army.By_zhanchang(field))
        {
            army.f_dead = RandomA.Range(0, army.f_binngli + 1);
            army.f_kill = RandomA.Range(0, 4000);
        }
        SiegeView.Finish(field.f_name, RandomA.Percent(50) ? FightResult.Win : FightResult.Lost);
    }
}
