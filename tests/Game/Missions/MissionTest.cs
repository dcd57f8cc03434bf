namespace Fenggu.Game.Tests;

/// <summary>The missions of an officer in 襄平.</summary>
public abstract class MissionTest : LittleWorld
{
    protected static M_S_City Home => City("襄平");

    protected static M_S_MissionII? Offer(string name) => M_G_MissionII.GetEntity(name) is { } template
        ? MissionIIPlus.GetInstance(template)!.Create(template)
        : null;

    /// <summary>The siege that awaits this year's end, between 襄平 and 北平.</summary>
    protected static PendingSiege Declare(bool isAttack)
    {
        Home.f_fangzhen = isAttack ? FangZhen.攻城略地 : FangZhen.领土守备;
        M_S_Battle.NewEntity(siege =>
        {
            siege.f_attack_city = isAttack ? Home : City("北平");
            siege.f_defence_city = isAttack ? City("北平") : Home;
            siege.f_attack_shibing = 5000;
            siege.f_defen_shibing = 5000;
            siege.f_attack_shiqi = 100;
            siege.f_defen_shiqi = 100;
            siege.f_defen_naijiu = 500;
        });
        return PendingSiege.OfPlayer()!;
    }

    /// <summary>What the world makes of a run, and what the player is told of it.</summary>
    protected static MissionResultInfo Settle(M_S_MissionII mission, int result, int plus = 0)
    {
        mission.f_result = result;
        mission.f_plus = plus;
        return MissionIIPlus.GetInstance(mission.f_mission)!.GetResult(mission);
    }
}
