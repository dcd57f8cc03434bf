namespace Fenggu.Game;

/// <summary>A mission with a place, which changes with every run, and when the player comes to serve in another city.</summary>
public abstract class PlacedMission : MissionIIPlus
{
    public override void ReCreate(M_S_MissionII mission)
    {
        base.ReCreate(mission);
        CreateMission(mission);
    }

    public override void ResetPoint(M_S_MissionII mission)
    {
        DeletePoints(mission);
        CreateMission(mission);
    }

    /// <summary>Gives the mission its point and its description.</summary>
    protected abstract void CreateMission(M_S_MissionII mission);
}
