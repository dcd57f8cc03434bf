namespace Fenggu.Game;

/// <summary>One action of a quiz step, with its parameters.</summary>
public readonly record struct QuizDeal(QADealType Type, List<string> Words, List<int> Numbers, List<float> Shares);

/// <summary>Finds the way through the rows of a quiz: chains of questions and answers that lead to each other.</summary>
public static class QuizScript
{
    /// <summary>The first questions of the chains of which each stage plays one.</summary>
    public static List<M_G_MissionIIQA> Stages(M_G_MissionII template) => Openings(template).FindAll(row => !row.IsEnding());

    /// <summary>The first questions of the final chains, the one that needs least progress first.</summary>
    public static List<M_G_MissionIIQA> Endings(M_G_MissionII template) =>
        [.. Openings(template).Where(IsEnding).OrderBy(row => row.f_require_progress)];

    /// <summary>The progress from which on each result can be had, the lowest first.</summary>
    public static List<int> Marks(M_G_MissionII template) =>
        [.. Endings(template).Select(ending => ending.f_require_progress).Distinct()];

    public static bool IsEnding(this M_G_MissionIIQA opening) => opening.f_event_type == QAEventType.结束;

    public static List<M_G_MissionIIQA> Chain(this M_G_MissionIIQA step) =>
        M_G_MissionIIQA.By_mission(step.f_mission).FindAll(row => row.f_eventname == step.f_eventname);

    /// <summary>The answers of a question, or the questions an answer may lead to, as the step lists them.</summary>
    public static List<M_G_MissionIIQA> Next(this M_G_MissionIIQA step)
    {
        var chain = step.Chain();
        return [.. step.f_main_deal_next.Select(index => chain.Find(row => row.f_event_index == index)).OfType<M_G_MissionIIQA>()];
    }

    /// <summary>A question has no main action, and keeps in its place whom it shows: a variable or a person's row name.</summary>
    public static string? Face(this M_G_MissionIIQA question) => question.f_maindeal_param_str.FirstOrDefault();

    public static QuizDeal Pre(this M_G_MissionIIQA step) =>
        new(step.f_pre_dealtype, step.f_predeal_param_str, step.f_predeal_param_int, step.f_predeal_param_float);

    public static QuizDeal Main(this M_G_MissionIIQA step) =>
        new(step.f_main_dealtype, step.f_maindeal_param_str, step.f_maindeal_param_int, step.f_miandeal_param_float);

    public static QuizDeal[] Effects(this M_G_MissionIIQA step) =>
    [
        new(step.f_other1_dealtype, step.f_other1_param_str, step.f_other1_param_int, step.f_other1_param_float),
        new(step.f_other2_dealtype, step.f_other2_param_str, step.f_other2_param_int, step.f_other2_param_float),
        new(step.f_other3_dealtype, step.f_other3_param_str, step.f_other3_param_int, step.f_other3_param_float),
    ];

    static List<M_G_MissionIIQA> Openings(M_G_MissionII template) =>
        M_G_MissionIIQA.By_mission(template.f_name).FindAll(row => row is { f_event_index: 0, f_type: QAType.问题 });
}
