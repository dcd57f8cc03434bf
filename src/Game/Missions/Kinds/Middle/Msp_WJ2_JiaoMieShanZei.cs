namespace Fenggu.Game;

/// <summary>剿灭山贼: wipe out the bandits in the hills.</summary>
public sealed class Msp_WJ2_JiaoMieShanZei : FieldMission
{
    public override string _MissionName => "剿灭山贼";

    public override int TroopStep => 750;

    protected override int Bonus => 38;

    protected override string FailureText => "任务失败，无法剿灭当地的山贼。";

    protected override string Describe(string place) => $"前往剿灭盘踞于{place}的山贼。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat)
    {
        Prosper(Home, isGreat ? 3 : 2);
        if (isGreat) AddGrain(Home);
        return Marked(Home.ShowName()) + (isGreat ? "的繁荣度和粮食增加了。" : "的繁荣度增加了。");
    }
}
