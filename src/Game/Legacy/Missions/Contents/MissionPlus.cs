namespace Fenggu.Game;

/// <summary>
/// The content of an older mission: where it is offered, how hard it is, what it does to the world. It keeps no state. By itself it
/// is a piece of work that no city offers, and that helps the player's own city a little.
/// </summary>
public partial class MissionPlus
{
    const float LeastLuck = 0.9f, MostLuck = 1.1f, ChainShare = 0.17f;
    const int ChainedProgress = 10, PlainProsperity = 8, MostProsperity = 1000;

    /// <summary>A new object every time; none for a name that is no content's.</summary>
    public static MissionPlus? GetInstance(M_G_Mission Mission) =>
        Mission.f_plusname == "" ? new MissionPlus() : Behaviours.Create<MissionPlus>(Mission.f_plusname);

    /// <summary>The weight in the city's roll: never below 1, always above 100.</summary>
    public virtual int GetCityMissionPercent(M_S_City city) => 0;

    public virtual MissionDifficult GetMissionDifficult(M_S_Mission mission) => MissionDifficult.勉为其难;

    /// <summary>None where the mission has nothing to aim at.</summary>
    public virtual M_S_Mission? Create(M_S_City city, M_G_Mission template) => M_S_Mission.NewEntity();

    /// <summary>Sets up the duel, debate or battle.</summary>
    public virtual void PrepareBattle(M_S_Mission mission) { }

    public virtual void AutoFinish(M_S_Mission mission) { }

    public virtual DialogueInfo GetDialogueInfo(string dialogueName) => new MissionTalk(dialogueName);

    public virtual int GetHelpQty() => 1;

    /// <summary>One attempt of the player's, paid.</summary>
    /// <param name="fight">How it went, where the attempt was a fight.</param>
    public virtual MissionResultInfo GetResult(M_S_Mission mission, FightResult fight = FightResult.Win)
    {
        var result = new MissionResultInfo(mission.f_mission.f_name) { Desc = Affect(mission) };
        GongXianCount(mission, result);
        return result;
    }

    /// <summary>The colour of names and amounts in a result.</summary>
    internal static string Marked(object word) => $"{word}".Colored(Ink.Subject);

    /// <summary>A row with the columns that all missions fill alike.</summary>
    internal static M_S_Mission NewMission(M_G_Mission template, string title) => M_S_Mission.NewEntity(mission =>
    {
        mission.f_name = ID.create();
        mission.f_mission = template;
        mission.f_showname = title;
        mission.f_desc = template.f_desc;
        mission.f_random = RandomA.Range(LeastLuck, MostLuck);
        mission.f_endday = -1;
    });

    /// <summary>Changes the world as the plain result does, and tells of it.</summary>
    protected virtual string Affect(M_S_Mission mission)
    {
        var home = ZhuJue.City!;
        if (mission.f_mission.f_liansuo != "") return AdvanceChain(mission, home);
        var gain = Math.Min(MostProsperity - home.f_fanrongdu, Mathf.RoundToInt(mission.f_random * PlainProsperity));
        if (gain < 1) return "";
        home.f_fanrongdu += gain;
        return $"{Marked(home.ShowName())}的繁荣度增加了{gain}。";
    }

    static string AdvanceChain(M_S_Mission mission, M_S_City home)
    {
        var share = Mathf.CeilToInt(mission.f_reward * ChainShare);
        foreach (var link in M_S_Mission.FindEntities(row => row.f_mission?.f_liansuo == mission.f_mission.f_liansuo))
            link.f_plusreward += share;
        return BuildingSite.IsBuilding(home) && BuildingSite.Of(home) is { Room: > 0 } site
            ? site.Raise(Mathf.RoundToInt(mission.f_random * ChainedProgress))
            : "";
    }
}

/// <summary>招募: a name for the plain content.</summary>
public sealed class Msn_ZhaoMu : MissionPlus;
