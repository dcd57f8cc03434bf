namespace Fenggu.Tools;

// Tools for the rows of the quizzes.
static partial class OtherToDB
{
    /// <summary>Warns of every link that finds no step, or one of its own kind.</summary>
    public static void CheckMissionQA()
    {
        Log.Info("-----------------------------------CheckMissionQA");
        foreach (var step in M_G_MissionIIQA.All)
            foreach (var next in step.f_main_deal_next)
                if (step.Chain().Find(row => row.f_event_index == next) is not { } target) Log.Warning($"{step.f_name}:{next} Null");
                else if (target.f_type == step.f_type) Log.Warning($"{step.f_name}:{next} ERROR");
    }

    /// <summary>Makes quizzes of certain lengths more generous, again at each run. The build leaves it out: scripts hold final values.</summary>
    public static void ResetMissionQA()
    {
        foreach (var mission in M_G_MissionII.All)
            foreach (var step in M_G_MissionIIQA.By_mission(mission.f_name).Where(step => step.f_progress > 0))
                step.f_progress += mission.f_qaround switch { 3 => 3, 5 => 2, 8 or 10 => 1, _ => 0 };
    }
}
