namespace Fenggu.Game;

/// <summary>Tells the player, beside an answer, what it tests, what it costs for certain, and whether it stakes the mission.</summary>
static class QuizHints
{
    public static string? Icon(M_G_MissionIIQA answer) => answer.f_main_dealtype switch
    {
        QADealType.能力判定 => PictureFolder.Coins.PathOf(answer.f_maindeal_param_str[0]),
        QADealType.单挑 => PictureFolder.Coins.PathOf(nameof(MissionAttr.武艺)),
        QADealType.舌战 => PictureFolder.Coins.PathOf(nameof(MissionAttr.文才)),
        QADealType.战斗 => PictureFolder.Coins.PathOf(nameof(MissionAttr.军事)),
        _ => null,
    };

    public static string Words(M_G_MissionIIQA answer, M_S_MissionII mission, QA_Common chain) =>
        string.Join("　", answer.Effects().Select(Cost).Prepend(Test(answer, mission, chain)).Append(Stake(answer)).OfType<string>())
        + Strain(answer, mission);

    static string? Test(M_G_MissionIIQA answer, M_S_MissionII mission, QA_Common chain)
    {
        var (type, words, numbers, _) = answer.Main();
        string Against(MissionAttr art) => $"{type} · 对手{art}{chain.Variable(words[1])?.Rating(art) ?? numbers[0]}";
        return type switch
        {
            QADealType.能力判定 => Prospect(new CoinCheck(answer, mission.f_duiyous)),
            QADealType.单挑 => Against(MissionAttr.武艺),
            QADealType.舌战 => Against(MissionAttr.文才),
            QADealType.战斗 => $"{type} · 敌军{QuizBattle.EnemySoldiers(numbers).Sum()}",
            QADealType.性格判定 => XingGe.isNegative(words[0], ZhuJue.I) ? $"{words[0]} · 有违本性".Colored(Theme.Vermilion) : words[0],
            _ => null,
        };
    }

    static string Prospect(CoinCheck check)
    {
        var percent = Mathf.RoundToInt((float)check.SuccessOdds * 100);
        var color = percent switch { >= 75 => Theme.Jade, >= 45 => Theme.Azure, _ => Theme.Vermilion };
        return $"{check.Ability.f_showname} · {$"胜算{percent}%".Colored(color)}";
    }

    /// <summary>A gamble in an ending that the progress has earned, where defeat turns the success into a failure.</summary>
    static string? Stake(M_G_MissionIIQA answer) =>
        answer.Chain()[0].f_require_progress > 0 && answer.Next().Exists(page => page.Next().TrueForAll(IsFailure))
            ? "败则前功尽弃".Colored(Theme.Vermilion)
            : null;

    static bool IsFailure(M_G_MissionIIQA answer) => answer is { f_main_dealtype: QADealType.显示结果, f_maindeal_param_int: [0, ..] };

    /// <summary>
    /// A warning where the days and stamina that it costs make the player ill by the mission's end. Where the mission's own days will, the
    /// other answers would seem to spare him that: there it only warns of falling ill at once.
    /// </summary>
    static string Strain(M_G_MissionIIQA answer, M_S_MissionII mission)
    {
        int Sum(QADealType type) => answer.Effects().Where(effect => effect.Type == type).Sum(effect => effect.Numbers[0]);
        var days = Sum(QADealType.任务时间);
        var stamina = Sum(QADealType.主角体力);
        var isTooLong = ZhuJue.StaminaAfter(mission.f_days) < ZhuJue.IllBelow;
        if (stamina >= 0 && (isTooLong || days <= 0)) return "";
        return StaminaWords.Warning((isTooLong ? ZhuJue.f_tili : ZhuJue.StaminaAfter(mission.f_days + days)) + stamina);
    }

    static string? Cost(QuizDeal effect) => (effect switch
    {
        { Type: QADealType.任务时间, Numbers: [> 0 and var days] } => $"天数+{days}",
        { Type: QADealType.资金比例, Shares: [> 0 and var share] } => $"资金-{share * 100:0}%",
        { Type: QADealType.减少部曲, Shares: [var share] } => $"部曲-{share * 100:0}%",
        { Type: QADealType.主角体力, Numbers: [< 0 and var loss] } => $"体力{loss}",
        { Type: QADealType.部曲士气, Numbers: [< 0 and var loss] } => $"士气{loss}",
        { Type: QADealType.资源, Numbers: [< 0 and var loss] } => $"{effect.Words[0]}{loss}",
        { Numbers: [< 0 and var loss], Type: QADealType.资金 or QADealType.命数 or QADealType.体魄 } => $"{effect.Type}{loss}",
        _ => null,
    })?.Colored(Theme.Vermilion);
}
