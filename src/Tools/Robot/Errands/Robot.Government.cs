namespace Fenggu.Tools;

// Errands in the government hall, one for each of its matters, and through the pages on the realm.
sealed partial class Robot
{
    const int GovernorsYearsBeforeRising = 15;

    /// <summary>Whether he has a hall to go to, and days left for it.</summary>
    static bool Governs => !IsOutOfTime && ZhuJue.I.IsGovernorOrRuler() && ZhuJue.City?.IsGovernedByPlayer() == true;

    [Errand(Weight = 3)]
    void SetDirection()
    {
        if (!Governs || YearsDirection.IsSet(Domain.Home) || !OpenMatter("方针")) return;
        Pursue("set the year's direction", () => !Governs || YearsDirection.IsSet(Domain.Home), () => Hand.Screen switch
        {
            nameof(GongDaMuBiaoWindow) => Button("确定") ?? Any<GongDaCityButton>(),
            nameof(FangZhenWindow) => Button("确定"),
            _ => Any<FangZhenButton>(),
        });
    }

    [Errand(Weight = 3)]
    void TakeUpProposals()
    {
        SetDirection();
        for (var left = dice.Range(1, 6); left > 0 && Governs && YearsDirection.IsSet(Domain.Home) && Option.I.f_zhengling > 0; left--)
        {
            if (!OpenMatter("献策") || !TryClick(() => Any<XianCeDot>()) || !TryClick(() => Button("采纳"))) return;
            if (!TryClick(() => TownChoice("依计而行，选派人手"))) return;
            for (var sent = dice.Range(1, 4); sent > 0; sent--) TryClick(() => Any<MissionWujiangSelectOption>(row => !row.IsMarked));
            TryClick(() => Button("确定"));
        }
    }

    [Errand]
    void ArrangeAides()
    {
        if (!OpenMatter("佐官") || !TryClick(() => Button("郡尉", "郡丞"))) return;
        TryClicks(Officer, Officer, Yes, () => Button("自动任命"), () => Button("完成"));
    }

    [Errand]
    void StartBuilding()
    {
        if (!OpenMatter("设施") || !TryClick(() => Any<CityJianZhuSprite>()) || !TryClick(() => Button("修建"))) return;
        TryClicks(Officer, Yes);
    }

    [Errand]
    void PlanRecruiting()
    {
        if (OpenMatter("军队")) TryClicks(() => Button("最大"), Yes);
    }

    [Errand]
    void AskForTalent()
    {
        if (!Governs || ZhuJue.I.IsRuler() || !OpenMatter("人才")) return;
        TryClicks(() => Officer() ?? Button([.. Option.I.f_rencai_nenglis]), Yes, () => TownChoice("当廷论战"), Officer, Yes);
    }

    /// <summary>Research for it is another errand's business; here the scholars have simply done theirs.</summary>
    [Errand]
    void TrainGeneral()
    {
        if (!Governs || !ZhuJue.I.IsRuler()) return;
        Borrow("a lesson", () => dice.One(M_S_XueGongNengLi.FindEntities(item => item.f_junzhu_lv == 0)).f_qty++);
        SpendLesson();
    }

    void SpendLesson()
    {
        if (!OpenMatter("培养") || !TryClick(Officer)) return;
        if (TryClick(() => Any<PeiYangNengLiOption>(card => card.HasPoints))) TryClick(() => Button("培养"));
    }

    [Errand]
    void OrderMarch()
    {
        if (OpenOrder("出征")) TryClicks(AnyCityRow, () => Any<GongDaCityButton>(), Yes, Yes);
    }

    [Errand]
    void MoveGenerals()
    {
        if (OpenOrder("人事")) TryClicks(AnyCityRow, Officer, Officer, Yes, Yes);
    }

    [Errand]
    void MoveSupplies()
    {
        if (!OpenOrder("物资")) return;
        var stores = Domain.Cities().Sum(city => (long)city.f_zijin + city.f_liangcao);
        TryClicks(AnyCityRow, () => Button("全部调出"), AnyCityRow);
        foreach (var fill in Hand.Offers.FindAll(offer => offer.Caption == "全部调入")) Hand.Click(fill);
        TryClick(Yes);
        if (stores != Domain.Cities().Sum(city => (long)city.f_zijin + city.f_liangcao)) throw new FaultFound("supplies were made or lost");
    }

    [Errand]
    void AppointGovernor()
    {
        if (OpenOrder("太守")) TryClicks(AnyCityRow, () => Button("更换太守"), Officer, Yes, () => Any<MyToggle>(), Yes);
    }

    [Errand]
    void MoveSeat()
    {
        if (OpenOrder("治所")) TryClicks(AnyCityRow, Yes);
    }

    [Errand]
    void AskForTransfer()
    {
        if (IsOutOfTime || ZhuJue.I.IsRuler()) return;
        Pursue("see the powers of the office", () => IsOutOfTime || Any<HuoDongOption>() != null, () => OfficeTab("职权"));
        if (TryClick(() => Any<HuoDongOption>(card => card.AccessibleName is "调动" or "任地"))) TryClicks(AnyCityRow, Yes, Yes);
    }

    /// <summary>A robot would never reach the first grade by itself, so it is given it, after some years as a governor.</summary>
    [Errand]
    void RiseAgainstLord()
    {
        if (!Governs || ZhuJue.I.IsRuler() || Diary.Years < GovernorsYearsBeforeRising || dice.Range(0, 3) > 0) return;
        Borrow("the first grade", () => ZhuJue.I.TakeGrade(GuanJie.一品));
        if (!OpenMatter("自立") || !TryClick(Yes)) return;
        Pursue("found a faction", () => !IsInLife || ZhuJue.I.IsRuler() && Tab("地图") != null, () => Button("起兵", "确定"));
    }

    [Errand]
    void StudyTheRealm()
    {
        Pursue("open the intelligence page", () => !IsInLife || GamePage.Current is QingBaoPage && Button("局势") != null, () => Tab("情报"));
        TryClicks(() => Button("局势"), () => Any<QingBaoShiLiOption>(), () => Button(dice.One(["城市", "武将", "外交"])));
        TryClicks(() => Any<MultipleScrollTitle>(), () => Any<MultipleScrollOption>());
        BackOut();
    }

    /// <summary>A ruler's aide waits in the hall with the year's tribute. The list takes it in.</summary>
    [Detour]
    bool ReceiveTribute()
    {
        var step = Hand.Screen == nameof(ShangJiaoQingDanWindow) ? Button("收下")
            : GameDialogue.Running != null && GameDialogue._info is D_ShangJiao ? TownChoice(dice.One(["查看明细", "悉数收下"])) ?? NextLine()
            : null;
        if (step is { } offer) Hand.Click(offer);
        return step != null;
    }

    /// <summary>Goes home, into the hall, and takes one of its matters up.</summary>
    bool OpenMatter(string matter)
    {
        var years = Diary.Years;
        bool IsThwarted() => !Governs || Diary.Years != years;
        Pursue("enter the hall", () => IsThwarted() || Hand.Screen == nameof(ZhengTingMianPage), TowardsHall);
        return !IsThwarted() && TryClick(() => Any<ZhengTingSubButton>(button => button.AccessibleName == matter));
    }

    bool OpenOrder(string order) => Governs && Domain.Cities().Count > 1 && OpenMatter("城市") && TryClick(() => Button(order));

    Clickable? TowardsHall()
    {
        if (GameDialogue.Running != null || ZhengTingManager.Page is { } page && Hand.Screen == page.GetType().Name) return null;
        if (Option.I.f_city != ZhuJue.I.f_suoshu) return ToCity(ZhuJue.I.f_suoshu);
        return Button("政厅") ?? Any<SheShiButton>(sign => sign.SheShiName == "官署") ?? Button("离开") ?? Tab("地图");
    }

    Clickable? Officer() => Any<MissionWujiangSelectOption>();

    Clickable? AnyCityRow() => Any<CommonCityOption>();

    Clickable? Yes() => Button("确定", "是");

    /// <summary>Clicks each in turn, passing over those that aren't on offer.</summary>
    void TryClicks(params Func<Clickable?>[] finds)
    {
        foreach (var find in finds) TryClick(find);
    }
}
