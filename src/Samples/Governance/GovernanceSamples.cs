namespace Fenggu.Samples;

/// <summary>The screens of government, for a player who has just been given a city or a realm.</summary>
public static class GovernanceSamples
{
    /// <summary>In the hall of a city that a neighbour has chosen for its target.</summary>
    public static Driver Besieged()
    {
        var player = Sit();
        Sieges.Declare(Domain.Targets(Domain.Home)[0], Domain.Home);
        return player;
    }

    /// <summary>The game scene with the player in his hall, in a faction of several cities.</summary>
    public static Driver Sit(Standing standing = Standing.Ruler)
    {
        QuickLife.Start("群雄逐鹿", faction: "袁绍");
        HeadStart.Give(standing);
        Whereabouts.PlaceTownspeople();
        Aides.FillSeats(Domain.Home);
        ZhengTingManager.ResetCityPoints();
        Domain.Home.f_fangzhen = FangZhen.待制定;
        Domain.Home.f_zijin = 130_000;
        Option.I.f_gamestarted = true;
        Option.I.f_city = ZhuJue.I.f_suoshu;
        Option.I.f_sheshi = "官署";
        Option.I.f_zhengling = 8;
        Option.I.f_zouzhang = 2;
        SampleGame.Play();
        return Click(new Driver(), "政厅");
    }

    [Sample("governance/hall")]
    static void Hall() => Sit();

    [Sample("governance/hall-governor")]
    static void GovernorsHall() => Click(Sit(Standing.Governor), "献策");

    [Sample("governance/directions")]
    static void DirectionPage() => Click(Sit(), "方针");

    [Sample("governance/direction-defence")]
    static void Defence() => Click(Besieged(), "方针");

    [Sample("governance/direction")]
    static void Direction() => Click(Sit(), "方针", "充实内政");

    [Sample("governance/target")]
    static void Target() => PickTarget();

    [Sample("governance/direction-attack")]
    static void Attack() => Click(PickTarget(), "确定");

    [Sample("governance/target-list")]
    static void TargetList() => Open(() => GameWindow.ShowGongDaSelectWindow().Init(Domain.Targets(Domain.Home), _ => { }));

    [Sample("governance/proposals")]
    static void Proposals() => HearProposals();

    [Sample("governance/proposal-officers")]
    static void Officers() => ChooseOfficers();

    [Sample("governance/proposal-coins")]
    static void Coins()
    {
        var player = ChooseOfficers();
        player.Click("确定");
        player.Advance(2.6f);
        player.Find<XianCeResult>().StopJobs();
    }

    [Sample("governance/aides")]
    static void AideSeats() => Click(Sit(), "佐官");

    [Sample("governance/aides-choice")]
    static void AideChoice() => Click(Sit(), "佐官", "郡丞");

    [Sample("governance/policy")]
    static void Policy() => Open(() => GameWindow.ShowZhengCeWindow().init(Domain.Home.Slots()[0]));

    [Sample("governance/works")]
    static void Works() => Click(Sit(), "设施");

    [Sample("governance/works-builder")]
    static void Builder() => Click(Sit(), "设施").Find<SheShiJianSheWindow>().SelectDanDangWuJiang(Domain.Home.Slots()[^1]);

    [Sample("governance/cities")]
    static void Cities() => Click(Sit(), "城市");

    [Sample("governance/march")]
    static void March() => Click(Sit(), "城市", "出征");

    [Sample("governance/transfer-orders")]
    static void Orders() => Click(Sit(), "城市", "人事");

    [Sample("governance/supplies")]
    static void Supplies() => Click(Sit(), "城市", "物资", "全部调出");

    [Sample("governance/governors")]
    static void GovernorList() => Click(Sit(), "城市", "太守").Find<RenMingTaiShouWindow>().SelectCity(OtherCity.f_name);

    [Sample("governance/seat")]
    static void Seat() => Click(Sit(), "城市", "治所");

    [Sample("governance/transfer")]
    static void Transfer() => Open(() => GameWindow.ShowDiaoDongWindow().SelectCity(OtherCity.f_name), Standing.Governor);

    [Sample("governance/talent")]
    static void Talent() => Click(Sit(Standing.Governor), "人才");

    [Sample("governance/talent-colleagues")]
    static void Colleagues() => Open(() =>
    {
        foreach (var general in ZhuJue.ShiLi!.Officers().Where(general => !general.IsPlayer()).Take(9))
        {
            general.f_isteammate = true;
            general.f_teammate_type = TeammateType.同僚;
        }
        GameWindow.ShowRenCaiTiAnWindow().Init(null);
    }, Standing.Governor);

    [Sample("governance/objection")]
    static void Objection() => Open(
        () => GameDialogue.StartConversation(new D_FanDuiTiAn(ZhuJue.ShiLi!.Officers().Find(person => person.f_shenfen == ShenFen.郡尉)!)),
        Standing.Governor);

    [Sample("governance/troop-mix")]
    static void TroopShares() => Open(() => GameWindow.ShowBingZhongBiLiWindow().init(Domain.Home));

    [Sample("governance/relief")]
    static void Relief() => Click(Open(() => GameWindow.ShowZhenJiZaiMinWindow().init(Domain.Home)), "至爱戴");

    [Sample("governance/rising")]
    static void Sides() => Rise();

    [Sample("governance/rising-banner")]
    static void Proclamation() => Rise().Click("起兵");

    [Sample("governance/faction")]
    static void Faction() => Open(() => GamePage.ShowShiLiInfo(ZhuJue.ShiLi!), Standing.Governor);

    [Sample("governance/faction-cities")]
    static void FactionCities() => Click(Open(() => GamePage.ShowShiLiInfo(ZhuJue.ShiLi!)), "城市");

    [Sample("governance/faction-relations")]
    static void FactionRelations() => Click(Open(() => GamePage.ShowShiLiInfo(ZhuJue.ShiLi!)), "外交");

    [Sample("governance/intelligence")]
    static void Intelligence() => Click(Sit(), "情报");

    [Sample("governance/intelligence-generals")]
    static void Generals() => Click(Sit(), "情报", "武将");

    [Sample("governance/intelligence-news")]
    static void News() => Click(HearProposals(), "情报", "消息");

    [Sample("governance/own-faction")]
    static void OwnFaction() => Open(() => GamePage.instance!.showPage(new ZhuJueShiLiPage()), Standing.Governor);

    [Sample("governance/own-faction-short")]
    static void OwnFactionShort() => Open(() => GamePage.instance!.showPage(new ZhuJueShiLi2Page()), Standing.Governor);

    static M_S_City OtherCity => Domain.OfFaction().Elsewhere()[0];

    static Driver Click(Driver player, params string[] captions)
    {
        player.Settle();
        foreach (var caption in captions)
        {
            player.Click(caption);
            player.Settle();
        }
        return player;
    }

    static Driver Open(Action open, Standing standing = Standing.Ruler)
    {
        var player = Sit(standing);
        open();
        return Click(player);
    }

    static Driver PickTarget()
    {
        var player = Click(Sit(), "方针", "攻城略地");
        return Click(player, Domain.Targets(Domain.Home)[0].ShowName());
    }

    static Driver HearProposals() => Click(Open(() => YearsDirection.Set(Domain.Home, FangZhen.充实内政)), "献策");

    static Driver ChooseOfficers()
    {
        var player = HearProposals();
        var proposal = XianCeManager.Open[0];
        var window = GameWindow.ShowXianCeWuJiangSelectWindow();
        window.init(proposal);
        foreach (var officer in XianCeWuJiangSelectWindow.ByFitness(proposal).Take(3)) window.SelectWujiang(officer);
        return Click(player);
    }

    static Driver Rise() => Open(() =>
    {
        foreach (var general in ZhuJue.ShiLi!.Officers().Where(general => general.f_shenfen.isNormal()).Take(12))
            general.MoveTo(Domain.Home);
        ZhengTingManager.Exit();
        ZhengTingMianPage.DuLiFinish(Rising.SoundOut());
    }, Standing.Governor);
}
