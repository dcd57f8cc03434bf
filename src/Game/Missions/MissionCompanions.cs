namespace Fenggu.Game;

/// <summary>队友: the colleagues who go along on a mission. Each helps only so often in a year.</summary>
public static class MissionCompanions
{
    public static List<M_S_WuJiang> Available() => M_S_WuJiang.FindEntities(person =>
        person is { f_isteammate: true, f_helptimes: > 0 } && person != ZhuJue.I && person.isDengChang()
        && person.f_shili == ZhuJue.I.f_shili);

    /// <summary>Starts the mission with these companions; a start that is refused costs none of their help.</summary>
    public static void SetOut(M_S_MissionII mission, List<M_S_WuJiang> companions)
    {
        if (!GameMissionII.CanSetOut()) return;
        mission.f_duiyous = companions;
        foreach (var companion in companions) companion.f_helptimes--;
        GameMissionII.MissionStart(mission);
    }

    /// <summary>A quiz that the end of the program broke off starts afresh, so those who went along may help again.</summary>
    public static void Release(M_S_MissionII mission)
    {
        if (!mission.f_iscurrent || mission.f_isfinish) return;
        foreach (var companion in mission.f_duiyous) companion.f_helptimes++;
        mission.f_duiyous = [];
    }
}
