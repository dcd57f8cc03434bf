namespace Fenggu.Game;

/// <summary>The player has done what a step of a lesson may be waiting for.</summary>
public delegate void TutorKeyHook(string key);

/// <summary>This is a fitting moment for a lesson; whether it starts is up to the listener.</summary>
public delegate void TutorLessonHook(TutorType lesson);

/// <summary>A lesson that points at this key means this node, from now on.</summary>
public delegate void TutorMarkHook(string key, Node node);

/// <summary>Whether a lesson is being played.</summary>
public delegate bool TutorPlayingHook();

/// <summary>What the screens tell the lessons of the tutorial.</summary>
public static class Tutorial
{
    public static bool IsPlaying => Hooks.Top<TutorPlayingHook>()?.Invoke() == true;

    public static void Report(string key)
    {
        if (!Lookup.IsOpen) Hooks.Top<TutorKeyHook>()?.Invoke(key);
    }

    public static void Offer(params TutorType[] lessons)
    {
        foreach (var lesson in lessons) Hooks.Top<TutorLessonHook>()?.Invoke(lesson);
    }

    public static void Mark(string key, Node node) => Hooks.Top<TutorMarkHook>()?.Invoke(key, node);
}
