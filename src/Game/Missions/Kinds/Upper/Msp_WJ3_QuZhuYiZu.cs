namespace Fenggu.Game;

/// <summary>驱逐异族: drive raiders back over the border.</summary>
public sealed class Msp_WJ3_QuZhuYiZu : FieldMission
{
    public override string _MissionName => "驱逐异族";

    public override int TroopStep => 1500;

    protected override int Bonus => 158;

    protected override string FailureText => "任务失败，无法驱逐这支异族军队。";

    protected override int Runs(M_G_MissionII template) => template.f_maxtimes;

    protected override string Describe(string place) => $"前往驱逐在{place}一带侵扰百姓的异族部队。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat)
    {
        foreach (var city in GetFuJinCities(Home))
        {
            Prosper(city, isGreat ? 5 : 3);
            if (isGreat) AddGrain(city);
        }
        return Marked(Home.ShowName()) + (isGreat ? "及附近城镇的繁荣度和粮食增加了。" : "及附近城镇的繁荣度增加了。");
    }
}
