namespace Fenggu.Game;

/// <summary>Hook: the stamina that an event will cost and the reward it promises, which may be empty.</summary>
public delegate (int Tili, string Reward) EventInfoHook(M_S_Event row);

/// <summary>The preview of a commission or of an encounter, which keeps its secret.</summary>
public sealed class ZsEventWindow : TravelPreview
{
    readonly Text Desc = new();
    readonly Field Tili = new("消耗体力"), Reward = new("报酬");

    public ZsEventWindow() => Body.Add(new Well { Desc }, Tili, Reward);

    public void init(M_S_MapPoint point, MapPath? path)
    {
        var row = point.Event();
        (Title, Desc.Value) = point.f_type == MapPointType.事件 && row != null ? (row.f_showname, row.f_desc) : ("？ ？ ？", "这里似乎有事情会发生......");
        var (stamina, reward) = row != null && Hooks.Top<EventInfoHook>() is { } info ? info(row) : (0, "");
        (Tili.Value, Tili.Active) = ($"{stamina}", stamina >= 1);
        (Reward.Value, Reward.Active) = (reward, reward != "");
        Plan(point, path);
    }
}
