namespace Fenggu.Game;

/// <summary>战斗任务: a mission decided by a battle on its own map point. The armies stay there until it is done.</summary>
public sealed class ZhanDouMission : FightRunner<ZhanDouMission>
{
    M_S_MapPoint Field => _Mission.f_map_point!;

    public void StartBattle() => SideTrip.Battle(Field, BattleManager._MaxRound, BattleManager.ShengLiTiaoJian, Later(BattleBack));

    public void BattleBack(FightOutcome outcome) => TalkAfterwards(outcome);

    public override void Finish(FightOutcome outcome)
    {
        var army = Field.Armies(ArmyType.自军)[0];
        ZhuJue.I.f_shiqi = army.f_shiqi;
        ZhuJue.I.f_bingli = Math.Max(0, ZhuJue.I.f_bingli - army.f_dead);
        base.Finish(outcome);
    }

    protected override bool IsReady()
    {
        var obstacle = _Mission.f_map_point == null ? "此事另有人承办。" : ZhuJue.I.f_bingli < 1 ? "麾下无兵，无法出战。" : null;
        if (obstacle != null) GameResult.Say(obstacle, ResultType.BAD);
        return obstacle == null;
    }

    protected override void Begin()
    {
        _Plus.PrepareBattle(_Mission);
        var window = GameWindow.ShowZhanDouMissionWindow();
        window.init(Field);
        window._Action = Later(StartBattle);
    }
}
