namespace Fenggu.Game;

/// <summary>占领据点: take a stronghold before the besieged city, whichever side holds that.</summary>
public sealed class Msp_WJ3_ZhanLingJuDian : WarMission
{
    public override string _MissionName => "占领据点";

    public override int TroopStep => 2500;

    protected override int Bonus => 402;

    protected override string FailureText => "任务失败，没能占领战略据点。";

    protected override M_S_City? Target => Sieges.OfPlayer()?.f_defence_city;

    protected override string Describe(string place) => $"前往{place}占领重要的战略据点。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat)
    {
        var walls = isGreat ? 300 : 150;
        return PendingSiege.OfPlayer() is { IsAttack: false }
            ? Strike(isGreat ? "我方的城防大幅上升了。" : "我方的城防上升了。", siege => siege.Battle.f_defen_naijiu += walls)
            : Strike(isGreat ? "敌方的城防大幅下降了。" : "敌方的城防下降了。", siege => siege.CutWalls(walls));
    }
}
