namespace Fenggu.Game;

/// <summary>Knows for each kind of map point what previews it and what entering it starts.</summary>
public static class GameMapPoint
{
    public static void ShowPoint(M_S_MapPoint mapPoint, MapPath? path)
    {
        switch (mapPoint.f_type)
        {
            case MapPointType.战场: GameWindow.ShowZsZhanDouWindow().init(mapPoint, path); break;
            case MapPointType.任务: GameWindow.ShowZsMissionWindow().init(mapPoint, path); break;
            case MapPointType.事件 or MapPointType.随机事件: GameWindow.ShowZsEventWindow().init(mapPoint, path); break;
            case MapPointType.历史事件: GameWindow.ShowZsLiShiWindow().init(mapPoint, path); break;
            case MapPointType.主线: GameWindow.ShowZsZhuXianWindow().init(mapPoint, path); break;
            case MapPointType.匪徒: GameWindow.ShowJiaoFeiShowWindow().init(mapPoint, path); break;
        }
    }

    public static void EnterPoint(M_S_MapPoint mapPoint)
    {
        switch (mapPoint.f_type)
        {
            case MapPointType.战场: GameWindow.ShowZhanDouBuShuWindow().init(mapPoint); break;
            case MapPointType.任务 when mapPoint.Mission() is { } mission: GameWindow.ShowMissionPrepareWindow().init(mission); break;
            case MapPointType.事件 or MapPointType.随机事件 when mapPoint.Event() is { } row: GameEvent.EventPrepare(row); break;
            case MapPointType.主线 when mapPoint.StoryStep() is { } step: GameZhuXian.EventStart(step); break;
            case MapPointType.匪徒: GameWindow.ShowJiaoFeiWindow().init(mapPoint); break;
        }
        TargetLocation.EnterPoint();
    }
}
