namespace Fenggu.Game;

// Each draw brings at most one visitor, who joins `excepts` so that nobody comes twice in a year.
public sealed partial class D_FangKe
{
    /// <summary>The draws by the matter of the visit, as the hall's levels name them.</summary>
    public static readonly IReadOnlyDictionary<string, Action<List<M_S_WuJiang>>> Generators = new Dictionary<string,
        Action<List<M_S_WuJiang>>>
    {
        [Visits.Call] = RandomBaiFang, [Visits.Gift] = RandomSongLi, [Visits.Oath] = RandomJieBai,
        ["武将势力"] = RandomWuJiangShiLi, ["城市势力"] = RandomChengShiShiLi, ["武将高下"] = RandomWuJiangGaoXia,
        ["特产"] = RandomTeChan, ["太守"] = RandomTaiShou, ["特殊兵种"] = RandomTeShuBingZhong,
    };

    public static M_S_WuJiang? RamdomNormalFangKe(List<M_S_WuJiang> excepts) => Draw(Visits.Callers(excepts), excepts);

    public static void RandomBaiFang(List<M_S_WuJiang> excepts)
    {
        if (RamdomNormalFangKe(excepts) is { } visitor) Visits.Add(Visits.Call, visitor);
    }

    public static void RandomWuJiangShiLi(List<M_S_WuJiang> excepts) => AskOfAbility("武将势力", VisitorQuestion.WhoseGeneral, excepts);

    public static void RandomChengShiShiLi(List<M_S_WuJiang> excepts) => Ask("城市势力", VisitorQuestion.WhoseCity, excepts);

    public static void RandomWuJiangGaoXia(List<M_S_WuJiang> excepts) => AskOfAbility("武将高下", VisitorQuestion.WhoIsBetter, excepts);

    public static void RandomTeChan(List<M_S_WuJiang> excepts) => Ask("特产", VisitorQuestion.WhereToFind, excepts);

    public static void RandomTaiShou(List<M_S_WuJiang> excepts) => Ask("太守", VisitorQuestion.WhoGoverns, excepts);

    public static void RandomTeShuBingZhong(List<M_S_WuJiang> excepts) => Ask("特殊兵种", VisitorQuestion.WhereToRecruit, excepts);

    public static void RandomSongLi(List<M_S_WuJiang> excepts)
    {
        if (Draw(Visits.Givers(excepts), excepts) is not { } giver) return;
        var presents = M_G_BaoWu.FindEntities(item =>
            item is { f_isunique: false, f_rare: < Rare.逸品, f_itemtype: ItemType.乐器 or ItemType.美酒 or ItemType.宝物 });
        Visits.Add(Visits.Gift, giver).f_param_str = [RandomA.One(presents).f_name];
    }

    /// <summary>The hall never draws this one.</summary>
    public static void RandomJieBai(List<M_S_WuJiang> excepts) => Visits.Add(Visits.Oath, null);

    static M_S_WuJiang? Draw(List<M_S_WuJiang> candidates, List<M_S_WuJiang> excepts)
    {
        var visitor = RandomA.Pick(candidates);
        if (visitor != null) excepts.Add(visitor);
        return visitor;
    }

    static void AskOfAbility(string matter, Func<M_G_Attribute, VisitorQuestion?> make, List<M_S_WuJiang> excepts)
    {
        var ability = VisitorQuestion.DrawAbility();
        Ask(matter, () => make(ability), excepts);
    }

    static void Ask(string matter, Func<VisitorQuestion?> make, List<M_S_WuJiang> excepts) => Ask(matter, _ => make(), excepts);

    static void Ask(string matter, Func<M_S_WuJiang, VisitorQuestion?> make, List<M_S_WuJiang> excepts)
    {
        if (RamdomNormalFangKe(excepts) is not { } visitor || make(visitor) is not { } question) return;
        var visit = Visits.Add(matter, visitor);
        visit.f_question = question.Text;
        visit.f_answers = question.Choices;
        visit.f_true_answer = question.Answer;
        visit.f_zhengquedaan = question.Explanation;
    }
}
