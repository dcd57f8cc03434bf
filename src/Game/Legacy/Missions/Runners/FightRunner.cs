namespace Fenggu.Game;

/// <summary>A mission that is decided in a side scene, and settled when that has returned.</summary>
public abstract class FightRunner<T> : MissionRunner<T> where T : class, new()
{
    const float StakeThatTires = 0.2f;

    protected override string OpeningKey => MissionTalk.StartKey;

    public virtual void Finish(FightOutcome outcome)
    {
        Option.DayPass(Template.f_lastday, DaySeconds);
        var effort = Template.f_lastday + Mathf.RoundToInt(outcome.Stake * StakeThatTires);
        GameResult.ShowMissionResult(Settle(effort, outcome.Result));
    }

    protected void TalkAfterwards(FightOutcome outcome) => TalkAfterwards(outcome.IsWon, () => Finish(outcome));

    /// <summary>A step that waits for a fight, and hears how it ended.</summary>
    protected Action<FightOutcome> Later(Action<FightOutcome> step)
    {
        FightOutcome? ended = null;
        var resume = Later(() => step(ended!));
        return outcome =>
        {
            ended = outcome;
            resume();
        };
    }
}

/// <summary>单挑任务: a mission decided by a duel.</summary>
public sealed class DanTiaoMission : FightRunner<DanTiaoMission>
{
    public void StartDanTiao()
    {
        _Plus.PrepareBattle(_Mission);
        SideTrip.Duel(DanTiaoManager.PlayerWuJiang, DanTiaoManager.EnemyWuJiang, DanTiaoManager.isQieCuo, Later(DanTiaoBack));
    }

    public void DanTiaoBack(FightOutcome outcome) => TalkAfterwards(outcome);

    protected override void Begin() => StartDanTiao();
}

/// <summary>舌战任务: a mission decided by a debate.</summary>
public sealed class SheZhanMission : FightRunner<SheZhanMission>
{
    public void StartSheZhan()
    {
        _Plus.PrepareBattle(_Mission);
        SideTrip.Debate(SheZhanManager.PlayerWuJiang, SheZhanManager.EnemyWuJiang, Later(DanTiaoBack));
    }

    public void DanTiaoBack(FightOutcome outcome) => TalkAfterwards(outcome);

    protected override void Begin() => StartSheZhan();
}
