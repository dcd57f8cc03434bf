namespace Fenggu.Game;

/// <summary>What the runners of all three levels share: a saved row, the behaviour of its kind, and the way through a quiz.</summary>
public abstract class LevelRunner : IMissionII
{
    /// <summary>How long the HUD counts the mission's days up.</summary>
    protected const float DaysSeconds = 0.5f;

    bool isAsking;

    protected M_S_MissionII _Mission { get; private set; } = null!;

    protected MissionIIPlus _Plus { get; private set; } = null!;

    protected M_G_MissionII Template => _Mission.f_mission;

    public static IMissionII For(MissionLevel? level) => level switch
    {
        MissionLevel.上级 => new Lv3Misson(),
        MissionLevel.中级 => new Lv2Misson(),
        _ => new Lv1Misson(),
    };

    public static IMissionII For(M_S_MissionII mission)
    {
        var runner = For(mission.f_mission?.f_level);
        runner.Init(mission);
        return runner;
    }

    public void Create(M_G_MissionII template)
    {
        if (MissionIIPlus.GetInstance(template)?.Create(template) is { } mission) Init(mission);
    }

    public void Init(M_S_MissionII mission)
    {
        _Mission = mission;
        _Plus = MissionIIPlus.GetInstance(mission.f_mission) ?? new MissionIIPlus();
    }

    public abstract void Start();

    public abstract void Finish();

    public MissionInfo Info() => new()
    {
        day = _Mission.f_days,
        difficult = _Plus.GetMissionDifficult(_Mission),
        helpQty = Template.f_duiyouqty,
        pay = _Plus.GetPay(_Mission),
    };

    public MissionIIPlus.QA? Answer(MissionIIPlus.Answer answer)
    {
        if (!isAsking) return null;
        isAsking = false;
        var page = _Plus.AnswerQA(answer);
        if (page.qawindow)
        {
            isAsking = true;
            return page;
        }
        QuizNotes.Tell();
        if (page.showResult) Finish();
        else _Plus.LeaveForFight(GameMissionII.BackAction);
        return null;
    }

    public void BackAction(FightOutcome outcome)
    {
        _Plus.BackAction(outcome);
        ShowQuiz();
    }

    public void Clear() => Clear(true);

    public void Clear(bool isDeleteMission)
    {
        MissionIIPlus.DeletePoints(_Mission);
        if (isDeleteMission) _Mission.Delete();
    }

    public void MissionFinish()
    {
        _Mission.f_times--;
        if (_Mission.f_times < 1) Clear(true);
        else _Plus.ReCreate(_Mission);
    }

    public void ResetPoint() => _Plus.ResetPoint(_Mission);

    protected void StartQuiz()
    {
        _Plus.StartQA(_Mission);
        ShowQuiz();
    }

    /// <summary>Lets the run take effect in the world, pays its contribution and takes its points away.</summary>
    protected MissionResultInfo Pay()
    {
        var info = _Plus.GetResult(_Mission);
        Contribution.Credit(info.TotalGongXian);
        _Mission.f_isfinish = true;
        Clear(false);
        return info;
    }

    /// <summary>A success goes into the chronicle and counts towards the achievements.</summary>
    protected void Record(MissionResultInfo info, bool isPerfect)
    {
        var deed = isPerfect ? "完美地完成了势力任务" : "顺利完成了势力任务";
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}{deed}「{Life.MingCi(_Mission.f_showname)}」，获得了{info.TotalGongXian}贡献。");
        GameChengJiu.Up(ChengJiu.任务);
    }

    void ShowQuiz()
    {
        isAsking = true;
        GameWindow.ShowMissionSelectionWindow().init(_Plus.GetQA());
    }
}
