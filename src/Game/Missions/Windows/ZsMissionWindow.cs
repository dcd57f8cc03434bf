namespace Fenggu.Game;

/// <summary>The preview of a mission's point on the map. It warns of a journey that would outlast the year.</summary>
public sealed class ZsMissionWindow : TravelPreview
{
    readonly MissionBrief brief = new();
    MoveDay? estimate;

    public ZsMissionWindow() : base(1140) => Body.Add(brief);

    bool needPanDuan => estimate is { isFinish: true } && estimate.day >= GameDay.LeftInYear;

    public void init(M_S_MapPoint point, MapPath? path)
    {
        Title = point.f_showname;
        if (point.Mission() is { } mission)
        {
            var info = brief.Show(mission);
            brief.Line("耗时", DayWords.Taking(info.day));
            brief.Line("同行", $"{info.helpQty}人");
        }
        estimate = Plan(point, path);
    }

    public override void confirm()
    {
        if (needPanDuan) Question.YesOrNo("天数不足", "今年剩余天数不足，此任务将无法开展，是否确定要前往？", Go).NoAction = close;
        else Go();
    }

    public void Go() => base.confirm();
}
