namespace Fenggu.Game.Tests;

public sealed class MapViewTests : MapTest
{
    [Fact]
    public void The_preview_and_the_page_of_every_city_fit_the_screen()
    {
        foreach (var city in M_S_City.All.Except([Home]))
        {
            CamaraManager.GoToCity(city.f_name);
            Player.Advance(0.5f);
            Assert.InRange(((Window)GameWindow.Top!).Frame.Bounds.Bottom, 0, Stage.Height);
            Assert.Empty(Inspection.Flaws(Player.Stage));
            Player.Click("详情");
            Player.Advance(0.02f);
            Assert.Empty(Inspection.Flaws(Player.Stage));
            Player.Press(Key.Escape);
            Player.Advance(0.02f);
            Player.Press(Key.Escape);
        }
    }

    static readonly Vector2 Middle = new(1500, 500);

    MapCamera Camera => Player.Find<MapCamera>();

    [Fact]
    public void The_map_follows_the_hand_and_glides_on_only_when_it_is_flicked()
    {
        foreach (var isFlick in new[] { false, true })
        {
            var input = Player.Stage.Input;
            var held = Camera.ToWorld(Camera.ToLocal(Middle));
            input.PointerDown(Middle);
            for (var step = 1; step <= 10; step++)
            {
                input.PointerMoved(Middle + new Vector2(20 * step, 0));
                Player.Advance(0.02f);
            }
            if (!isFlick) Player.Advance(0.3f);
            input.PointerUp(Middle + new Vector2(200, 0));
            Player.Settle();
            var moved = Camera.WorldToCanvas(held).X - Middle.X;
            Assert.InRange(moved, isFlick ? 300 : 199, isFlick ? 600 : 201);
        }
    }

    [Fact]
    public void Arrow_keys_reach_the_edge_and_no_further_and_a_button_leads_back()
    {
        var start = Camera.Center;
        for (var press = 0; press < 12; press++)
        {
            Player.Press(Key.Left);
            Player.Settle();
        }
        Assert.Equal(0, Camera.View.X, 0.01f);
        Player.Click("主角位置");
        Player.Settle();
        Assert.Equal(0, Vector2.Distance(start, Camera.Center), 0.01f);
    }

    [Fact]
    public void The_wheel_zooms_to_the_pointer_while_names_keep_their_size()
    {
        var held = Camera.ToWorld(Camera.ToLocal(Middle));
        var name = ButtonOf("洛阳").Descendants().OfType<Text>().Last();
        var size = name.Bounds.Size;
        Player.Stage.Input.Wheel(Middle, 3);
        Player.Settle();
        Assert.InRange(Camera.Zoom, 1.4f, MapCamera.Nearest);
        Assert.Equal(0, Vector2.Distance(Middle, Camera.WorldToCanvas(held)), 0.5f);
        Assert.Equal(0, Vector2.Distance(size, name.Bounds.Size), 0.1f);
    }

    [Fact]
    public void Beside_a_preview_the_map_still_moves_and_a_city_takes_the_click()
    {
        CamaraManager.GoToCity("寿春");
        Player.Settle();
        var input = Player.Stage.Input;
        var hand = new Vector2(1800, 1100);
        var held = ButtonOf("汝南").Bounds.Center;
        input.PointerDown(hand);
        input.PointerMoved(hand + new Vector2(100, 0));
        input.PointerUp(hand + new Vector2(100, 0));
        Player.Settle();
        Assert.Equal(held.X + 100, ButtonOf("汝南").Bounds.Center.X, 0.5f);
        Assert.Equal("寿春", Player.Find<ZsCityWindow>().Title);

        Player.ClickAt(ButtonOf("汝南").Bounds.Center);
        Player.Settle();
        Assert.Equal("汝南", Assert.Single(Player.All<ZsCityWindow>()).Title);
        Player.ClickAt(new(2500, 1400));
        Assert.Null(GameWindow.Top);
    }

    [Fact]
    public void The_zoom_stops_at_its_end_and_is_kept_for_the_next_time()
    {
        for (var click = 0; click < 9; click++) Player.Click("缩小");
        Map.ShowHide(false);
        Map.ShowHide(true);
        Assert.Equal((MapCamera.Farthest, MapCamera.Farthest), (Option.I.f_map_scale, Camera.Zoom));
    }

    [Fact]
    public void No_two_names_overlap_even_from_afar()
    {
        Camera.SetZoom(MapCamera.Farthest);
        Player.Click("目的地");
        AssertApart([.. Player.All<CityButton>().Select(city => city.Descendants().OfType<HBox>().First().Bounds)]);
        AssertApart([.. Player.All<SuoLuoCity>().Select(city => city.Bounds)]);

        static void AssertApart(List<Rect> boxes) =>
            Assert.All(boxes, box => Assert.Single(boxes, other => !other.Intersect(box).IsEmpty));
    }

    [Fact]
    public void Every_city_fits_into_its_preview_and_is_seen_beside_it()
    {
        foreach (var city in M_S_City.All.Where(city => city != Home))
        {
            CamaraManager.GoToCity(city.f_name);
            Player.Settle();
            var window = Player.Find<ZsCityWindow>().Frame.Bounds;
            var walls = ButtonOf(city.f_name).Bounds;
            Assert.Empty(Inspection.Flaws(Player.Stage));
            Assert.True(MainUI.Content.Contains(window) && MainUI.Content.Contains(walls) && window.Intersect(walls).IsEmpty, city.f_name);
            Player.Press(Key.Escape);
        }
    }

    [Fact]
    public void The_clouds_come_to_rest_and_stir_again_at_a_touch()
    {
        var cloud = Player.Find<MapCloud>();
        Player.Advance(6);
        var place = cloud.X;
        Assert.True(Player.Stage.IsAsleep);
        Player.Press(Key.Up);
        Player.Advance(1);
        Assert.NotEqual(place, cloud.X);
    }

    [Fact]
    public void A_cloud_comes_round_from_the_west() =>
        Assert.Equal(-42.345f, new MapCloud(0, 33, 0).With(cloud => cloud.Drift(1)).X, 0.001f);

    [Fact]
    public void Flag_and_wash_follow_a_change_of_owner_unasked()
    {
        var button = ButtonOf("长安");
        var ground = Player.Find<MapGround>();
        var faction = ZhuJue.ShiLi!;
        void HandTo(string owner, string mark, Color color)
        {
            var before = ground.Path;
            City("长安").f_shili = owner;
            Player.Advance(0);
            Assert.Equal((mark, color), (button.Mark, button.FlagColor));
            Assert.NotEqual(before, ground.Path);
        }
        HandTo(faction.f_name, "曹", faction.Pigment());
        HandTo("", "", Color.White);
        faction.f_guohao = "魏";
        HandTo(faction.f_name, "魏", faction.Pigment());
    }

    [Fact]
    public void The_marker_turns_into_the_heir_unasked()
    {
        var heir = SampleFamily.Heir();
        heir.f_sex = Sex.女;
        JiaZu.JiCheng(heir);
        Player.Advance(0);
        var pictures = Player.Find<PlayerMarker>().Descendants().OfType<Picture>().Select(picture => picture.Path);
        Assert.Equal(["Texture/Figure/Rider/女/Rest", heir.TouXiang()], pictures);
    }

    [Fact]
    public void From_afar_the_whole_realm_is_in_view()
    {
        Camera.SetZoom(MapCamera.Farthest);
        Assert.Equal(MapSheet.Area, Camera.View.Intersect(MapSheet.Area));
    }

    [Theory, InlineData(MapCamera.Farthest), InlineData(1), InlineData(MapCamera.Nearest)]
    public void The_rider_leaves_the_city_he_stands_at_in_sight(float zoom)
    {
        Camera.SetZoom(zoom);
        Player.Advance(0);
        var walls = ButtonOf(Home.f_name).Bounds;
        Assert.All(Player.Find<PlayerMarker>().Descendants(), part => Assert.True(part.Bounds.Right < walls.X + walls.Width / 3));
    }

    [Theory, InlineData("成都", "刘", "璋"), InlineData("襄阳", "刘", "表"), InlineData("北平", "公", "孙瓒"), InlineData("许昌", "曹", "")]
    public void Namesakes_are_told_apart_on_their_flags(string city, string mark, string distinction) =>
        Assert.Equal((mark, distinction), (ButtonOf(city).Mark, ButtonOf(city).Distinction));

    [Theory, InlineData(0, false), InlineData(355, true)]
    public void A_preview_tells_when_the_journey_outlasts_the_year(int day, bool isTold)
    {
        Option.I.f_day = day;
        CamaraManager.ShowCity("成都", null);
        Assert.Equal(isTold, Player.Texts().Any(text => text.Contains("岁末")));
    }

    [Fact]
    public void A_companion_leads_to_his_page_and_back_to_the_map()
    {
        var companion = ZhuJue.ShiLi!.GetJunZhu()!;
        Map.Add(new MapDuiYuan().Anchored(Anchor.Left)).init(companion);
        Player.Click($"{companion.FullName()} {companion.f_tili}%");
        Assert.IsType<CharacterPage>(GamePage.Current);
        Player.Press(Key.Escape);
        Assert.Equal((false, MainUI.DiTuTab), (GamePage.isShowing(), MainUI.ToggleIndex));
    }

    [Fact]
    public void Before_a_battle_the_map_looks_at_the_city_without_its_markers()
    {
        MapSamples.Commission();
        CamaraManager.ShowMap();
        var follower = Camera.Add(new FollowCamara());
        CamaraManager.ShowMapByBattle();
        GameController.ShowBattleCity(City("长安"));
        Player.Advance(0);
        Assert.Empty(Player.All<MapPointButton>());
        Assert.Equal(MapSheet.PlaceOf(City("长安").f_city.f_pos), follower.Position);
    }

    [Theory, InlineData(true, "长安攻略战"), InlineData(false, "守卫战")]
    public void The_banner_names_the_battle_of_the_home_city(bool attacks, string name)
    {
        Assert.False(Player.Sees(name));
        var battle = M_S_Battle.NewEntity();
        (battle.f_attack_city, battle.f_defence_city) = attacks ? (Home, City("长安")) : (City("长安"), Home);
        Home.f_fangzhentarget = "长安";
        CamaraManager.ShowMap();
        Assert.Contains(attacks ? name : Home.f_name + name, Player.Texts());
    }
}
