namespace Fenggu.Game;

/// <summary>烧粮: burn the enemy's granary.</summary>
public sealed class Msp_WJ2_ShaoLiang : WarMission
{
    public override string _MissionName => "烧粮";

    protected override int Bonus => 60;

    protected override string FailureText => "任务失败，没能烧毁敌军粮草。";

    public override MissionDifficult GetMissionDifficult(M_S_MissionII mission) => ByAbility(Abilities.f_ml_huoji);

    protected override string Describe(string place) => $"前往烧毁位于{place}的敌军粮仓。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat) =>
        Strike(isGreat ? "敌方的兵力和士气下降了。" : "敌方的士气下降了。", siege =>
        {
            if (isGreat) siege.CutSoldiers(500);
            siege.CutMorale(isGreat ? 15 : 10);
        });
}
