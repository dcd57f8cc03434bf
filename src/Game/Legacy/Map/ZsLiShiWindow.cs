namespace Fenggu.Game;

/// <summary>历史: the preview of a historical event. Only the older events put such a point on the map.</summary>
[Unopened(typeof(GameMapPoint))]
public sealed class ZsLiShiWindow : TravelPreview
{
    readonly Text Desc = new();

    public ZsLiShiWindow() => Body.Add(new Well { Desc });

    public void init(M_S_MapPoint point, MapPath? path)
    {
        var history = point.HistoricalEvent();
        Title = history?.f_title ?? point.f_showname;
        Desc.Value = history?.f_desc ?? "";
        Plan(point, path);
        ShowDaysOf(path);
    }
}
