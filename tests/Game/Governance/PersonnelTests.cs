namespace Fenggu.Game.Tests;

public sealed class PersonnelTests : GovernmentTest
{
    /// <summary>What the player orders about 李典 and his city, and how it shows that it was done.</summary>
    static readonly Dictionary<string, (Action Give, Func<bool> IsDone)> Orders = new()
    {
        ["a direction"] = (() => YearsDirection.Set(Home, FangZhen.充实内政), () => YearsDirection.IsSet(Home)),
        ["another charge"] = (() => Transfers.Propose(City("陈留")), () => Player.f_suoshu == "陈留"),
        ["a memorial"] = (() => TalentProposals.Grant(Person("李典")), () => Person("李典").f_suoshu == "许昌"),
        ["a transfer"] = (SendAway, () => Person("乐进").f_suoshu == "洛阳"),
        ["a lost debate"] = (() => new D_FanDuiTiAn(Person("李典")).Debate(Player), () => Person("李典").f_tiaodong_reject),
    };

    public static TheoryData<string> OrdersGiven => [.. Orders.Keys];

    [Theory, MemberData(nameof(OrdersGiven))]
    public void What_he_has_ordered_is_kept_if_he_leaves_the_game_at_once(string order)
    {
        using var _ = SideTrip.StandIn(_ => FightResult.Lost);
        Serve("李典", "陈留");
        Serve("乐进", "许昌");
        City("洛阳").f_shili = "曹操";
        City("洛阳").f_taishou = Player.f_name;
        Orders[order].Give();
        LoadSave();
        Assert.True(Orders[order].IsDone());
    }

    [Fact]
    public void A_governor_changes_places_with_his_whole_staff()
    {
        var aide = Serve("李典", "许昌", ShenFen.郡尉);
        Transfers.Propose(City("陈留"));

        Assert.Equal(("陈留", ShenFen.郡尉, "许昌"), (aide.f_suoshu, aide.f_shenfen, Person("曹操").f_suoshu));
        Assert.Equal((Player.f_name, "曹操", 360), (City("陈留").f_taishou, Home.f_taishou, Option.I.f_diaodong_cd));
        Assert.Equal("陈留", Assert.Single(M_S_CityPoint.All, point => point.f_type == CityPointType.政厅).f_city);
        Assert.Contains(M_S_Life.All, line => Marks.Strip(line.f_desc).EndsWith($"{Player.FullName()}通过提案将自己的管辖地变更到了陈留。"));
        Assert.Equal((true, false), (IsReceivedBy("长史", "陈留"), IsReceivedBy("长史", "许昌")));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void In_a_city_with_a_direction_a_new_governor_finds_proposals_of_his_own(bool hasDirection)
    {
        YearsDirection.Set(Home, FangZhen.充实内政);
        var before = XianCeManager.Open;
        City("陈留").f_fangzhen = FangZhen.充实军备;
        City("陈留").f_fangzhen_confirm = hasDirection;
        Transfers.Propose(City("陈留"));
        Assert.Equal(hasDirection, !XianCeManager.Open.Intersect(before).Any());
    }

    [Fact]
    public void An_aide_moves_alone_and_loses_his_post()
    {
        var governor = Serve("李典", "许昌", ShenFen.太守);
        Player.f_shenfen = ShenFen.郡尉;
        GameMissionII.RandomMission();
        Transfers.Propose(City("陈留"));
        Assert.Equal(("陈留", ShenFen.一般, "许昌"), (Player.f_suoshu, Player.f_shenfen, governor.f_suoshu));
        Assert.Equal((true, false), (IsReceivedBy("主簿", "陈留"), IsReceivedBy("主簿", "许昌")));
        var inTown = M_S_MissionII.All.Select(mission => mission.f_city_point).OfType<M_S_CityPoint>().Select(point => point.f_city);
        Assert.Equal(["陈留"], inTown.Distinct());
    }

    [Fact]
    public void A_general_who_moves_or_changes_sides_fights_where_he_serves_now()
    {
        var aide = Serve("李典", "许昌");
        var foe = Serve("纪灵", "汝南");
        Sieges.Declare(Home, City("汝南"));
        var siege = Sieges.Between(Home, City("汝南"))!;

        foe.f_guanzhi = "";
        foe.f_shiguan = 7;
        Transfers.TakeIntoService(foe);
        Assert.NotEqual("", foe.f_guanzhi);
        Assert.Equal(0, foe.f_shiguan);
        Assert.Equivalent(new[] { Player, aide, foe }, siege.f_attack_wujiang, strict: true);
        Assert.Equal([Person("袁术")], siege.f_defen_wujiang);

        Transfers.Propose(City("陈留"));
        Assert.Equal([Person("曹操")], siege.f_attack_wujiang);
    }

    [Fact]
    public void An_heir_takes_his_elders_place_in_the_years_siege()
    {
        var heir = Serve("李典", "陈留");
        Sieges.Declare(City("汝南"), Home);
        new Inheritance(heir).Settle();
        Assert.Equal([heir], Sieges.OfPlayer()!.f_defen_wujiang);
    }

    [Theory]
    [InlineData("sent away")]
    [InlineData("dismissed")]
    [InlineData("made governor")]
    [InlineData("heir")]
    [InlineData("dead")]
    public void A_policy_goes_with_the_aide_it_hangs_on(string fate)
    {
        var aide = Serve("李典", "许昌", ShenFen.郡尉, GuanJie.五品);
        aide.NengLiRow()!.f_js_gongbing = 100;
        var slot = Build("许昌", "弓兵营");
        ZhengCe.UpdateZhengCe(Home.f_name);
        Assert.True(slot.f_is_zhengce_active);

        if (fate == "sent away") Transfers.Post(aide, City("陈留"));
        if (fate == "dismissed") Aides.Appoint(Home, ShenFen.郡尉, []);
        if (fate == "made governor") Governors.Appoint(Home, aide, default);
        if (fate == "heir") new Inheritance(aide).Settle();
        if (fate == "dead")
        {
            aide.f_suoshu = "";
            CityRefresh.Run();
        }
        Assert.False(slot.f_is_zhengce_active);
    }

    [Fact]
    public void A_ruler_who_changes_his_seat_stays_a_ruler_and_may_move_again()
    {
        Usurp(Faction("曹操"));
        Serve("李典", "许昌", ShenFen.太守);
        Transfers.MoveSeat(Home);
        Assert.Equal((Home, ShenFen.君主, "李典", 0), (ZhuJue.City, Player.f_shenfen, City("陈留").f_taishou, Option.I.f_diaodong_cd));
    }

    [Fact]
    public void A_governor_orders_about_only_those_below_him_in_his_own_cities()
    {
        City("洛阳").f_shili = "曹操";
        City("洛阳").f_taishou = Player.f_name;
        var aide = Serve("李典", "许昌", ShenFen.郡尉);
        Serve("乐进", "陈留");
        var plan = new TransferPlan();
        Assert.Equivalent(new[] { Home, City("洛阳") }, plan.Cities, strict: true);
        Assert.Equal([aide], plan.Outside(City("洛阳")));
    }

    [Fact]
    public void The_later_order_wins_and_a_governor_sent_away_leaves_his_city_to_the_ruler()
    {
        Usurp(Faction("曹操"));
        City("洛阳").f_shili = "曹操";
        Home.f_weiren_battle = true;
        var governor = Serve("李典", "许昌", ShenFen.太守);
        var stayer = Serve("乐进", "许昌");
        var plan = new TransferPlan();
        plan.Send(City("陈留"), [governor, stayer]);
        plan.Send(City("洛阳"), [governor, stayer]);
        plan.Send(City("洛阳"), [governor]);
        Assert.Equal([1, 1, 1], plan.Cities.Select(plan.HeadCount));

        governor.f_sheshi = "官署";
        plan.CarryOut();
        Assert.Equal("", governor.f_sheshi);
        Assert.Equal(("洛阳", ShenFen.一般, "许昌"), (governor.f_suoshu, governor.f_shenfen, stayer.f_suoshu));
        Assert.Equal((true, true, default), (Home.IsGovernedByPlayer(), IsReceivedBy("长史", "许昌"), Mandate.Of(Home)));
    }

    [Fact]
    public void A_new_governor_unseats_the_old_and_without_one_the_mandate_lapses()
    {
        Usurp(Faction("曹操"));
        var old = Serve("李典", "许昌", ShenFen.太守, GuanJie.五品);
        var next = Serve("乐进", "许昌", ShenFen.郡尉, GuanJie.五品);
        Serve("于禁", "许昌", grade: GuanJie.六品);
        Assert.Equivalent(new[] { "李典", "乐进" }, Governors.Candidates(Home).Select(person => person.f_name), strict: true);

        var mandate = new Mandate(CityWeiRenFaZhen.军备, MayFight: true, MayStaff: true);
        Governors.Appoint(Home, next, mandate);
        Assert.Equal((ShenFen.一般, ShenFen.太守, mandate), (old.f_shenfen, next.f_shenfen, Mandate.Of(Home)));
        Assert.False(IsReceivedBy("长史", "许昌"));
        Governors.Appoint(Home, null, mandate);
        Assert.Equal((ShenFen.一般, Player, default(Mandate)), (next.f_shenfen, Home.GetTaiShou(), Mandate.Of(Home)));
        Assert.True(IsReceivedBy("长史", "许昌"));
    }

    [Fact]
    public void Appointing_aides_spares_the_other_post_and_those_below_the_seventh_grade()
    {
        var dismissed = Serve("李典", "许昌", ShenFen.郡尉, GuanJie.七品);
        var lowly = Serve("乐进", "许昌", ShenFen.郡尉);
        var civil = Serve("荀彧", "许昌", ShenFen.郡丞, GuanJie.七品);
        var chosen = Serve("于禁", "许昌", grade: GuanJie.七品);
        Aides.Appoint(Home, ShenFen.郡尉, [chosen]);

        Assert.Equal((ShenFen.一般, ShenFen.郡丞), (dismissed.f_shenfen, civil.f_shenfen));
        Assert.Equal([chosen, lowly, Person("郡尉2")], Aides.Seated(Home, ShenFen.郡尉));
    }

    [Fact]
    public void The_lord_sends_nobody_of_his_best_nor_above_the_player()
    {
        Player.TakeGrade(GuanJie.五品);
        Serve("荀彧", "陈留").f_rare = WuJiang_Rare.甲;
        Serve("于禁", "陈留", grade: GuanJie.四品).f_rare = WuJiang_Rare.丁;
        Serve("乐进", "许昌").f_rare = WuJiang_Rare.丁;
        Assert.Null(TalentProposals.RandomWuJiang(["步兵"]));

        Serve("李典", "陈留", grade: GuanJie.五品).f_rare = WuJiang_Rare.乙;
        for (var roll = 0; roll < 30; roll++) Assert.Equal(Person("李典"), TalentProposals.RandomWuJiang(["步兵"]));
    }

    [Fact]
    public void Of_those_whom_the_lord_could_send_one_of_the_six_ablest_comes()
    {
        var names = new[] { "李典", "乐进", "于禁", "徐晃", "张辽", "张郃", "曹仁", "曹洪" };
        var infantry = M_G_Attribute.FindEntity(ability => ability.f_showname == "步兵")!.f_dbname;
        foreach (var (place, name) in names.Index())
        {
            var general = Serve(name, "陈留");
            general.f_rare = WuJiang_Rare.丁;
            general.NengLiRow()!.Set(infantry, 90 - 10 * place);
        }
        var sent = Enumerable.Range(0, 80).Select(_ => TalentProposals.RandomWuJiang(["步兵"])!.f_name).ToHashSet();
        Assert.Equivalent(names[..6], sent, strict: true);
    }

    [Fact]
    public void A_general_whom_the_lord_sends_reports_to_the_player()
    {
        var sent = Serve("李典", "陈留");
        sent.f_rare = WuJiang_Rare.丁;
        foreach (var (name, value) in new[] { ("水战", 110), ("骑兵", 120) })
            sent.NengLiRow()!.Set(M_G_Attribute.FindEntity(ability => ability.f_showname == name)!.f_dbname, value);
        Option.I.f_zouzhang = 1;
        var window = GameWindow.ShowRenCaiTiAnWindow();
        window.Init(null);
        window.SelectNengLi(Option.I.f_rencai_nenglis[0]);
        window.ConfirmWeiTuo();
        var talk = Assert.IsType<D_DaoRen>(GameDialogue._info);
        Assert.Equal(("许昌", sent.f_name), (sent.f_suoshu, talk.WuJiangs["wujiang"]));
        Assert.Equal(false, talk.variables["gujiu"]);
        Assert.Equal("[em1]骑兵[/em1]、[em1]水战[/em1]", talk.variables["techang"]);
        Assert.Contains(M_S_Life.All, line => Marks.Strip(line.f_desc).EndsWith($"{Player.FullName()}通过提案将李典调动至许昌。"));
    }

    [Fact]
    public void A_child_whom_the_lord_sends_calls_the_player_by_no_title()
    {
        var child = Serve("李典", "陈留");
        child.f_fuqin = Player.f_name;
        child.f_qinmi = Closeness.Most;
        var talk = new D_DaoRen(child);
        Assert.Equal(("父亲", true), (talk.variables["chenghu"], talk.variables["gujiu"]));
    }

    [Fact]
    public void Neither_the_lord_himself_nor_a_subordinate_or_a_stranger_can_be_asked_for()
    {
        foreach (var friend in new[] { Person("曹操"), Serve("李典", "陈留"), Serve("纪灵", "汝南") })
        {
            friend.f_isteammate = true;
            friend.f_teammate_type = TeammateType.同僚;
        }
        var subordinate = Serve("乐进", "陈留");
        subordinate.f_isteammate = true;
        subordinate.f_teammate_type = TeammateType.下属;
        Assert.Equal([Person("李典")], TalentProposals.Colleagues());
    }

    [Theory]
    [InlineData(ShenFen.一般, 0, 0)]
    [InlineData(ShenFen.郡尉, 10, 50)]
    [InlineData(ShenFen.太守, 100, 100)]
    public void The_higher_a_colleagues_post_the_likelier_somebody_objects(ShenFen post, int fewest, int most)
    {
        City("洛阳").f_shili = "曹操";
        var colleague = Serve("李典", "洛阳", post);
        Assert.InRange(Enumerable.Range(0, 100).Count(_ => TalentProposals.MeetsObjection(colleague)), fewest, most);
    }

    [Theory]
    [InlineData(FightResult.Win, "许昌", "", 0)]
    [InlineData(FightResult.Lost, "洛阳", "李典", 1)]
    public void A_debate_decides_an_opposed_transfer(FightResult result, string servesIn, string governor, int memorials)
    {
        using var _ = SideTrip.StandIn(_ => result);
        City("洛阳").f_shili = "曹操";
        Option.I.f_zouzhang = 1;
        var wanted = Serve("李典", "洛阳", ShenFen.太守);
        Assert.True(TalentProposals.MeetsObjection(wanted));

        new D_FanDuiTiAn(wanted).Debate(Player);

        Assert.Equal(Person("曹操"), SheZhanManager.EnemyWuJiang);
        Assert.Equal((servesIn, governor, memorials), (wanted.f_suoshu, City("洛阳").f_taishou, Option.I.f_zouzhang));
        Assert.Equal((result == FightResult.Win, result == FightResult.Lost), (wanted.IsSubordinate(), wanted.f_tiaodong_reject));
    }

    [Theory]
    [InlineData(ShenFen.太守, 40, 80)]
    [InlineData(ShenFen.郡尉, 30, 70)]
    public void A_match_for_the_players_best_speaker_objects_and_a_weaker_one_where_less_is_asked(ShenFen post, int weakest, int strongest)
    {
        var court = M_S_WuJiang.FindEntities(person => person is { f_npctype: NPCType.武将, f_shili: "" })[..10];
        foreach (var (place, speaker) in court.Index()) Serve(speaker, "陈留").f_r_wencai = 10 * (place + 1);
        Player.f_r_wencai = 60;
        Person("曹操").f_r_wencai = 0;
        var wanted = Serve("李典", "陈留", post);
        wanted.f_r_wencai = 60;
        var heard = Enumerable.Range(0, 60).Select(_ => Person(new D_FanDuiTiAn(wanted).WuJiangs["fanduizhe"]).f_r_wencai).ToHashSet();
        Assert.Equal((5, weakest, strongest), (heard.Count, heard.Min(), heard.Max()));
    }

    [Theory]
    [InlineData("陈留", false, false)]
    [InlineData("陈留", true, true)]
    [InlineData("汝南", false, true)]
    public void Terms_of_companionship_show_only_while_they_can_be_met(string city, bool isCompanion, bool isHidden)
    {
        Serve("李典", city).f_isteammate = isCompanion;
        var notice = M_S_ShiLiXiaoXi.NewEntity();
        notice.f_type = ShiLiXiaoXiType.加入条件;
        notice.f_param_str = ["李典"];
        Notices.Review();
        Assert.Equal(isHidden, notice.f_is_hide);
    }

    static void SendAway()
    {
        var plan = new TransferPlan();
        plan.Send(City("洛阳"), [Person("乐进")]);
        plan.CarryOut();
    }
}
