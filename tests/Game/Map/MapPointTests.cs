namespace Fenggu.Game.Tests;

public sealed class MapPointTests : MapTest
{
    List<string> TextsIn<T>() where T : Node => [.. Player.All<T>().Select(Driver.CaptionOf)];

    [Fact]
    public void Markers_list_and_chooser_each_show_their_own_points()
    {
        MapSamples.Point(MapPointType.匪徒, "黑山贼", -8, 6);
        var commission = MapSamples.Commission();
        var hidden = MapSamples.History();
        hidden.f_ishide = true;
        MapSamples.Battlefield();
        MapSamples.Commission().f_pos = new(-999, -999);
        CamaraManager.ShowMap();
        Player.Click("任务列表");
        Assert.Equal(["伐木造桥", "黑山贼 0人"], TextsIn<MapMissionOption>());
        Assert.DoesNotContain(hidden.f_showname, TextsIn<MapPointButton>());
        Player.Click("目的地");
        Assert.Equal(["历史事件 许田围猎 路程 10天", "事件 伐木造桥 路程 10天", "黑山贼 0人 路程 8天"], TextsIn<MuDiDIPoint>());

        var markers = Player.All<MapPointButton>().Count();
        commission.Delete();
        Player.Advance(0);
        Assert.Equal(markers - 1, Player.All<MapPointButton>().Count());
    }

    [Theory, InlineData(MapPointType.历史事件, true), InlineData(MapPointType.随机事件, false)]
    public void A_pin_stands_before_a_citys_name_and_a_token_behind_it(MapPointType kind, bool isBefore)
    {
        MapSamples.Point(kind, "", 0, -3);
        CamaraManager.ShowMap();
        Player.Advance(0);
        var name = ButtonOf(Home.f_name).Descendants().OfType<HBox>().First();
        var shared = name.Bounds.Intersect(Player.Find<MapPointButton>().Bounds);
        Assert.False(shared.IsEmpty);
        Assert.Equal(isBefore, Player.Stage.Input.ClickTargetAt(shared.Center) is MapPointButton);
    }

    [Fact]
    public void A_row_that_is_used_again_keeps_nothing_of_the_point_before()
    {
        var row = new MapMissionOption();
        var point = MapSamples.Point(MapPointType.任务, "", 3, 3);
        M_S_MissionII.NewEntity(mission =>
        {
            mission.f_map_point = point;
            mission.f_showname = "运粮";
        });
        ZhuJue.I.f_wj_zhiye = ZhiYe.武官 + 1;
        row.init(MapSamples.Point(MapPointType.匪徒, "黑山贼", -8, 6));
        row.init(point);
        Assert.Equal(("运粮", MapIcons.Task), (Driver.CaptionOf(row), row.Descendants().OfType<Picture>().First().Path));
    }

    [Theory, InlineData(MapPointType.事件), InlineData(MapPointType.历史事件), InlineData(MapPointType.战场)]
    public void Every_preview_finds_its_own_route(MapPointType kind)
    {
        var point = kind == MapPointType.事件 ? MapSamples.Commission()
            : kind == MapPointType.战场 ? MapSamples.Battlefield() : MapSamples.History();
        var days = CamaraManager.GetMoveDay(point.f_pos);
        CamaraManager.ShowMap();
        Player.Click(Player.Find<MapPointButton>());
        Assert.True(Player.Sees($"【 路程 {days} 天 】"));
        Assert.Equal(kind != MapPointType.战场, Player.Find<MapPointButton>().IsLifted);
        Player.Click("前往");
        Player.Settle();
        Assert.Equal((point.f_pos, days), (Map.zhujuepos, Option.f_day));
    }

    [Fact]
    public void An_encounter_keeps_its_secret_until_it_is_reached()
    {
        var point = MapSamples.Commission();
        point.f_type = MapPointType.随机事件;
        Option.I.f_quickmove = true;
        Player.Click("任务列表");
        Player.Settle();
        Player.Click("？？？");
        Assert.Equal([true, true, true, false], new[] { "？ ？ ？", "消耗体力", "400木材", "伐木造桥" }.Select(Player.Sees));
        Assert.Contains(Player.All<Field>(), field => (field.Label.Value, field.Value) == ("消耗体力", "5"));
        Player.Press(Key.Enter);
        Player.Settle();
        Assert.True(Player.Sees("参天古树"));
    }

    [Fact]
    public void The_markers_of_encounters_do_not_tell_them_apart()
    {
        foreach (var kind in M_G_Event.FindEntities(kind => kind.f_classname is nameof(E_BingQi) or nameof(E_XunMa) or nameof(E_LeiTai)))
            kind.EventObject().Create(kind, Home);
        var encounters = M_S_MapPoint.FindEntities(point => point.f_type == MapPointType.随机事件);
        Assert.Equal((3, 1), (encounters.Count, encounters.Select(MapIcons.MarkerOf).Distinct().Count()));
    }

    [Fact]
    public void A_battlefield_sums_its_armies_without_the_walls_and_Esc_steps_back()
    {
        var field = MapSamples.Point(MapPointType.战场, "官渡", 5, 5);
        var armies = new[] { ("前军", 1000, 80, ArmyType.敌军), ("后军", 500, 50, ArmyType.敌军), ("主城", 9000, 9, ArmyType.城) };
        foreach (var (name, men, morale, kind) in armies)
            M_S_Army.NewEntity(army =>
            {
                army.f_zhanchang = field;
                army.f_isattacker = true;
                army.f_armytype = kind;
                army.f_showname = name;
                army.f_binngli = men;
                army.f_shiqi = morale;
                army.f_buqu = 100;
                army.f_buqushiqi = 100;
            });
        List<string> Figures() => [.. Player.All<Field>().Where(line => line.Label.Value is "兵力" or "士气").Select(line => line.Value)];

        CamaraManager.ShowMapPoint(field);
        Assert.Equal(["1500", "70", "0", "0"], Figures());
        Player.Click("攻城部队");
        Assert.False(Player.Sees("主城"));
        Player.Click("后军");
        Assert.Equal(["600", "58"], Figures());
        Player.Press(Key.Escape);
        Player.Press(Key.Escape);
        Assert.True(Player.Sees("守城部队"));
    }

    [Fact]
    public void A_preview_counts_the_soldiers_that_the_city_has_today()
    {
        var city = M_S_City.Require("小沛");
        city.f_bingli = 1;
        Player.Click("小沛");
        Assert.True(Player.Sees($"{city.Soldiers()}/{city.f_maxbingli}"));
    }

    [Theory, InlineData("太守"), InlineData("势力"), InlineData("详情")]
    public void A_name_in_a_preview_leads_to_its_page_and_Esc_leads_back(string link)
    {
        Player.Click("小沛");
        if (Player.All<Field>().LastOrDefault(line => line.Label.Value == link) is { } line) Player.Click(line.Content);
        else Player.Click(link);
        Assert.Equal((true, false), (GamePage.isShowing(), GameWindow.isShowing()));
        Player.Press(Key.Escape);
        Assert.Equal((false, "小沛"), (GamePage.isShowing(), Player.Find<ZsCityWindow>().Title));
    }
}
