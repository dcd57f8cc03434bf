namespace Fenggu.Tools;

// The duties of the office, and the way through the court and the talks of the turning year.
sealed partial class Robot
{
    const int StrictLordEvery = 4;

    [Errand(Weight = 2)]
    void Patrol() => DoDuty(WuGuanManager._巡城, () => Button("开始"));

    [Errand]
    void Recruit() => DoDuty(WuGuanManager._募兵, () => Any<CommonBaoWuOption>(row => !row.IsMarked && Button("以兵器招募") == null)
        ?? Button("以兵器招募", "以资金招募"));

    [Errand]
    void RaidCamp() => DoDuty(WuGuanManager._劫营, () => Button("开始"));

    [Errand]
    void EnterTournament() => DoDuty(WuGuanManager._比武, () => Any<Button>(button => button.Shortcut == Key.Enter));

    [Errand]
    void HuntWantedMan()
    {
        var names = WantedMen.All.Where(criminal => IsOpenToHim(M_S_City.Require(criminal.f_suozai)))
            .Select(criminal => criminal.FullName()).ToList();
        Clickable? Poster() => Any<TongJiListOption>(poster => names.Contains(poster.AccessibleName!));
        if (names.Count == 0 || !SetOutFromList(WuGuanManager._通缉, Poster)) return;
        if (!TryClick(() => Any<SheShiNPC>(figure => names.Exists(Driver.CaptionOf(figure).Contains)))) return;
        Pursue("arrest a wanted man", () => GameDialogue.Running == null && GameController.instance != null, () => Button("逮捕", "继续"));
    }

    [Errand]
    void FightBandits()
    {
        if (Lairs.All.Count == 0 || !SetOutFromList(WuGuanManager._剿匪, () => Any<QiangDaoListOption>())) return;
        if (!TryClick(() => Hand.Screen == nameof(JiaoFeiWindow) ? Button("开始") : null)) return;
        TryClick(() => Any<MissionWujiangSelectOption>());
        TryClick(() => Button("确定"));
        SeeItThrough();
    }

    [Errand]
    void DissolveTie()
    {
        if (Colleagues.Invited.Count == 0) return;
        var before = Colleagues.Invited.Count;
        Pursue("dissolve a tie", () => !IsInLife || Colleagues.Invited.Count < before || Colleagues.Invited.Count == 0, () =>
        {
            if (Hand.Screen != nameof(JieChuTongLiaoWindow))
                return Confirm($"解除{Colleagues.Word}关系") ?? Button($"解除{Colleagues.Word}关系") ?? OfficeTab(Colleagues.Word);
            return Any<MissionWujiangSelectOption>(row => row.IsMarked) == null ? Any<MissionWujiangSelectOption>() : Button("确定");
        });
    }

    [Errand]
    void ReadMemos()
    {
        if (TryClick(() => Button("记要"))) TryClick(() => Button(dice.One(["前往", "不再提醒"])));
    }

    [Detour]
    bool AttendCourt()
    {
        if (Stage.Current.Scene is not HuiYiManager || Hand.Offers.Count == 0) return false;
        if (GameDialogue.Running != null || GameWindow.Top is not (null or Honour)) Hand.Click(dice.Pick(Hand.Offers));
        else Hand.Press(Key.Enter);
        return true;
    }

    /// <summary>It pleads rather than be banished, and chooses a new lord rather than the hills.</summary>
    [Detour]
    bool HearTheYearsTalks()
    {
        if (Hand.Screen == nameof(XuanZeShiLiWindow)) Hand.Click(Button("确定") ?? Any<ShiLiCitySprite>()!.Value);
        else if (GameDialogue.Running == null || Lookup.IsOpen || GameWindow.isShowing()) return false;
        else if (GameDialogue._info is D_GameOver or D_ZuoGuan) Hand.Press(GameDialogue.Running.Choices.Count > 0 ? Key.Digit1 : Key.Enter);
        else if (GameDialogue._info is D_XiaoXi or D_JiDuGongGuo or D_SuoShuBianGeng or D_ZhuJueShiLiMieWang) Hand.Press(Key.Escape);
        else return false;
        return true;
    }

    /// <summary>Troops to fight with, room for more, and colleagues to take along or to part from.</summary>
    static void GiveFollowers()
    {
        const int soldiers = 3000, colleagues = 3;
        var ground = Mansion.Facility("练武场")!;
        if (!ground.f_isunlock) new BuildPlan(ground).Grow();
        ground.f_params_int = [2 * soldiers, .. ground.f_params_int.Skip(1)];
        M_S_BuQu.Create(ZhuJue.I, M_G_BingZhong.Basic(BingZhongType.步兵)!, soldiers);
        foreach (var general in ZhuJue.ShiLi!.Officers().Where(person => person.IsGeneralInPlay() && !person.IsRuler()).Take(colleagues))
        {
            general.f_isteammate = true;
            general.f_teammate_type = TeammateType.同僚;
        }
    }

    /// <summary>A robot seldom earns its quota. So that lives grow old, most of them serve lords who forget.</summary>
    void ForgiveDemerits()
    {
        if (seed % StrictLordEvery != 0 && Stage.Current.Scene is HuiYiManager) ZhuJue.I.f_guo = 0;
    }

    /// <summary>Through the list to a city, to the duty's point there and through it. A shut gate or the year's end may stop it.</summary>
    void DoDuty(string duty, Func<Clickable?> start)
    {
        Clickable? Reachable() => Any<HuoDongCityOption>(row => !row._Info.InCD && IsOpenToHim(row._Info.City));
        if (!SetOutFromList(duty, () => Reachable() ?? Any<HuoDongCityOption>())) return;
        if (!TryClick(() => Any<CityPointButton>(point => point.AccessibleName == duty))) return;
        for (var acts = 0; acts < 2 && GameWindow.isShowing(); acts++) TryClick(start);
        SeeItThrough();
    }

    static bool IsOpenToHim(M_S_City city) => !Relations.IsHostile(ZhuJue.I.f_shili, city.f_shili);

    bool SetOutFromList(string duty, Func<Clickable?> place)
    {
        if (IsOutOfTime || ZhuJue.I.f_wj_zhiye != ZhiYe.武官) return false;
        Clickable? Card(string name) => Any<HuoDongOption>(card => card.AccessibleName == name);
        Pursue("see the powers of the office", () => IsOutOfTime || SeesAllPowers(), () => OfficeTab("职权"));
        if (!TryClick(() => Card(duty)) || !TryClick(place)) return false;
        TryClick(() => GameWindow.Top is TravelPreview ? Button("前往") : null);
        return true;
    }

    /// <summary>The last duty's card stands on no other tab. It may be covered.</summary>
    bool SeesAllPowers() => Hand.Screen == nameof(WuGuanShiLiPage)
        && new Driver().All<HuoDongOption>().Any(card => card.AccessibleName == WuGuanManager._剿匪);

    Clickable? OfficeTab(string caption) => Hand.Screen == nameof(WuGuanShiLiPage) ? Button(caption) : Tab("势力");

    void SeeItThrough() => Pursue("finish a duty", () => !IsInLife || Tab("势力") != null, () => Confirm("募兵"));

    bool TryClick(Func<Clickable?> find)
    {
        Study();
        if (find() is not { } offer) return false;
        Hand.Click(offer);
        return true;
    }
}
