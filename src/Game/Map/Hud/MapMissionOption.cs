namespace Fenggu.Game;

/// <summary>A row of the map's list: what waits at a map point.</summary>
public sealed class MapMissionOption : Button
{
    const float StarSize = 36;

    readonly Picture Icon = new(null, 60, 60);
    readonly Text MissionName = new() { Wrap = false, ShrinkToFit = true, Grow = 1 };
    readonly Stack stars = new();
    readonly Text ShengYuShiJian = new("", Theme.Small, Theme.Vermilion) { Wrap = false };
    M_S_MapPoint? shown;

    public MapMissionOption()
    {
        Clicked = OnClick;
        Skin = Skins.Glimmer;
        Padding = (20, 0);
        Add(new HBox(14) { Icon, MissionName, stars, ShengYuShiJian });
    }

    public void init(M_S_MapPoint point)
    {
        shown = point;
        (MissionName.Value, Icon.Path, ShengYuShiJian.Value) = Describe(point);
        stars.DestroyChildren();
        if (point.f_type == MapPointType.任务 && point.Mission() is { f_stars: > 0 and var count })
            stars.Add(new Stars(count, count, StarSize));
    }

    public void OnClick()
    {
        if (shown is { IsDeleted: false }) CamaraManager.ShowMapPoint(shown);
    }

    static int StoryDaysLeft(M_S_Option life) =>
        Math.Max(0, life.f_zhuxian_day + life.f_zhuxian_maxday - (life.f_nian - life.f_zhuxian_year) * GameDay.DaysInYear - life.f_day);

    static (string Name, string Icon, string Note) Describe(M_S_MapPoint point) => point.f_type switch
    {
        MapPointType.任务 when point.Mission() is { } mission => (mission.f_showname, MapIcons.Of(mission), ""),
        MapPointType.事件 when point.Event() is { } commission => (commission.f_showname, MapIcons.Event, ""),
        MapPointType.随机事件 => ("？？？", MapIcons.RandomEvent, ""),
        MapPointType.历史事件 when point.HistoricalEvent() is { } history => (history.f_title, MapIcons.History, ""),
        MapPointType.主线 when point.StoryStep() is { } step => (step.f_title, MapIcons.Story, $"剩余{StoryDaysLeft(Option.I)}天"),
        MapPointType.匪徒 => (point.f_showname, MapIcons.Bandits, $"{point.Bandits()}人"),
        _ => (point.f_showname, MapIcons.Task, ""),
    };
}
