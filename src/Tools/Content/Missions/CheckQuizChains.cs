namespace Fenggu.Tools;

/// <summary>Walks every path of every chain: it ends, always offers an answer, fits the window and uses only what is set.</summary>
sealed class CheckQuizChains : IContentCheck
{
    /// <summary>Pages and answers on one path.</summary>
    public const int MostSteps = 10;

    const int MostAnswers = 4, LongestPage = 130, LongestAnswer = 22;

    /// <summary>Stands among the variables once the mission has noted which general is fought.</summary>
    const string GeneralNoted = "单挑武将";

    ContentBuild build = null!;

    public void Check(ContentBuild build)
    {
        this.build = build;
        foreach (var first in M_G_MissionIIQA.FindEntities(row => row.f_event_index == 0))
        {
            if (!first.IsEnding() && first.Next().Count < 2) Error(first, "a chain opens with a choice: two answers or more");
            WalkPage(first, first, [QuizKeys.Player], depth: 0);
        }
        foreach (var row in M_G_MissionIIQA.All) new CheckQuizDeals(build, row).Run();
    }

    static bool IsOnCondition(M_G_MissionIIQA answer) => answer.f_pre_dealtype is >= QADealType.单挑队友 and <= QADealType.出战角色;

    /// <summary>The variables that a step's preparation sets, or that are sure to be set when it is offered.</summary>
    static string[] SetBy(M_G_MissionIIQA step) => step.f_pre_dealtype switch
    {
        QADealType.随机宝物 => [QuizKeys.Item],
        QADealType.随机兵种 => [QuizKeys.Troops],
        QADealType.单挑武将 => [QuizKeys.Opponent, GeneralNoted],
        QADealType.舌战武将 or QADealType.战斗武将 => [QuizKeys.Opponent],
        QADealType.单挑队友 or QADealType.舌战队友 => [QuizKeys.Companion(1)],
        QADealType.出战角色 => [step.f_predeal_param_str[0]],
        _ => [],
    };

    void Error(M_G_MissionIIQA step, string text) => build.Error(build.PlaceOf(step), text);

    void WalkPage(M_G_MissionIIQA first, M_G_MissionIIQA page, HashSet<string> known, int depth)
    {
        if (depth >= MostSteps)
        {
            Error(page, $"a path goes round in a circle, or through more than {MostSteps / 2} pages");
            return;
        }
        known = [.. known, .. SetBy(page)];
        if (IsOnCondition(page)) Error(page, $"{page.f_pre_dealtype} belongs to an answer");
        if (first.IsEnding() && page.f_progress > 0) Error(page, "an ending adds no progress");
        if (page.Face() is { } face) NeedPerson(page, face, known);
        CheckText(page, known, LongestPage);
        CheckOffer(page, page.Next());
        foreach (var answer in page.Next()) WalkAnswer(first, answer, [.. known, .. SetBy(answer)], depth + 1);
    }

    void CheckOffer(M_G_MissionIIQA page, List<M_G_MissionIIQA> answers)
    {
        var conditions = answers.ConvertAll(answer => answer.f_pre_dealtype);
        var pairs = new[] { QADealType.单挑队友, QADealType.舌战队友 }.Count(kind => conditions.Contains(kind) && conditions.Contains(kind + 1));
        if (pairs == 0 && answers.TrueForAll(IsOnCondition)) Error(page, "may offer no answer at all");
        if (answers.Count - pairs > MostAnswers) Error(page, $"may offer more than {MostAnswers} answers");
        var setters = answers.Prepend(page).Where(step => step.f_pre_dealtype != QADealType.出战角色);
        foreach (var twice in setters.SelectMany(SetBy).CountBy(key => key).Where(count => count.Value > 1))
            Error(page, $"the page and its answers set 「{twice.Key}」 more than once");
        if (page.f_main_dealtype != QADealType.无) Error(page, "a page with answers leaves 显示结果 to them");
    }

    void WalkAnswer(M_G_MissionIIQA first, M_G_MissionIIQA answer, HashSet<string> known, int depth)
    {
        CheckText(answer, known, LongestAnswer);
        var (type, words, numbers, _) = answer.Main();
        switch (type)
        {
            case QADealType.结束 when first.IsEnding(): Error(answer, "every path of an ending needs 显示结果"); break;
            case QADealType.显示结果 when !first.IsEnding(): Error(answer, "显示结果 belongs to an ending"); break;
            case QADealType.显示结果 when numbers[0] > 0 && answer.f_mission == "袭击敌将" && !known.Contains(GeneralNoted):
                Error(answer, $"this success needs {GeneralNoted} before it, to know who is wounded");
                break;
            case QADealType.单挑 or QADealType.舌战:
                NeedVariable(answer, words[0], known);
                NeedPerson(answer, words[1], known);
                if (!known.Contains(words[1]) && numbers is []) Error(answer, "an opponent taken by name needs a rating");
                known.Add(type == QADealType.单挑 ? QuizKeys.Duellist : QuizKeys.Debater);
                break;
            case QADealType.战斗:
                NeedPerson(answer, words[0], known);
                NeedPerson(answer, words[1], []);
                break;
        }
        foreach (var next in answer.Next()) WalkPage(first, next, known, depth + 1);
    }

    void CheckText(M_G_MissionIIQA step, HashSet<string> known, int longest)
    {
        foreach (var shown in LineMarks.Variables(step.f_dialogue)) NeedVariable(step, shown, known);
        foreach (var effect in step.Effects().Where(effect => effect.Type is QADealType.宝物 or QADealType.增加部曲))
            NeedVariable(step, effect.Type == QADealType.宝物 ? QuizKeys.Item : QuizKeys.Troops, known);
        var length = Marks.Strip(LineMarks.FillVariables(step.f_dialogue, "某某某")).Length;
        if (length < 1 || length > longest) Error(step, $"has {length} characters; 1 to {longest} fit");
    }

    void NeedVariable(M_G_MissionIIQA step, string key, HashSet<string> known)
    {
        if (!known.Contains(key)) Error(step, $"the variable 「{key}」 is not set on every path that leads here");
    }

    /// <summary>A fight overwrites the rating of a person taken by name, so only those will do who play no part in history.</summary>
    void NeedPerson(M_G_MissionIIQA step, string keyOrName, HashSet<string> known)
    {
        if (keyOrName.All(char.IsAscii))
        {
            NeedVariable(step, keyOrName, known);
            return;
        }
        var cast = build.Sheet("people/service.csv").Select(line => line["name"]).ToList();
        if (!cast.Contains(keyOrName)) build.Unknown(build.PlaceOf(step), "person", keyOrName, cast);
    }
}
