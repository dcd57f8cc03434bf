namespace Fenggu.Game;

/// <summary>A stratagem that has come off, with what decides how much it brings.</summary>
/// <param name="Skill">The share that the officers' skills add.</param>
public readonly record struct Success(M_S_XianCe Proposal, bool IsGreat, float Skill)
{
    public const float Share = 0.1f, GreatShare = 0.15f;

    /// <summary>A tenth of a yearly figure, and half as much again for a great success.</summary>
    public int ShareOf(float yearly) => Around(yearly * (IsGreat ? GreatShare : Share));

    public int Around(float usual, float great) => Around(IsGreat ? great : usual);

    int Around(float amount) => Mathf.RoundToInt(RandomA.Range(0.9f, 1.1f) * ((1 + Skill) * amount));
}

/// <summary>A stratagem that changes the world when it succeeds, and otherwise only says that it failed.</summary>
/// <param name="failure">Its words for a failure; {0} and {1} stand for its <see cref="Subjects"/>.</param>
public abstract class Stratagem(string failure) : XianCeCommon
{
    protected static M_S_City Home => Domain.Home;

    public sealed override void OtherResult(
        M_S_XianCe xianCe, List<M_S_WuJiang> wuJiangs, XianCeJudge judge, float skillPercent, MissionResultInfo result)
    {
        object[] subjects = [.. Subjects(xianCe).Select(Marked)];
        var succeeds = judge.judgeResult != JudgeResult.失败 && HasTarget(xianCe);
        result.Desc = string.Format(succeeds ? Apply(new(xianCe, judge.judgeResult == JudgeResult.大成功, skillPercent)) : failure, subjects);
    }

    protected static string Marked(string name) => name.Colored(Ink.Subject);

    protected static string About(float yearly) => $"约 +{Mathf.RoundToInt(yearly * Success.Share)}";

    /// <summary>What a ruse takes from walls: nothing more from those that are almost down.</summary>
    protected static string Breach(int walls, int loss) => walls - Conquest.Undermined(walls, loss) is > 0 and var lost
        ? $"约 -{lost}（现为 {walls}）"
        : $"仅余 {walls}，再难削减";

    /// <summary>The name of one of the proposal's targets.</summary>
    protected static string Aim(M_S_XianCe proposal, int index = 0) => proposal.f_param_str.ElementAtOrDefault(index) ?? "";

    /// <summary>Whom or what its report speaks of.</summary>
    protected virtual string[] Subjects(M_S_XianCe proposal) => [Home.ShowName()];

    /// <summary>Brings the effect about, and returns the report of it with the same placeholders as the failure's.</summary>
    protected abstract string Apply(Success success);
}
