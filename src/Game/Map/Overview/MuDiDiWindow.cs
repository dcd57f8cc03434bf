namespace Fenggu.Game;

/// <summary>目的地: chooses where to go, from the places where something waits or from all cities.</summary>
public sealed class MuDiDiWindow : Window
{
    const float MapHeight = 1080;

    readonly SuoLueMap overview = new(MapHeight);
    readonly ScrollView entries = new() { Gap = 12, Grow = 1 };

    public MuDiDiWindow() : base(Wide + 100)
    {
        Title = "目的地";
        var tasks = new Section("待办之事") { entries }.Sized(height: MapHeight).Grown();
        Body.Add(new HBox(40) { overview, tasks });
        init();
    }

    public void init()
    {
        overview.action = SuoLueCityClick;
        MarkPlayer();
        var mission = M_S_MissionII.FindEntity(row =>
            row.f_isaccept && !row.f_isfinish && (row.f_map_point != null || row.f_city_point != null));
        if (mission != null) Entry().init(mission);
        foreach (var point in PointsOf(MapPointType.历史事件))
            if (point.HistoricalEvent() is { } history) Entry().init(history);
        foreach (var point in PointsOf(MapPointType.事件, MapPointType.随机事件))
            if (point.HasPlace() && point.Event() is { } row) Entry().init(row);
        foreach (var point in PointsOf(MapPointType.匪徒)) Entry().initJiaoFei(point);
        if (entries.Children.Count == 0) entries.Add(new Text("眼下无事。\n点选图上的城池，即可前往。", color: Theme.Faded).Padded(12));
    }

    public void SuoLueCityClick(string cityName)
    {
        Close();
        CamaraManager.GoToCity(cityName);
    }

    public void PointClick() => Close();

    static List<M_S_MapPoint> PointsOf(params MapPointType[] kinds) => M_S_MapPoint.FindEntities(point => kinds.Contains(point.f_type));

    MuDiDIPoint Entry() => entries.Add(new MuDiDIPoint());

    void MarkPlayer()
    {
        var here = Option.I.f_worldpos;
        if (M_G_City.FindEntity(city => city.f_pos == here) is { } city) overview.Marker(city.f_name).IsChosen = true;
        else overview.Sheet.Add(new Seal("我", 48) { IgnoresPointer = true }.At(overview.PlaceOf(here), Anchor.Center));
    }
}
