namespace Fenggu.Game;

// The answers that are fought out in a scene of their own. A win leads to the answer's first question, a loss to its second.
public partial class QA_Common
{
    /// <summary>Leaves for the fight that the last answer chose, and returns to `back`.</summary>
    public void Fight(Action<FightOutcome> back)
    {
        var row = Step(_answer.id);
        switch (row.f_main_dealtype)
        {
            case QADealType.单挑: DanTiao(row, _answer, back); break;
            case QADealType.舌战: SheZhan(row, _answer, back); break;
            case QADealType.战斗: ZhanDou(row, _answer, back); break;
        }
    }

    public void BackAction(FightOutcome outcome)
    {
        var row = Step(_answer.id);
        switch (row.f_main_dealtype)
        {
            case QADealType.单挑: DanTiaoBack(row, outcome); break;
            case QADealType.舌战: SheZhanBack(row, outcome); break;
            case QADealType.战斗: ZhanDouBack(row, outcome); break;
        }
    }

    public virtual void DanTiao(M_G_MissionIIQA row, MissionIIPlus.Answer answer, Action<FightOutcome> back) =>
        SideTrip.Duel(Champion(row, QuizKeys.Duellist), Opponent(row, answer, MissionAttr.武艺), isQieCuo: false, back);

    public virtual void SheZhan(M_G_MissionIIQA row, MissionIIPlus.Answer answer, Action<FightOutcome> back) =>
        SideTrip.Debate(Champion(row, QuizKeys.Debater), Opponent(row, answer, MissionAttr.文才), back);

    public virtual void ZhanDou(M_G_MissionIIQA row, MissionIIPlus.Answer answer, Action<FightOutcome> back)
    {
        var (_, words, numbers, _) = row.Main();
        var commander = Variable(words[0]) ?? Cast(words[0], MissionAttr.军事, numbers[0]);
        var battle = new QuizBattle(_mission.f_map_point!, words.ElementAtOrDefault(2));
        battle.MusterEnemy(commander, Cast(words[1], MissionAttr.军事, numbers[0]), numbers);
        battle.MusterOwn(_mission.f_duiyous);
        battle.Begin(back);
    }

    public virtual void DanTiaoBack(M_G_MissionIIQA row, FightOutcome outcome)
    {
        outcome.PayStamina();
        GoOn(row, outcome);
    }

    public virtual void SheZhanBack(M_G_MissionIIQA row, FightOutcome outcome)
    {
        outcome.PayStamina();
        GoOn(row, outcome);
    }

    public virtual void ZhanDouBack(M_G_MissionIIQA row, FightOutcome outcome)
    {
        var field = _mission.f_map_point!;
        if (!QuizBattle.Drills.Contains(_eventName))
            foreach (var army in M_S_Army.By_zhanchang(field)) army.BattleFinish();
        TempField.Clear(field);
        GoOn(row, outcome);
    }

    void GoOn(M_G_MissionIIQA row, FightOutcome outcome) => SetProgress(row.f_main_deal_next[outcome.IsWon ? 0 : 1]);

    M_S_WuJiang Champion(M_G_MissionIIQA row, string key)
    {
        var champion = variables[row.f_maindeal_param_str[0]];
        variables[key] = champion;
        return (M_S_WuJiang)champion;
    }

    M_S_WuJiang Opponent(M_G_MissionIIQA row, MissionIIPlus.Answer answer, MissionAttr art)
    {
        var name = row.f_maindeal_param_str[1];
        if (Variable(name) is { } chosen) return chosen;
        var opponent = Cast(name, art, Mathf.RoundToInt(answer.percent * row.f_maindeal_param_int[0]));
        opponent.f_tili = Full;
        return opponent;
    }
}
