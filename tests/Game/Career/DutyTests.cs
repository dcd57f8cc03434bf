namespace Fenggu.Game.Tests;

public class DutyTests : CareerTest
{
    static int Books => M_S_LessonII.All.Sum(book => book.f_qty);

    [Fact]
    public void Who_falls_ill_of_a_patrol_still_reads_what_it_brought()
    {
        WuGuanManager.XunChengReward(Point(WuGuanManager._巡城));
        ZhuJue.f_isshengbing = true;
        Option.I.f_tili_alter = true;
        Assert.True(Readiness.AnnounceIllness());
        Assert.Contains(GameResult.Lines, line => line.Text.Contains("获得了"));
    }

    [Fact]
    public void A_patrol_takes_a_month_and_pays_once()
    {
        var gold = Player.f_gold;
        var books = Books;
        var standing = ZhuJue.City!.f_guanxi;
        ZhiQuanManager.Prepare(Point(WuGuanManager._巡城));
        User.Click("开始");
        User.Advance(1.5f);
        PressUntil(Key.Escape, () => GameDialogue.Running == null);
        Assert.Equal((30, 85, books + 1, standing + 2), (Option.f_day, Player.f_tili, Books, ZhuJue.City.f_guanxi));
        Assert.InRange(Player.f_gold - gold, 64, 96);
        Assert.Single(GameResult.Lines, line => line.Text[^2..] is "木材" or "铁矿" or "粮食");
        Assert.True(M_S_JiYao.FirstBy_type("第一次巡城")!.f_isclose);
    }

    [Theory]
    [InlineData(45, false, false)]
    [InlineData(44, false, true)]
    [InlineData(25, true, false)]
    public void A_window_warns_of_the_illness_that_its_days_will_bring(int stamina, bool isIll, bool warns)
    {
        Player.f_tili = stamina;
        Player.f_isshengbing = isIll;
        ZhiQuanManager.Prepare(Point(WuGuanManager._巡城));
        Assert.Equal(warns, User.Sees("会病倒"));
    }

    [Theory]
    [InlineData(WuGuanManager._募兵)]
    [InlineData(WuGuanManager._剿匪)]
    public void Who_falls_ill_of_a_duty_is_told_and_goes_on(string duty)
    {
        Promote(GuanJie.四品);
        Unlock("练武场", 5000);
        GiveTroops(100);
        Player.f_tili = ZhuJue.IllBelow;
        using var _ = SideTrip.StandIn(_ => FightResult.Lost);
        if (duty == WuGuanManager._募兵) WuGuanManager.StartZiJinMuBing(BingZhongType.步兵, 150, Point(duty));
        else WuGuanManager.StartJiaoFei(Lairs.All[0], []);
        User.AdvanceUntil(() => GameDialogue._info is D_ShengBing);
        PressUntil(Key.Enter, () => GameDialogue.Running == null);
        User.Settle();
        Assert.Equal(duty == WuGuanManager._募兵, GameWindow.Top is PanDuanWindow);
    }

    [Fact]
    public void A_duty_with_nothing_to_do_is_not_opened()
    {
        bool IsOpen(string name) => User.Clickables().Exists(offer => offer.Node is HuoDongOption && offer.Caption == name);
        Promote(GuanJie.七品);
        MainUI.SetToggle(MainUI.ShiLiTab);
        User.Click("职权");
        Assert.True(IsOpen(WuGuanManager._通缉) && !IsOpen(WuGuanManager._剿匪));
        WantedMen.All.ForEach(criminal => criminal.DeleteWithDetails());
        DB.Save();
        Assert.False(IsOpen(WuGuanManager._通缉));
    }

    [Theory]
    [InlineData(360, false)]
    [InlineData(0, true)]
    public void No_duty_begins_after_the_year_or_in_illness(int day, bool isIll)
    {
        Promote(GuanJie.四品);
        Option.I.f_day = day;
        Player.f_isshengbing = isIll;
        var gold = Player.f_gold;
        var armies = M_S_Army.CountEntities;
        WuGuanManager.StartXunCheng(Point(WuGuanManager._巡城));
        WuGuanManager.StartZiJinMuBing(BingZhongType.步兵, 150, Point(WuGuanManager._募兵));
        WuGuanManager.StartJieYing(Point(WuGuanManager._劫营));
        WuGuanManager.StartJiaoFei(Lairs.All[0], []);
        Assert.Equal((day, gold, armies), (Option.f_day, Player.f_gold, M_S_Army.CountEntities));
    }

    [Theory]
    [InlineData(149, 150, "资金不足", 100)]
    [InlineData(150, 100, "部曲编制已满", 100)]
    [InlineData(150, 150, "获得了50名「步兵」", 150)]
    public void Paid_recruits_join_their_unit_as_far_as_there_is_room(int gold, int capacity, string told, int soldiers)
    {
        Unlock("练武场", capacity);
        GiveTroops(100);
        Player.f_gold = gold;
        ZhiQuanManager.Prepare(Point(WuGuanManager._募兵));
        User.Click("以资金招募");
        User.Advance(1.5f);
        if (GameWindow.Top is PanDuanWindow) User.Click("确定");
        Assert.True(WasTold(told));
        Assert.Equal(soldiers, Assert.Single(Player.GetBuQus()).f_maxqty);
    }

    [Fact]
    public void A_staked_weapon_is_gone_even_when_the_men_are_sent_away()
    {
        Promote(GuanJie.五品);
        Unlock("练武场", 5000);
        var weapon = ShengChenUtil.CreateBaoWu(M_G_BaoWu.FindEntity(item => item.f_itemtype.IsWuQi() && !item.f_isunique)!, Player, false);
        ZhiQuanManager.Prepare(Point(WuGuanManager._募兵));
        User.Click(User.Find<CommonBaoWuOption>());
        User.Click("以兵器招募");
        User.Advance(1.5f);
        User.Press(Key.Escape);
        Assert.Equal((true, 0, 10), (weapon.IsDeleted, Player.GetBuQus().Count, Option.f_day));
    }

    [Theory]
    [InlineData(Rare.逸品, 1, 1600, 2399)]
    [InlineData(Rare.珍品, 4, 150, 224)]
    [InlineData(Rare.下品, 4, 50, 74)]
    public void A_rarer_weapon_and_plainer_troops_make_more_men(Rare rare, int level, int least, int most) =>
        Assert.All(Enumerable.Range(0, 50), _ => Assert.InRange(WuGuanManager.GetWuQiShiBingQty(rare, level), least, most));

    [Theory]
    [InlineData(33, 800)]
    [InlineData(34, 1000)]
    [InlineData(67, 1250)]
    [InlineData(100, 1500)]
    public void Standing_in_the_city_corrects_their_number(int standing, int men)
    {
        Option.GetCurrentCity()!.f_guanxi = standing;
        Assert.Equal(men, WuGuanManager.CityXiuZheng(1000));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_finest_weapon_draws_basic_troops_only_where_there_are_no_others(bool hasOwnTroops)
    {
        var city = M_S_City.FindEntity(city => M_G_BingZhong.By_city(city.f_city).Count > 0 == hasOwnTroops)!;
        var chances = MuBingWindow.Candidates(M_G_BaoWu.FindEntity(item => item.f_itemtype.IsWuQi() && item.f_rare == Rare.逸品)!, city);
        Assert.InRange(chances.Count, 1, 6);
        Assert.All(chances, chance => Assert.NotEqual(hasOwnTroops, chance.bingZhong.f_isbasic));
    }

    [Theory]
    [InlineData(FightResult.Win)]
    [InlineData(FightResult.Lost)]
    public void A_raid_costs_its_days_and_leaves_nothing_behind(FightResult result)
    {
        Promote(GuanJie.五品);
        var troops = GiveTroops(500);
        var gold = Player.f_gold;
        var point = Point(WuGuanManager._劫营);
        var points = M_S_MapPoint.CountEntities;
        using var _ = SideTrip.StandIn(_ =>
        {
            Assert.Equal((6, 56), (M_S_Army.CountEntities, M_S_WuJiang.Require("卫兵").f_r_junshi));
            M_S_Army.ForEachEntity(army => army.f_dead = 100);
            return result;
        });
        WuGuanManager.StartJieYing(point);
        Assert.Equal((20, 90, result == FightResult.Win), (Option.f_day, point.DaysLeft(), Player.f_gold > gold));
        Assert.Equal((0, points, false), (M_S_Army.CountEntities, M_S_MapPoint.CountEntities, M_S_BuQu.All.Any(unit => unit.f_istemp)));
        Assert.InRange(troops.f_qty, 440, 460);
    }

    [Fact]
    public void A_lair_that_holds_out_keeps_its_losses_and_one_that_falls_is_gone()
    {
        Promote(GuanJie.四品);
        GiveTroops(500);
        var lair = Lairs.All[0];
        var gold = Player.f_gold;
        var result = FightResult.Lost;
        var garrison = Lairs.Garrison(lair);
        var others = M_S_Army.CountEntities - Lairs.TierOf(lair).Armies;
        using var _ = SideTrip.StandIn(_ =>
        {
            Assert.Single(M_S_Army.All, army => army.f_armytype == ArmyType.自军);
            foreach (var army in M_S_Army.By_zhanchang(lair))
            {
                army.f_dead += 200;
                army.f_shiqi = 10;
            }
            return result;
        });
        WuGuanManager.StartJiaoFei(lair, []);
        Assert.InRange(Lairs.Garrison(lair), 1, garrison - 1);
        Assert.All(M_S_Army.By_zhanchang(lair), army => Assert.Equal((ArmyType.敌军, 100, 0), (army.f_armytype, army.f_shiqi, army.f_dead)));
        Assert.Equal((20, 90, gold), (Option.f_day, Player.f_tili, Player.f_gold));

        result = FightResult.Win;
        WuGuanManager.StartJiaoFei(lair, []);
        Assert.Equal((true, 40, others), (lair.IsDeleted, Option.f_day, M_S_Army.CountEntities));
        Assert.Equal(others, M_S_BuQu.All.Count(unit => unit.f_istemp));
        Assert.True(Player.f_gold > gold && Chronicled("率军剿灭了"));
    }

    [Theory]
    [InlineData(FightResult.Win, 1)]
    [InlineData(FightResult.Lost, 0)]
    public void Only_a_won_arrest_pays_the_bounty(FightResult result, int gained)
    {
        Promote(GuanJie.七品);
        var criminal = WantedMen.All[0];
        var items = Player.Items().Count;
        using var _ = SideTrip.StandIn(_ => result);
        var name = criminal.FullName();
        criminal.f_suozai = Option.I.f_city;
        GameWindow.ShowTongJiListWindow();
        User.Click(name);
        User.Settle();
        User.Click(name);
        Answer("逮捕");
        PressUntil(Key.Enter, () => GameDialogue.Running == null);
        Assert.Equal(1 - gained, User.All<SheShiNPC>().Count(figure => figure.AccessibleName == name));
        Assert.Equal((items + gained, 10 - gained), (Player.Items().Count, WantedMen.All.Count));
        Assert.Equal(10 - gained, M_S_ZhiQuanReward.All.Count(prize => prize.f_type == WuGuanManager._通缉));
    }

    [Fact]
    public void A_city_is_listed_for_recruiting_once_for_each_of_its_special_lines()
    {
        Promote(GuanJie.五品);
        var lines = M_G_BingZhong.FindEntities(type => type.StartsSpecialLine);
        var moved = lines[1];
        var home = lines[1].f_city;
        var city = lines[0].f_city!;
        Option.I.f_worldpos = city.f_pos;
        moved.f_city = city;
        GameWindow.ShowMuBingListWindow();
        moved.f_city = home;
        User.Settle();
        Assert.Equal(2, User.Texts().Count(text => text.StartsWith("特殊兵种") && text.Contains(lines[0].f_showname)));
    }

    [Fact]
    public void Each_bounty_has_a_scroll_of_its_own_the_last_one_first()
    {
        Promote(GuanJie.七品);
        var criminal = WantedMen.All[0];
        WantedMen.Bounties(WantedMen.All[^1])[0].f_point_id = criminal.f_name;
        var prizes = WantedMen.Bounties(criminal).ConvertAll(bounty => "获得了" + bounty.ShowName().BanKuoHao());
        WantedMen.Arrest(criminal);
        foreach (var prize in Enumerable.Reverse(prizes))
        {
            User.Settle();
            Assert.Equal([prize], User.Texts().Where(prizes.Contains));
            User.Press(Key.Enter);
        }
        Assert.False(GameResult.IsShowing);
    }

    [Theory]
    [InlineData(WuGuanManager._巡城)]
    [InlineData(WuGuanManager._劫营)]
    public void A_list_names_no_city_where_the_duty_is_barred_this_year(string duty)
    {
        Promote(GuanJie.四品);
        M_S_City Nearest()
        {
            Window list = duty == WuGuanManager._巡城 ? GameWindow.ShowXunChengListWindow() : GameWindow.ShowJieYingListWindow();
            User.Settle();
            var city = User.All<HuoDongCityOption>().First()._Info.City;
            list.Close();
            return city;
        }

        var nearest = Nearest();
        CityPoints.OfDuty(duty).Find(point => point.f_city == nearest.f_name)!.f_ishide = true;
        Assert.NotEqual(nearest, Nearest());
    }

    [Fact]
    public void A_poster_can_count_its_days_along_the_roads()
    {
        Promote(GuanJie.七品);
        GameWindow.ShowTongJiListWindow();
        var poster = User.All<TongJiListOption>().First();
        int Days(M_G_City city)
        {
            poster.CountLuCheng(city);
            var words = poster.ActiveDescendants().OfType<Text>().Select(text => text.PlainText);
            return int.Parse(words.Single(text => text is [>= '0' and <= '9', .., '天'])[..^1]);
        }

        var far = M_G_City.All.MaxBy(city => DutyTexts.Distance(city.f_pos))!;
        Assert.Equal(0, Days(ZhuJue.City!.f_city));
        Assert.Equal(CamaraManager.GetMoveDay(BigMapMove.findPath(Option.I.f_worldpos, far.f_pos).weight), Days(far));
    }

    [Fact]
    public void A_tie_is_dissolved_only_after_a_yes_and_the_page_shows_it()
    {
        var friend = ZhuJue.ShiLi!.Officers().First(person => person.IsGeneralInPlay() && !person.IsRuler());
        friend.f_isteammate = true;
        friend.f_teammate_type = TeammateType.同僚;
        User.Click("势力");
        User.Click("同僚");
        User.Click("解除同僚关系");
        User.Click(User.All<MissionWujiangSelectOption>().Last());
        User.Click("确定");
        User.Click("否");
        Assert.True(friend.f_isteammate);
        User.Click("确定");
        User.Click("是");
        Assert.Equal((false, TeammateType.无), (friend.f_isteammate, friend.f_teammate_type));
        Assert.True(User.Sees($"0 / {Colleagues.Most}"));
    }

    [Fact]
    public void A_transfer_bars_the_next_proposal_for_a_year()
    {
        bool MayPropose() => User.Clickables().Exists(offer => offer.Node is HuoDongOption { AccessibleName: "调动" });
        Promote(GuanJie.八品);
        MainUI.SetToggle(MainUI.ShiLiTab);
        User.Click("职权");
        Assert.True(MayPropose());
        var other = M_S_City.FindEntity(city => city != ZhuJue.City)!;
        other.f_shili = Player.f_shili;
        Transfers.Propose(other);
        Assert.True(!MayPropose() && User.Sees("360日后可") && !User.Sees("离下次提案还剩"));
        Player.f_shenfen = ShenFen.太守;
        DB.Save();
        Assert.True(!MayPropose() && User.Sees("离下次提案还剩 360 天"));
        Option.I.f_diaodong_cd = 0;
        DB.Save();
        Assert.True(MayPropose());
    }

    [Fact]
    public void Tribute_is_taken_once_from_the_aide()
    {
        HeadStart.Give(Standing.Governor);
        HeadStart.Give(Standing.Ruler);
        var city = ZhuJue.ShiLi!.GetCities().First(city => city != ZhuJue.City);
        city.f_taishou = ZhuJue.ShiLi!.Officers().First(person => person.IsGeneralInPlay()).f_name;
        Tribute.MakeOrders();
        var wood = CangKu.Qty_MuCai + TributeRate.Under(city.GetTaiShou()!).Wood;
        GameDialogue.StartConversation(new D_ShangJiao(M_S_WuJiang.Require("郡丞0")));
        PressUntil(Key.Escape, () => GameDialogue.Running == null);
        Assert.Equal((wood, 0), (CangKu.Qty_MuCai, M_S_ShangJiao.CountEntities));
    }
}
