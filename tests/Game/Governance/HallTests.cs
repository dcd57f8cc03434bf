namespace Fenggu.Game.Tests;

/// <summary>Government through its real buttons, in 袁绍's three cities.</summary>
public sealed class HallTests : HallTest
{
    [Fact]
    public void A_direction_brings_proposals_and_one_of_them_is_booked_before_its_coins_fall()
    {
        Click("方针", "充实内政", "确定");
        GameDialogue.StopConversation();
        var proposal = XianCeManager.Open[0];
        Click("献策", "采纳", "依计而行，选派人手");
        var rows = Player.All<MissionWujiangSelectOption>().Take(4).ToList();
        rows.ForEach(Player.Click);
        Assert.Equal("人数已满！", GameResult.Lines[^1].Text);

        Player.Click("确定");
        Assert.Equal((true, 15, 5), (proposal.f_isfinish, Option.f_day, Option.I.f_zhengling));
        Assert.Equal(3, Home.GetWuJiangs().Sum(officer => officer.f_work_times));
        Assert.True(Player.Sees("2000"), "the HUD tells the outcome");
        Player.Settle();
        Player.Press(Key.Escape);
        Player.Settle();
        Assert.True(Player.Sees("1 / 9"));
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(8, 360, false)]
    public void Without_tokens_or_days_nothing_is_spent(int tokens, int day, bool staysInHall)
    {
        YearsDirection.Set(Home, FangZhen.充实内政);
        Option.I.f_zhengling = tokens;
        Option.I.f_day = day;
        var funds = Home.f_zijin;
        Click("献策", "采纳", "依计而行，选派人手");
        Player.Click(Player.All<MissionWujiangSelectOption>().First());
        Click("确定");
        if (tokens == 0) Assert.Equal(["政令不足", "剩余政令：0"], GameResult.Lines.Select(line => line.Text));
        Assert.Equal((funds, 10, staysInHall), (Home.f_zijin, XianCeManager.Open.Count, ZhengTingManager.Page != null));
    }

    [Fact]
    public void The_desk_says_of_every_matter_how_it_stands_and_the_aide_presses_the_next()
    {
        void AssertDesk(string counsel, string proposals, params string[] due)
        {
            ZhengTingManager.ShowZhengTingMianPage();
            Click();
            Assert.True(Player.Sees(counsel), $"{counsel} is not in {string.Join('|', Player.Texts())}");
            var matters = Player.All<ZhengTingSubButton>().ToList();
            Assert.Equal(proposals, WordsOf(matters.Single(matter => matter.AccessibleName == "献策")));
            Assert.Equal(due, matters.Where(matter => matter.IsDue).Select(matter => matter.AccessibleName));
        }

        new Garrison(Home).Replan(Home.f_maxbingli);
        Assert.Equal(6, Aides.Count(Home));
        AssertDesk("等候今年的方针", "献策 先定方针", "方针");
        YearsDirection.Set(Home, FangZhen.充实内政);
        AssertDesk("案头尚有10条献策，\n请主公过目", "献策 10策待议", "献策");
        foreach (var proposal in XianCeManager.Open[1..]) proposal.f_isfinish = true;
        AssertDesk("案头尚有1条献策", "献策 1策待议", "献策");
        Option.I.f_day = GameDay.DaysInYear;
        AssertDesk("今岁诸务俱已停当", "献策 时日已尽");
        Option.I.f_zhengling = 0;
        AssertDesk("今岁诸务俱已停当", "献策 政令已尽");
        foreach (var proposal in XianCeManager.Open) proposal.f_isfinish = true;
        AssertDesk("今岁诸务俱已停当", "献策 均已办结");

        Aides.Holders(Home, ShenFen.郡尉)[0].f_shenfen = ShenFen.一般;
        AssertDesk("佐官尚有空缺", "献策 均已办结", "佐官");
        Aides.FillSeats(Home);
        new Garrison(Home).Replan(Home.f_maxbingli / 2);
        AssertDesk("营中尚可添兵", "献策 均已办结", "军队");
        new Garrison(Home).Replan(Home.f_maxbingli);
        var target = Domain.Targets(Home)[0];
        Sieges.Declare(Home, target);
        AssertDesk($"岁末进兵{target.ShowName()}", "献策 均已办结");
        Sieges.CallOff(Home);
        Sieges.Declare(target, Home);
        AssertDesk("只待岁末迎敌", "献策 均已办结");
        Assert.True(Player.Sees("领土守备") && Player.Sees($"兵力 {Home.Soldiers()}") && Player.Sees("治下3城") && Player.Sees("并无工程"));
    }

    [Fact]
    public void Every_matter_and_every_order_opens_its_own_window()
    {
        void AssertOpens(string button, string title)
        {
            Click(button);
            Assert.Equal(title, Player.Find<Window>().Title);
            if (button != "治所") Assert.Single(Player.All<Speaker>());
            Player.Press(Key.Escape);
            Click();
            Assert.False(GameWindow.isShowing());
        }

        Assert.False(CanClick("自立"), "a ruler has nobody to rise against");
        Assert.Equal(7, Player.All<ZhengTingSubButton>().Select(SignOf).Distinct().Count());
        AssertOpens("佐官", "佐官");
        AssertOpens("设施", "设施");
        AssertOpens("军队", "征兵方向");
        AssertOpens("培养", "培养武将");
        Click("城市");
        AssertOpens("出征", "出兵指示");
        AssertOpens("人事", "调动命令");
        AssertOpens("物资", "物资分配");
        AssertOpens("太守", "任命太守");
        AssertOpens("治所", "治所变更");
        Assert.Equal(Home.f_name, Player.All<SuoLuoCity>().Single(marker => marker.IsChosen).CityName);
        Player.Click(Player.All<SuoLuoCity>().Single(marker => marker.CityName == Other.f_name));
        Assert.IsType<CityPage>(GamePage.Current);
    }

    [Fact]
    public void Without_a_direction_the_aide_has_no_proposals_and_leads_to_the_choice()
    {
        Click("献策");
        Assert.True(Player.Sees($"{Home.ShowName()}今年的方针还未定下"));
        Click("制定方针");
        Assert.Equal(4, Player.All<FangZhenButton>().Count());
    }

    [Fact]
    public void What_governors_have_sent_is_reported_when_the_ruler_enters()
    {
        Other.f_taishou = Other.GetWuJiangs()[0].f_name;
        Tribute.MakeOrders();
        Click("离开", "政厅");
        Assert.IsType<D_ShangJiao>(GameDialogue._info);
    }

    [Fact]
    public void Of_many_wars_the_cities_page_names_those_that_threaten_him_first()
    {
        var foes = M_S_City.FindEntities(city => city.f_shili != "" && city.f_shili != ZhuJue.I.f_shili)[..4];
        Sieges.Record(Home, foes[0]);
        foreach (var foe in foes) Sieges.Record(foe, Other);
        var surrendered = Domain.Cities().Elsewhere()[1];
        Sieges.Record(Other, surrendered);
        Click("城市");
        Assert.True(Player.Sees("岁末战事：" + string.Join("、", foes.Select(foe => $"{foe.ShowName()}来犯{Other.ShowName()}")) + "等5处"));
    }

    [Fact]
    public void The_tablet_tells_the_citys_means_and_the_aides_sit_under_their_names()
    {
        Aides.Holders(Home, ShenFen.郡丞)[^1].f_shenfen = ShenFen.一般;
        Home.f_zijin = 1111;
        Home.f_liangcao = 2222;
        Home.f_fanrongdu = 333;
        Home.f_naijiu = 44;
        ZhengTingManager.ShowZhengTingMianPage();
        Click();
        string Means(int stock, int yearly) => $"{stock} {(yearly < 0 ? $"岁亏 {-yearly}" : $"岁余 +{yearly}")}";
        Assert.Equal(
            string.Join(' ', $"{Home.ShowName()}政厅 资金", Means(1111, Home.ZiJinIn() - Home.ZiJinOut()),
                "粮食", Means(2222, CitySettlement.GrainBalance(Home)), "繁荣 333 耐久", $"44/{Home.f_maxnaijiu}", "政令 8"),
            WordsOf(Player.All<CityTablet>().Single()));

        var desks = WordsOf(Player.All<AideRows>().Single());
        foreach (var post in new[] { ShenFen.郡尉, ShenFen.郡丞 })
            Assert.All(Aides.Holders(Home, post), aide => Assert.Contains($"{post} {aide.FullName()}", desks));
        Assert.Contains("郡丞 暂代", desks);
        Assert.DoesNotContain("郡尉 暂代", desks);
        var chief = Aides.Holders(Home, ShenFen.郡尉)[0];
        Click(chief.FullName());
        Assert.Equal(chief, Player.Find<CharacterPage>()._WuJiang);
    }

    [Fact]
    public void Confirming_the_aides_as_they_are_dismisses_nobody()
    {
        Aides.FillSeats(Home);
        var before = Aides.Holders(Home, ShenFen.郡尉);
        GameWindow.ShowRenShiAnPaiWindow().init(null, Home);
        Click("郡尉");
        Assert.True(Player.Sees("武将担任郡尉（3/3）"));
        Click("确定");
        Assert.NotEmpty(before);
        Assert.Equal(before, Aides.Holders(Home, ShenFen.郡尉));
    }

    [Theory, InlineData("主角"), InlineData("府邸"), InlineData("情报")]
    public void The_way_back_from_a_tab_leads_to_the_hall_as_it_is_now(string tab)
    {
        Click(tab);
        Option.I.f_day = GameDay.DaysInYear;
        Player.Press(Key.Escape);
        Player.Settle();
        Assert.True(Player.Sees("岁已将尽"));
        Click("离开", "政厅");
    }

    [Fact]
    public void An_aide_who_speaks_up_holds_no_weapon_either()
    {
        Click("方针", "充实内政", "确定");
        var portraits = Player.All<Picture>().Select(picture => $"{picture.Path}").Where(path => path.Contains("BanShen")).ToList();
        Assert.Equal(7, portraits.Count);
        Assert.All(portraits, path => Assert.Contains("@unarmed", path));
    }

    [Fact]
    public void Among_many_who_follow_a_rising_no_name_is_torn()
    {
        var followers = new DuLiInfos(M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay())[..40], ZhuJue.I);
        foreach (var opinion in followers.Infos) opinion.taidu = DuLiTaiDu.支持;
        GameWindow.ShowDuLiResultWindow().init(followers);
        var lines = Player.All<Text>().SelectMany(text => text.Lines).ToList();
        Assert.All(followers.Who(DuLiTaiDu.支持), person => Assert.Contains(lines, line => line.Contains(person.FullName())));
    }

    [Fact]
    public void A_ruler_with_one_city_and_no_officer_governs_alone()
    {
        foreach (var city in Domain.Cities().Elsewhere()) city.f_shili = "";
        foreach (var officer in ZhuJue.ShiLi!.Officers().Where(officer => !officer.IsPlayer())) officer.f_isdead = true;
        ZhengTingManager.ShowZhengTingMianPage();
        Click();
        Assert.DoesNotContain("城市", Player.Clickables().Select(offer => offer.Caption));

        Click("方针", "无为而治");
        Assert.Equal("赞成者 无", WordsOf(Player.All<Section>().Last()));
        Click("确定");
        GameDialogue.StopConversation();
        Click("献策", "采纳", "依计而行，选派人手");
        Player.Click(Assert.Single(Player.All<MissionWujiangSelectOption>()));
        Click("确定");
        Assert.Equal((9, 30), (XianCeManager.Open.Count, Option.f_day));
    }

    [Fact]
    public void Supplies_at_both_ends_of_the_sliders_are_conserved()
    {
        var other = Domain.Cities().Elsewhere()[0];
        Home.f_zijin = 123_456_789;
        other.f_zijin = 1;
        var grain = Home.f_liangcao;
        Click("城市", "物资");
        void Slide(float to) => Player.All<Slider>().First().Value = to;

        Slide(0);
        Assert.False(Player.All<GameButton>().First(button => button.Caption == "确定").Enabled);
        Player.Find<WuZiFenPeiWindow>().SelectCity(other.f_name);
        Slide(1);
        Click("确定");
        Assert.Equal((0, 123_456_790, grain), (Home.f_zijin, other.f_zijin, Home.f_liangcao));
    }

    [Fact]
    public void Only_grain_that_another_city_gives_can_be_received()
    {
        var other = Domain.Cities().Elsewhere()[0];
        var plan = new SupplyPlan(Domain.Cities());
        plan.SetFunds(Home, 0);
        plan.SetGrain(other, int.MaxValue);
        Assert.Equal(other.f_liangcao, plan[other].newLiangCao);
    }

    [Fact]
    public void A_city_marches_once_and_its_target_is_taken_off_the_map()
    {
        var source = Domain.Cities().Elsewhere()[0];
        var target = Domain.Targets(source)[0];
        Click("城市", "出征");
        Player.Find<ChuZhengZhiShiWindow>().SelectCity(source.f_name);
        Click(target.ShowName(), "确定", "确定");
        Assert.NotNull(Sieges.Between(source, target));
        Assert.DoesNotContain(target, Domain.Targets(Home));

        Player.Find<ChuZhengZhiShiWindow>().SelectCity(source.f_name);
        Assert.EndsWith("目前已处于战争状态，无法出征", GameResult.Lines[^1].Text);
    }

    [Fact]
    public void Who_moves_to_the_city_of_a_march_is_told_which_direction_recalls_it()
    {
        var source = Domain.Cities().Elsewhere()[0];
        var target = Domain.Targets(source)[0];
        Sieges.Declare(source, target);
        Transfers.MoveSeat(source);
        ZhengTingManager.ShowZhengTingMianPage();
        Click("方针");
        Assert.False(Player.Sees("来犯之敌"));
        Click("充实内政");
        Assert.True(Player.Sees($"岁末进攻{target.ShowName()}的军令，将随之撤回"));
        Click("取消", "攻城略地", target.ShowName(), "确定");
        Assert.False(Player.Sees("将随之撤回"));
    }

    [Fact]
    public void An_army_without_grain_is_not_called_well_provided()
    {
        Sieges.Declare(Home, Domain.Targets(Home)[0]);
        Home.f_liangcao = 0;
        Home.f_renkou = 0;
        Home.f_fangzhen_confirm = true;
        ZhengTingManager.ShowZhengTingMianPage();
        Click();
        Assert.True(Player.Sees("存粮支不到岁末"));

        CityAccounts.Settle(Home);
        Assert.Contains(M_S_XiaoXi.All, report => report.f_message.Contains("粮尽"));

        GameDialogue.StartConversation(new D_ZhanDouKaiShi(Sieges.OfPlayer()!));
        Click();
        Assert.False(Player.Sees("粮草已齐"));
        Player.Press(Key.Enter);
        Click();
        Assert.True(Player.Sees("仓中粮尽"));
    }

    [Fact]
    public void The_aides_warn_of_another_city_that_starves_if_it_is_his_to_feed()
    {
        var other = Domain.Cities().Elsewhere()[0];
        other.GetBuQus()[0].f_qty += 100_000;
        Home.f_fangzhen_confirm = true;
        foreach (var governor in new[] { "", ZhuJue.I.f_name })
        {
            other.f_taishou = governor;
            ZhengTingManager.ShowZhengTingMianPage();
            Click();
            Assert.Equal(governor != "", Player.Sees($"{other.ShowName()}存粮支不到岁末"));
        }
    }

    [Fact]
    public void A_building_is_paid_when_its_builder_is_confirmed_and_he_is_not_offered_another()
    {
        var slot = Home.Slots().First(slot => slot.f_status == BuildStatus.未修建 && slot.f_guimo == CityGuiMo.小);
        var left = Home.f_zijin - ZhengCe.XiuJianZiJin(slot);
        Click("设施");
        Player.Find<SheShiJianSheWindow>().SelectJianZhu(slot);
        Click("修建");
        Player.Click(Player.All<MissionWujiangSelectOption>().First());
        Click("确定");
        Assert.Equal((BuildStatus.修建中, left), (slot.f_status, Home.f_zijin));
        Assert.True(WasTold($"{slot.f_fuzeren!.FullName()}开始修建{slot.f_jianzhu.f_showname}"));
        Assert.DoesNotContain(slot.f_fuzeren!, Construction.FreeGenerals(Home));

        Player.Press(Key.Escape);
        Click();
        Assert.True(Player.Sees("1处在建") && Player.Sees($"{left}"));
    }

    [Fact]
    public void The_shares_of_troops_that_cannot_be_trained_must_be_given_to_others()
    {
        Home.f_bingzhongbili = TroopMix.Of(5, 2, 2, 1);
        var window = GameWindow.ShowBingZhongBiLiWindow();
        window.init(Home);
        Click();
        Assert.False(Player.All<GameButton>().First(button => button.Caption == "确定").Enabled);
        foreach (var slot in new[] { 0, 1, 2 }) window.Jia(slot);
        Click("确定");
        Assert.Equal([5, 3, 2, 0], Home.f_bingzhongbili);
    }

    [Theory, InlineData("最大", 40, 0), InlineData("至友好", 34, 650), InlineData("增加", 31, 950)]
    public void Relief_buys_whole_points_and_gives_no_change(string click, int standing, int left)
    {
        Home.f_guanxi = 30;
        ZhuJue.f_gold = 1050;
        GameWindow.ShowZhenJiZaiMinWindow().init(Home);
        Click(click, "确定");
        Assert.Equal((standing, left), (Home.f_guanxi, ZhuJue.f_gold));
    }

    [Fact]
    public void The_hall_closes_when_the_year_ends_the_map_is_asked_for_or_the_city_is_left()
    {
        Chain<YearEnd>.Steps.Single(step => step.Order == YearEnd.LeaveHall).Run(() => { });
        Assert.Null(ZhengTingManager.Page);
        Click("政厅", "城市", "地图");
        Assert.Null(ZhengTingManager.Page);
        Click("政厅");
        CityManager.instance!.ExitCity();
        Click();
        Assert.Null(ZhengTingManager.Page);
        CamaraManager.EnterCity(Home.f_name);
        Click();
        Assert.Empty(Player.All<HallView>());
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_old_seat_shows_who_governs_it_now_and_has_a_hall_only_for_the_player(bool isPlayer)
    {
        var other = Domain.Cities().Elsewhere()[0];
        var governor = isPlayer ? ZhuJue.I : other.GetWuJiangs()[0];
        other.f_taishou = governor.f_name;
        Click("城市", "治所");
        Player.Find<RenDiBianGengWindow>().SelectCity(other.f_name);
        Click("是", "返回", "离开");
        Assert.Equal(0, Option.I.f_diaodong_cd);
        Assert.True(Player.Sees(governor.FullName()));
        Assert.Equal(isPlayer, Player.Clickables().Any(offer => offer.Caption == "政厅"));
    }

    [Theory]
    [InlineData("城市", "势力", typeof(ShiLiPage))]
    [InlineData("城市", "太守", typeof(CharacterPage))]
    [InlineData("武将", "势力", typeof(ShiLiPage))]
    [InlineData("武将", "所属", typeof(CityPage))]
    public void A_name_in_a_column_leads_to_its_own_page_and_not_to_the_rows(string tab, string column, Type page)
    {
        Click("情报", tab);
        var place = Player.All<MultipleScrollTitle>().ToList().FindIndex(title => Driver.CaptionOf(title) == column);
        var link = Rows.SelectMany(row => row.Cells.ElementAt(place).Children.OfType<TextLink>())
            .First(link => link.AccessibleName != Home.ShowName());
        Player.Click(link);
        Assert.IsType(page, GamePage.Current);
        Assert.Contains(link.AccessibleName!, WordsOf(GamePage.Current));
        Player.Press(Key.Escape);
        Assert.Single(Player.All<QingBaoPage>());
    }

    [Theory]
    [InlineData("情报", "城市", "兵力", "消息"), InlineData("情报 曹操", "城市", "兵力", "信息")]
    [InlineData("情报", "武将", "军事", "消息"), InlineData("情报 曹操", "武将", "军事", "信息"), InlineData("情报 曹操", "外交", "兵力", "信息")]
    public void Another_tab_forgets_the_sort(string way, string tab, string column, string other)
    {
        Click(way.Split(' '));
        Click(tab, column);
        var first = RowNames;
        Click(other, tab, column);
        Assert.Equal(first, RowNames);
        Click(column);
        Assert.NotEqual(first, RowNames);
    }

    [Fact]
    public void A_threatened_ruler_is_told_who_comes_and_finds_his_way_by_digits()
    {
        var foe = Domain.Targets(Home)[0];
        Sieges.Declare(foe, Home);
        Player.Press(Key.Digit6);
        Player.Settle();
        Assert.True(Player.Sees($"{foe.ShowName()}来犯{Home.ShowName()}"));
        Player.Press(Key.Digit2);
        Assert.Single(Player.All<DiaoDongMingLingWindow>());
        Click("取消", "返回");
        Assert.True(Player.Sees("敌军压境"));
        Player.Press(Key.Digit1);
        Player.Settle();
        Assert.True(Player.Sees($"{foe.ShowName()}已点起兵马"));
        Player.Press(Key.Digit1);
        Click("确定");
        Assert.True(YearsDirection.IsSet(Home));
    }

    [Fact]
    public void The_chief_clerk_waits_for_the_order_to_defend_like_everybody_else()
    {
        Sieges.Declare(Domain.Targets(Home)[0], Home);
        Click("离开", "长史");
        Assert.True(Player.Sees("尚待制定"));
        GameDialogue.StopConversation();
        YearsDirection.Set(Home, FangZhen.领土守备);
        Click("长史");
        Assert.False(Player.Sees("尚待制定"));
    }

    [Fact]
    public void The_hall_names_a_city_that_nobody_holds()
    {
        var taken = Domain.Cities().Elsewhere()[0];
        var held = Domain.Cities().Elsewhere()[1];
        foreach (var general in taken.GetWuJiangs().Concat(held.GetWuJiangs().Skip(1))) Transfers.Post(general, Home);
        YearsDirection.Set(Home, FangZhen.充实内政);
        Option.I.f_zhengling = 0;
        ZhengTingManager.ShowZhengTingMianPage();
        Player.Settle();
        Assert.True(Player.Sees("1城无将") && Player.Sees($"{taken.ShowName()}无将驻守"));
    }

    [Fact]
    public void The_aides_ask_for_no_colleague_where_nobody_could_take_the_seat()
    {
        foreach (var idle in Aides.Candidates(Home).Where(person => person.f_shenfen == ShenFen.一般)) idle.MoveTo(Other);
        Aides.Holders(Home, ShenFen.郡尉)[0].f_isdead = true;
        ZhengTingManager.ShowZhengTingMianPage();
        Click();
        Assert.True(Player.Sees("在任 5/6"));
        Assert.False(Player.All<ZhengTingSubButton>().Single(matter => matter.AccessibleName == "佐官").IsDue);
        Click("佐官");
        Assert.True(Player.Sees("城中别无"));
    }

    [Fact]
    public void The_memo_of_government_leads_to_the_office()
    {
        Click("离开", "离开", "主角", "记要");
        Player.Click(Player.All<JiYaoOption>().First().ActiveDescendants().OfType<GameButton>().First());
        Click("政厅");
        Assert.IsType<ZhengTingMianPage>(ZhengTingManager.Page);
    }

    [Fact]
    public void The_space_bar_reads_on_past_an_honour()
    {
        GameWindow.ShowJueWeiShengJiWindow().Init();
        Player.Settle();
        Player.Press(Key.Space);
        Assert.False(GameWindow.isShowing());
    }

    [Fact]
    public void Names_lead_from_page_to_page_and_back()
    {
        Click("情报", "曹操", "城市");
        Player.Click(Player.All<CommonCityOption>().First());
        Assert.IsType<CityPage>(GamePage.Current);
        Click("返回");
        Assert.Equal(1, Player.Find<ShiLiPage>().ActiveDescendants().OfType<TabView>().Single().Selected);
        Click("返回");
        Assert.IsType<QingBaoPage>(GamePage.Current);
    }
}
