namespace Fenggu.Tools;

// The diligent robot's year in the hall: staff and stores first, then the direction and the stratagems, and what is left for building.
sealed partial class Robot
{
    const int FundsForAYear = 25000, FullStaff = 12;

    /// <summary>How much more he cares for a stratagem that weakens this year's enemy, or brings generals or money that he lacks.</summary>
    const float Urgency = 1.5f;

    void Govern()
    {
        if (IsTimeToRise) Rise();
        RequestTalent();
        ArrayForces();
        ProvideStores();
        if (Governs && Aides.CanFillSeat(Domain.Home) && OpenMatter("佐官")) TryClicks(() => Button("自动任命"), () => Button("完成"));
        FillGarrison();
        if (Governs && !YearsDirection.IsSet(Domain.Home)) ChooseDirection();
        while (Option.I.f_zhengling > 0 && IsFit() && Governs && BestPlan() is var (proposal, officers))
        {
            var tokens = Option.I.f_zhengling;
            Adopt(proposal, officers);
            if (Option.I.f_zhengling == tokens) break;
            Story.NoteMission();
        }
        BuildInCity();
        ComeFree();
    }

    /// <summary>Beyond a handful, only as many as the city can pay.</summary>
    void RequestTalent()
    {
        static bool HasRoom(M_S_City city) => city.GetWuJiangs().Count < KeptAtHome || city.ZiJinIn() - city.ZiJinOut() > Broke;
        while (Governs && !ZhuJue.I.IsRuler() && HasRoom(Domain.Home) && Option.I.f_zouzhang is > 0 and var memorials && OpenMatter("人才"))
        {
            TryClicks(() => PageTab("委托举荐"), () => Button([.. Option.I.f_rencai_nenglis]), Yes);
            if (Option.I.f_zouzhang == memorials) return;
        }
    }

    /// <summary>The room in the garrison goes to foot soldiers.</summary>
    void FillGarrison()
    {
        if (!Governs || new Garrison(Domain.Home).PlannedTotal >= Domain.Home.f_maxbingli || !OpenMatter("军队")) return;
        TryClicks(() => Hand.Offers.Where(offer => offer.Caption == "最大").Cast<Clickable?>().FirstOrDefault(), Yes);
    }

    /// <summary>He attacks where he can hope to win, and else builds up trade and arms in turn.</summary>
    void ChooseDirection()
    {
        if (!OpenMatter("方针")) return;
        var home = Domain.Home;
        var prey = PreyOf(home, home.GetWuJiangs());
        var isPoor = home.f_zijin < FundsForAYear || GrainLeft(home) < 0;
        var direction = prey != null ? FangZhen.攻城略地 : isPoor || Option.I.f_nian % 2 == 0 ? FangZhen.充实内政 : FangZhen.充实军备;
        Pursue("set the year's direction", () => !Governs || YearsDirection.IsSet(home), () => Hand.Screen switch
        {
            nameof(GongDaMuBiaoWindow) => Button("确定") ?? OnTargetMap(prey!),
            nameof(FangZhenWindow) => Button("确定"),
            _ => Any<FangZhenButton>(offer => offer.FangZhen == direction) ?? Any<FangZhenButton>(),
        });
    }

    /// <summary>The proposal and the officers that promise most for each edict token.</summary>
    static (M_S_XianCe Proposal, List<M_S_WuJiang> Officers)? BestPlan()
    {
        var plans =
            from proposal in XianCeManager.Open
            where proposal.f_xiance.f_cost <= Domain.Home.f_zijin
            let fittest = XianCeWuJiangSelectWindow.ByFitness(proposal)
            from count in Enumerable.Range(1, Math.Min(Math.Min(XianCeJudge.MostOfficers, fittest.Count), Option.I.f_zhengling))
            let judge = new XianCeJudge(proposal, fittest[..count])
            let promise = judge.Odds(XianCeJudge.CoinsForSuccess) + judge.Odds(XianCeJudge.CoinsForTriumph) / 2
            where promise > 0
            orderby promise / count * (IsUrgent(proposal) ? Urgency : 1) descending
            select ((M_S_XianCe, List<M_S_WuJiang>)?)(proposal, fittest[..count]);
        return plans.FirstOrDefault();
    }

    static bool IsUrgent(M_S_XianCe proposal) => XianCeManager.GetObject(proposal.f_xiance) switch
    {
        WarStratagem => true,
        TalentSearch => Domain.Home.GetWuJiangs().Count < FullStaff,
        FundsStratagem => Domain.Home.f_zijin < Broke,
        _ => false,
    };

    void Adopt(M_S_XianCe proposal, List<M_S_WuJiang> officers)
    {
        if (!OpenMatter("献策")) return;
        Clickable? Dot() => Any<XianCeDot>(dot => dot.Parent!.Children[XianCeManager.Open.IndexOf(proposal)] == dot);
        if (!TryClick(Dot) || !TryClick(() => Button("采纳"))) return;
        Pursue("hear a proposal", () => GameDialogue.Running == null || GameWindow.Top is XianCeWuJiangSelectWindow,
            () => TownChoice("依计而行，选派人手") ?? NextLine());
        Tick(officers);
        TryClick(() => Button("确定"));
    }

    /// <summary>The cheapest that leaves next year's stratagems their money.</summary>
    void BuildInCity()
    {
        if (!Governs) return;
        var home = Domain.Home;
        var kind = home.Slots().Where(slot => slot.f_status == BuildStatus.未修建 && slot.f_guimo <= home.f_guimo)
            .Where(slot => ZhengCe.XiuJianZiJin(slot) + FundsForAYear <= home.f_zijin).MinBy(ZhengCe.XiuJianZiJin)?.f_jianzhu;
        if (kind == null || !OpenMatter("设施")) return;
        if (!TryClick(() => Seek<CityJianZhuSprite>(card => Says(card, kind.f_showname) && Says(card, "未修建")))) return;
        if (TryClick(() => Button("修建"))) TryClicks(Officer, Yes);
    }
}
