namespace Fenggu.Tools;

/// <summary>What the event rows say about the course of history as a whole.</summary>
static class Chronicle
{
    /// <summary>The variants of each episode, in the order of time.</summary>
    public static List<IGrouping<string, M_S_GameEvent>> Episodes =>
        [.. M_S_GameEvent.All.Where(row => row.f_gameeventtype == GameEventType.历史事件).OrderBy(row => row.f_year)
            .GroupBy(row => row.f_event_id)];

    public static string OpeningOf(M_JB_JuBen scenario) => scenario.f_name + "开场";

    public static bool IsOpening(this M_S_GameEvent row) => M_JB_JuBen.All.Any(scenario => OpeningOf(scenario) == row.f_name);

    public static List<M_S_GameEventTiaoJian> Conditions(this M_S_GameEvent row) => M_S_GameEventTiaoJian.By_eventname(row.f_name);

    /// <summary>Whether the event can happen in a life of this scenario.</summary>
    public static bool BelongsTo(this M_S_GameEvent row, M_JB_JuBen scenario) => row.IsOpening() ? row.f_name == OpeningOf(scenario)
        : !row.Conditions().Exists(test => test is { f_fuhao: "!=", f_jieguo_str: "已达成" } && test.f_param == OpeningOf(scenario));

    public static int LastYear(this M_S_GameEvent row) =>
        row.Conditions().Find(test => test is { f_tiaojian_type: GameEventTiaoJianType.时间, f_fuhao: "<=" })?.f_jieguo_int ?? row.f_year;

    /// <summary>A condition as an author writes it.</summary>
    public static string Written(this M_S_GameEventTiaoJian test) => string.Join(' ', new[]
    {
        $"{test.f_tiaojian_type}", test.f_param, test.f_fuhao, test.f_jieguo_str == "" ? $"{test.f_jieguo_int}" : test.f_jieguo_str,
    }.Where(word => word != ""));
}
