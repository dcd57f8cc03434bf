namespace Fenggu.Game;

/// <summary>生产兵装: see that a workshop arms the garrison.</summary>
public sealed class Msp_WJ2_ShengChanBingZhuang : FieldMission
{
    public override string _MissionName => "生产兵装";

    protected override int Bonus => 60;

    protected override string FailureText => "任务失败，生产的兵装数目没有达到了要求的数量。";

    public override MissionDifficult GetMissionDifficult(M_S_MissionII mission) => ByAbility(Abilities.f_nz_shengchan);

    protected override string Describe(string place) => $"前往位于{place}的工坊生产兵装。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat)
    {
        Train(Home, isGreat);
        return Marked(Home.ShowName()) + "的经验增加了。";
    }
}
