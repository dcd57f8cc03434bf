namespace Fenggu.Game.Tests;

/// <summary>What a governor asks of his lord, until he raises a banner of his own.</summary>
public sealed class GovernorTests() : HallTest(Standing.Governor)
{
    static M_S_WuJiang Lord => ZhuJue.ShiLi!.GetJunZhu()!;

    static List<M_S_WuJiang> AtCourt => Lord.GetSuoShuCity()!.GetWuJiangs().FindAll(person => person != Lord);

    [Fact]
    public void A_colleague_is_asked_for_by_name_and_the_list_warns_of_the_court()
    {
        var colleagues = AtCourt[..4];
        foreach (var (colleague, post) in colleagues.Zip([ShenFen.一般, ShenFen.郡尉, ShenFen.太守, ShenFen.一般])) Befriend(colleague, post);
        colleagues[3].f_tiaodong_reject = true;
        Click("人才");
        Assert.True(Player.Sees("要增加怎么样的人才呢？"));
        Assert.Equal(["无异议", "或有异议", "必有异议", "今年已议"], colleagues.Select(colleague => Cell(colleague.FullName(), "朝议")));
        Assert.Equal(2, Player.All<Seal>().Count(seal => seal.Opacity == 1 && WordsOf(seal) == "奏"));
        Assert.False(CanClick("确定") || CanClick(colleagues[3].FullName()));

        var wanted = colleagues[0];
        Click(wanted.FullName(), colleagues[1].FullName());
        Assert.Equal(colleagues[1].FullName(), Assert.Single(Rows, row => row.IsMarked).NameLable.Value);
        Click("取消");
        Assert.DoesNotContain(colleagues, colleague => colleague.f_isselected);
        Click("人才", wanted.FullName(), "确定");
        Assert.Equal((Home.f_name, true, 1), (wanted.f_suoshu, wanted.IsSubordinate(), Option.I.f_zouzhang));
        Assert.True(WasTold($"{wanted.FullName()}已调动至{Home.ShowName()}"));
        Assert.IsType<D_DaoRen>(GameDialogue._info);
        Assert.False(GameWindow.isShowing());
    }

    [Theory, InlineData(FightResult.Win), InlineData(FightResult.Lost)]
    public void A_governor_is_only_sent_after_a_debate_at_court(FightResult result)
    {
        using var _ = SideTrip.StandIn(_ => result);
        var wanted = AtCourt[0];
        Befriend(wanted, ShenFen.太守);
        ZhuJue.I.f_zi = "子明";
        var address = ZhuJue.I.f_xing + ZhuJue.I.GetChengHu();
        Click("人才", wanted.FullName(), "确定");
        var objection = Hear();
        Assert.Contains("诸位以为如何", objection);
        Assert.Contains($"{wanted.FullName()}{wanted.GetChengHu()}现任{wanted.GetSuoShuCity()!.ShowName()}太守", objection);
        Assert.Contains($"{address}，你怎么说", objection);

        Click("当廷论战");
        ZhengTingManager.Exit();
        Player.Click(Rows.First());
        Click("确定");
        Assert.IsType<ZhengTingMianPage>(ZhengTingManager.Page);
        var verdict = Hear();
        Assert.Contains(result == FightResult.Win ? $"令{wanted.FullName()}即日赴{Home.ShowName()}听用" : $"{wanted.FullName()}仍留原任", verdict);
        Assert.Equal(result == FightResult.Win, verdict.Contains("子明言之有理"));
        Assert.Equal(result == FightResult.Lost, WasTold($"{wanted.FullName()}的调动提案被拒绝"));
    }

    [Theory]
    [InlineData(ZhiYe.武官, "末将{0}，奉主公之命赶赴{1}，拜见{2}")]
    [InlineData(ZhiYe.文臣, "在下{0}，奉命来{1}佐理诸事，见过{2}")]
    public void Whom_the_lord_sends_reports_as_a_soldier_or_as_an_official(ZhiYe calling, string greeting)
    {
        var sent = AtCourt[0];
        sent.f_wj_zhiye = calling;
        Option.I.f_zouzhang = 0;
        GameDialogue.StartConversation(new D_DaoRen(sent));
        Assert.Contains(string.Format(greeting, sent.FullName(), Home.ShowName(), ZhuJue.I.f_xing + ZhuJue.I.GetChengHu()), Hear());
    }

    [Fact]
    public void A_proposal_can_be_confirmed_when_its_own_tab_has_a_choice()
    {
        Befriend(AtCourt[0], ShenFen.一般);
        Click("人才", AtCourt[0].FullName(), "委托举荐");
        Assert.False(CanClick("确定"));
        Click("指名同僚");
        Assert.True(CanClick("确定"));
    }

    [Fact]
    public void A_proposal_that_is_withdrawn_costs_no_memorial_and_is_closed_for_the_year()
    {
        var wanted = AtCourt[0];
        Befriend(wanted, ShenFen.太守);
        Click("人才", wanted.FullName(), "确定");
        Hear();
        Click("撤回提案，今年不再提");
        Hear();
        Assert.Equal((true, 2), (wanted.f_tiaodong_reject, Option.I.f_zouzhang));
        Assert.NotEqual(Home.f_name, wanted.f_suoshu);
    }

    [Fact]
    public void Up_to_three_abilities_are_asked_of_whom_the_lord_is_to_send()
    {
        var before = Home.GetWuJiangs();
        Click("人才", "委托举荐");
        var abilities = Option.I.f_rencai_nenglis;
        Assert.Equal(9, abilities.Distinct().Count());
        Assert.False(CanClick("确定"));
        var signs = Player.All<RenCaiTiAnNengLiOption>().Select(option => option.ActiveDescendants().OfType<Picture>().Single().Path);
        Assert.Equal(9, signs.Distinct().Count());
        Click([.. abilities[..4]]);
        Assert.True(WasTold("只能选择3项能力") && Player.Sees("[3/3]"));
        Assert.Equal(abilities[..3], Player.All<RenCaiTiAnNengLiOption>().Where(option => option.Skin == Skins.ChosenCard).Select(WordsOf));
        Click(abilities[0]);
        Assert.True(Player.Sees("[2/3]"));

        Click("确定");
        Assert.False(GameWindow.isShowing());
        var sent = Assert.Single(Home.GetWuJiangs().Except(before));
        Assert.Equal((true, 1), (sent.IsSubordinate(), Option.I.f_zouzhang));
        Assert.True(Player.Sees(sent.FullName()));
        Assert.NotEqual(abilities, TalentProposals.OfferedAbilities());
    }

    [Fact]
    public void Where_the_lord_can_spare_nobody_the_memorial_is_kept()
    {
        foreach (var person in M_S_WuJiang.FindEntities(person => person.f_shili == Lord.f_shili && person.f_shenfen.isNormal()))
            person.f_guanjie = GuanJie.一品;
        Click("人才", "委托举荐", TalentProposals.OfferedAbilities()[0], "确定");
        Assert.True(WasTold("当前没有适合的人才"));
        Assert.Equal(2, Option.I.f_zouzhang);
    }

    [Fact]
    public void Without_a_memorial_nobody_is_sent()
    {
        Befriend(AtCourt[0], ShenFen.一般);
        Option.I.f_zouzhang = 0;
        Click("人才", AtCourt[0].FullName(), "确定");
        Assert.True(WasTold("奏章数量不足"));
        Assert.NotEqual(Home.f_name, AtCourt[0].f_suoshu);
    }

    [Theory]
    [InlineData(ShenFen.太守, "两城武将与太守对调", "及下属已调动至")]
    [InlineData(ShenFen.郡尉, "原有的职务一并解除", "已调动至")]
    public void He_asks_to_serve_elsewhere_and_is_told_who_goes_with_him(ShenFen identity, string terms, string outcome)
    {
        var old = Home;
        var target = Other;
        ZhuJue.I.f_shenfen = identity;
        var takesStaff = identity == ShenFen.太守;
        GameWindow.ShowDiaoDongWindow();
        Click();
        Assert.True(Player.Sees(terms));
        Assert.StartsWith(ZhuJue.I.FullName() + (takesStaff ? "、" : ""), Figure("人员"));
        Assert.Equal(takesStaff, Figure("人员").EndsWith('等'));
        Assert.False(CanClick("确定"));
        Assert.DoesNotContain(old.ShowName(), RowNames);

        Click(target.ShowName());
        Assert.Equal($"{old.ShowName()} >> {target.ShowName()}", Figure("调往"));
        Click("确定");
        if (takesStaff)
        {
            Assert.True(Player.Sees($"确定要将当前的管辖地变更到{target.ShowName()}吗？"));
            Click("是");
        }
        Assert.Equal((target, 360), (Home, Option.I.f_diaodong_cd));
        Assert.True(WasTold(ZhuJue.I.FullName() + outcome + target.ShowName()));
        Assert.False(GameWindow.isShowing());
    }

    [Fact]
    public void A_governor_without_staff_moves_with_nobody()
    {
        foreach (var officer in Home.GetWuJiangs().Where(officer => !officer.IsPlayer())) officer.MoveTo(Other);
        GameWindow.ShowDiaoDongWindow();
        Click();
        Assert.Equal(ZhuJue.I.FullName(), Figure("人员"));
    }

    [Fact]
    public void He_asks_for_another_charge_among_the_cities_that_are_not_his()
    {
        var own = Other;
        own.f_taishou = ZhuJue.I.f_name;
        GameWindow.ShowRenDiBianGengWindow().initOther();
        Click();
        var offered = RowNames;
        var others = Domain.OfFaction().Where(city => !city.IsGovernedByPlayer());
        Assert.Equivalent(others.Select(city => city.ShowName()), offered, strict: true);
        Assert.True(Player.Sees("此后一年之内，不能再提调动"));
        Assert.DoesNotContain(Rows, row => row.IsMarked);
        Click(offered[0], "是");
        Assert.Equal((offered[0], 360), (Home.ShowName(), Option.I.f_diaodong_cd));

        foreach (var city in Domain.OfFaction()) city.f_taishou = ZhuJue.I.f_name;
        GameWindow.ShowRenDiBianGengWindow().initOther();
        Click();
        Assert.True(Player.Sees("别无可去的城市"));
    }

    [Fact]
    public void Below_the_first_grade_he_cannot_rise_and_with_one_city_has_no_orders_to_give()
    {
        ZhuJue.I.TakeGrade(GuanJie.二品);
        ZhengTingManager.ShowZhengTingMianPage();
        Click();
        Assert.True(Player.Sees("须官至一品") && Player.Sees("须领有两城") && Player.Sees("奏章 2"));
        var closed = Player.All<ZhengTingSubButton>().Where(matter => matter.ActiveDescendants().OfType<Picture>().Any(icon => icon.Grey));
        Assert.Equal(["城市", "自立"], closed.Select(matter => matter.AccessibleName));
        Click("自立");
        Assert.True(WasTold("一品官解锁"));
        Assert.False(GameWindow.isShowing());

        Other.f_taishou = ZhuJue.I.f_name;
        ZhengTingManager.ShowZhengTingMianPage();
        Click();
        Assert.True(Player.Sees("治下2城"));
        Click("城市");
        Assert.Equal((true, false), (CanClick("治所"), CanClick("太守")));
        var shown = Player.All<SuoLuoCity>().Select(marker => marker.CityName);
        Assert.Equivalent(Domain.Governed().Select(city => city.f_name), shown, strict: true);
    }

    [Fact]
    public void Over_the_aides_of_his_city_sits_the_governor_himself()
    {
        Click("佐官");
        Assert.Contains(ZhuJue.I.FullName(), WordsOf(Player.All<Section>().Single(section => section.Heading.Value == "太守")));
    }

    [Fact]
    public void He_rises_and_sees_who_follows_and_who_leaves_him()
    {
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        M_S_Tutor.FindEntity(lesson => lesson.f_type == TutorType.君主)!.f_isfinish = false;
        ZhuJue.I.TakeGrade(GuanJie.一品);
        var lord = Lord;
        var loyal = M_S_WuJiang.Require(M_G_ZhongCheng.FindEntity(row => row.f_junzhu == lord.f_name)!.f_wujiangs.First(name =>
            M_S_WuJiang.GetEntity(name) is { } person && person.IsGeneralInPlay() && person.f_shili == lord.f_shili));
        Other.f_taishou = ZhuJue.I.f_name;
        var cities = Domain.Governed().ConvertAll(city => city.ShowName());
        loyal.MoveTo(Home);
        var friend = Home.GetWuJiangs().Find(person => person != loyal && !person.IsPlayer())!;
        friend.f_qinmi = 100;
        friend.f_yili = 1;
        ZhengTingManager.ShowZhengTingMianPage();
        Click("自立");
        Assert.True(Player.Sees($"确定要向{lord.FullName()}谋反，起兵自立吗？"));
        Player.Press(Key.Enter);
        Assert.False(GameWindow.isShowing(), "nobody rises by a slip of the hand");
        Click("自立", "是");
        ZhengTingManager.Exit();

        Player.Press(Key.Escape);
        Click();
        foreach (var (attitude, member, deed) in new[] { ("支持", friend, "愿随左右"), ("反对", loyal, "挂印而去") })
        {
            var camp = Camp(attitude);
            var faces = camp.ActiveDescendants().OfType<PortraitFrame>().Select(face => face.Path).ToList();
            Assert.Contains(member.FullName(), WordsOf(camp));
            Assert.Contains($"{deed} {faces.Count}人", WordsOf(camp));
            Assert.Contains(member.TouXiang(), faces);
        }
        var leavers = WordsOf(Camp("反对"));
        Click("起兵");
        Assert.True(Player.Sees($"{ZhuJue.I.FullName()}于{Home.ShowName()}起兵") && Player.Sees($"据有{cities[0]}、{cities[1]}。"));
        Assert.Contains($"{Option.I.f_nian}年,", Player.Texts());
        Assert.Equal(ZhuJue.I.f_xing[..1], WordsOf(Player.Find<Banner>()));
        Assert.Contains(Player.All<Picture>(), picture => picture.Path == ZhuJue.I.BanShen());
        Assert.False(CanClick("起兵"));
        Click("确定");
        var farewell = GameResult.Lines.Single(line => line.Text.EndsWith($"等反对者返回了{lord.FullName()}处")).Text;
        Assert.Contains(farewell.Split('等')[0], leavers);
        Assert.Equal((true, lord.f_suoshu), (ZhuJue.I.IsRuler(), loyal.f_suoshu));
        Assert.True(GameTutor.isPlaying(), "a new ruler is taught his trade");
        Assert.StartsWith("贡献", WordsOf(Player.Find<MeritGauge>()));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Who_was_against_his_rising_follows_him_only_after_a_won_debate(bool hasWon)
    {
        var opinions = Rising.SoundOut();
        opinions.HasWonDebate = hasWon;
        var opponent = opinions.Infos.First(opinion => !opinion.isZhongXin);
        opponent.taidu = DuLiTaiDu.反对;
        opponent.value = 60;
        ZhengTingMianPage.DuLiFinish(opinions);
        Assert.Equal(hasWon, opponent.wuJiang.f_shili == ZhuJue.I.f_shili);
    }

    static void Befriend(M_S_WuJiang colleague, ShenFen post)
    {
        colleague.f_isteammate = true;
        colleague.f_teammate_type = TeammateType.同僚;
        colleague.f_shenfen = post;
    }

    Section Camp(string attitude) => Player.All<Section>().Single(section => section.Heading.Value == attitude);

    /// <summary>All that is said until he has to choose, or nobody speaks any more.</summary>
    string Hear()
    {
        Click();
        var heard = "";
        while (CanClick("继续"))
        {
            var page = string.Join('\n', Player.Texts());
            if (heard.EndsWith(page)) break;
            heard += page;
            Click("继续");
        }
        return heard;
    }
}
