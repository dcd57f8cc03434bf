namespace Fenggu.Game.Tests;

public sealed class CityViewTests : CityTest
{
    List<string?> Figures => [.. User.All<SheShiNPC>().Select(figure => figure.AccessibleName)];

    [Theory]
    [InlineData("武威")]
    [InlineData("陈留")]
    [InlineData("长安")]
    public void Every_facility_can_be_entered_and_left_and_all_eight_places_are_in_reach(string city)
    {
        Option.I.f_city = city;
        CityManager.ShowMap();
        Assert.Distinct(User.All<SheShiButton>().Select(sign => sign.SheShiName));
        var crowd = M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay() && person.f_shili != "" && !person.IsPlayer())[..12];
        foreach (var facility in User.All<SheShiButton>().Select(sign => sign.SheShiName).Except(["官邸"]).ToList())
        {
            foreach (var person in crowd)
            {
                person.f_suozai = city;
                person.f_sheshi = facility;
            }
            AddPoint(facility, CityPointType.职权);
            Click(facility);
            Assert.Equal(facility, Option.I.f_sheshi);
            Assert.Equal(8, Figures.Count);
            Assert.All(User.All<SheShiNPC>(), figure =>
            {
                Assert.Equal(figure.Bounds.Height, figure.VisibleBounds.Height, tolerance: 0.1);
                Assert.True(figure.Bounds.Intersect(User.Find<CityPointButton>().Bounds).IsEmpty, $"a point covers a figure in {facility}");
            });
            Escape();
            Assert.Equal("", Option.I.f_sheshi);
            Assert.Empty(Figures);
        }
    }

    [Fact]
    public void Many_leaders_in_a_crowd_come_first_then_town_people_then_the_most_notable()
    {
        var crowd = M_S_WuJiang.FindEntities(person => person.f_npctype is NPCType.武将 or NPCType.NPC);
        var leaders = crowd.Count(person => person.IsGovernorOrRuler());
        var ordered = Gathering.SortSheShiWuJiang(crowd);
        Assert.All(ordered[..leaders], person => Assert.True(person.IsGovernorOrRuler()));
        var generals = ordered[leaders..].SkipWhile(person => person.f_npctype == NPCType.NPC).ToList();
        Assert.All(generals, person => Assert.Equal(NPCType.武将, person.f_npctype));
        Assert.Equal(generals.OrderByDescending(person => person.f_rare), generals);
    }

    [Fact]
    public void Only_town_people_are_everywhere_and_only_living_generals_in_service_are_met()
    {
        var generals = City.GetWuJiangs().FindAll(person => !person.IsPlayer());
        foreach (var person in generals) person.f_sheshi = "";
        foreach (var person in generals[..4]) person.f_sheshi = "酒馆";
        generals[1].f_suozai = "ALL";
        generals[2].f_shili = "";
        generals[3].f_isdead = true;
        Assert.Equal(["跑堂", generals[0].f_name], Gathering.In(City.f_name, "酒馆").Select(person => person.f_name));
    }

    [Fact]
    public void A_figure_leaves_with_its_person()
    {
        var governor = City.GetTaiShou()!;
        Click("官署");
        Assert.Equal(governor.FullName(), Figures[0]);
        governor.f_suozai = "洛阳";
        User.Advance(0.02f);
        Assert.DoesNotContain(governor.FullName(), Figures);
    }

    [Fact]
    public void A_visit_is_saved_with_its_one_host_and_leaving_is_saved_before_the_zoom_ends()
    {
        var host = City.GetTaiShou()!;
        CityManager.EnterFuDi(host);
        Reload();
        Assert.Equal([host.FullName()], Figures);
        User.Press(Key.Escape);
        Reload();
        Assert.Empty(Figures);
        Click("出城");
        Reload();
        Assert.Empty(User.All<CityManager>());
    }

    [Fact]
    public void The_residence_asks_whom_to_visit_and_the_host_leads_to_his_page_and_back()
    {
        var host = City.GetWuJiangs().First(person => !person.IsPlayer());
        Click("官邸");
        Click(host.FullName());
        Assert.Equal([host.FullName()], Figures);
        Click(host.FullName());
        Click("继续");
        Click("情报");
        Assert.IsType<CharacterPage>(GamePage.Current);
        Escape();
        Assert.Equal(("官邸", false), (Option.I.f_sheshi, GamePage.isShowing()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_host_who_dies_or_is_sent_away_during_the_visit_is_gone(bool dies)
    {
        var host = City.GetWuJiangs().First(person => !person.IsPlayer());
        CityManager.EnterFuDi(host);
        Click("主角");
        if (dies) host.f_isdead = true;
        else
        {
            host.f_suoshu = "武威";
            host.f_suozai = "武威";
        }
        Click("地图");
        Assert.Empty(Figures);
    }

    [Fact]
    public void A_target_in_this_city_opens_its_facility_and_one_on_the_map_leads_out_to_its_preview()
    {
        Click("酒馆");
        TargetLocation.SetCityTarget(City.f_name, "校场");
        User.Settle();
        Assert.Equal(("校场", false), (Option.I.f_sheshi, TargetLocation.HasTarget));

        TargetLocation.SetMapPointTarget(MapSamples.Commission());
        User.Settle();
        Assert.Equal(("", ""), (Option.I.f_city, Option.I.f_sheshi));
        Assert.Equal("伐木造桥", User.Find<ZsEventWindow>().Title);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_target_chosen_in_the_hall_or_on_a_page_over_the_city_is_reached_in_sight(bool inHall)
    {
        if (inHall) ZhengTingManager.Enter();
        else Click("城市详情");
        TargetLocation.SetCityTarget(City.f_name, "校场");
        User.Settle();
        Assert.Equal(("校场", false, null), (Option.I.f_sheshi, GamePage.isShowing(), ZhengTingManager.Page));
    }

    [Fact]
    public void A_point_counts_down_its_days_and_goes_when_its_row_does()
    {
        var point = AddPoint("酒馆", CityPointType.职权);
        AddPoint("酒馆", CityPointType.任务).f_ishide = true;
        point.f_in_cd = true;
        point.f_cd_finishday = 190;
        Option.I.f_day = 100;
        point.f_param_str = WuGuanManager._巡城;
        point.f_city = Option.I.f_city;
        Click("酒馆");
        var button = Assert.Single(User.All<CityPointButton>());
        Assert.True(User.Sees("准备时间:90天"));
        User.ClickAt(button.Bounds.Center);
        Assert.Null(GameWindow.Top);

        Option.I.f_day = 190;
        User.Advance(0.02f);
        User.Click(button);
        Assert.IsType<XunChengWindow>(GameWindow.Top);
        point.Delete();
        User.Advance(0.02f);
        Assert.True(button.IsDestroyed);
    }

    [Fact]
    public void Signs_mark_missions_but_the_home_office_marks_only_a_finished_one()
    {
        Picture Marker(string name) => User.All<SheShiButton>().Single(sign => sign.SheShiName == name).CityPointImg;
        AddPoint("市集", CityPointType.任务);
        AddPoint("官署", CityPointType.任务);
        User.Advance(0.1f);
        Assert.Equal((true, false, false), (Marker("市集").IsShown, Marker("城门").IsShown, Marker("官署").IsShown));

        var mission = M_S_MissionII.NewEntity();
        mission.f_mission = M_G_MissionII.NewEntity();
        mission.f_isaccept = true;
        mission.f_isfinish = true;
        mission.f_mission.f_level = MissionLevel.上级;
        User.Advance(0.1f);
        mission.f_mission.Delete();
        Assert.Equal((true, "Texture/MapPoint/军事3"), (Marker("官署").IsShown, Marker("官署").Path));
    }

    [Fact]
    public void A_target_in_this_city_is_entered_from_another_facility_and_on_arrival()
    {
        Click("酒馆");
        TargetLocation.SetCityTarget(City.f_name, "校场");
        Assert.Equal(("校场", false), (Option.I.f_sheshi, TargetLocation.HasTarget));

        TargetLocation.SetCityTarget(City.f_name, "校场");
        Option.I.f_sheshi = "";
        CityManager.ShowHide(false);
        CityManager.ShowHide(true);
        User.Settle();
        Assert.Equal("校场", Option.I.f_sheshi);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_way_to_the_residences_ends_at_the_choice_of_a_host(bool fromAfar)
    {
        void ShowCityAgain()
        {
            CityManager.ShowHide(false);
            CityManager.ShowHide(true);
            User.Settle();
        }

        if (fromAfar) Option.I.f_sheshi = "官邸";
        TargetLocation.SetCityTarget(City.f_name, "官邸");
        Option.I.f_sheshi = "";
        if (fromAfar) ShowCityAgain();
        Assert.IsType<BaiFangWindow>(GameWindow.Top);

        User.Press(Key.Escape);
        ShowCityAgain();
        Assert.Equal((null, ""), (GameWindow.Top, Option.I.f_sheshi));
    }

    [Fact]
    public void A_stored_facility_that_the_city_lacks_leaves_the_player_in_the_streets()
    {
        Option.I.f_sheshi = "马场";
        CityManager.ShowMap();
        Click("酒馆");
        Assert.Contains("跑堂", Figures);
    }

    [Fact]
    public void The_picture_follows_the_season()
    {
        Option.DayPass(100, 0);
        User.Settle();
        Assert.Contains(User.All<Picture>(), picture => picture.Path == $"Texture/City/夏_陈留@{ZhuJue.ShiLi!.Pigment().Hex}曹");
    }

    [Fact]
    public void Each_trade_has_words_of_its_own()
    {
        var trades = M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.NPC && person.f_sheshi != "")
            .Where(person => !person.f_zhiye.EndsWith("博士")).DistinctBy(person => person.f_zhiye);
        var heard = new List<string>();
        foreach (var townsman in trades.ToList())
        {
            Meetings.Address(townsman);
            User.Settle();
            heard.Add(User.Find<TalkView>().ActiveDescendants().OfType<Text>().MaxBy(text => text.PlainText.Length)!.PlainText);
            GameDialogue.StopConversation();
        }
        Assert.True(heard.Count > 10);
        Assert.Distinct(heard);
    }

    [Fact]
    public void Clouds_drift_after_input_and_then_let_the_screen_rest()
    {
        User.Advance(10);
        var cloud = User.Find<CityCloud>();
        var resting = cloud.Position;
        User.Advance(1);
        Assert.Equal(resting, cloud.Position);
        Assert.True(User.Stage.IsAsleep);
        User.Hover(User.Find<CityBar>());
        User.Advance(1);
        Assert.NotEqual(resting, cloud.Position);
    }

    static M_S_CityPoint AddPoint(string facility, CityPointType type)
    {
        var point = M_S_CityPoint.NewEntity();
        point.f_showname = "差事";
        point.f_city = "ALL";
        point.f_sheshi = facility;
        point.f_type = type;
        return point;
    }

    void Reload()
    {
        LoadSave();
        SampleGame.Play();
        User.Settle();
    }
}
