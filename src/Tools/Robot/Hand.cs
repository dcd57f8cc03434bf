namespace Fenggu.Tools;

/// <summary>The robot's eyes and fingers: sees what is offered, acts through the real input, and remembers its last acts.</summary>
sealed class Hand(Dice dice, Action afterFrame)
{
    public const float CalmFrame = 0.1f;

    const int ActsRemembered = 40;
    const float Patience = 120;

    readonly Driver driver = new();
    readonly Queue<string> lastActs = [];

    /// <summary>The seconds that pass between two looks while it waits.</summary>
    public float Frame { get; init; } = CalmFrame;

    public Curiosity Curiosity { get; } = new(dice);

    public ScreensMet Met { get; } = new();

    /// <summary>What could be clicked at the last look.</summary>
    public List<Clickable> Offers { get; private set; } = [];

    public IReadOnlyList<string> LastActs => [.. lastActs];

    public int Acts { get; private set; }

    /// <summary>The screen in front at the last look.</summary>
    public string Screen { get; private set; } = "";

    /// <summary>Carries out each act, which it is told in words: a benchmark puts its stopwatch around it.</summary>
    public Action<string, Action> Perform { get; set; } = (_, act) => act();

    /// <summary>Lets seconds pass while it waits: a benchmark draws their frames.</summary>
    public Action<float> LetPass { get; set; } = seconds => Stage.Current.Advance(seconds);

    public string Sight => string.Join('|', driver.Texts());

    /// <summary>The shown nodes of a kind that the pointer can reach.</summary>
    public List<T> Reachable<T>(Func<T, bool>? wanted = null) where T : Node =>
    [
        .. driver.All<T>().Where(node => wanted?.Invoke(node) != false && node.IsUsable && !node.VisibleBounds.IsEmpty)
            .Where(node => driver.Stage.Input.NodeAt(node.VisibleBounds.Center)?.IsWithin(node) == true),
    ];

    public void Look()
    {
        Offers = driver.Clickables();
        Curiosity.Meet(Offers);
        foreach (var screen in driver.All<Screen>()) Met.Add(screen);
        var front = Offers.FindAll(offer => offer.Node.Ancestor<MainUI>() == null) is [.., var last] ? last.Node : driver.Stage.Scene;
        Screen = front == null ? "" : Curiosity.ScreenOf(front);
    }

    public void Wait(float seconds)
    {
        for (; seconds > 0; seconds -= Frame) Pass(Math.Min(seconds, Frame));
    }

    public void WaitForRest()
    {
        for (var until = driver.Stage.Time + Patience; !driver.Stage.IsSettled; Pass(Frame))
            if (driver.Stage.Time > until) throw new FaultFound($"no way on: the screen is still busy after {Patience} seconds");
    }

    public void Click(Clickable offer)
    {
        Curiosity.Try(offer);
        Do($"click {offer.Node.GetType().Name}「{offer.Caption.ReplaceLineEndings(" ")}」", () => driver.Click(offer));
    }

    public void ClickAt(Vector2 point) => Do($"click at {point:0}", () => driver.ClickAt(point));

    public void Press(Key key) => Do($"press {key}", () => driver.Press(key));

    public void Type(TextField field, string text) => Do($"type 「{text}」 into {field.AccessibleName}", () => driver.Type(field, text));

    public void Drag(Vector2 from, Vector2 to) => Do($"drag from {from:0} to {to:0}", () => driver.Drag(from, to));

    public void Wheel(Node node, int notches) => Do($"wheel {notches} over {node}", () => driver.Wheel(node, notches));

    public void Hover(Node node) => Do($"point at {node}", () => driver.Hover(node));

    public void Do(string what, Action act)
    {
        Acts++;
        lastActs.Enqueue($"{Acts} {Screen}: {what}");
        if (lastActs.Count > ActsRemembered) lastActs.Dequeue();
        Perform(what, act);
        afterFrame();
    }

    void Pass(float seconds)
    {
        LetPass(seconds);
        // Some windows come and go between two looks.
        if (GameWindow.Top is Screen { IsShown: true } window) Met.Add(window);
        afterFrame();
    }
}
