namespace Fenggu.Engine;

/// <summary>Something the player could click now, and where.</summary>
public readonly record struct Clickable(Node Node, string Caption, Vector2 Point);

/// <summary>A player for tests and the robot. It sees what is shown and acts through the real input, one frame after each act.</summary>
public sealed class Driver(Stage? fixedStage = null)
{
    const float Frame = Stage.FixedStep;
    static readonly float[] Probes = [0.5f, 0.15f, 0.85f, 0.02f, 0.98f];

    public Stage Stage => fixedStage ?? Stage.Current;

    /// <summary>The shown nodes of a type, in drawing order.</summary>
    public IEnumerable<T> All<T>()
    {
        Stage.UpdateLayout();
        return Stage.Root.ActiveDescendants().OfType<T>();
    }

    /// <summary>The topmost shown node of a type.</summary>
    public T Find<T>() => All<T>().LastOrDefault() ?? throw new InvalidOperationException($"no {typeof(T).Name} is shown");

    /// <summary>Every shown text, without its marks.</summary>
    public List<string> Texts() => [.. All<Text>().Select(text => text.PlainText).Where(text => text != "")];

    public bool Sees(string part) => Texts().Exists(text => text.Contains(part));

    /// <summary>What is enabled, in view and not covered, in drawing order.</summary>
    public List<Clickable> Clickables() =>
    [
        .. from node in Uncovered()
           where node.TakesClicks
           let point = PointOn(node)
           where point != null
           select new Clickable(node, CaptionOf(node), point.Value),
    ];

    /// <summary>Clicks the topmost thing with this caption, else with such a text, else containing it; scrolls to it if need be.</summary>
    public void Click(string caption)
    {
        var candidates = All<Node>().Where(node => node.TakesClicks).Reverse().ToList();
        var target = candidates.Where(node => CaptionOf(node) == caption)
            .Concat(candidates.Where(node => TextsOf(node).Contains(caption)))
            .Concat(candidates.Where(node => CaptionOf(node).Contains(caption)))
            .FirstOrDefault(node => Approach(node) != null);
        if (target != null) Click(target);
        else throw new InvalidOperationException($"「{caption}」 is not among {string.Join(" | ", Clickables().Select(c => c.Caption))}");
    }

    public void Click(Clickable clickable) => ClickAt(clickable.Point);

    public void Click(Node node) =>
        ClickAt(Approach(node) ?? throw new InvalidOperationException($"{node} 「{CaptionOf(node)}」 is hidden, disabled or covered"));

    /// <param name="looks">Without it, the click may have been meant for what was shown before.</param>
    public void ClickAt(Vector2 point, bool looks = true) => Act(looks, input =>
    {
        input.PointerDown(point);
        input.PointerUp(point);
    });

    public void Hover(Node node) => Act(input => input.PointerMoved(node.VisibleBounds.Center));

    public void Drag(Vector2 from, Vector2 to) => Act(input =>
    {
        input.PointerDown(from);
        input.PointerMoved((from + to) / 2);
        input.PointerUp(to);
    });

    public void Wheel(Node node, float notches) => Act(input => input.Wheel(node.VisibleBounds.Center, notches));

    public void Press(Key key, bool shift = false, bool control = false, bool looks = true) =>
        Act(looks, input => input.KeyDown(new(key, shift, control)));

    /// <summary>Types into the field in focus.</summary>
    public void Type(string text) => Act(input => input.TextTyped(text));

    /// <summary>Clicks a field and replaces what it holds.</summary>
    public void Type(TextField field, string text)
    {
        Click(field);
        Press(Key.A, control: true);
        Type(text);
    }

    /// <summary>Lets time pass, in frames of one fixed step.</summary>
    public void Advance(float seconds)
    {
        var frames = (int)(seconds / Frame + 0.001f);
        for (var i = 0; i < frames; i++) Stage.Advance(Frame);
        var rest = seconds - frames * Frame;
        if (frames == 0 || rest > Job.Slack) Stage.Advance(rest);
    }

    /// <summary>Lets time pass until all that has an end has reached it.</summary>
    public void Settle(float limit = 120, float frame = Frame) => AdvanceUntil(() => Stage.IsSettled, limit, frame);

    public void AdvanceUntil(Func<bool> condition, float limit = 120, float frame = Frame)
    {
        Stage.Advance(0);
        for (var waited = 0f; !condition(); waited += frame)
        {
            if (waited > limit) throw new TimeoutException($"still waiting after {limit} seconds");
            Stage.Advance(frame);
        }
    }

    public static string CaptionOf(Node node) =>
        node.AccessibleName ?? (node is TextField field ? field.Placeholder : string.Join(" ", TextsOf(node)));

    /// <summary>Its own texts, not those of clickable things inside it.</summary>
    static IEnumerable<string> TextsOf(Node node) =>
        node.Children.Where(child => child is { Active: true, TakesClicks: false }).SelectMany(TextsOf)
            .Prepend((node as Text)?.PlainText ?? "").Where(text => text != "");

    /// <summary>Leaves out what lies beneath a modal node, which would cost all the probes to learn that it is covered.</summary>
    IEnumerable<Node> Uncovered()
    {
        static bool SpansCanvas(Node node) => !node.IgnoresPointer && (node.Parent is not { } above || !above.Clip && SpansCanvas(above));
        var nodes = All<Node>().ToList();
        var cover = nodes.FindLastIndex(node => node.Modal && SpansCanvas(node));
        return nodes.Where((node, index) => index >= cover || node.TakesClicks && nodes[cover].IsWithin(node));
    }

    void Act(Action<InputRouter> act) => Act(looks: true, act);

    void Act(bool looks, Action<InputRouter> act)
    {
        if (looks) Stage.Input.Look();
        act(Stage.Input);
        Stage.Advance(0);
    }

    Vector2? Approach(Node node)
    {
        if (PointOn(node) is { } point) return point;
        for (var view = node.Ancestor<ScrollView>(); view != null; view = view.Ancestor<ScrollView>()) view.ScrollIntoView(node);
        return PointOn(node);
    }

    Vector2? PointOn(Node node)
    {
        if (!node.IsShown || !node.IsUsable || node.VisibleBounds is not { IsEmpty: false } box) return null;
        foreach (var y in Probes)
            foreach (var x in Probes)
            {
                var point = box.TopLeft + box.Size * new Vector2(x, y);
                if (Stage.Input.ClickTargetAt(point) == node) return point;
            }
        return null;
    }
}
