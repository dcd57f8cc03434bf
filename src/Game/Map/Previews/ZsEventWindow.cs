namespace Fenggu.Game;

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
        var (reward, stamina) = row != null ? GameEvent.GetEventInfo(row) : new();
        var left = ZhuJue.StaminaAfter(stamina);
        Tili.Value = $"{ZhuJue.f_tili - left}{StaminaWords.Warning(left)}";
        Tili.Active = stamina >= 1;
        Reward.Value = reward;
        Reward.Active = reward != "";
        Plan(point, path);
    }
}
