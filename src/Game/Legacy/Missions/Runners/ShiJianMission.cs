namespace Fenggu.Game;

/// <summary>时间任务: a mission that only takes its days.</summary>
public sealed class ShiJianMission : MissionRunner<ShiJianMission>
{
    protected override string OpeningKey => MissionTalk.FinishKey;

    public override MissionInfo Info()
    {
        var info = base.Info();
        info.skills = [.. Template.f_jinengs.Select(M_G_Skill.GetEntity).OfType<M_G_Skill>()];
        return info;
    }

    /// <summary>All is booked at once; the bar only shows it.</summary>
    public void StartMission()
    {
        Option.DayPassAndTiLi(Template.f_lastday, DaySeconds);
        var result = Settle();
        GameResult.ShowProgress("执行任务中...", () => Finish(result));
    }

    protected override void Begin() => StartMission();

    static void Finish(MissionResultInfo result) => GameResult.ShowMissionResult(result);
}
