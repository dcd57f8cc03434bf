namespace Fenggu.Engine;

public sealed partial class InputRouter
{
    public IClipboard Clipboard { get; set; } = new MemoryClipboard();

    public bool IsControlHeld { get; set; }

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
        if (!taken && !press.Repeat) NoteKey(press.Key, null);
        return taken;
    }

    /// <summary>Finished text from the keyboard or an input method.</summary>
    public void TextTyped(string text) => Guard.Run(() => Focus?.Type(text));

    /// <summary>What an input method is still putting together.</summary>
    public void TextComposed(string text) => Focus?.Compose(text);

    List<Node> Listeners()
    {
        var nodes = stage.Root.ActiveDescendants().Prepend(stage.Root).ToList();
        return [.. nodes.Skip(nodes.FindLastIndex(node => node.Modal)).Where(node => node.IsUsable).Reverse()];
    }
}
