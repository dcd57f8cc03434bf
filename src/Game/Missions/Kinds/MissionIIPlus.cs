namespace Fenggu.Game;

/// <summary>What differs from one kind of mission to the next. A template names its class; every use gets a new object.</summary>
public partial class MissionIIPlus
{
    protected QA _MissionQA { get; private set; } = null!;

    protected QA_Common _QA { get; private set; } = null!;

    /// <summary>The key of the template that the class stands for.</summary>
    public virtual string _MissionName => "";

    public virtual MissionIIPlus _Instance => this;

    protected static M_S_City Home => ZhuJue.City!;

    protected static CharacterNengLi Abilities => ZhuJue.I.GetNengLi();

    public static MissionIIPlus? GetInstance(M_G_MissionII? template) =>
        template is { f_classname: not "" } ? Behaviours.Create<MissionIIPlus>(template.f_classname) : new MissionIIPlus();

    public static void DeletePoints(M_S_MissionII mission)
    {
        if (mission.f_map_point is { } field) TempField.Remove(field);
        mission.f_city_point?.Delete();
    }

    public M_S_MissionII? GetMission() => M_S_MissionII.FindEntity(row => row.f_mission?.f_name == _MissionName);

    /// <returns>The row made last; none where the mission isn't to be had this year.</returns>
    public virtual M_S_MissionII? Create(M_G_MissionII template) => M_S_MissionII.NewEntity();

    /// <summary>Always from the first stage, even if a save holds the progress of a quiz that was broken off.</summary>
    public virtual void StartQA(M_S_MissionII mission)
    {
        if (mission.f_currentround > 0) mission.f_qas = [];
        mission.f_progress = 0;
        mission.f_currentround = 0;
        mission.f_days = mission.f_mission.f_days;
        _QA = QA_Common.RandomQA(mission);
        _MissionQA = new QA { title = mission.f_showname, max = mission.f_mission.f_qaround };
    }

    /// <summary>Makes the page of the current question. Its effects happen now, so call it once a page.</summary>
    public QA GetQA()
    {
        _QA.GetQA(_MissionQA);
        return _MissionQA;
    }

    public virtual QA AnswerQA(Answer answer)
    {
        _QA = _QA.Answer(answer, _MissionQA);
        return _MissionQA;
    }

    /// <summary>Goes to the duel, debate or battle that the last answer chose.</summary>
    public void LeaveForFight(Action<FightOutcome> back) => _QA.Fight(back);

    public virtual void BackAction(FightOutcome outcome) => _QA.BackAction(outcome);

    /// <summary>Changes the world as the run deserves, so call it once a run.</summary>
    public virtual MissionResultInfo GetResult(M_S_MissionII mission) => new(mission.f_mission?.f_name ?? "") { isFinish = true };

    /// <summary>The contribution of a plain success and of the best there can be.</summary>
    public virtual (int Least, int Most) GetPay(M_S_MissionII mission) => default;

    public virtual MissionDifficult GetMissionDifficult(M_S_MissionII mission) => MissionDifficult.游刃有余;

    /// <summary>Puts the mission on the board for another run.</summary>
    public virtual void ReCreate(M_S_MissionII mission)
    {
        mission.f_iscurrent = false;
        mission.f_isaccept = false;
        mission.f_isfinish = false;
        mission.f_days = mission.f_mission.f_days;
    }

    public virtual void ResetPoint(M_S_MissionII mission) { }

    protected static M_S_MissionII NewRow(M_G_MissionII template, int runs) => M_S_MissionII.NewEntity(mission =>
    {
        mission.f_name = ID.create();
        mission.f_mission = template;
        mission.f_showname = template.f_showname;
        mission.f_stars = template.f_stars;
        mission.f_days = template.f_days;
        mission.f_times = runs;
        mission.f_maxtimes = runs;
    });

    protected static MissionResultInfo Result(M_S_MissionII mission, int basic, int bonus, string text) => new(mission.f_showname)
    {
        Desc = text, JiBenGongXian = basic, PlusGongXian = bonus, TotalGongXian = basic + bonus,
        star = mission.f_stars, isFinish = true, state = MissionState.完成, resultType = MissionResultType.任务,
    };

    /// <summary>Marks a name or figure in the text of a result.</summary>
    protected static string Marked(object words) => $"{words}".Colored(Ink.Subject);

    protected static void Prosper(M_S_City city, int gain) =>
        city.f_fanrongdu = Math.Min(CityGrowth.MaxProsperity, city.f_fanrongdu + gain);
}
