namespace Fenggu.Game;

/// <summary>An entry of the destination chooser: it leads to a map point or to a city.</summary>
public sealed class MuDiDIPoint : Button
{
    static readonly Color BanditRed = Color.Bytes(82, 4, 0);

    readonly Picture Icon = new(null, 72, 72);
    readonly Text RenWuName = new("", Theme.Small, Theme.Faded) { Wrap = false, ShrinkToFit = true };
    readonly Text DiDian = new() { Wrap = false, ShrinkToFit = true };
    readonly Text journey = new("", Theme.Small, Theme.Faded) { Wrap = false };
    string _CityName = "";
    M_S_MapPoint? _MapPoint;

    public MuDiDIPoint()
    {
        Clicked = onClick;
        Skin = Skins.Card;
        Padding = (26, 14);
        Add(new HBox(20) { Icon, new VBox { RenWuName, DiDian }.Grown(), journey });
    }

    public M_S_MapPoint? Point => _MapPoint;

    public bool isCity => _MapPoint == null;

    public void init(M_S_MissionII mission)
    {
        _CityName = mission.f_city_point?.f_city ?? "";
        Fill(mission.f_map_point, "任务", mission.f_showname, MapIcons.Of(mission));
    }

    public void init(M_S_LiShiEvent history) => Fill(history.f_mappoint, "历史事件", history.f_title, MapIcons.History);

    public void init(M_S_Event row)
    {
        if (row.f_mappoint?.f_type == MapPointType.随机事件) Fill(row.f_mappoint, "事件", "？ ？ ？", MapIcons.RandomEvent);
        else Fill(row.f_mappoint, "事件", row.f_showname, MapIcons.Event);
    }

    public void init(M_S_RenWu task)
    {
        _CityName = task.f_targetcity;
        Fill(null, task.f_renwuname, task.f_targetcity, MapIcons.Task);
    }

    public void init(M_S_MapPoint point) => Fill(point, "地点", point.f_showname, MapIcons.Task);

    public void initJiaoFei(M_S_MapPoint point) =>
        Fill(point, point.f_showname, $"{point.Bandits()}人".Colored(BanditRed), MapIcons.Bandits);

    public void onClick()
    {
        Ancestor<MuDiDiWindow>()?.PointClick();
        if (_MapPoint == null) CamaraManager.GoToCity(_CityName);
        else CamaraManager.GoToPoint(_MapPoint);
    }

    void Fill(M_S_MapPoint? point, string task, string place, string icon)
    {
        _MapPoint = point;
        RenWuName.Value = task;
        DiDian.Value = place;
        Icon.Path = icon;
        if ((point?.f_pos ?? M_G_City.GetEntity(_CityName)?.f_pos) is { } target) journey.Value = "路程 " + DutyTexts.DaysTo(target);
    }
}
