namespace Fenggu.Game;

/// <summary>What all kinds of commission and encounter share: the bound row, its marker, the opening words and the end.</summary>
public abstract class Commission : IEvent
{
    /// <summary>The row name of the person who speaks at the place.</summary>
    public abstract string Requester { get; }

    /// <summary>What he says there.</summary>
    protected abstract string Plea { get; }

    protected static string PlayerName => ZhuJue.I.FullName();

    protected M_S_Event _Event { get; private set; } = null!;

    public abstract void Create(M_G_Event eventg, M_S_City city);

    public abstract EventInfo Info();

    public void Init(M_S_Event eventg) => _Event = eventg;

    public void ReceiveMsg(QuestInfo info) { }

    public virtual void Accept() { }

    public virtual string WeiTuoString() => "";

    public virtual void Prepare()
    {
        var talk = GameEvent.GetDialogueInfo();
        talk.variables["dialogue"] = Plea;
        talk.WuJiangs["npc"] = Requester;
        talk.actions["startevent"] = Later(Start);
        GameDialogue.StartConversation(talk);
    }

    public void Start()
    {
        if (Readiness.MayAct()) StartEvent();
    }

    public virtual void Clear()
    {
        _Event.f_mappoint?.Delete();
        _Event.Delete();
    }

    protected abstract void StartEvent();

    /// <summary>A step for the row bound now, whichever is bound by then. It is void once the row is gone.</summary>
    protected Action Later(Action step)
    {
        var row = _Event;
        return () =>
        {
            if (row.IsDeleted) return;
            Init(row);
            step();
        };
    }

    /// <summary>The same for a step that waits for a fight, and hears how it ended.</summary>
    protected Action<FightOutcome> Later(Action<FightOutcome> step)
    {
        FightOutcome? ended = null;
        var resume = Later(() => step(ended!));
        return outcome =>
        {
            ended = outcome;
            resume();
        };
    }

    protected void NewRow(M_G_Event template)
    {
        NewBareRow(template);
        _Event.f_desc = template.f_desc;
        _Event.f_random = RandomA.Range(0, 100);
    }

    protected void NewBareRow(M_G_Event template)
    {
        _Event = M_S_Event.NewEntity();
        _Event.f_name = ID.create();
        _Event.f_eventg = template;
        _Event.f_showname = template.f_showname;
        _Event.f_endday = -1;
    }

    protected void Mark(Vector2 place, MapPointType type, string label) => _Event.f_mappoint = M_S_MapPoint.NewEntity(point =>
    {
        point.f_name = ID.create();
        point.f_showname = label;
        point.f_type = type;
        point.f_lastday = _Event.f_eventg.f_lastday;
        point.f_pos = place;
    });

    /// <summary>Done, well or badly. A city posts another in its place.</summary>
    protected void Close()
    {
        var city = _Event.f_cityname;
        Clear();
        if (city != "") GameEvent.CreateEvent(city);
        MapUI.UpdateMission();
        DB.Save();
    }
}

/// <summary>The words at the place of a commission or an encounter, and the player's yes or no.</summary>
[Talk("事件通用", Roles = "npc", Variables = "dialogue", Keys = "startevent")]
public sealed class CommissionTalk : DialogueInfo;
