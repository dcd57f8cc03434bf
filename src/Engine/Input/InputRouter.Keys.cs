namespace Fenggu.Engine;

public sealed partial class InputRouter
{
    const float RestSeconds = 0.7f;

    Key readingKey;
    double lastRead;

    public IClipboard Clipboard { get; set; } = new MemoryClipboard();

    public bool IsControlHeld { get; set; }

    /// <summary>
    /// The player reads on with a key. Until it has rested for a moment it clicks no button that decides, which may have come up unseen.
    /// </summary>
    internal bool IsReadingOn => readingKey != Key.None && stage.Time - lastRead < RestSeconds;

    /// <summary>The field that is being typed in.</summary>
    public TextField? Focus
    {
        get;
        set
        {
            if (field == value) return;
            var before = field;
            field = value;
            before?.SetFocused(false);
            value?.SetFocused(true);
        }
    }

    /// <summary>Offers a key to the field in focus, then to the nodes from the topmost down to the first modal one.</summary>
    /// <returns>Whether one took it.</returns>
    public bool KeyDown(KeyPress press)
    {
        lastInput = stage.Time;
        var listeners = Listeners();
        if (Focus != null && !listeners.Contains(Focus)) Focus = null;
        var taken = true;
        Guard.Run(() => taken = Focus?.Edit(press) == true || listeners.Exists(node => node.IsShown && Offer(press, node)));
        return taken;
    }

    /// <summary>Finished text from the keyboard or an input method.</summary>
    public void TextTyped(string text) => Guard.Run(() => Focus?.Type(text));

    /// <summary>What an input method is still putting together.</summary>
    public void TextComposed(string text) => Focus?.Compose(text);

    bool Offer(KeyPress press, Node node)
    {
        var isHeldBack = IsReadingOn && press.Key == readingKey && node is Button { Decides: true } button && button.Shortcut == readingKey;
        if (!isHeldBack && !node.HandleKey(press)) return false;
        readingKey = isHeldBack || node is not Button ? press.Key : Key.None;
        lastRead = stage.Time;
        return true;
    }

    List<Node> Listeners()
    {
        var nodes = stage.Root.ActiveDescendants().Prepend(stage.Root).ToList();
        return [.. nodes.Skip(nodes.FindLastIndex(node => node.Modal)).Where(node => node.IsUsable).Reverse()];
    }
}
