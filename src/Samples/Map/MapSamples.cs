namespace Fenggu.Samples;

/// <summary>The map and its windows on a sample life, with one map point of every kind around the player's city.</summary>
public static class MapSamples
{
    const string Scenario = "群雄逐鹿", Faction = "曹操";

    /// <summary>The game scene with the player on the map, before the gate of his city.</summary>
    public static void Open(Action? prepare = null)
    {
        QuickLife.Start(Scenario, faction: Faction);
        Option.I.f_gamestarted = true;
        Option.I.f_city = "";
        prepare?.Invoke();
        SampleGame.Play();
    }

    /// <summary>A point on the open ground that is nearest to a cell so far from the player.</summary>
    public static M_S_MapPoint Point(MapPointType kind, string name, float east, float north) => M_S_MapPoint.NewEntity(point =>
    {
        var wanted = Option.I.f_worldpos + new Vector2(east, north);
        var open = M_MapTile.All.Where(tile => tile.f_tile_type == TileType.大地图_其他).Select(tile => tile.f_v2xy);
        point.f_name = ID.create();
        point.f_showname = name;
        point.f_type = kind;
        point.f_pos = open.MinBy(cell => Vector2.Distance(cell, wanted));
    });

    public static M_S_MapPoint Commission() => Point(MapPointType.事件, "伐木造桥", 12, 5).With(point =>
    {
        var template = M_G_Event.Require(point.f_showname);
        template.EventObject().Create(template, ZhuJue.City!);
        M_S_Event.All[^1].f_mappoint = point;
        M_S_Event.All[^1].f_isaccept = true;
    });

    public static M_S_MapPoint History() => Point(MapPointType.历史事件, "许田围猎", -13, -4).With(point => M_S_LiShiEvent.NewEntity(row =>
    {
        row.f_mappoint = point;
        row.f_title = "许田围猎";
        row.f_desc = "天子出猎许田，百官随行，围场广二百余里。";
    }));

    public static M_S_MapPoint Battlefield()
    {
        var field = Point(MapPointType.战场, "小沛之战", 15, 3);
        foreach (var (city, isAttacker) in new[] { (ZhuJue.City!, true), (M_S_City.Require("下邳"), false) })
            foreach (var (index, generals) in city.GetWuJiangs().Chunk(2).Take(3).Index())
                M_S_Army.NewEntity(army =>
                {
                    army.f_zhanchang = field;
                    army.f_suoshu = city;
                    army.f_shili = city.GetShiLi();
                    army.f_isattacker = isAttacker;
                    (army.f_wujiang1, army.f_wujiang2) = (generals[0], generals.ElementAtOrDefault(1));
                    army.f_showname = generals[0].FullName();
                    army.f_iszhujiang = index == 0;
                    army.f_binngli = 5000 - 1200 * index;
                    army.f_shiqi = 90 - 10 * index;
                });
        return field;
    }

    static M_S_MapPoint With(this M_S_MapPoint point, Action<M_S_MapPoint> complete)
    {
        complete(point);
        return point;
    }

    static void Scatter()
    {
        Commission();
        History();
        Battlefield();
        Point(MapPointType.随机事件, "奇遇", -5, 7);
        Point(MapPointType.匪徒, "黑山贼", -18, 6);
        Option.I.f_map_showmission = true;
    }

    static void Preview(Func<M_S_MapPoint> make)
    {
        Open();
        var point = make();
        CamaraManager.ShowMap();
        CamaraManager.ShowMapPoint(point);
    }

    [Sample("map/world")]
    static void World() => Open(Scatter);

    [Sample("map/late-journey")]
    static void LateJourney()
    {
        Open(() =>
        {
            Option.I.f_day = 350;
            Option.I.f_jijie = JiJie.冬;
        });
        CamaraManager.ShowCity("寿春", null);
    }

    [Sample("map/south")]
    static void South() => Open(() => Option.I.f_worldpos = M_G_City.Require("交趾").f_pos);

    [Sample("map/far")]
    static void Far() => Open(() =>
    {
        Option.I.f_map_scale = MapCamera.Farthest;
        Option.I.f_jijie = JiJie.秋;
    });

    [Sample("map/journey")]
    static void Journey()
    {
        Open();
        CamaraManager.GoTiCityImmediate("长安");
    }

    [Sample("map/city-preview")]
    static void CityPreview()
    {
        Open();
        CamaraManager.GoToCity("寿春");
    }

    [Sample("map/free-city-preview")]
    static void FreeCityPreview()
    {
        Open(() => Option.I.f_jijie = JiJie.冬);
        CamaraManager.GoToCity("洛阳");
    }

    [Sample("map/event-preview")]
    static void EventPreview() => Preview(Commission);

    [Sample("map/history-preview")]
    static void HistoryPreview() => Preview(History);

    [Sample("map/battle-preview")]
    static void BattlePreview() => Preview(Battlefield);

    [Sample("map/battle-armies")]
    static void BattleArmies()
    {
        BattlePreview();
        ((ZsZhanDouWindow)GameWindow.Top!).ShowJunDui(isAttacker: true);
    }

    [Sample("map/battle-army")]
    static void BattleArmy()
    {
        BattlePreview();
        ((ZsZhanDouWindow)GameWindow.Top!).ShowArmy(M_S_Army.All[0]);
    }

    [Sample("map/destinations")]
    static void Destinations()
    {
        Open(Scatter);
        CamaraManager.MapMuDiDi();
    }

    [Sample("map/route-wait")]
    static void RouteWait()
    {
        Open();
        GameWindow.ShowLuXianJiSuanWindow();
    }

    [Sample("map/gate-guard", Seconds = 3)]
    static void GateGuard()
    {
        Open();
        GameDialogue.StartConversation(new D_MenWei(M_S_City.Require("长安")));
    }
}
