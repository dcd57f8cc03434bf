namespace Fenggu.Game.Tests;

public sealed class TravelTests : MapTest
{
    const string Near = "小沛", Far = "交趾";

    public TravelTests() => M_S_ShiLiGuanXi.ForEachEntity(relation => relation.f_youhao = 50);

    static Vector2 PosOf(string city) => City(city).f_city.f_pos;

    [Fact]
    public void A_city_is_previewed_reached_entered_and_saved()
    {
        var days = CamaraManager.GetMoveDay(PosOf(Near));
        var steps = BigMapMove.findPath(Option.I.f_worldpos, PosOf(Near)).path.Count;
        Player.Click(Near);
        Assert.True(Player.Sees($"【 路程 {days} 天 】"));
        Assert.Equal(steps + 1, Player.Find<RouteLine>().Line.Length);
        Assert.Equal(0, Option.f_day);

        Player.Click("前往");
        Player.Advance(steps * 0.1f - 0.05f);
        Assert.True(Map.IsMoving && MainUI.IsMasked);
        Assert.NotEmpty(Player.Find<RouteLine>().Line);
        Player.Advance(0.1f);
        Assert.False(Map.IsMoving || MainUI.IsMasked);
        LoadSave();
        Assert.Equal((Near, PosOf(Near), days), (Option.I.f_city, Option.I.f_worldpos, Option.f_day));
    }

    [Fact]
    public void Esc_leaves_everything_as_it_was()
    {
        Player.Click(Near);
        Player.Press(Key.Escape);
        Assert.Null(GameWindow.Top);
        Assert.Empty(Player.Find<RouteLine>().Line);
        Assert.Equal((0, Home.f_city.f_pos), (Option.f_day, Option.I.f_worldpos));
    }

    [Fact]
    public void The_city_he_stands_on_is_entered_at_once()
    {
        Player.Click("返回" + Home.f_name);
        Assert.Equal((Home.f_name, 0), (Option.I.f_city, Option.f_day));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_hurried_journey_costs_the_same_and_no_click_leads_it_astray(bool byKey)
    {
        var days = CamaraManager.GetMoveDay(PosOf(Far));
        CamaraManager.GoTiCityImmediate(Far);
        var seconds = Player.Find<Journey>().Seconds;
        Player.Advance(0.2f);
        if (byKey) Player.Press(Key.Space);
        else Player.ClickAt(ButtonOf(Home.f_name).Bounds.Center);
        CamaraManager.GoToCity(Near);
        Player.Advance(seconds / 5);
        Assert.Equal((Far, days, null), (Option.I.f_city, Option.f_day, GameWindow.Top));
    }

    [Fact]
    public void A_save_during_the_walk_holds_the_place_with_the_days()
    {
        var days = CamaraManager.GetMoveDay(PosOf(Far));
        CamaraManager.GoTiCityImmediate(Far);
        Player.Advance(1);
        DB.Save();
        LoadSave();
        Assert.Equal((PosOf(Far), days), (Option.I.f_worldpos, Option.f_day));
    }

    [Fact]
    public void The_land_changes_its_season_on_the_way()
    {
        Option.f_day = 60;
        CamaraManager.GoTiCityImmediate(Far);
        var ground = Player.Find<MapGround>();
        var seconds = Player.Find<Journey>().Seconds;
        Player.Advance(seconds * 0.1f);
        Assert.Equal((JiJie.春, JiJie.夏), (ground.Season, Option.I.f_jijie));
        Player.Advance(seconds * 0.8f);
        Assert.StartsWith("Texture/Map/夏", ground.Path);
    }

    [Theory, InlineData(359, true), InlineData(360, false)]
    public void No_journey_begins_once_the_year_is_used_up(int day, bool setsOut)
    {
        Option.I.f_day = day;
        Option.I.f_jijie = JiJie.冬;
        Option.I.f_quickmove = true;
        Player.Click(Near);
        Assert.Equal((setsOut, setsOut), (Map.IsMoving, Option.f_day > day));
    }

    [Theory]
    [InlineData(10, 0, true, 6), InlineData(7, 0, true, 4), InlineData(12.5f, 0, true, 8), InlineData(0, 0, true, 0)]
    [InlineData(2, 200, true, 1), InlineData(35, 200, true, 17), InlineData(35, 500, true, 14), InlineData(35, 500, false, 20)]
    public void Only_an_equipped_horse_shortens_the_way(float cells, int speed, bool isEquipped, int days)
    {
        ZhuJue.I.Items().ForEach(item => item.Delete());
        var horse = M_S_BaoWu.NewEntity();
        horse.f_baowu = M_G_BaoWu.Require("赤兔");
        horse.f_wujiang = ZhuJue.I;
        horse.f_yidongli = speed;
        horse.f_zhuangbeizhong = isEquipped;
        Assert.Equal(days, CamaraManager.GetMoveDay(cells));
    }

    [Fact]
    public void An_errand_runs_once_at_the_next_city_before_the_save()
    {
        List<string> entered = [];
        CamaraManager.EnterCityAction = city =>
        {
            entered.Add(city);
            ZhuJue.f_gold = 4321;
        };
        CamaraManager.ConfirmEnterCity(Near);
        Assert.Null(CamaraManager.EnterCityAction);
        LoadSave();
        Assert.Equal([Near], entered);
        Assert.Equal(4321, ZhuJue.f_gold);
    }

    [Fact]
    public void A_journey_begun_on_arrival_keeps_the_input_blocked()
    {
        Map.GoTo(PosOf(Near), GoToType.MustMove, (_, _) => CamaraManager.GoTiCityImmediate(Far));
        Player.AdvanceUntil(() => Map.zhujuepos == PosOf(Near));
        Assert.True(Map.IsMoving && MainUI.IsMasked);
    }

    [Fact]
    public void Errand_and_target_do_not_follow_into_a_loaded_life()
    {
        DB.Save();
        CamaraManager.EnterCityAction = _ => { };
        TargetLocation.SetCityTarget(Far, "酒馆");
        LoadSave();
        Assert.Equal((null, false), (CamaraManager.EnterCityAction, TargetLocation.HasTarget));
    }

    [Theory, InlineData(Near, "酒馆"), InlineData(Far, null)]
    public void A_target_waits_for_its_own_city_only(string reached, string? opened)
    {
        CamaraManager.ConfirmEnterCity(Home.f_name);
        Player.Settle();
        TargetLocation.SetCityTarget(Near, "酒馆");
        Player.Settle();
        Assert.IsType<ZsCityWindow>(GameWindow.Top);
        Option.I.f_city = reached;
        Assert.Equal((opened, opened != null), (TargetLocation.EnterCity(), TargetLocation.HasTarget));
    }

    [Fact]
    public void One_who_was_put_into_a_city_behind_the_map_gets_there_by_the_map_tab()
    {
        Player.Click("主角");
        Option.I.f_city = Home.f_name;
        Player.Click("地图");
        Player.Settle();
        Assert.Equal((false, true), (Map.IsShown, Player.All<CityManager>().Any()));
    }

    [Fact]
    public void The_chooser_lists_the_first_open_mission_and_leads_to_its_city()
    {
        var hall = M_S_CityPoint.FindEntity(point => point.f_city == Near);
        foreach (var (name, isAccepted) in new[] { ("未接", false), ("运粮", true), ("其次", true) })
            M_S_MissionII.NewEntity(mission =>
            {
                mission.f_showname = name;
                mission.f_isaccept = isAccepted;
                mission.f_city_point = hall;
            });
        Player.Click("目的地");
        Assert.Single(Player.All<MuDiDIPoint>());
        Player.Click("运粮");
        Assert.Equal(Near, Player.Find<ZsCityWindow>().Title);
    }

    [Fact]
    public void The_chooser_leads_to_any_city()
    {
        Player.Click("目的地");
        Player.Click(Far);
        Player.Press(Key.Enter);
        Player.Settle();
        Assert.Equal(Far, Option.I.f_city);
    }
}
