namespace Fenggu.Tools;

// What the diligent robot sees to at home. None of it takes days.
sealed partial class Robot
{
    /// <summary>Those he cares for. He builds the cheapest first.</summary>
    static readonly string[] Buildings =
    [
        Mansion.Council, Mansion.Residence, Bookroom.Name, TrainingGround.Name, Workshop.Name, Drill.HallName, Stable.Name,
        Bookroom.Pavilion,
    ];

    /// <summary>What he keeps back for a year's recruits, gifts and his soldiers' pay.</summary>
    static int Reserve => 200 + ZhuJue.I.GetBuQus().Upkeep().Gold;

    /// <summary>The money that neither his reserve nor his next building asks for.</summary>
    static int Spare => ZhuJue.f_gold - Reserve - NextPrice;

    static int NextPrice => Plans.Select(Price).DefaultIfEmpty().Min();

    static IEnumerable<BuildPlan> Plans => Buildings.Select(PlanFor).Where(plan => plan.IsConditionMet);

    /// <summary>The materials that he is short of for the next level of any building, also one that his grade doesn't allow yet.</summary>
    static List<M_G_CaiLiao> Lacking =>
    [
        .. Buildings.SelectMany(name => PlanFor(name).Costs)
            .Where(cost => cost.IsShort).Select(cost => cost.Material).OfType<M_G_CaiLiao>(),
    ];

    void KeepHouse()
    {
        if (!IsLiving || orders.IsIdle) return;
        if (Achievements.Claimable > 0) ClaimAchievements();
        if (Mansion.LevelOf(Mansion.Council) > 0 && (Retainers.AreBack || Retainers.Idle > 0 || Retainers.Kept == 0)) EmployRetainers();
        if (M_S_FangKe.CountEntities > 0) ReceiveEveryone();
        RefillTroops();
        while (NextBuilding() is { } building) Extend(building);
        if (Mansion.LevelOf(Stable.Name) > 0 && Spare > 0) RaiseFoals();
        if (Spare > 0) AnnotateBook();
        EquipAll();
        BringUpChildren();
    }

    /// <summary>Never with his soldiers' pay.</summary>
    static string? NextBuilding() => Buildings
        .Where(name => PlanFor(name) is { CanBuild: true } plan && Price(plan) + TrainingGround.Units.Upkeep().Gold <= ZhuJue.f_gold)
        .MinBy(name => Price(PlanFor(name)));

    static BuildPlan PlanFor(string building) => new(Mansion.Facility(building));

    static int Price(BuildPlan plan) => plan.Costs.Find(cost => cost.Material == null)?.Needed ?? 0;

    void ReceiveEveryone() => PursueInCouncil("see the visitors", () => M_S_FangKe.CountEntities == 0,
        () => Button("接见") ?? PageTab("访客"));

    void RefillTroops()
    {
        var units = TrainingGround.Units;
        var morale = ZhuJue.I.f_shiqi;
        var canRefill = TrainingGround.GetHuiFuGold(units) is > 0 and var gold && gold <= ZhuJue.f_gold;
        var canFeast = TrainingGround.GetHuiFuLiangShi(units, morale) is > 0 and var grain && grain <= CangKu.Qty_LiangShi / 2;
        if (!canRefill && !canFeast || Mansion.LevelOf(TrainingGround.Name) == 0) return;
        PursueIn<LianWuChangPage>(TrainingGround.Name, "muster the troops", () => Button("恢复士气") != null, () => null);
        if (canRefill) TryClick(() => Button("恢复兵力"));
        if (canFeast) TryClick(() => Button("恢复士气"));
    }

    void EquipAll()
    {
        EquipBest(kind => kind.IsWuQi(), item => item.f_gongji + item.f_fangyu);
        EquipBest(kind => kind == ItemType.骏马, item => item.f_yidongli);
        EquipBest(kind => kind == ItemType.文集, item => item.f_zhishi);
    }

    void EquipBest(Func<ItemType, bool> isOfKind, Func<M_S_BaoWu, int> worth)
    {
        var items = ZhuJue.I.Items().FindAll(item => isOfKind(item.f_baowu.f_itemtype));
        if (items.MaxBy(item => (worth(item), item.f_zhuangbeizhong)) is not { f_zhuangbeizhong: false } best) return;
        Pursue($"put on {best.f_showname}", () => !IsLiving || best.f_zhuangbeizhong, () => GamePage.Current is CharacterPage
            ? Button("装备") ?? Seek<BaoWuOption>(row => row.Item == best) ?? PageTab("宝物")
            : Button("查看详情") ?? Tab("主角"));
    }

    void BringUpChildren()
    {
        foreach (var child in JiaZu.Pupils)
            AtHome("raise a child", () => child.f_peiyang_times == 0, () =>
                Any<PeiYangXiangMuOption>() ?? Any<PeiYangZiNvOption>(card => card._ZiSi == child) ?? Button("培养子女"));
        foreach (var child in JiaZu.Youths)
            AtHome("bring a child of age", () => child.f_is_chengnian, () => Confirm("元服")
                ?? (Hand.Screen == nameof(YuanFuWindow) ? Any<PeiYangZiNvOption>(card => card._ZiSi == child) : Button("元服")));
    }
}
