namespace Fenggu.Game;

/// <summary>主线: the preview of a step of the life-goal story. Nothing in play begins that story.</summary>
[Unopened(typeof(GameMapPoint))]
public sealed class ZsZhuXianWindow : TravelPreview
{
    readonly Text Desc = new();

    public ZsZhuXianWindow() => Body.Add(new HBox(Theme.Gap) { new Seal("天下无双", 170), new Well { Desc }.Grown() });

    public void init(M_S_MapPoint point, MapPath? path)
    {
        var step = point.StoryStep();
        Title = step?.f_title ?? point.f_showname;
        Desc.Value = step?.f_desc ?? "";
        Plan(point, path);
        ShowDaysOf(path);
    }
}
