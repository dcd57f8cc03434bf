namespace Fenggu.Game;

/// <summary>袭击敌将: waylay the enemy general whom the quiz has picked.</summary>
public sealed class Msp_WJ2_XiJiDiJiang : WarMission
{
    public override string _MissionName => "袭击敌将";

    protected override int Bonus => 24;

    protected override string FailureText => "任务失败，无法对敌将造成伤害。";

    public override MissionDifficult GetMissionDifficult(M_S_MissionII mission) => ByDuel();

    protected override string Describe(string place) => $"前往袭击位于{place}的敌军将领。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat)
    {
        if (PendingSiege.OfPlayer() is not { } siege || M_S_WuJiang.GetEntity(mission.f_param_str.FirstOrDefault() ?? "") is not { } general)
            return isGreat ? "敌军将领重伤脱离了战场。" : "敌军将领受伤。";
        general.f_isshengbing = true;
        var leaves = isGreat && general.f_shenfen.isNormal();
        if (leaves) siege.Remove(general);
        return siege.Tell($"敌军将领{Marked(general.FullName())}" + (leaves ? "重伤脱离了战场。" : "受伤。"));
    }
}
