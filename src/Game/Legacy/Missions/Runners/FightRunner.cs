namespace Fenggu.Game;

/// <summary>A mission that is decided in a side scene, and settled when that has returned.</summary>
public abstract class FightRunner<T> : MissionRunner<T> where T : class, new()
{
    const float StakeThatTires = 0.2f;

    protected override string OpeningKey => MissionTalk.StartKey;

    /// <summary>The stamina that was staked in the scene.</summary>
    protected virtual int Stake => 0;

    public virtual void Finish()
    {
        Option.DayPass(Template.f_lastday, DaySeconds);
        GameResult.ShowMissionResult(Settle(effort: Template.f_lastday + Mathf.RoundToInt(Stake * StakeThatTires)));
    }
}

/// <summary>单挑任务: a mission decided by a duel.</summary>
public sealed class DanTiaoMission : FightRunner<DanTiaoMission>
{
    protected override int Stake => DanTiaoManager.UseTili;

    public void StartDanTiao()
    {
        _Plus.PrepareBattle(_Mission);
        SideTrip.Duel(DanTiaoManager.PlayerWuJiang, DanTiaoManager.EnemyWuJiang, DanTiaoManager.isQieCuo, Later(DanTiaoBack));
    }

    public void DanTiaoBack() => TalkAfterwards(DanTiaoManager.Result == FightResult.Win, Finish);

    protected override void Begin() => StartDanTiao();
}

/// <summary>舌战任务: a mission decided by a debate.</summary>
public sealed class SheZhanMission : FightRunner<SheZhanMission>
{
    protected override int Stake => SheZhanManager.UseTili;

    public void StartSheZhan()
    {
        _Plus.PrepareBattle(_Mission);
        SideTrip.Debate(SheZhanManager.PlayerWuJiang, SheZhanManager.EnemyWuJiang, Later(DanTiaoBack));
    }

    public void DanTiaoBack() => TalkAfterwards(SheZhanManager.Result == FightResult.Win, Finish);

    protected override void Begin() => StartSheZhan();
}
