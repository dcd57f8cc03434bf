namespace Fenggu.Game;

/// <summary>Tabs over the views they switch. A view is made when its tab is first chosen; the Tab key steps through them.</summary>
public sealed class TabView : VBox
{
    readonly (string Caption, Func<Node> Make)[] tabs;
    readonly Node?[] views;
    readonly Stack content = new() { Grow = 1, Margin = (0, Theme.Gap, 0, 0) };

    public TabView(params (string Caption, Func<Node> Make)[] tabs)
    {
        views = new Node?[tabs.Length];
        this.tabs = tabs;
        Grow = 1;
        Tabs = new Tabs(tabs.Select(tab => Tab(tab.Caption).With(toggle => toggle.Silent = true)), Turn) { Gap = 8, Padding = (16, 0) };
        Add(Tabs, new Box(Theme.Oxblood) { Height = 4 }, content);
        Tabs.BindKey(Key.Tab, Next);
    }

    public Tabs Tabs { get; }

    /// <summary>Set by code, it makes no sound.</summary>
    public int Selected
    {
        get => Tabs.Selected;
        set
        {
            if (value == Selected) return;
            Tabs.SelectQuietly(value);
            Switch(value);
        }
    }

    /// <summary>What the player hears when he turns to another tab.</summary>
    public SE? Sound { get; init; } = SE.Page;

    /// <summary>Raised after another view has come up.</summary>
    public Action<int>? Changed { get; set; }

    public static Toggle Tab(string caption) =>
        new(caption)
        {
            Skin = Skins.Tab, OnSkin = Skins.ChosenTab, Height = 76, MinWidth = 220, Padding = (36, 0), Label = { LetterSpacing = 6 },
        };

    // Not in the constructor: the first view may need what the opener's set-up hands over.
    protected override void OnStart() => Show(Selected);

    void Next()
    {
        var next = Selected;
        do next = (next + 1) % tabs.Length;
        while (!Tabs.Toggles[next].Active);
        Tabs.Selected = next;
    }

    void Turn(int index)
    {
        Sound?.Play();
        Switch(index);
    }

    void Switch(int index)
    {
        Show(index);
        Changed?.Invoke(index);
    }

    void Show(int index)
    {
        views[index] ??= content.Add(tabs[index].Make());
        foreach (var view in views) view?.Active = view == views[index];
    }
}
