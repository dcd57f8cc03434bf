namespace Fenggu.Game;

/// <summary>历史事件, the older kind: it opens when a season starts, and takes its course at the season's end unless it was played.</summary>
public abstract class LSEventCommon(string eventName, Scenery? scenery = null) : LineTalk(eventName, scenery)
{
    public M_S_LiShiEvent Row => M_S_LiShiEvent.GetEntity(_EventName)!;

    protected override IEnumerable<ISpokenLine> Table => M_S_LiShiEventDetail.All;

    protected bool IsRunning => Row.f_status == LiShiEventStatus.发生中;

    /// <summary>符合条件: whether the world is as the event needs it.</summary>
    public abstract bool FuHeTiaoJian();

    public virtual void SeasonStart() => InitEvent();

    public virtual void SeasonFinish()
    {
        if (!IsRunning) return;
        TakeItsCourse();
        Close();
    }

    /// <summary>Opens the event if its conditions hold.</summary>
    public void InitEvent()
    {
        if (!FuHeTiaoJian()) return;
        Row.f_status = LiShiEventStatus.发生中;
        Open();
    }

    public virtual void select1() { }

    public virtual void select2() { }

    /// <summary>Takes a person out of every siege.</summary>
    public static void LiKaiBattle(M_S_WuJiang person)
    {
        foreach (var battle in M_S_Battle.All)
        {
            if (battle.f_attack_wujiang.Contains(person)) battle.f_attack_wujiang = battle.f_attack_wujiang.FindAll(one => one != person);
            else if (battle.f_defen_wujiang.Contains(person)) battle.f_defen_wujiang = battle.f_defen_wujiang.FindAll(one => one != person);
        }
    }

    /// <summary>What it sets up when it begins.</summary>
    protected virtual void Open() { }

    /// <summary>What happens without the player.</summary>
    protected virtual void TakeItsCourse() { }

    protected void Close()
    {
        if (Row.f_mappoint is { } point) TempField.Remove(point);
        Row.f_status = LiShiEventStatus.已完成;
    }

    protected sealed override void setAction(ISpokenLine answer, string key) => actions[key] = key == "select1" ? select1 : select2;
}
