namespace Fenggu.Game;

// The runner of an older mission.
public static partial class ExtensionMethods
{
    public static IMission MissionObject(this M_G_Mission template) => IMission.For(template);

    public static IMission MissionObject(this M_S_Mission mission) => IMission.For(mission);
}
