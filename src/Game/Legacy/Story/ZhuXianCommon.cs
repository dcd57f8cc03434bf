namespace Fenggu.Game;

/// <summary>主线: a step of the life-goal story. It puts its point on the map, is told there, and then opens what follows it.</summary>
public abstract class ZhuXianCommon(string eventName, string backdrop, string couplet)
    : LineTalk(eventName, new(backdrop, eventName, couplet, "天下无双"))
{
    const float Elbowroom = 2;

    /// <summary>What the answers do, by their line. Any other answer puts the step off.</summary>
    public virtual Dictionary<int, Action> Answers => [];

    public M_S_ZhuXian Row => M_S_ZhuXian.Require(_EventName);

    protected override IEnumerable<ISpokenLine> Table => M_S_ZhuXianDetail.All;

    /// <summary>A visitor comes back to his place whatever has turned up beside it.</summary>
    protected virtual bool KeepsItsCell => false;

    /// <summary>The city near which its point lies.</summary>
    protected virtual string CityName => ZhuJue.I.f_suoshu;

    public override void Begin()
    {
        variables["zhujuexing"] = ZhuJue.I.f_xing;
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        base.Begin();
    }

    /// <summary>Where no cell is free it keeps the one it had; a step that never had one gets no point, and runs out of time.</summary>
    public void InitEvent()
    {
        var cell = Row.f_pos;
        var isTaken = !KeepsItsCell && M_S_MapPoint.All.Any(point => Vector2.Distance(point.f_pos, cell) <= Elbowroom);
        Place(cell == Vector2.Zero || isTaken ? RandomPos() ?? cell : cell);
    }

    public Vector2? RandomPos() => M_G_City.GetEntity(CityName) is { } city ? Util.RandomPos(city) : null;

    public override void finish()
    {
        if (Row.f_status == LiShiEventStatus.已完成) return;
        Row.f_mappoint?.Delete();
        Row.f_status = LiShiEventStatus.已完成;
        OpenNext();
        CamaraManager.ShowMap();
        DB.Save();
    }

    public string GetText(string label) => Blanks.Fill(label, variables);

    /// <summary>A friendly bout, which costs no stamina.</summary>
    public void battle(string duishouname) => SideTrip.Duel(ZhuJue.I, M_S_WuJiang.Require(duishouname), isQieCuo: true, battleBack);

    public void battleBack(FightOutcome outcome)
    {
        if (outcome.IsWon) AfterVictory();
        else AfterDefeat();
    }

    protected virtual void OpenNext() => GameZhuXian.NextPart();

    protected virtual void AfterVictory() => GoOn();

    /// <summary>The point stays, and the next visit begins at the first line.</summary>
    protected virtual void AfterDefeat() => Leave();

    protected virtual void setVariables(ISpokenLine line) { }

    protected sealed override string Prepare(ISpokenLine line)
    {
        setVariables(line);
        return GetText(line.f_dialogue);
    }

    protected sealed override void setAction(ISpokenLine answer, string key) =>
        actions[key] = Answers.GetValueOrDefault(answer.f_index, Leave);

    protected void GoOn()
    {
        nextdialogue();
        GameDialogue.ContinueConversation();
    }

    protected void Place(Vector2 cell)
    {
        var row = Row;
        row.f_status = LiShiEventStatus.发生中;
        row.f_pos = cell;
        if (cell != Vector2.Zero) row.f_mappoint = TaleMarkers.Place(MapPointType.主线, _EventName, row.f_title, cell);
    }
}
