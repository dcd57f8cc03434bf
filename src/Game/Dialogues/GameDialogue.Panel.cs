namespace Fenggu.Game;

// The node on the stage: it shows the running talk, and steps aside for a window that the talk has opened.
public sealed partial class GameDialogue : Stack
{
    readonly TalkView view = new() { Active = false };
    TalkRunner? shown;
    Node[] windowsBeneath = [];
    Job? watch;

    public GameDialogue() => Add(view);

    public static GameDialogue? _instance { get; private set; }

    protected override void OnWake() => _instance = this;

    protected override void OnDestroy()
    {
        if (_instance == this) _instance = null;
    }

    void Refresh()
    {
        if (State.IsLeftBehind) State.End();
        if (Running != shown) Follow(Running);
        view.Active = shown != null && (GameWindow.Top is not { } top || windowsBeneath.Contains(top));
        if (view.Active) view.Show(shown!, State.Speaker, State.SpeakerIsRight);
    }

    void Follow(TalkRunner? runner)
    {
        shown = runner;
        windowsBeneath = [.. GameWindow.instance?.Children ?? Enumerable.Empty<Node>()];
        watch?.Stop();
        if (runner != null) watch = EveryFrame(Refresh);
    }
}
