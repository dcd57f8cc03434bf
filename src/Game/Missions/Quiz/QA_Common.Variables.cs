namespace Fenggu.Game;

// The variables of a chain: the actions that set them before a step is shown, and the texts that name them.
public partial class QA_Common
{
    /// <summary>A companion steps in for the player unless he is at least this much weaker.</summary>
    const int Outclassed = 10;

    protected readonly OrderedDictionary<string, object> variables = [];

    /// <returns>For an answer, whether it is offered.</returns>
    public bool PreDeal(M_G_MissionIIQA row)
    {
        var (type, words, numbers, _) = row.Pre();
        switch (type)
        {
            case QADealType.随机宝物: variables[QuizKeys.Item] = RandomA.One(Finds(words[0], words[1])); break;
            case QADealType.随机兵种: variables[QuizKeys.Troops] = RandomA.One(TroopsOf(numbers[0])); break;
            case QADealType.单挑队友: return NameCompanions(FitCompanions(MissionAttr.武艺));
            case QADealType.单挑自己: return FitCompanions(MissionAttr.武艺).Count == 0;
            case QADealType.舌战队友: return NameCompanions(FitCompanions(MissionAttr.文才));
            case QADealType.舌战自己: return FitCompanions(MissionAttr.文才).Count == 0;
            case QADealType.出战角色: return variables.ContainsKey(words[0]);
            case QADealType.单挑武将: _mission.f_param_str = [ChooseOpponent(MissionAttr.武艺, numbers).f_name]; break;
            case QADealType.舌战武将: ChooseOpponent(MissionAttr.文才, numbers); break;
            case QADealType.战斗武将: ChooseOpponent(MissionAttr.军事, numbers[..1]); break;
        }
        return true;
    }

    public string GetText(string text) => Blanks.Fill(text, variables);

    /// <summary>The person whom a variable holds.</summary>
    public M_S_WuJiang? Variable(string key) => variables.GetValueOrDefault(key) as M_S_WuJiang;

    /// <summary>The items of a grade and kind that can be found on a mission.</summary>
    public static List<M_G_BaoWu> Finds(string rare, string kind) =>
        M_G_BaoWu.FindEntities(item => !item.f_isunique && $"{item.f_rare}" == rare && $"{item.f_itemtype}" == kind);

    public static List<M_G_BingZhong> TroopsOf(int level) => M_G_BingZhong.FindEntities(type => type.f_lv == level);

    /// <summary>Names every companion, the best in an art first, and his stamina.</summary>
    protected void NameAllCompanions(MissionAttr art)
    {
        foreach (var (index, companion) in _mission.f_duiyous.OrderByDescending(person => person.Rating(art)).Index())
        {
            variables[QuizKeys.Companion(index + 1)] = companion;
            variables[QuizKeys.Companion(index + 1) + "tili"] = companion.f_tili;
        }
    }

    /// <summary>One who exists only to be fought gets the rating that the script asks for, and is over the wounds of his last fight.</summary>
    static M_S_WuJiang Cast(string name, MissionAttr art, int rating)
    {
        var person = M_S_WuJiang.Require(name);
        person.Set(art.RatingColumn(), rating);
        person.f_isshengbing = false;
        return person;
    }

    M_S_WuJiang? Person(string keyOrName) => Variable(keyOrName) ?? M_S_WuJiang.GetEntity(keyOrName);

    List<M_S_WuJiang> FitCompanions(MissionAttr art) =>
    [
        .. _mission.f_duiyous.Where(person => person.Rating(art) > ZhuJue.I.Rating(art) - Outclassed)
            .OrderByDescending(person => person.Rating(art)),
    ];

    bool NameCompanions(List<M_S_WuJiang> companions)
    {
        foreach (var (index, companion) in companions.Index()) variables[QuizKeys.Companion(index + 1)] = companion;
        return companions.Count > 0;
    }

    /// <summary>The enemy general whose rating is nearest to the wanted one. Rulers and governors fight no duels.</summary>
    /// <param name="numbers">The rating, and perhaps the stamina he is to have.</param>
    M_S_WuJiang ChooseOpponent(MissionAttr art, List<int> numbers)
    {
        var opponent = PendingSiege.OfPlayer()?.Enemies.Where(general => art != MissionAttr.武艺 || general.f_shenfen.isNormal())
            .MinBy(general => Math.Abs(general.Rating(art) - numbers[0])) ?? Cast(M_S_WuJiang.StandIn, art, numbers[0]);
        if (numbers is [_, var stamina, ..]) opponent.f_tili = stamina;
        variables[QuizKeys.Opponent] = opponent;
        return opponent;
    }
}
