namespace Fenggu.Game;

/// <summary>训练: drill the garrison.</summary>
public sealed class Msp_WJ1_XunLian : CityMission
{
    const int Experience = 2000;

    public override MissionResultInfo GetResult(M_S_MissionII mission)
    {
        Home.GetBuQus().AddExp(Mathf.RoundToInt(Command * Experience), autoUpgrade: true);
        return Result(mission, mission.f_mission.f_gongxian_max, 0, $"{Marked(Home.ShowName())}的士兵经验增加了。");
    }

    protected override void CreateMission(M_S_MissionII mission) => Place(mission, DrillGround, "训练士兵");
}
