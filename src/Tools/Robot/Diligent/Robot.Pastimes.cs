namespace Fenggu.Tools;

// How the diligent robot spends the days that its service leaves. Each returns at once where there is nothing to gain.
sealed partial class Robot
{
    const int LongestWay = 30, LongestQuest = 100, FewestRecruits = 200, TournamentRating = 70;
    const int BooksAtATime = 2, CoursesAVisit = 4, WellSchooled = 90, ArmsFirst = 20, FewestGuests = 4;
    const string Professor = "武学博士";

    void RaiseTroops()
    {
        if (WuGuanManager.BuQuShengYuRenShu() >= FewestRecruits && ZhuJue.f_gold >= Reserve)
            DoDutyNearby(WuGuanManager._募兵, () => Button("以资金招募"));
    }

    void PatrolNearby() => DoDutyNearby(WuGuanManager._巡城, () => Button("开始"));

    void Compete()
    {
        if (ZhuJue.I.f_r_wuyi >= TournamentRating && !IsFrail && DutyNearby(WuGuanManager._比武) != null && IsFit(Rested))
            DoDutyNearby(WuGuanManager._比武, () => Any<Button>(button => button.Shortcut == Key.Enter));
    }

    void ReadBooks()
    {
        for (var read = 0; read < BooksAtATime && IsFit(); read++) ReadBestBook();
    }

    void ReadBestBook()
    {
        if (Bookroom.Books(null).Find(Bookroom.CanRead) is not { } book) return;
        if (Toil.Stamina(book.f_day) > ZhuJue.f_tili - ZhuJue.IllBelow) return;
        var copies = book.f_qty;
        ToilIn<ShuZhaiPage>(Bookroom.Name, "read a book", () => book.f_qty != copies, () =>
            Button("独自研读", "研读") ?? Seek<ShuZhaiBook>(card => card.AccessibleName == book.f_lessonname) ?? PageTab("全部"));
        ComeFree();
    }

    /// <summary>At the nearest academy, in what his missions, duels or stratagems lean on and he knows least of.</summary>
    void AttendCourses()
    {
        var academy = M_S_WuJiang.FindEntities(person => person is { f_npctype: NPCType.NPC, f_isdengchang: true, f_zhiye: Professor })
            .Select(person => M_S_City.GetEntity(person.f_suozai)).OfType<M_S_City>().Where(IsOpenToHim).MinBy(DaysTo);
        if (academy == null || DaysTo(academy) >= Math.Min(LongestWay, DaysLeft)) return;
        for (var taken = 0; taken < CoursesAVisit && IsFit() && NextCourse() is var (kind, course); taken++)
        {
            CallOn(Professor, Through<TaiXueWindow>(() => TryClicks(
                () => PageTab($"{kind}"), () => Any<KeChengBook>(book => book.AccessibleName == course.lessonname), () => Button("研读"))),
                () => null, academy.f_name);
            ComeFree();
        }
    }

    static (MissionAttr, LessonDetail)? NextCourse() => (
        from kind in (MissionAttr[])[MissionAttr.武艺, MissionAttr.军事, MissionAttr.内政, MissionAttr.谋略]
        from subject in M_G_Attribute.Subs(kind)
        let course = LessonDetail.Of(subject)
        where course.Level < WellSchooled && course.cost + Reserve <= ZhuJue.f_gold
        orderby course.Level - (kind == MissionAttr.武艺 ? ArmsFirst : 0)
        select ((MissionAttr, LessonDetail)?)(kind, course)).FirstOrDefault();

    void ExerciseWithFriends()
    {
        var guests = Drill.Companions.Where(person => !HasNamesake(person))
            .OrderByDescending(person => person.f_r_junshi + person.f_r_wuyi).Take(Drill.Places).ToList();
        if (Mansion.LevelOf(Drill.HallName) == 0 || guests is []) return;
        ToilIn<YanWuTangPage>(Drill.HallName, "hold a drill", () => false, () => Hand.Screen != nameof(YanWuTangSelectWindow)
            ? Button("开始操演") ?? Any<YanWuTangOption>()
            : guests.Find(guest => !guest.f_isselected) is { } next ? Row(next) : Button("确定"));
    }

    /// <summary>Where a table full of strangers could be his colleagues, or his followers on the day he rises.</summary>
    void Feast()
    {
        if (Option.I.f_city != ZhuJue.I.f_suoshu || ZhuJue.I.IsRuler() || Banquet.Price + Reserve > ZhuJue.f_gold) return;
        if (ZhuJue.I.f_guanjie < GuanJie.二品 && (Companionship.IsFull || Spare < 0)) return;
        var strangers = Banquet.Candidates(Domain.Home).FindAll(guest => guest.f_qinmi < Closeness.Friend);
        if (strangers.Count < FewestGuests) return;
        var day = Option.f_day;
        var game = 2 * strangers.Count(guest => guest.f_wj_zhiye == ZhiYe.武官) > strangers.Count ? "投壶" : "曲水流觞";
        CallOn("跑堂", () => Option.f_day != day, () => TownChoice(game, "设宴", "宴会"));
    }

    void DrillTroops()
    {
        if (Mansion.LevelOf(TrainingGround.Name) == 0 || TrainingGround.Units.Sum(Troops.Learners) == 0 || Governs) return;
        ToilIn<LianWuChangPage>(TrainingGround.Name, "train the troops", () => false, () => Confirm("训练") ?? Button("训练"));
        Study();
        if (ZhuJue.f_gold > 2 * Reserve && TryClick(() => Button("批量升级"))) TryClick(() => Button("升级"));
    }

    void WorkAtHome()
    {
        if (Mansion.LevelOf(Mansion.Council) > 0 && (RegionSurvey.GoodsWait || !RegionSurvey.IsUnderWay)) SurveyRegion();
        if (Mansion.LevelOf(Workshop.Name) > 0 && Workshop.HasWork && IsFit()) ForgeAtHome();
    }

    /// <summary>A better weapon from the smith of the city he is in, a better horse or anthology from its merchant.</summary>
    void GoShopping()
    {
        if (Option.GetCurrentCity() is not { } city) return;
        static bool IsBetter(Rare rare, Func<ItemType, bool> isOfKind) =>
            !ZhuJue.I.Items().Exists(item => isOfKind(item.f_baowu.f_itemtype) && item.f_baowu.f_rare >= rare);
        if (Smithy.Offers(city).Where(design => design.DuanZaoJiaGe(city) <= Spare && IsBetter(design.f_rare, kind => kind.IsWuQi()))
            .MaxBy(design => design.f_rare) is { } design) HaveForged(design);
        bool IsWanted(M_S_Shop offer) => M_S_WuJiang.GetEntity(offer.f_shangren)?.f_suozai == city.f_name
            && offer.f_baowu is { f_baowu: { f_itemtype: ItemType.骏马 or ItemType.文集 } model } item
            && item.BuyJiaGe(city) <= Spare && IsBetter(model.f_rare, kind => kind == model.f_itemtype);
        if (M_S_Shop.FindEntity(IsWanted)?.f_baowu is not { } ware) return;
        CallOn("商人", Through<BuyWindow>(() =>
            TryClicks(() => Seek<ShangPinOption>(row => row.Ware?.Name == ware.f_showname), () => Button("买下"))), () => TownChoice("购买"));
    }

    /// <summary>Contribution buys what his next buildings lack, and books that he can read.</summary>
    void DrawOnStores()
    {
        var lacking = Lacking.ConvertAll(material => material.f_name);
        bool IsWanted(M_S_ShiLiShop offer) => offer.f_qty > 0 && StoreGoods.Of(offer).Cost * offer.f_qty <= ZhuJue.I.f_gongxian
            && (offer.f_type == ShiLiShangPinType.书籍
                ? Bookroom.CanRead(M_S_LessonII.Require(offer.f_itemname))
                : lacking.Contains(offer.f_itemname));
        if (Option.I.f_city != ZhuJue.I.f_suoshu || !M_S_ShiLiShop.All.Any(IsWanted)) return;
        CallOn("主记", Through<DuiHuanWuZiWindow>(() =>
        {
            foreach (var (place, offer) in M_S_ShiLiShop.All.Index().Where(each => IsWanted(each.Item)))
            {
                if (!TryClick(() => Seek<DuiHuanOption>(card => card.Parent!.Children[place] == card))) continue;
                TryClick(() => Button("最大"));
                TryClick(() => Button("确定"));
            }
        }), () => TownChoice("兑换物资"));
    }

    static int DaysTo(M_S_City city) => city.f_name == Option.I.f_city ? 0
        : CamaraManager.GetMoveDay(BigMapMove.findPath(Option.I.f_worldpos, city.f_city.f_pos).weight);

    /// <summary>At home or next door; on a patrol or a raid he goes far for a speciality that holds up a building.</summary>
    static M_S_City? DutyNearby(string duty)
    {
        if (!WuGuanManager.IsOpen(duty)) return null;
        var near = ZhuJue.City!.Neighbours().Prepend(ZhuJue.City).ToList();
        var sources = Plans.SelectMany(plan => plan.Costs).Where(cost => cost.IsShort && duty is WuGuanManager._巡城 or WuGuanManager._劫营)
            .Select(cost => cost.Material).Where(goods => goods != null && WuGuanManager.GetCaiLiaoRareList().Contains(goods.f_rare))
            .SelectMany(goods => goods!.f_chandis).ToList();
        var choices =
            from point in CityPoints.OfDuty(duty)
            let city = M_S_City.Require(point.f_city)
            let isSource = sources.Contains(city.f_city)
            where !point.f_ishide && point.DaysLeft() <= 0 && IsOpenToHim(city) && (isSource || near.Contains(city))
            let days = DaysTo(city)
            where days < Math.Min(isSource ? LongestQuest : LongestWay, DaysLeft)
            orderby isSource descending, days
            select city;
        return choices.FirstOrDefault();
    }

    void DoDutyNearby(string duty, Func<Clickable?> start)
    {
        if (!HasTime || DutyNearby(duty) is not { } city) return;
        if (!SetOutFromList(duty, () => Seek<HuoDongCityOption>(row => row._Info.City == city))) return;
        if (!TryClick(() => Any<CityPointButton>(point => point.AccessibleName == duty))) return;
        TryClick(start);
        SeeItThrough();
    }
}
