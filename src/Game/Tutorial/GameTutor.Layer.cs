namespace Fenggu.Game;

// The node on the stage. Every frame it looks whether the step can be shown: the game's own talks, scrolls and windows come first.
public sealed partial class GameTutor : Stack
{
    /// <summary>How long a target may take to appear before the page offers the way on without it.</summary>
    const float Patience = 1.5f;

    readonly Landmarks _PosListeners = new();
    TutorPage? page;
    Job? watch, search;
    bool isNewStep;

    public static GameTutor? instance { get => field is { IsDestroyed: false } ? field : null; private set; }

    /// <summary>The guide page, while it lies over the game.</summary>
    public static TutorPage? Page => instance?.page is { IsShown: true } shown ? shown : null;

    /// <summary>Shows the lesson's step with the next frame; without one, only takes the page away.</summary>
    public static void ShowDetail(M_S_TutorDetail? detail)
    {
        if (instance is not { } layer || !isPlaying()) return;
        layer.isNewStep = detail != null;
        layer.watch ??= layer.EveryFrame(layer.Follow);
    }

    protected override void OnWake() => instance = this;

    static bool IsGameBusy(TutorCommon lesson) =>
        GameDialogue.Running != null || GameResult.IsShowing || GameWindow.isShowing() || HelpManager.IsShowing || MainUI.IsMasked
        || !lesson.IsInItsScene;

    void Follow()
    {
        if (_CurrentTutor is not { } lesson || YearTurn.Current.IsTurning || Stage.Current.Scene is TestStart) Drop();
        else if (lesson.Shown is { f_detail_type: TutorDetailType.教程 } step) Lead(lesson, step);
        else
        {
            StepAside();
            if (lesson.Shown != null) Speak(lesson);
        }
    }

    void Speak(TutorCommon lesson)
    {
        var isSpeaking = GameDialogue.Running != null && GameDialogue._info == lesson;
        if (isSpeaking ? !isNewStep : IsGameBusy(lesson)) return;
        isNewStep = false;
        lesson.ShowSpeaker();
        GameDialogue.StartConversation(lesson);
    }

    void Lead(TutorCommon lesson, M_S_TutorDetail step)
    {
        page ??= Add(new TutorPage());
        if (isNewStep)
        {
            isNewStep = false;
            StepAside();
            page.Init(step);
        }
        var front = lesson.Front;
        var candidates = _PosListeners.Shown(front.f_special_front);
        if (candidates.Find(node => Reaching.IsInView(node, step.f_isclick)) is { } target) Point(Spot.On(target, front.f_frontsize));
        else if (IsGameBusy(lesson) && !candidates.Exists(Reaching.IsUnrolling)) StepAside();
        else if (front.f_special_front == "") Point(Spot.At(front.f_frontpos, front.f_frontsize));
        else Search();
    }

    void Point(Spot spot)
    {
        EndSearch();
        page!.Point(spot);
    }

    void Search()
    {
        if (search != null) return;
        page!.Wait();
        search = After(Patience, page.OfferWayOn);
    }

    void EndSearch()
    {
        search?.Stop();
        search = null;
    }

    void StepAside()
    {
        EndSearch();
        page?.Hide();
    }

    void PutAway()
    {
        StopJobs();
        DestroyChildren();
        page = null;
        watch = null;
        search = null;
    }
}
