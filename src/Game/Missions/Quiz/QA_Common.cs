namespace Fenggu.Game;

/// <summary>问答: plays one chain of a mission's quiz. Its variables live as long as it does, through fights too.</summary>
public partial class QA_Common
{
    readonly M_S_MissionII _mission;
    readonly List<M_G_MissionIIQA> chain;
    readonly string _eventName;
    readonly bool isEnding;
    int _questionID;
    MissionIIPlus.Answer _answer = null!;

    public QA_Common(M_S_MissionII mission, M_G_MissionIIQA first)
    {
        _mission = mission;
        chain = first.Chain();
        _eventName = first.f_eventname;
        _questionID = first.f_event_index;
        isEnding = first.IsEnding();
        variables[QuizKeys.Player] = ZhuJue.I;
        mission.f_qas = [.. mission.f_qas, _eventName];
        mission.f_progress += first.f_progress;
    }

    /// <summary>The next stage: a chain not yet played that the progress allows, or failing that any.</summary>
    public static QA_Common RandomQA(M_S_MissionII mission)
    {
        mission.f_currentround++;
        var all = QuizScript.Stages(mission.f_mission);
        var fresh = all.FindAll(first => !mission.f_qas.Contains(first.f_eventname) && first.f_require_progress <= mission.f_progress);
        return new(mission, RandomA.One(fresh.Count > 0 ? fresh : all));
    }

    /// <summary>One of the endings at the highest mark that the progress has reached.</summary>
    public static QA_Common FinishQA(M_S_MissionII mission)
    {
        var mark = QuizScript.Marks(mission.f_mission).Last(needed => needed <= mission.f_progress);
        return new(mission, RandomA.One(QuizScript.Endings(mission.f_mission).FindAll(first => first.f_require_progress == mark)));
    }

    /// <summary>Fills the page with the current question, whose effects happen now.</summary>
    public virtual void GetQA(MissionIIPlus.QA page)
    {
        var question = Step(_questionID);
        PreDeal(question);
        OtherDeal(question);
        ShowProgress(page, question);
        page.qawindow = true;
        page.eventname = _eventName;
        page.isEnding = isEnding;
        page.q = GetText(question.f_dialogue);
        page.face = question.Face() is { } face ? Person(face) : null;
        page.a = DealAnswers([.. question.Next().OrderBy(row => row.f_event_index)]);
    }

    public List<MissionIIPlus.Answer> DealAnswers(List<M_G_MissionIIQA> rows)
    {
        List<MissionIIPlus.Answer> answers = [];
        foreach (var row in rows.Where(PreDeal))
            answers.Add(new(answers.Count + 1, row.f_event_index, GetText(row.f_dialogue))
            {
                progress = row.f_progress, hint = QuizHints.Words(row, _mission, this), icon = QuizHints.Icon(row),
            });
        return answers;
    }

    /// <summary>An answer that chooses a fight closes the page; <see cref="Fight"/> then leaves for it.</summary>
    /// <returns>Who plays on: this object, or that of the next chain.</returns>
    public virtual QA_Common Answer(MissionIIPlus.Answer answer, MissionIIPlus.QA page)
    {
        _answer = answer;
        var row = Step(answer.id);
        page.judgeInfo = null;
        OtherDeal(row);
        switch (row.f_main_dealtype)
        {
            case QADealType.单挑 or QADealType.舌战 or QADealType.战斗:
                page.qawindow = false;
                return this;
            case QADealType.显示结果:
                _mission.f_result = row.f_maindeal_param_int[0];
                _mission.f_plus = row.f_maindeal_param_int[1];
                page.showResult = true;
                page.qawindow = false;
                return this;
            case QADealType.结束:
                var next = page.index < page.max ? RandomQA(_mission) : FinishQA(_mission);
                next.GetQA(page);
                return next;
            case QADealType.性格判定:
                XingGeJudge(row, answer);
                goto case QADealType.跳转;
            case QADealType.跳转:
                SetProgress(RandomA.Pick(row.f_main_deal_next));
                break;
            case QADealType.能力判定:
                NengLiJudge(row, answer, page);
                break;
            default:
                return this;
        }
        GetQA(page);
        return this;
    }

    /// <summary>Acting against his nature costs the player fate.</summary>
    public static void XingGeJudge(M_G_MissionIIQA row, MissionIIPlus.Answer answer)
    {
        if (!XingGe.isNegative(row.f_maindeal_param_str[0], ZhuJue.I)) return;
        Option.I.f_mingshu -= RandomA.Range(3, 6);
        QuizNotes.Add("你的命数降低了", ResultType.BAD);
    }

    public void NengLiJudge(M_G_MissionIIQA row, MissionIIPlus.Answer answer, MissionIIPlus.QA page)
    {
        var check = new CoinCheck(row, _mission.f_duiyous);
        page.judgeInfo = check.Throw();
        MainUI.KeepStill();
        page.judgeInfo.totalProgress = answer.progress;
        SetProgress(row.f_main_deal_next[check.Outcome(page.judgeInfo.Hits)]);
    }

    /// <summary>Moves on to a question of this chain, and credits what it brings.</summary>
    public void SetProgress(int questionID)
    {
        _questionID = questionID;
        var question = Step(questionID);
        _mission.f_progress += question.f_progress;
        ZhuJue.I.f_mingsheng += question.f_mingsheng;
        ZhuJue.I.f_weiwang += question.f_weiwang;
    }

    M_G_MissionIIQA Step(int index) => chain.First(row => row.f_event_index == index);

    void ShowProgress(MissionIIPlus.QA page, M_G_MissionIIQA question)
    {
        page.index = _mission.f_currentround;
        page.progress = _mission.f_progress;
        page.progressup = question.f_progress;
        page.thresholds = QuizScript.Marks(_mission.f_mission);
        if (page.thresholds.FindLastIndex(needed => needed <= page.progress) is >= 0 and var rank) page.progressrank = rank;
    }
}
