namespace Fenggu.Game;

/// <summary>The world map: its view, its markers and the player's travels (in `Travel`). Static calls do nothing without it.</summary>
public sealed partial class CamaraManager : Stack
{
    const float ZoomStep = 0.1f, CityRingCells = 4, PointRingCells = 2, FigureShrink = 0.5f;

    /// <summary>From farther than this the names shrink too, or those of neighbours would touch.</summary>
    const float CrowdedZoom = 0.45f, NameShrink = 0.68f;

    readonly MapCamera camera = new();
    readonly MapGround ground = new();
    readonly RouteLine route = new();
    readonly SelectionRing Pointer = new();
    readonly MapCityName cities = new();
    readonly Node encounters = new(), points = new();
    readonly PlayerMarker zhujue = new();
    readonly MapUI MapUI;
    string? _CurrentMapPointName;

    public CamaraManager()
    {
        // The many small tokens of encounters leave the cities' names to be read; the pins, which are larger, would vanish beneath them.
        camera.Add(new MapMounting(), ground, new MapSky(), Pointer, route, encounters, cities, points, zhujue);
        camera.ZoomChosen = KeepZoom;
        camera.Zoomed = FitMarkers;
        MapUI = new MapUI(this);
        Add(camera, MapUI);
        BindKey(Key.Plus, () => ChangeScale(isAdd: true));
        BindKey(Key.Minus, () => ChangeScale(isAdd: false));
        BindKey(Key.Home, MapZhuJueWeiZhi);
        Watch(KeepUp);
        instance = this;
    }

    public static CamaraManager? instance { get => field is { IsDestroyed: false } ? field : null; private set; }

    /// <summary>The cell the player's marker stands on; during a journey the one he left.</summary>
    public Vector2 zhujuepos { get; private set; }

    IEnumerable<MapPointButton> Markers => encounters.Children.Concat(points.Children).Cast<MapPointButton>();

    /// <summary>Draws HUD and markers anew. A player who is in a city by the save enters it again.</summary>
    public static void ShowMap()
    {
        if (instance is not { } map) return;
        map.Rebuild(M_S_MapPoint.FindEntities(point => !point.f_ishide));
        if (Option.I.f_city != "") ConfirmEnterCity(Option.I.f_city);
    }

    public static void ShowMapByBattle() => instance?.Rebuild([]);

    /// <summary>A journey turns the seasons itself, as the traveller gets to them.</summary>
    public static void ChangeSeason() => Idle?.ShowSeason(Option.I.f_jijie);

    public static void ShowCityBeforeBattle(M_S_City city) => Idle?.camera.JumpTo(MapSheet.PlaceOf(city.f_city.f_pos));

    /// <summary>The marker of the chosen point shows that by itself, so the ring goes.</summary>
    public static bool isCurrentPointer(M_S_MapPoint mapPoint)
    {
        if (instance is not { } map || map._CurrentMapPointName != mapPoint.f_name) return false;
        map.Pointer.Active = false;
        return true;
    }

    /// <summary>Of two fingers that have moved: 3 apart, 2 neither, 1 together.</summary>
    public static int isEnlarge(Vector2 oP1, Vector2 oP2, Vector2 nP1, Vector2 nP2) =>
        2 + Math.Sign(Vector2.Distance(nP1, nP2) - Vector2.Distance(oP1, oP2));

    public void ShowHide(bool isShow) => Active = isShow;

    public void init()
    {
        camera.SetZoom(Option.I.f_map_scale);
        SetZhuJuePos();
        camera.JumpTo(zhujue.Position);
        ShowMap();
    }

    public void SetZhuJuePos()
    {
        zhujuepos = Vector2.Truncate(Option.I.f_worldpos);
        var city = M_MapTile.At(zhujuepos)?.f_tile_type == TileType.大地图_城 ? M_G_City.At(zhujuepos) : null;
        zhujue.Show(ZhuJue.I, MapSheet.PlaceOf(city?.Centre() ?? zhujuepos), isAtCity: city != null);
    }

    public void ChangeScale(float value) => camera.ZoomAbout(value);

    public void ChangeScale(bool isAdd) => ChangeScale(camera.WantedZoom + (isAdd ? ZoomStep : -ZoomStep));

    public void ShowPointer(Vector2 pos, bool isCity)
    {
        if (isCity) Pointer.Show(MapSheet.PlaceOf(M_G_City.At(pos)!), CityRingCells);
        else Pointer.Show(MapSheet.PlaceOf(pos), PointRingCells);
    }

    public void HidePointer()
    {
        _CurrentMapPointName = null;
        Pointer.Active = false;
    }

    /// <summary>Draws a route from the player's marker; none takes it away.</summary>
    public void ShowRoute(MapPath? path)
    {
        route.Line = path == null ? [] : MapSheet.LineOf(zhujue.Position, path);
        route.Passed = 0;
    }

    /// <summary>Brings a place, and as much of the way there as fits, into the part of the screen that a preview leaves free.</summary>
    public void LookBeside(Vector2 cell, Edges covered) => camera.Frame(MapSheet.PlaceOf(cell), zhujue.Position, covered);

    /// <summary>The map can still be dragged and zoomed through a node that covers it.</summary>
    public void LendControls(Node cover)
    {
        cover.Dragged = camera.Dragged;
        cover.Wheeled = camera.Wheeled;
    }

    /// <summary>The city that is seen at a point of the canvas.</summary>
    public CityButton? CityAt(Vector2 point) =>
        camera.Bounds.Contains(point) ? cities.Buttons.LastOrDefault(city => city.LiesAt(point)) : null;

    /// <summary>主角位置: back to the player's marker.</summary>
    public void MapZhuJueWeiZhi() => camera.LookAt(zhujue.Position);

    /// <summary>返回所属: to the player's home city.</summary>
    public static void MapBackSuoShu() => GoToCity(ZhuJue.I.f_suoshu);

    public static void MapMuDiDi() => GameWindow.ShowMuDiDiWindow();

    public static void MapRenwuWeituo() => GameResult.Say("开发中...", ResultType.NORMAL);

    protected override void OnShown() => init();

    void Rebuild(List<M_S_MapPoint> shown)
    {
        MapUI.ShowMap();
        encounters.DestroyChildren();
        points.DestroyChildren();
        foreach (var point in shown) (point.f_type == MapPointType.随机事件 ? encounters : points).Add(new MapPointButton()).init(point);
        ShowOwners();
        ChangeSeason();
        FitMarkers();
    }

    void ShowSeason(JiJie season) => ground.Season = season;

    void ShowOwners()
    {
        foreach (var city in cities.Buttons) city.Refresh();
        ground.Refresh();
    }

    /// <summary>Owners change, points vanish, a new year brings the player home or an heir takes his place, and nobody tells the map.</summary>
    void KeepUp()
    {
        if (!Option.Exists) return;
        if (!IsMoving && (zhujuepos != Option.I.f_worldpos || zhujue.IsOutOfDate)) SetZhuJuePos();
        ChangeSeason();
        MapUI.ShowHint();
        MapUI.Opacity = IsMoving || GameWindow.Top is TravelPreview ? 0 : 1;
        if (cities.Buttons.Any(city => city.IsOutOfDate)) ShowOwners();
        foreach (var marker in Markers.ToArray()) marker.Refresh();
    }

    void KeepZoom()
    {
        Option.I.f_map_scale = camera.WantedZoom;
        MapUI.ShowZoom(camera.WantedZoom);
    }

    /// <summary>Names keep their size on the screen; figures shrink a little from afar, or they would hide whole provinces.</summary>
    void FitMarkers()
    {
        var spread = 1 / camera.Zoom;
        var figures = spread * Math.Min(1, MathF.Pow(camera.Zoom, FigureShrink));
        var names = spread * Math.Min(1, MathF.Pow(camera.Zoom / CrowdedZoom, NameShrink));
        zhujue.Spread = figures;
        route.Spread = spread;
        foreach (var city in cities.Buttons) city.Spread = names;
        foreach (var marker in Markers) marker.Scale = figures;
    }
}
