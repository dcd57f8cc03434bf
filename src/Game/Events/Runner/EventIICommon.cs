namespace Fenggu.Game;

/// <summary>An event of the year start: it plays its rows line by line, and at its end changes the world and lets the year go on.</summary>
[Talk(TalkTitle, Variables = "dialogue hasdialogue menunums menu1 menu2 menu3 menu4 menu5 menu6",
    Keys = "nextdialogue select1? select2? select3? select4? select5? select6?")]
public abstract partial class EventIICommon(string eventName) : DialogueInfo, IOnePerLife
{
    public const string TalkTitle = "特殊事件通用", PlayerRole = "zhujuename", LordRole = "junzhu";
    public const int MostAnswers = 6;

    /// <summary>As a row's next, or as the target of a jump: the event is over.</summary>
    public const int Ends = -1;

    protected int _Index = -1;
    protected List<M_S_GameEventDetail> _Details = [];
    protected M_S_GameEvent _Event = null!;

    public string _EventName => eventName;

    /// <summary>False when <see cref="OtherInit"/> found that the encounter cannot take place this year.</summary>
    public bool CanStart { get; protected set; } = true;

    /// <summary>What the class expects of its rows, and offers them.</summary>
    public virtual EventTerms Terms => EventTerms.None;

    public string GetEventName() => _EventName;

    public void Init()
    {
        var player = ZhuJue.I;
        _zhuJueSuoShu = player.f_suoshu;
        tenure = new Tenure();
        CanStart = true;
        isOver = false;
        _Event = M_S_GameEvent.Require(_EventName);
        _Details = [.. M_S_GameEventDetail.By_eventname(_EventName).OrderBy(line => line.f_index)];
        actions["nextdialogue"] = nextdialogue;
        WuJiangs[PlayerRole] = player.f_name;
        WuJiangs[LordRole] = ZhuJue.ShiLi?.f_junzhu ?? "";
        variables["zhujuexingming"] = player.FullName();
        variables["zhujuechenghu"] = player.GetChengHu();
        variables["zhujuexing"] = player.f_xing;
        variables["junzhuxingming"] = ZhuJue.ShiLi?.GetJunZhu()?.FullName() ?? "";
        variables["zhujuecity"] = ZhuJue.City?.ShowName() ?? "";
        variables["zhujuezijin"] = ZhuJue.f_gold;
        OtherInit();
        if (CanStart) nextdialogue(1);
    }

    public virtual void OtherInit() { }

    /// <summary>Shows a row; where there is none, the event ends.</summary>
    public void nextdialogue(int index)
    {
        _Index = index;
        if (Line(index) is not { } line)
        {
            finish();
            return;
        }
        variables["dialogue"] = GetText(line.f_dialogue);
        variables["hasdialogue"] = true;
        Scenery = EventStaging.At(_Event, index) ?? Scenery;
        ShowSpeaker(line);
        Offer([.. line.f_menus.Select(Line).OfType<M_S_GameEventDetail>()]);
    }

    public void nextdialogue() => nextdialogue(
        _Index == -1 ? _Details.FirstOrDefault()?.f_index ?? Ends : Line(_Index) is { } line ? line.Following : Ends);

    /// <summary>The player has answered. Without a rule of its own the event goes on as from the row before the answer's target.</summary>
    public virtual void EventMsg(string msg, int nextindex)
    {
        _Index = nextindex - 1;
        nextdialogue();
    }

    public string GetText(string f_dialogue) => Blanks.Fill(f_dialogue, variables);

    public static string GetLRStr(TouXiangWeiZhi f_weizhi) => f_weizhi == TouXiangWeiZhi.右 ? "R" : "L";

    /// <summary>Takes the talk up again at a row: after an answer, a progress bar or a fight.</summary>
    protected void GoOn(int row)
    {
        nextdialogue(row);
        if (!isOver) GameDialogue.ContinueConversation();
    }

    M_S_GameEventDetail? Line(int index) => _Details.Find(line => line.f_index == index);

    void ShowSpeaker(M_S_GameEventDetail line)
    {
        if (line.f_wujiang == "" && line.f_weizhi != TouXiangWeiZhi.无) return;
        var speaker = line.f_wujiang == "" ? null : M_S_WuJiang.GetEntity(WuJiangs.GetValueOrDefault(line.f_wujiang, line.f_wujiang));
        GameDialogue.ShowTouXiang(speaker, GetLRStr(line.f_weizhi));
    }

    void Offer(List<M_S_GameEventDetail> answers)
    {
        variables["menunums"] = answers.Count;
        foreach (var (at, answer) in answers.Index())
        {
            variables[$"menu{at + 1}"] = GetText(answer.f_dialogue);
            actions[$"select{at + 1}"] = () => EventMsg(answer.f_menu_msg, answer.f_next);
        }
    }
}
