namespace Fenggu.Game;

/// <summary>Where in the mansion something waits for the player.</summary>
public static class MansionMarks
{
    static readonly Dictionary<string, string[]> Memos = new()
    {
        [Mansion.Residence] = ["府邸升级", "成就"],
        [Stable.Name] = ["马舍空位", "马驹成熟"],
        [Mansion.Council] = ["更多门客", "空闲门客", "访客", "门客任务"],
    };

    /// <summary>A child can still be taught this year, or is old enough to come of age.</summary>
    public static bool ChildWaits => JiaZu.Youths.Count > 0 || JiaZu.Minors.Exists(child => child.f_peiyang_times > 0);

    public static bool WaitsIn(string building) => building switch
    {
        Mansion.Library => Annotation.IsFinished,
        Mansion.Council => IsReminded(building) || RegionSurvey.GoodsWait,
        _ => IsReminded(building),
    };

    /// <summary>Writes a tab's caption with the number of things that wait behind it.</summary>
    public static void ShowCount(this Toggle tab, string caption, int count) =>
        tab.Caption = count < 1 ? caption : $"{caption} <b><color={(tab.IsOn ? "#FD8561" : "#D77171")}>{count}</color></b>";

    static bool IsReminded(string building) =>
        Memos.TryGetValue(building, out var kinds) && kinds.Any(GameJiYaoManager.IsPending);
}
