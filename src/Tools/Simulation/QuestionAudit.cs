namespace Fenggu.Tools;

/// <summary>Reads the visitors' questions as a player would, by the names in them, and tries every choice against the world.</summary>
sealed class QuestionAudit
{
    const int DrawsAYear = 25;

    static readonly (Func<VisitorQuestion?> Make, Func<VisitorQuestion, string, bool> IsRight)[] Kinds =
    [
        (() => VisitorQuestion.WhoseGeneral(VisitorQuestion.DrawAbility()), (question, ruler) =>
            Living(Subject(question)).Any(general => general.GetShiLi()?.GetJunZhu()?.FullName() == ruler)),
        (VisitorQuestion.WhoseCity, (question, holder) => City(question).GetShiLi()?.ShowName() == holder),
        (() => VisitorQuestion.WhoIsBetter(VisitorQuestion.DrawAbility()), IsBetter),
        (VisitorQuestion.WhereToFind, (question, city) =>
            M_G_City.All.Any(place => place.f_showname == city && place.f_techan?.f_showname == Subject(question))),
        (() => VisitorQuestion.WhoGoverns(ZhuJue.I), (question, governor) => City(question).GetTaiShou()?.FullName() == governor),
        (VisitorQuestion.WhereToRecruit, (question, city) =>
            M_G_BingZhong.All.Any(troop => $"“{troop.f_showname}”" == Subject(question) && troop.f_city?.f_showname == city)),
    ];

    public int Asked { get; private set; }

    public List<string> Faults { get; } = [];

    public static QuestionAudit Of(string scenario, int seed, int years)
    {
        var audit = new QuestionAudit();
        using var world = new WorldRun(scenario, seed);
        for (var year = 0; year < years; year++)
        {
            if (year > 0) WorldRun.PassYear();
            audit.AskAll();
        }
        return audit;
    }

    public void AskAll()
    {
        foreach (var (make, isRight) in Kinds)
            for (var draw = 0; draw < DrawsAYear && make() is { } question; draw++, Asked++)
                if (question.Choices.FindAll(choice => isRight(question, choice)) is not [var right] || right != question.Answer)
                    Faults.Add($"{Option.I.f_nian} {question.Text} {question.Choices.Join("/")}: {question.Answer}");
    }

    static string Subject(VisitorQuestion question) => question.Text.Split(["[em1]", "[/em1]"], StringSplitOptions.None)[1];

    static M_S_City City(VisitorQuestion question) => M_S_City.FindEntity(city => city.f_city.f_showname == Subject(question))!;

    static IEnumerable<M_S_WuJiang> Living(string name) =>
        M_S_WuJiang.All.Where(person => person.f_npctype == NPCType.武将 && person.isDengChang() && person.FullName() == name);

    static bool IsBetter(VisitorQuestion question, string name)
    {
        var ability = M_G_Attribute.FindEntity(row => row.f_ismain && question.Text.Contains($"谁的{row.f_type}"))!;
        var rivals = question.Choices.Where(other => other != name).SelectMany(Living);
        return Living(name).Any(one => rivals.Any(rival => one.Ability(ability) >= rival.Ability(ability)));
    }
}
