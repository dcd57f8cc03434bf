namespace Fenggu.Game;

/// <summary>接应降将: bring a defecting general in; his men join the garrisons around.</summary>
public sealed class Msp_WJ3_JieYingXiangJiang : FieldMission
{
    public override string _MissionName => "接应降将";

    public override int TroopStep => 2500;

    protected override int Bonus => 402;

    protected override string FailureText => "任务失败，降将已被敌军所害。";

    protected override string Describe(string place) => $"前往{place}接应投降的敌军将领。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat)
    {
        var soldiers = Mathf.RoundToInt(Home.f_renkou / (isGreat ? 700f : 1000f));
        foreach (var city in GetFuJinCities(Home)) new Garrison(city).ShareOut(soldiers);
        return Marked(Home.ShowName()) + "及附近城镇的兵力增加了。";
    }
}
