namespace Fenggu.Engine;

// Whoever reads on easily presses once too often, and would hit something that has only just come up. Such a press is swallowed.
public sealed partial class InputRouter
{
    /// <summary>What has only just come up counts as seen after so many seconds; what wants some thought, after a beat more.</summary>
    public const float TimeToSee = 0.7f, TimeToThink = 1.5f;

    const float DoublePress = 0.5f, SamePlace = 48;

    double seenFrom;
    Key? readingKey;
    Button? lastByKey;
    (Node? Sheet, string Words)? lastClicked;

    /// <summary>Time must go on, or what came up last would never count as seen.</summary>
    internal bool HasUnseen => stage.Time < seenFrom && (readingKey != null || lastClicked != null);

    /// <summary>Something new lies before the player. The key that he reads on with clicks it only when he has had time to see it.</summary>
    public void ComeUp(float timeToSee = TimeToSee) => seenFrom = Math.Max(seenFrom, stage.Time + timeToSee);

    /// <summary>The same, where what he watched ended by itself: no key can be meant for what follows.</summary>
    public void ComeUpUnasked(float timeToSee = TimeToSee)
    {
        readingKey = Key.None;
        lastByKey = null;
        ComeUp(timeToSee);
    }

    /// <summary>As if the player had pressed this key last: he clicked, but may read on with it.</summary>
    public void ExpectReading(Key key) => readingKey = key;

    /// <summary>The next press is meant for what is shown.</summary>
    internal void Look() => seenFrom = 0;

    bool Offer(KeyPress press, Node node)
    {
        var button = node as Button;
        if (HasUnseen && IsReading(press.Key) && button is { IsHarmless: false } && button != lastByKey && button.AnswersTo(press))
            return true;
        var before = readingKey;
        readingKey = null;
        if (!node.HandleKey(press))
        {
            readingKey = before;
            return false;
        }
        // What came up unasked meanwhile stays unseen. A key that is held down is one press.
        if (press.Repeat) readingKey ??= before;
        else if (readingKey != Key.None) NoteKey(press.Key, button);
        return true;
    }

    void NoteKey(Key key, Button? button)
    {
        lastByKey = button;
        lastClicked = null;
        var confirms = button is { ReadsOn: false };
        // Esc leads out through one thing after the other, and is never a slip.
        readingKey = confirms && key == Key.Escape ? null : key;
        if (readingKey != null) ComeUp(confirms ? DoublePress : TimeToSee);
    }

    /// <summary>Whoever answers by number reads on with Enter or Space.</summary>
    bool IsReading(Key key) =>
        readingKey == key || readingKey == Key.None || readingKey is >= Key.Digit1 and <= Key.Digit9 && key is Key.Enter or Key.Space;

    /// <summary>
    /// A click where the last one was, when something has taken the place of what that was for. A harmless ground gets it all the same, a
    /// button doesn't: the way out of a page lies just under the cross of its windows.
    /// </summary>
    bool IsStray(Vector2 point) =>
        HasUnseen && lastClicked != null && Vector2.Distance(point, pressedAt) <= SamePlace
        && Face(ClickTargetAt(pressedAt)) != lastClicked && ClickTargetAt(point) is not { IsHarmless: true } or Button;

    void NoteClick(Node? target)
    {
        lastClicked = Face(target);
        readingKey = null;
        ComeUp(target is Button { ReadsOn: false } ? DoublePress : TimeToSee);
    }

    /// <summary>A list may make its button anew; to the player it is the same while it reads the same. A sheet over everything is not.</summary>
    static (Node? Sheet, string Words) Face(Node? node) =>
        (node is { Modal: true } ? node : null, $"{node?.GetType()} {(node as Button)?.Caption} {node?.AccessibleName}");
}
