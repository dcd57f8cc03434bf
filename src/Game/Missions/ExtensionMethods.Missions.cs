namespace Fenggu.Game;

// The runner of a faction mission: a new one for every use.
public static partial class ExtensionMethods
{
    public static IMissionII MissionObject(this M_G_MissionII template) => LevelRunner.For(template.f_level);

    public static IMissionII MissionObject(this M_S_MissionII mission) => LevelRunner.For(mission);
}
