namespace Fenggu.Game;

/// <summary>A runner: it leads one of the older missions through the steps that the player sees.</summary>
public interface IMission
{
    /// <summary>A named runner is the life's one object of its class; the content check sees to it that the name is known.</summary>
    static IMission For(M_G_Mission template) =>
        template.f_classname == "" ? new ShiJianMission() : Behaviours.Shared<IMission>(template.f_classname)!;

    static IMission For(M_S_Mission mission)
    {
        var runner = For(mission.f_mission);
        runner.Init(mission);
        return runner;
    }

    /// <summary>The template's weight in the city's roll.</summary>
    int GetCityMissionPercent(M_S_City city, M_G_Mission mission);

    /// <summary>Gives the mission a hidden place on the map. Where no cell is free, the mission is dropped.</summary>
    void SetMapPoint();

    void Create(M_S_City city, M_G_Mission mission);

    void Init(M_S_Mission mission);

    void ReceiveMsg(QuestInfo info);

    void Prepare();

    void Start();

    MissionInfo Info();

    /// <summary>Deletes the mission with its place.</summary>
    void Clear();

    /// <summary>Carries it out without the player.</summary>
    void AutoFinish();
}
