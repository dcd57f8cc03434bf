namespace Fenggu.Engine;

// Whoever reads on easily presses once too often, and would hit something that has only just come up. Such a press is swallowed.
public sealed partial class InputRouter
{
    const float TimeToSee = 0.7f, DoubleClick = 0.5f, ShortestPause = 0.25f, SamePlace = 48;

    double seenFrom;
    Key? readingKey;
    Button? lastByKey;
    string? lastClicked;

    /// <summary>Time must go on, or what came up last would never count as seen.</summary>
    internal bool HasUnseen => stage.Time < seenFrom && (readingKey != null || lastClicked != null);

    /// <summary>Something new lies before the player. The key that he reads on with clicks it only when he has had time to see it.</summary>
    public void ComeUp() => LetSee(TimeToSee);

    /// <summary>The same, where what he watched ended by itself: no key can be meant for what follows.</summary>
    public void ComeUpUnasked()
    {
        readingKey = Key.None;
        lastByKey = null;
        ComeUp();
    }

    /// <summary>The next press is meant for what is shown.</summary>
    internal void Look() => seenFrom = 0;

    void LetSee(float seconds) => seenFrom = Math.Max(seenFrom, stage.Time + seconds);

    bool Offer(KeyPress press, Node node)
    {
        var button = node as Button;
        if (HasUnseen && IsReading(press.Key) && button != lastByKey && button?.AnswersTo(press) == true) LetSee(ShortestPause);
        else if (node.HandleKey(press)) NoteKey(press.Key, button);
        else return false;
        return true;
    }

    void NoteKey(Key key, Button? button)
    {
        lastByKey = button;
        lastClicked = null;
        readingKey = button is { ReadsOn: false } ? null : key;
        if (readingKey != null) ComeUp();
    }

    bool IsReading(Key key) => readingKey == key || readingKey == Key.None;

    /// <summary>A click where the last one was, on something that has taken the place of what it was for.</summary>
    bool IsStray(Vector2 point)
    {
        if (!HasUnseen || lastClicked == null || Vector2.Distance(point, pressedAt) > SamePlace) return false;
        if (Face(ClickTargetAt(point)) == lastClicked) return false;
        LetSee(ShortestPause);
        return true;
    }

    void NoteClick(Node? target)
    {
        lastClicked = Face(target);
        readingKey = null;
        LetSee(target is Button { ReadsOn: false } ? DoubleClick : TimeToSee);
    }

    /// <summary>A list may make its button anew; to the player it is the same while it reads the same.</summary>
    static string Face(Node? node) => node == null ? "" : $"{node.GetType()} {(node as Button)?.Caption} {node.AccessibleName}";
}
