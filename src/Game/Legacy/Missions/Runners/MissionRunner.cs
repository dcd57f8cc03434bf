namespace Fenggu.Game;

/// <summary>What all runners of the older missions share: the row and its content, the checks, the talk, and the settling.</summary>
public abstract class MissionRunner<T> : Singleton<T>, IMission where T : class, new()
{
    /// <summary>How long the days are seen running.</summary>
    protected const float DaySeconds = 0.5f;

    const float UnfinishedExperience = 0.3f;

    M_S_Mission? row;

    protected M_S_Mission _Mission => row ?? throw new InvalidOperationException("The runner has no mission.");

    protected MissionPlus _Plus => MissionPlus.GetInstance(Template)!;

    protected M_G_Mission Template => _Mission.f_mission;

    /// <summary>The key by which the opening talk lets the work begin.</summary>
    protected abstract string OpeningKey { get; }

    public virtual int GetCityMissionPercent(M_S_City city, M_G_Mission mission) =>
        MissionPlus.GetInstance(mission)!.GetCityMissionPercent(city);

    public virtual void Create(M_S_City city, M_G_Mission mission) => row = MissionPlus.GetInstance(mission)!.Create(city, mission);

    public virtual void SetMapPoint()
    {
        if (row == null) return;
        if (_Plus.RandomPos(row) is not { } cell)
        {
            Clear();
            return;
        }
        row.f_map_point = NewPoint(row.f_showname);
        row.f_map_point.f_pos = cell;
        row.f_map_point.f_ishide = true;
    }

    public void Init(M_S_Mission mission) => row = mission;

    public void ReceiveMsg(QuestInfo info) { }

    public void Prepare() { }

    public void Start()
    {
        if (_Mission.f_isfinish) GameResult.Say("此事已经办妥，不必再去。");
        else if (Readiness.MayAct() && IsReady())
        {
            _Mission.f_iscurrent = true;
            Talk(OpeningKey, Begin);
        }
    }

    public virtual MissionInfo Info() =>
        new() { difficult = _Plus.GetMissionDifficult(_Mission), day = Template.f_lastday, helpQty = _Plus.GetHelpQty() };

    public void Clear() => Clear(isDeleteMission: true);

    public void Clear(bool isDeleteMission)
    {
        if (_Mission.f_map_point is { } point) TempField.Remove(point);
        if (isDeleteMission) _Mission.Delete();
    }

    public void AutoFinish() => _Plus.AutoFinish(_Mission);

    protected static M_S_MapPoint NewPoint(string caption) => M_S_MapPoint.NewEntity(point =>
    {
        point.f_name = ID.create();
        point.f_showname = caption;
        point.f_type = MapPointType.任务;
    });

    /// <summary>The runner's own conditions; it tells the player of one that fails.</summary>
    protected virtual bool IsReady() => true;

    /// <summary>The work itself, after the opening talk.</summary>
    protected abstract void Begin();

    /// <summary>The closing part of the template's talk, if it has one.</summary>
    protected void TalkAfterwards(bool isWin, Action finish) => Talk(MissionTalk.FinishKey, finish, ("step", 1), ("iswin", isWin));

    /// <summary>Books one attempt of the player's with all it earns and costs, and saves.</summary>
    /// <param name="effort">What tires him, unless the days have done so already.</param>
    protected MissionResultInfo Settle(int? effort = null, FightResult fight = FightResult.Win)
    {
        var result = _Plus.GetResult(_Mission, fight);
        if (ZhuJue.AddExp(Template.f_attrtype, result.isFinish ? 1 : UnfinishedExperience)) result.NengLiUp = Template.f_attrtype;
        result.Mission = _Mission;
        ZhuJue.JianTiPo(result.isFinish, Template.f_j_tipo);
        ZhuJue.JianMingShu(result.isFinish, Template.f_j_mingshu);
        if (effort is { } spent) ZhuJue.UseTiLi(spent);
        if (result.isFinish) Complete(isDeleteMission: false);
        DB.Save();
        return result;
    }

    protected void Complete(bool isDeleteMission)
    {
        _Mission.f_isfinish = true;
        Clear(isDeleteMission);
        MapUI.UpdateMission();
        GameChengJiu.Up(ChengJiu.任务);
    }

    /// <summary>A shared runner may have been asked about another mission while this step waited.</summary>
    protected Action Later(Action step)
    {
        var mission = _Mission;
        return () =>
        {
            Init(mission);
            step();
        };
    }

    void Talk(string key, Action then, params (string Name, object Value)[] variables)
    {
        if (Template.f_dialogue == "")
        {
            then();
            return;
        }
        var talk = _Plus.GetDialogueInfo(Template.f_dialogue);
        foreach (var (name, value) in variables) talk.variables[name] = value;
        talk.actions[key] = Later(then);
        GameDialogue.StartConversation(talk);
    }
}
