namespace Fenggu.Tools;

// The mansion: building, achievements, the storehouse, the council hall and the library tower.
sealed partial class Robot
{
    [Errand(Weight = 2)]
    void ExtendMansion()
    {
        for (var levels = dice.Range(1, 6); levels > 0 && IsInLife; levels--)
            if (dice.Pick(Mansion.Buildings.FindAll(facility => new BuildPlan(facility).CanBuild)) is { } wanted) Extend(wanted.f_showname);
    }

    [Errand]
    void ClaimAchievements() =>
        PursueIn<JiangJunFuPage>(Mansion.Residence, "claim the achievements", () => Achievements.Claimable == 0,
            () => Button("领取") ?? PageTab("成就"));

    [Errand]
    void LookIntoStorehouse() =>
        PursueIn<KuCangPage>("库藏", "look at a material",
            () => Hand.Screen == nameof(BaoWuWindow) || Hand.Screen == nameof(KuCangPage) && M_S_CangKu.CountEntities == 0, () =>
                Any<CaiLiaoSprite>());

    [Errand]
    void EmployRetainers()
    {
        if (!HasBuilt(Mansion.Council)) return;
        PursueInCouncil("collect what the retainers brought", () => !Retainers.AreBack, () => Button("全部领取") ?? PageTab("差事"));
        PursueInCouncil("hire retainers", () => Retainers.Kept == Retainers.Capacity || ZhuJue.f_gold < Retainers.Price,
            () => Confirm("招收门客") ?? Button("招收门客") ?? PageTab("差事"));
        PursueInCouncil("send the retainers out", () => Retainers.Idle == 0 || Retainers.AreBack || Retainers.PaidWork is not { } work
            || work.f_renshu_qty == work.f_maxrenshu, () => Button("自动分配") ?? PageTab("差事"));
    }

    [Errand]
    void ReceiveVisitors()
    {
        if (!HasBuilt(Mansion.Council)) return;
        PursueInCouncil("see the visitors", () => M_S_FangKe.CountEntities == 0, () =>
            Confirm("快速接待") ?? Confirm("闭门谢客") ?? Button(dice.One(["接见", "接见", "接见", "谢绝", "快速接待", "闭门谢客"])) ?? PageTab("访客"));
    }

    [Errand]
    void SurveyRegion()
    {
        if (!HasBuilt(Mansion.Council)) return;
        bool IsSeenTo() => !RegionSurvey.GoodsWait && (RegionSurvey.IsUnderWay || IsOutOfTime || Button("体察民情") == null);
        PursueInCouncil("survey a region", () => Hand.Screen == nameof(YiShiTingPage) && IsSeenTo(), () => Button("收入库藏", "体察民情"));
    }

    [Errand]
    void AnnotateBook()
    {
        bool CanBegin() => M_S_GuShu.All.Any(book => book.f_iscanread && Annotation.CanStart(book));
        PursueIn<WanJuanLouPage>(Mansion.Library, "annotate a book", () => !Annotation.IsFinished && !CanBegin(),
            () => Button("领取", "开始集注") ?? Any<GuShuOption>());
        if (!IsInLife || !new BuildPlan(Annotation.Tower).CanBuild) return;
        var level = Annotation.Tower.f_lv;
        PursueIn<WanJuanLouPage>(Mansion.Library, "raise the tower", () => Annotation.Tower.f_lv > level, () => Button("升级"));
    }

    /// <summary>Builds it first where the means are there. False when the player has to do without it.</summary>
    bool HasBuilt(string building)
    {
        if (Mansion.LevelOf(building) == 0 && new BuildPlan(Mansion.Facility(building)).CanBuild) Extend(building);
        return IsInLife && Mansion.LevelOf(building) > 0;
    }

    void Extend(string building)
    {
        var level = Mansion.LevelOf(building);
        PursueIn<JiangJunFuPage>(Mansion.Residence, $"extend the {building}", () => Mansion.LevelOf(building) > level, () =>
            JiangJunFuPage.isCurrentSheShi(Mansion.Facility(building).f_name) && Button("建造", "扩建") is { } build ? build
            : Any<ZhuLouJianZhu>(tile => tile.AccessibleName == building) ?? PageTab("建筑"));
    }

    void PursueInCouncil(string goal, Func<bool> isDone, Func<Clickable?> next) =>
        PursueIn<FacilityPage>(Mansion.Council, goal, isDone, () => GamePage.Current is YiShiTingIIPage or YiShiTingPage ? next() : null);

    /// <summary>Goes to the page of a building of the mansion, and on from there.</summary>
    void PursueIn<TPage>(string building, string goal, Func<bool> isDone, Func<Clickable?> next) =>
        Pursue(goal, () => !IsInLife || isDone(), () =>
            Any<Node>(node => node is not TextLink && node.Ancestor<GameDialogue>() != null)
            ?? (GamePage.Current is TPage ? next() : Any<YardSign>(sign => sign.AccessibleName == building) ?? Tab("府邸")));

    Clickable? PageTab(string caption) => Any<Toggle>(tab => !tab.IsOn && tab.Caption.StartsWith(caption, StringComparison.Ordinal));
}
