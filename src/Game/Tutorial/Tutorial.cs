namespace Fenggu.Game;

/// <summary>What the screens tell the lessons of the tutorial.</summary>
public static class Tutorial
{
    public static bool IsPlaying => GameTutor.isPlaying();

    public static void Report(string key) => GameTutor.Next(key);

    public static void Offer(params TutorType[] lessons) => TutorMethod.StartTutor(lessons);

    public static void Mark(string key, Node node) => GameTutor.RegisterListener(key, node);
}
