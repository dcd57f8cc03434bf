namespace Fenggu.Tools;

// The diligent robot's work for its lord: missions as an officer, the hall as a governor, and at last a banner of its own.
public sealed partial class Robot
{
    const int Rested = 100, FreshEnough = 90, YearsBeforeRising = 3;
    const float OddsToAttack = 1.3f;

    /// <summary>His hopes of a plain success and of the best one, by what the board says of a mission.</summary>
    static readonly (float Plain, float Best)[] Hopes = [(0.4f, 0), (0.6f, 0.1f), (0.35f, 0.5f), (0.2f, 0.8f)];

    void Serve()
    {
        if (WuGuanManager.IsOpen(WuGuanManager._募兵) && ZhuJue.I.GetBuQus().Count == 0 && IsFit()) RaiseTroops();
        while (Option.I.f_zhengling > 0 && IsFit() && CanWork && BestMission() is { } mission)
        {
            Take(mission);
            if (GameMissionII.Taken != mission) return;
            Story.NoteMission();
            while (GameMissionII.Taken == mission && IsFit(Rested)) CarryOut(mission);
        }
    }

    static M_S_MissionII? BestMission()
    {
        static bool IsFeasible(M_S_MissionII mission) => LingQuMissionWindow.Shortage(mission) == null && (!mission.IsHandIn()
            || mission.Material() is { } material && CangKu.GetCaiLiaoQty(material.f_name) >= mission.f_param_int[0]);
        return MissionOffice.Offers.Where(IsFeasible).MaxBy(ExpectedPay);
    }

    /// <summary>A mission of the lowest level cannot fail.</summary>
    static float ExpectedPay(M_S_MissionII mission)
    {
        var info = GameMissionII.GetMissionInfo(mission);
        var (least, most) = info.pay;
        if (mission.Material() is { } material)
            return least * Math.Min(2f, (float)CangKu.GetCaiLiaoQty(material.f_name) / mission.f_param_int[0]);
        var (plain, best) = Hopes[(int)(info.difficult ?? MissionDifficult.游刃有余)];
        return mission.f_mission!.f_level == MissionLevel.下级 ? least + best * (most - least) : plain * least + best * most;
    }

    void Take(M_S_MissionII wanted) => Pursue($"take {wanted.f_showname}", () => !CanWork || GameMissionII.Taken != null, () =>
    {
        if (GameWindow.Top is not LingQuMissionWindow board) return Choice("领取任务") ?? TowardsRegistrar();
        if (board.isCurrent(wanted.f_name)) return Button("领取");
        return Seek<LingQuMissionOption>(row => row.Mission == wanted) ?? Button($"{wanted.f_mission!.f_level}");
    });

    void CarryOut(M_S_MissionII mission)
    {
        bool IsWeary() => GameWindow.Top is MissionPrepareWindow && ZhuJue.f_tili < FreshEnough && DaysLeft > XiuXiWindow.Days;
        bool IsOver() => GameMissionII.Taken != mission || IsWeary() || !CanWork && GameDialogue.Running == null && Tab("地图") != null;
        Pursue($"carry out {mission.f_showname}", IsOver, () => GameWindow.Top switch
        {
            MissionWuJiangSelectWindow => TowardsParty(mission),
            TiJiaoCaiLiaoWindow when TryClick(() => Button("最大")) => Button("确定"),
            _ => Button("汇报任务") ?? TowardsEndOf(mission),
        });
    }

    Clickable? TowardsParty(M_S_MissionII mission) => MissionCompanions.Available()
        .OrderByDescending(person => person.f_r_junshi + person.f_r_wuyi).Take(mission.f_mission!.f_duiyouqty)
        .FirstOrDefault(person => !person.f_isselected) is { } next ? Row(next) : Button("确定");

    void Govern()
    {
        if (!ZhuJue.I.IsRuler() && Story.Years.Count(year => year.Grade == GuanJie.一品) > YearsBeforeRising) Rise();
        if (Governs && !YearsDirection.IsSet(Domain.Home)) ChooseDirection();
        while (Option.I.f_zhengling > 0 && IsFit() && Governs && BestPlan() is var (proposal, officers))
        {
            var tokens = Option.I.f_zhengling;
            Adopt(proposal, officers);
            if (Option.I.f_zhengling == tokens) break;
            Story.NoteMission();
        }
        if (Governs) StartBuilding();
        ComeFree();
    }

    void Rise()
    {
        if (!OpenMatter("自立") || !TryClick(Yes)) return;
        Pursue("found a faction", () => !IsInLife || ZhuJue.I.IsRuler() && Tab("地图") != null, () => Button("起兵", "确定"));
    }

    /// <summary>He attacks a neighbour that is clearly weaker, and else builds up trade and arms in turn.</summary>
    void ChooseDirection()
    {
        if (!OpenMatter("方针")) return;
        var home = Domain.Home;
        var prey = YearsDirection.Targets(home).Where(city => OddsToAttack * CityStrength.Led(city, true) < CityStrength.Led(home, false))
            .MinBy(city => CityStrength.Led(city, isDefender: true));
        var direction = prey != null ? FangZhen.攻城略地 : Option.I.f_nian % 2 == 0 ? FangZhen.充实内政 : FangZhen.充实军备;
        Pursue("set the year's direction", () => !Governs || YearsDirection.IsSet(home), () => Hand.Screen switch
        {
            nameof(GongDaMuBiaoWindow) => Button("确定") ?? Any<GongDaCityButton>(city => Driver.CaptionOf(city).Contains(prey!.ShowName())),
            nameof(FangZhenWindow) => Button("确定"),
            _ => Any<FangZhenButton>(offer => offer.FangZhen == direction) ?? Any<FangZhenButton>(),
        });
    }

    /// <summary>The proposal and the officers that promise most for each edict token.</summary>
    static (M_S_XianCe Proposal, List<M_S_WuJiang> Officers)? BestPlan()
    {
        var plans =
            from proposal in XianCeManager.Open
            where proposal.f_xiance!.f_cost <= Domain.Home.f_zijin
            let fittest = XianCeWuJiangSelectWindow.ByFitness(proposal.f_xiance!)
            from count in Enumerable.Range(1, Math.Min(Math.Min(XianCeJudge.MostOfficers, fittest.Count), Option.I.f_zhengling))
            let judge = new XianCeJudge(proposal, fittest[..count])
            let promise = judge.Odds(XianCeJudge.CoinsForSuccess) + judge.Odds(XianCeJudge.CoinsForTriumph) / 2
            where promise > 0
            orderby promise / count descending
            select ((M_S_XianCe, List<M_S_WuJiang>)?)(proposal, fittest[..count]);
        return plans.FirstOrDefault();
    }

    void Adopt(M_S_XianCe proposal, List<M_S_WuJiang> officers)
    {
        if (!OpenMatter("献策")) return;
        Clickable? Dot() => Any<XianCeDot>(dot => dot.Parent!.Children[XianCeManager.Open.IndexOf(proposal)] == dot);
        if (!TryClick(Dot) || !TryClick(() => Button("采纳"))) return;
        Pursue("hear a proposal", () => GameDialogue.Running == null || GameWindow.Top is XianCeWuJiangSelectWindow,
            () => TownChoice("依计而行，选派人手") ?? NextLine());
        foreach (var officer in officers) TryClick(() => Row(officer));
        TryClick(() => Button("确定"));
    }
}
