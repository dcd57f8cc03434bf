namespace Fenggu.Tools;

/// <summary>The actions of one quiz step name what exists, and lead to as many pages as they have outcomes.</summary>
sealed class CheckQuizDeals(ContentBuild build, M_G_MissionIIQA step)
{
    Place Place => build.PlaceOf(step);

    int Outcomes => step.f_main_deal_next.Count;

    public void Run()
    {
        foreach (var deal in (QuizDeal[])[step.Pre(), .. step.Effects()]) CheckSideDeal(deal);
        if (step.f_type == QAType.选项) CheckMainDeal(step.Main());
    }

    void CheckSideDeal(QuizDeal deal)
    {
        var (type, words, numbers, shares) = deal;
        switch (type)
        {
            case QADealType.随机宝物: Expect(QA_Common.Finds(words[0], words[1]).Count > 0, $"no common item is a {words[0]} {words[1]}"); break;
            case QADealType.随机兵种: Expect(QA_Common.TroopsOf(numbers[0]).Count > 0, "no troops are of this level"); break;
            case QADealType.资源: build.Find<M_G_CaiLiao>(Place, "material", words[0]); break;
            case QADealType.减少部曲: Expect(shares[0] is > 0 and < 1, "the share lies between 0 and 1"); break;
            case QADealType.资金比例: Expect(shares[0] is > -1 and < 1, "the share lies between -1 and 1"); break;
            case QADealType.任务时间: Expect(Template.f_level != MissionLevel.下级, "the days of this mission have passed already"); break;
        }
    }

    void CheckMainDeal(QuizDeal deal)
    {
        var (type, words, numbers, _) = deal;
        switch (type)
        {
            case QADealType.单挑 or QADealType.舌战 or QADealType.战斗:
                Expect(Outcomes == 2, "a fight needs two pages: won, lost");
                if (type == QADealType.战斗) CheckBattle(words, numbers);
                break;
            case QADealType.性格判定 or QADealType.跳转:
                Expect(Outcomes > 0, "leads to no page");
                if (words is [var trait]) OneOf("trait", trait, XingGe.xinggeDics.Keys);
                break;
            case QADealType.能力判定:
                build.Find<M_G_Attribute>(Place, "ability", words[0]);
                OneOf("mode", words[1], [CoinCheck.Alone, CoinCheck.Best, CoinCheck.Average]);
                Expect(Outcomes == numbers.Count, $"needs {numbers.Count} pages, the best outcome first");
                Expect(numbers[0] > 0 && numbers[1] > 0 && numbers[^1] <= CoinCheck.MostCoins && (numbers.Count == 2 || numbers[2] > numbers[1]),
                    "needs a difficulty above 0 and rising counts of 1 to 6 coins");
                break;
            default:
                Expect(Outcomes == 0, "no page can follow this answer");
                Expect(numbers is [] or [0, 0] or [1 or 2, 0 or 1], "the result is 0, 1 or 2, the perfect mark 0 or, for a success, 1");
                break;
        }
    }

    M_G_MissionII Template => M_G_MissionII.Require(step.f_mission);

    void CheckBattle(List<string> words, List<int> numbers)
    {
        Expect(Template is { f_has_battle: true, f_level: not MissionLevel.下级 }, "this mission is taken without troops, and has no battles");
        Expect(numbers[1] is >= 1 and <= Skirmish.Places && numbers[2] > 0, "a battle has 1 to 5 armies, with soldiers");
        if (words is [_, _, var ground]) OneOf("ground", ground, Enum.GetNames<BattleGroundType>().Where(name => name.StartsWith('野')));
    }

    void OneOf(string what, string word, IEnumerable<string> known)
    {
        if (!known.Contains(word)) build.Unknown(Place, what, word, known);
    }

    void Expect(bool holds, string otherwise)
    {
        if (!holds) build.Error(Place, otherwise);
    }
}
