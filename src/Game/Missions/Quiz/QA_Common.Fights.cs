namespace Fenggu.Game;

// The answers that are fought out in a scene of their own. A win leads to the answer's first question, a loss to its second.
public partial class QA_Common
{
    /// <summary>Leaves for the fight that the last answer chose.</summary>
    public void Fight()
    {
        var row = Step(_answer.id);
        switch (row.f_main_dealtype)
        {
            case QADealType.单挑: DanTiao(row, _answer); break;
            case QADealType.舌战: SheZhan(row, _answer); break;
            case QADealType.战斗: ZhanDou(row, _answer); break;
        }
    }

    public void BackAction(MissionIIPlus.QA page)
    {
        var row = Step(_answer.id);
        switch (row.f_main_dealtype)
        {
            case QADealType.单挑: DanTiaoBack(row, page); break;
            case QADealType.舌战: SheZhanBack(row, page); break;
            case QADealType.战斗: ZhanDouBack(row, page); break;
        }
    }

    public virtual void DanTiao(M_G_MissionIIQA row, MissionIIPlus.Answer answer) =>
        SideTrip.Duel(Champion(row, QuizKeys.Duellist), Opponent(row, answer, MissionAttr.武艺), isQieCuo: false, GameMissionII.BackAction);

    public virtual void SheZhan(M_G_MissionIIQA row, MissionIIPlus.Answer answer) =>
        SideTrip.Debate(Champion(row, QuizKeys.Debater), Opponent(row, answer, MissionAttr.文才), GameMissionII.BackAction);

    public virtual void ZhanDou(M_G_MissionIIQA row, MissionIIPlus.Answer answer)
    {
        var (_, words, numbers, _) = row.Main();
        var commander = Variable(words[0]) ?? Cast(words[0], MissionAttr.军事, numbers[0]);
        var battle = new QuizBattle(_mission.f_map_point!, words.ElementAtOrDefault(2));
        battle.MusterEnemy(commander, Cast(words[1], MissionAttr.军事, numbers[0]), numbers);
        battle.MusterOwn(_mission.f_duiyous);
        battle.Begin(GameMissionII.BackAction);
    }

    public virtual void DanTiaoBack(M_G_MissionIIQA row, MissionIIPlus.QA page)
    {
        BoutFatigue.AfterDuel();
        GoOn(row, DanTiaoManager.Result);
    }

    public virtual void SheZhanBack(M_G_MissionIIQA row, MissionIIPlus.QA page)
    {
        BoutFatigue.AfterDebate();
        GoOn(row, SheZhanManager.Result);
    }

    public virtual void ZhanDouBack(M_G_MissionIIQA row, MissionIIPlus.QA page)
    {
        var field = _mission.f_map_point!;
        if (!QuizBattle.Drills.Contains(_eventName))
            foreach (var army in M_S_Army.By_zhanchang(field)) army.BattleFinish();
        TempField.Clear(field);
        GoOn(row, BattleManager.Result);
    }

    void GoOn(M_G_MissionIIQA row, FightResult result) => SetProgress(row.f_main_deal_next[result == FightResult.Win ? 0 : 1]);

    M_S_WuJiang Champion(M_G_MissionIIQA row, string key) => (M_S_WuJiang)(variables[key] = variables[row.f_maindeal_param_str[0]]);

    M_S_WuJiang Opponent(M_G_MissionIIQA row, MissionIIPlus.Answer answer, MissionAttr art)
    {
        var name = row.f_maindeal_param_str[1];
        if (Variable(name) is { } chosen) return chosen;
        var opponent = Cast(name, art, Mathf.RoundToInt(answer.percent * row.f_maindeal_param_int[0]));
        opponent.f_tili = Full;
        return opponent;
    }
}
