namespace Fenggu.Game;

/// <summary>奇袭敌营: raid the enemy's camp.</summary>
public sealed class Msp_WJ2_QiXiDiYing : WarMission
{
    public override string _MissionName => "奇袭敌营";

    public override int TroopStep => 750;

    protected override int Bonus => 38;

    protected override string FailureText => "奇袭失败，敌方营地守备森严。";

    protected override string Describe(string place) => $"前往袭击位于{place}的敌军营地。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat) =>
        Strike(isGreat ? "敌方的兵力大幅减少了。" : "敌方的兵力减少了。", siege => siege.CutSoldiers(isGreat ? 1000 : 500));
}
