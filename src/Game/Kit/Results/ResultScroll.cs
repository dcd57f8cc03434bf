namespace Fenggu.Game;

/// <summary>A result on a scroll, which covers the game. A click beside its names, Enter, Space or Esc puts it away.</summary>
abstract class ResultScroll : Button
{
    readonly HandScroll scroll;

    protected ResultScroll(string title, Node body)
    {
        Modal = true;
        ReadsOn = true;
        Background = Theme.Veil;
        AccessibleName = "关闭";
        Clicked = Proceed;
        foreach (var (key, action) in ((Key, Action)[])[(Key.Enter, Confirm), (Key.Space, Proceed), (Key.Escape, close)])
            Add(new Button(action) { Shortcut = key, ReadsOn = true, IgnoresPointer = true });
        Foot.Add(Hint);
        scroll = Add(new HandScroll(1500, new VBox(18)
        {
            new Text(title, 80, Theme.Oxblood) { Face = FontFace.Brush, Align = Align.Center, LetterSpacing = 12 },
            new Divider(),
            new ScrollView { MaxHeight = 860, Children = { body } },
            Foot,
        }));
        Lookup.LinkNames(body);
    }

    /// <summary>What waits for the scroll to be put away.</summary>
    public Action? Then { get; init; }

    protected HBox Foot { get; } = new(Theme.Gap) { Justify = Align.Center };

    protected Text Hint { get; } = new("点击任意处继续", Theme.Small, Theme.Faded) { Wrap = false };

    public void close()
    {
        Destroy();
        GoOn();
    }

    /// <summary>What Space and a click anywhere do.</summary>
    protected virtual void Proceed() => close();

    /// <summary>What Enter does.</summary>
    protected virtual void Confirm() => close();

    protected virtual void GoOn() => Then?.Invoke();

    protected override void OnWake()
    {
        Stage.Current.Input.ComeUpUnasked();
        scroll.UnrollTo(1, 0.3f);
    }
}
