namespace Fenggu.Game;

/// <summary>军事演练: hold manoeuvres with the garrisons around.</summary>
public sealed class Msp_WJ3_JunShiYanLian : FieldMission
{
    public override string _MissionName => "军事演练";

    public override int TroopStep => 1000;

    protected override int Bonus => 98;

    protected override string FailureText => "任务失败，士兵的战斗力没能在这次演练中获得提升。";

    protected override string Describe(string place) => $"前往{place}进行军事演练。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat)
    {
        foreach (var city in GetFuJinCities(Home)) Train(city, isGreat);
        return Marked(Home.ShowName()) + "及附近城镇的士兵经验增加了。";
    }
}
