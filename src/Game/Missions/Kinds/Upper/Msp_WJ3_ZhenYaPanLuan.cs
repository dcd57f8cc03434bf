namespace Fenggu.Game;

/// <summary>镇压叛乱: put down a rising.</summary>
public sealed class Msp_WJ3_ZhenYaPanLuan : FieldMission
{
    public override string _MissionName => "镇压叛乱";

    public override int TroopStep => 2000;

    protected override int Bonus => 252;

    protected override string FailureText => "任务失败，无法镇压这次叛乱。";

    protected override int Runs(M_G_MissionII template) => template.f_maxtimes;

    protected override string Describe(string place) => $"前往镇压在{place}兴兵作乱的叛军。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat)
    {
        foreach (var city in GetFuJinCities(Home))
        {
            Prosper(city, isGreat ? 5 : 3);
            if (isGreat) AddFunds(city);
        }
        return Marked(Home.ShowName()) + (isGreat ? "及附近城镇的繁荣度和资金增加了。" : "及附近城镇的繁荣度增加了。");
    }
}
