namespace Fenggu.Game;

/// <summary>教程: runs one lesson at a time. The screens tell it what the player does, and which node a name stands for.</summary>
public sealed partial class GameTutor
{
    static readonly PerLife<TutorCommon> current = new();

    /// <summary>It belongs to the life: leaving the slot drops it unfinished.</summary>
    public static TutorCommon? _CurrentTutor { get => current.Value; private set => current.Value = value; }

    /// <summary>The year's turn, a journey or an open question must not be broken into.</summary>
    static bool IsBadMoment => YearTurn.Current.IsTurning || MainUI.IsMasked || GameWindow.isShowing();

    public static bool isPlaying() => _CurrentTutor != null;

    /// <summary>Without a stage no lesson starts.</summary>
    public static void Start(TutorType type)
    {
        if (instance == null || isPlaying() || M_S_Tutor.FindEntity(row => row.f_type == type) is not { f_isfinish: false } row) return;
        if (IsBadMoment || TutorMethod.GetObject(row) is not { } lesson || !lesson.Start()) return;
        _CurrentTutor = lesson;
        Next();
    }

    public static void Next()
    {
        if (_CurrentTutor is { } lesson) ShowDetail(lesson.Next());
    }

    /// <summary>The player has done what a step may be waiting for. What he does on a page that he only looks up doesn't count.</summary>
    public static void Next(string key)
    {
        if (!Lookup.IsOpen && _CurrentTutor?.isNextKey(key) == true) Next();
    }

    public static void Skip()
    {
        if (_CurrentTutor is not { } lesson) return;
        DS.setEvent(DS_Event.yindao_tiaoguo);
        lesson.Finish();
    }

    public static void Finish()
    {
        Drop();
        DB.Save();
    }

    /// <summary>A step that points at this name means this node, for as long as it is shown.</summary>
    public static void RegisterListener(string eventName, Node node) => instance?._PosListeners.Add(eventName, node);

    /// <summary>The middle of what a name stands for, on the canvas; zero where there is nothing.</summary>
    public static Vector2 GetFrontPos(string eventName) =>
        instance?._PosListeners.Shown(eventName).FirstOrDefault()?.Bounds.Center ?? default;

    public static string GetText(string text) => _CurrentTutor?.GetText(text) ?? text;

    static void Drop()
    {
        _CurrentTutor = null;
        instance?.PutAway();
    }
}
