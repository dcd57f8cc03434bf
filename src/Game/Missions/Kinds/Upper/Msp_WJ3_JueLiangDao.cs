namespace Fenggu.Game;

/// <summary>绝粮道: cut the enemy's supply road.</summary>
public sealed class Msp_WJ3_JueLiangDao : WarMission
{
    public override string _MissionName => "绝粮道";

    protected override int Bonus => 98;

    protected override string FailureText => "任务失败，没能破坏敌军粮道。";

    public override MissionDifficult GetMissionDifficult(M_S_MissionII mission) => ByAbility(Abilities.f_ml_pohuai);

    protected override string Describe(string place) => $"前往{place}破坏敌军的运粮道路。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat) =>
        Strike(isGreat ? "敌方的士气大幅下降了。" : "敌方的士气下降了。", siege => siege.CutMorale(isGreat ? 40 : 20));
}
