namespace Fenggu.Game;

/// <summary>An older kind that no city may draw. It has no words, and pays by the outcome of the last duel.</summary>
public sealed class XunMaEvent : Commission
{
    const int Days = 5, Pay = 200;

    public override string Requester => "";

    protected override string Plea => "";

    public void Create(M_G_Event eventG)
    {
        if (GameEvent.RandomPos() is not { } place) return;
        NewBareRow(eventG);
        _Event.f_showname = eventG.f_name;
        Mark(place, MapPointType.事件, eventG.f_name);
    }

    public override void Create(M_G_Event eventg, M_S_City city) => throw new NotSupportedException($"No city offers {eventg.f_name}.");

    public override EventInfo Info() => new();

    public override void Prepare() { }

    protected override void StartEvent()
    {
        _Event.f_iscurrent = true;
        if (_Event.f_eventg.f_dialogue != "") return;
        Option.DayPass(Days, 0.5f);
        if (DanTiaoManager.Result != FightResult.Win) return;
        ZhuJue.f_gold += Pay;
        Close();
        GameResult.ShowResult("破坏城墙", "耐久度下降500。");
    }
}
