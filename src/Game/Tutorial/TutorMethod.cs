namespace Fenggu.Game;

/// <summary>How the game offers its lessons.</summary>
public static class TutorMethod
{
    /// <summary>A fitting moment for these lessons: the first that can start does. The others wait for another moment.</summary>
    public static void StartTutor(params TutorType[] types)
    {
        foreach (var type in types) GameTutor.Start(type);
    }

    public static TutorCommon? GetObject(M_S_Tutor tutor) => Behaviours.Shared<TutorCommon>(tutor.f_classname);
}
