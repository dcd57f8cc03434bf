namespace Fenggu.Tools;

// The study, the academy, the workshop, the stable and the troops. What takes years to come by is lent to the robot.
sealed partial class Robot
{
    static bool CanToil => !IsOutOfTime && !ZhuJue.f_isshengbing;

    [Errand]
    void ReadBook()
    {
        HasAfforded(Bookroom.Pavilion);
        if (!IsInLife) return;
        if (!Bookroom.Books(null).Exists(Bookroom.CanRead))
            Borrow("books", () => dice.One(M_S_LessonII.FindEntities(Bookroom.CanRead)).f_qty += dice.Range(1, 5));
        if (Bookroom.AllowsTeacher && Bookroom.Teachers is [] && SomeColleague() is { } teacher)
            Borrow("a teacher", () => teacher.f_qinmi = Closeness.Friend);
        var hasBegun = false;
        ToilIn<ShuZhaiPage>(Bookroom.Name, "read a book", () => hasBegun |= GameWindow.Top is ShuZhaiDuShuWindow,
            () => Any<MissionWujiangSelectOption>() ?? Button("独自研读", "研读") ?? Any<ShuZhaiBook>(book => book.IsReady) ?? PageTab("全部"));
        Pursue("close the book", () => !IsInLife || GameWindow.Top is not ShuZhaiDuShuWindow, () => Button("合卷"));
    }

    [Detour]
    bool ReadOn()
    {
        if (Any<ShuZhaiDuShuOption>() is not { } choice) return false;
        Hand.Click(choice);
        return true;
    }

    [Errand]
    void ForgeAtHome()
    {
        if (!HasAfforded(Workshop.Name)) return;
        if (!Workshop.HasWork) Borrow("a blueprint and its materials", () =>
        {
            var blueprint = dice.One(M_S_ShengChanTuZhi.FindEntities(Workshop.IsFitFor));
            blueprint.f_qty++;
            foreach (var need in M_S_ShengChanCaiLiao.By_tuzhi(blueprint)) CangKu.AddCaiLiao(need.f_cailiaoname, need.f_qty);
        });
        ToilIn<ShengChanPage>(Workshop.Name, "forge a weapon", () => !Workshop.HasWork,
            () => Button("生产") ?? Any<ShengChanOption>(blueprint => blueprint.IsReady) ?? PageTab("全部"));
    }

    [Errand]
    void RaiseFoals()
    {
        if (!HasAfforded(Stable.Name)) return;
        PursueIn<MaShePage>(Stable.Name, "lead out the grown horses", () => !M_S_MaShe.All.Any(Stable.IsGrown),
            () => Any<MaJuSprite>(foal => foal.IsGrown));
        PursueIn<MaShePage>(Stable.Name, "take in foals", () => !Stable.HasRoom || MaJuTypeDetail.All[0].Refusal != null,
            () => Button("领养") ?? Any<YangMaOption>(kind => kind.Detail.Refusal == null) ?? Button("领养马驹"));
    }

    [Errand]
    void BreedHorses()
    {
        if (!HasAfforded(Stable.Name) || !Stable.HasRoom) return;
        if (!MakeFor(NearestCity(city => !IsGuarded(city) && city.f_city.SpecialFacility == Racecourse))) return;
        Borrow("two horses", () =>
            M_G_MaType.All.Take(2).ToList().ForEach(breed => ShengChenUtil.CreateBaoWu(breed.f_baowu, ZhuJue.I, false)));
        CallOn(Groom, Through<PeiZhongWindow>(() =>
        {
            for (var parent = 0; parent < 2; parent++) TryClick(() => Any<PeiZhongOption>(horse => horse.CanBreed));
            TryClick(() => Button("配种"));
        }), () => TownChoice("配种"));
    }

    [Errand]
    void TrainTroops()
    {
        if (!HasAfforded(TrainingGround.Name)) return;
        if (TrainingGround.Units is [])
            Borrow("soldiers", () => M_S_BuQu.Create(ZhuJue.I, M_G_BingZhong.Basic(BingZhongType.步兵)!, 400).f_qty -= 50);
        ToilIn<LianWuChangPage>(TrainingGround.Name, "train the troops", () => false, () => Confirm("训练") ?? Button("训练"));
        if (!IsInLife) return;
        HasAfforded(TrainingGround.Armoury);
        PursueIn<LianWuChangPage>(TrainingGround.Name, "muster the troops", () => Button("恢复士气") != null, () => null);
        foreach (var order in (string[])["恢复兵力", "恢复士气"]) TryClick(() => Button(order));
        if (dice.Range(0, 2) == 0 && TryClick(() => Button("批量升级"))) TryClick(() => Button("升级"));
        else if (TryClick(() => Any<LianWuChangOption>())) SeeToUnit();
    }

    [Errand]
    void DrillWithCompanions()
    {
        if (!HasAfforded(Drill.HallName)) return;
        if (Drill.Companions is [] && SomeColleague() is { } friend)
            Borrow("a companion", () =>
            {
                friend.f_isteammate = true;
                friend.f_teammate_type = TeammateType.同僚;
            });
        ToilIn<YanWuTangPage>(Drill.HallName, "hold a drill", () => Drill.Companions is [], () =>
            Hand.Screen == nameof(YanWuTangSelectWindow) && !Drill.Companions.Exists(person => person.f_isselected)
                ? Any<MissionWujiangSelectOption>()
                : Button("确定", "开始操演") ?? Any<YanWuTangOption>());
    }

    [Errand]
    void ResearchAndTrain()
    {
        if (!ZhuJue.I.IsRuler()) return;
        var item = dice.Pick(M_S_XueGongNengLi.FindEntities(item =>
            item.f_junzhu_lv == 0 && Research.Qualified(item).Count >= item.f_renshu));
        if (item == null) return;
        BorrowMaterials(Research.Costs(item));
        ToilIn<XueGongPage>("学宫", "research " + item.f_name, () => !Research.CanPay(item), () =>
            Confirm("研究" + item.f_showname) ?? (IsAsked("研究" + item.f_showname) ? Any<MissionWujiangSelectOption>(row => !row.IsMarked)
                : Any<XueGongOption>(card => card.AccessibleName == item.f_showname) is not { } wanted ? PageTab("关内侯")
                : ((XueGongOption)wanted.Node).Skin == Skins.ChosenCard ? Button("研究") : wanted));
        if (IsInLife) SpendLesson();
    }

    /// <summary>Like <see cref="HasBuilt"/>, on borrowed materials.</summary>
    bool HasAfforded(string building)
    {
        if (Mansion.LevelOf(building) == 0 && new BuildPlan(Mansion.Facility(building)!) is { IsConditionMet: true } plan)
            BorrowMaterials(plan.Costs);
        return HasBuilt(building);
    }

    M_S_WuJiang? SomeColleague() => dice.Pick(Research.Generals.FindAll(person => !person.IsPlayer() && !person.IsRuler()));

    void SeeToUnit()
    {
        Borrow("blueprints", () => M_S_ShengChanTuZhi.FindEntities(row => row.f_rare == Rare.凡品).ForEach(row => row.f_qty++));
        if (TryClick(() => Button("开发兵装"))) DevelopArms();
        TryClick(() => Any<BingZhongTuButton>(type => type.IsOpen));
        if (!TryClick(() => Button("升级") ?? Button("遣散"))) return;
        Study();
        TakeSome();
        TryClick(() => Confirm("遣散"));
    }

    void DevelopArms()
    {
        if (TryClick(() => Any<KaiFaBingZhuangOption>()))
        {
            Study();
            TakeSome();
        }
        TryClicks(() => Button("照此选足"), () => Button("开发"));
    }

    /// <summary>Goes on in a building until days have been spent there, unless the player can't work.</summary>
    void ToilIn<TPage>(string building, string goal, Func<bool> isOver, Func<Clickable?> next)
    {
        var day = Option.f_day;
        PursueIn<TPage>(building, goal, () => isOver() || !CanToil || Option.f_day != day, next);
    }

    void BorrowMaterials(List<BuildCost> costs) =>
        Borrow("materials", () => costs.FindAll(cost => cost.Material != null).ForEach(cost => CangKu.AddCaiLiao(cost.Name, cost.Needed)));

    void Borrow(string what, Action lend) => Hand.Do("borrow " + what, () =>
    {
        if (orders.IsDiligent) throw new FaultFound($"the diligent robot was lent {what}");
        lend();
        DB.Save();
        (GamePage.Current as Screen)?.Refresh();
    });
}
