namespace Fenggu.Engine;

// Whoever reads on easily presses once too often, and would hit something that has only just come up. Such a press is swallowed.
public sealed partial class InputRouter
{
    /// <summary>What has only just come up counts as seen after so many seconds.</summary>
    public const float TimeToSee = 0.7f;

    const float DoubleClick = 0.5f, ShortestPause = 0.5f, LongestWait = 1.7f, SamePlace = 48;

    double newSince, seenFrom;
    Key? readingKey;
    Button? lastByKey;
    (Node? Sheet, string Words)? lastClicked;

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

    void LetSee(float seconds)
    {
        newSince = stage.Time;
        seenFrom = Math.Max(seenFrom, newSince + seconds);
    }

    // Not for ever: whoever never pauses would think that the game hangs.
    void WaitForPause() => seenFrom = Math.Max(seenFrom, Math.Min(stage.Time + ShortestPause, newSince + LongestWait));

    bool Offer(KeyPress press, Node node)
    {
        var button = node as Button;
        if (HasUnseen && IsReading(press.Key) && button != lastByKey && button?.AnswersTo(press) == true) WaitForPause();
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

    /// <summary>A click where the last one was, when something has taken the place of what that was for.</summary>
    bool IsStray(Vector2 point)
    {
        if (!HasUnseen || lastClicked == null || Vector2.Distance(point, pressedAt) > SamePlace) return false;
        var target = ClickTargetAt(pressedAt);
        if (Face(target) == lastClicked) return false;
        if (target is Button) WaitForPause();
        return true;
    }

    void NoteClick(Node? target)
    {
        lastClicked = Face(target);
        readingKey = null;
        LetSee(target is Button { ReadsOn: false } ? DoubleClick : TimeToSee);
    }

    /// <summary>A list may make its button anew; to the player it is the same while it reads the same. A sheet over everything is not.</summary>
    static (Node? Sheet, string Words) Face(Node? node) =>
        (node is { Modal: true } ? node : null, $"{node?.GetType()} {(node as Button)?.Caption} {node?.AccessibleName}");
}
