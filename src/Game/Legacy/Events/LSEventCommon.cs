namespace Fenggu.Game;

/// <summary>
/// 历史事件, the older kind. Each class has a static `SeasonStart`, which opens it if `FuHeTiaoJian` (its conditions) holds, and a static
/// `SeasonFinish`, at which it takes its course unless it was played. An object is one play of its talk.
/// </summary>
public abstract class LSEventCommon(string eventName, Scenery? scenery = null) : LineTalk(eventName, scenery)
{
    public M_S_LiShiEvent Row => M_S_LiShiEvent.Require(_EventName);

    protected override IEnumerable<ISpokenLine> Table => M_S_LiShiEventDetail.All;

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

    /// <param name="withMarker">It waits on the map for the player.</param>
    protected static void Open(string name, bool withMarker = false)
    {
        var row = M_S_LiShiEvent.Require(name);
        row.f_status = LiShiEventStatus.发生中;
        if (withMarker) row.f_mappoint = TaleMarkers.Place(MapPointType.历史事件, name, row.f_title, row.f_pos);
    }

    protected static void Close(string name)
    {
        var row = M_S_LiShiEvent.Require(name);
        if (row.f_mappoint is { } point) TempField.Remove(point);
        row.f_status = LiShiEventStatus.已完成;
    }

    /// <summary>An event that is still running happens without the player, and is over.</summary>
    protected static void TakeItsCourse(string name, Action? outcome = null)
    {
        if (!Annals.Runs(name)) return;
        outcome?.Invoke();
        Close(name);
    }

    protected sealed override void setAction(ISpokenLine answer, string key) => actions[key] = key == "select1" ? select1 : select2;
}
