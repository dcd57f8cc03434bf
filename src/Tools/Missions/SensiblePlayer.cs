namespace Fenggu.Tools;

/// <summary>Weighs an answer by the progress he can expect of it, less what it costs. How dear things are to him varies.</summary>
sealed class SensiblePlayer(M_S_MissionII mission)
{
    const double Success = 60, GreatSuccess = 95, PerfectMark = 50, AgainstNature = -6, ContestEffort = -2, BattleLosses = -4;

    /// <summary>The lead at which a contest is even, and the points that make its odds e to 1, as the real fights bear out.</summary>
    static readonly (double Even, double Scale) Duel = (2, 6), Debate = (-17, 9);

    /// <summary>The attacker moves first and has the fewer, larger armies.</summary>
    const double AttackersEdge = 1.35;

    readonly double thrift = RandomA.Range(0.3f, 1.7f);

    public double Worth(M_G_MissionIIQA answer)
    {
        var (type, words, numbers, _) = answer.Main();
        var later = answer.Next().ConvertAll(PageWorth);
        double Fight(double cost) => thrift * cost + later[1] + WinningOdds(answer) * (later[0] - later[1]);
        return Effects(answer) + type switch
        {
            QADealType.显示结果 => numbers[0] switch { 2 => GreatSuccess, 1 => Success, _ => 0 } + PerfectMark * numbers[1],
            QADealType.能力判定 => new CoinCheck(answer, mission.f_duiyous).Odds().Zip(later, (odds, worth) => odds * worth).Sum(),
            QADealType.单挑 or QADealType.舌战 => Fight(ContestEffort),
            QADealType.战斗 => Fight(BattleLosses),
            QADealType.性格判定 when XingGe.isNegative(words[0], ZhuJue.I) => later.Average() + AgainstNature,
            _ => later.DefaultIfEmpty().Average(),
        };
    }

    /// <summary>An estimate: by the ratings in a duel or debate, by soldiers and command in a battle.</summary>
    public double WinningOdds(M_G_MissionIIQA answer)
    {
        var (type, words, numbers, _) = answer.Main();
        if (type == QADealType.战斗)
        {
            var own = mission.f_duiyous.Prepend(ZhuJue.I).Sum(leader => leader.GetBuQus().GetTotalBingLi() * (50.0 + leader.f_r_junshi));
            return 1 / (1 + Math.Pow(QuizBattle.EnemySoldiers(numbers).Sum() * (50.0 + numbers[0]) / (AttackersEdge * own), 4));
        }
        var art = type == QADealType.单挑 ? MissionAttr.武艺 : MissionAttr.文才;
        var champion = words[0] == QuizKeys.Player ? ZhuJue.I : mission.f_duiyous.MaxBy(person => person.Rating(art)) ?? ZhuJue.I;
        var chooser = art == MissionAttr.武艺 ? QADealType.单挑武将 : QADealType.舌战武将;
        var opponent = numbers is [var rating] ? rating : answer.Chain().First(row => row.f_pre_dealtype == chooser).f_predeal_param_int[0];
        var (even, scale) = type == QADealType.单挑 ? Duel : Debate;
        return 1 / (1 + Math.Exp((opponent + even - champion.Rating(art)) / scale));
    }

    double PageWorth(M_G_MissionIIQA page) =>
        page.f_progress + Effects(page) + (page.f_mingsheng + page.f_weiwang) / 5.0 + page.Next().Max(Worth);

    /// <summary>In points of progress.</summary>
    double Effects(M_G_MissionIIQA step) => thrift * step.Effects().Sum(Gain);

    static double Gain(QuizDeal effect)
    {
        var amount = effect.Numbers.FirstOrDefault();
        return effect.Type switch
        {
            QADealType.任务时间 => -0.6 * amount,
            QADealType.主角体力 => 0.6 * amount,
            QADealType.部曲士气 => 0.3 * amount,
            QADealType.命数 or QADealType.体魄 => amount,
            QADealType.资金 => amount / 25.0,
            QADealType.资金比例 => -effect.Shares[0] * ZhuJue.f_gold / 25.0,
            QADealType.增加部曲 => amount / 30.0,
            QADealType.减少部曲 => -80.0 * effect.Shares[0],
            QADealType.资源 => amount * M_G_CaiLiao.Require(effect.Words[0]).f_cost / 25.0,
            QADealType.宝物 => 6,
            _ => 0,
        };
    }
}
