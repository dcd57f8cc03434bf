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
        (Clicked, Skin, Padding) = (OnClick, Skins.Glimmer, (20, 0));
        Add(new HBox(14) { Icon, MissionName, stars, ShengYuShiJian });
    }

    public void init(M_S_MapPoint point)
    {
        shown = point;
        switch (point.f_type)
        {
            case MapPointType.任务 when point.Mission() is { } mission: Fill(mission.f_showname, MapIcons.Of(mission), starCount: mission.f_stars); break;
            case MapPointType.事件 when point.Event() is { } commission: Fill(commission.f_showname, MapIcons.Event); break;
            case MapPointType.随机事件: Fill("？？？", MapIcons.RandomEvent); break;
            case MapPointType.历史事件 when point.HistoricalEvent() is { } history: Fill(history.f_title, MapIcons.History); break;
            case MapPointType.主线 when point.StoryStep() is { } step: Fill(step.f_title, MapIcons.Story, $"剩余{StoryDaysLeft(Option.I)}天"); break;
            case MapPointType.匪徒: Fill(point.f_showname, MapIcons.Bandits, $"{point.Bandits()}人"); break;
            default: Fill(point.f_showname, MapIcons.Task); break;
        }
    }

    public void OnClick()
    {
        if (shown is { IsDeleted: false }) CamaraManager.ShowMapPoint(shown);
    }

    static int StoryDaysLeft(M_S_Option life) =>
        Math.Max(0, life.f_zhuxian_day + life.f_zhuxian_maxday - (life.f_nian - life.f_zhuxian_year) * GameDay.DaysInYear - life.f_day);

    void Fill(string name, string icon, string note = "", int starCount = 0)
    {
        (MissionName.Value, Icon.Path, ShengYuShiJian.Value) = (name, icon, note);
        stars.DestroyChildren();
        if (starCount > 0) stars.Add(new Stars(starCount, starCount, StarSize));
    }
}
