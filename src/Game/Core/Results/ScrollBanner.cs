namespace Fenggu.Game;

/// <summary>A result written on a scroll. A click anywhere, Enter, Space or Esc puts it away.</summary>
sealed class ScrollBanner : Button
{
    readonly HandScroll scroll;

    public ScrollBanner(string title, string text, Action close) : base(close)
    {
        (Modal, Background, AccessibleName) = (true, Theme.Veil, "关闭");
        foreach (var key in new[] { Key.Enter, Key.Space, Key.Escape }) Add(new Button(close) { Shortcut = key, IgnoresPointer = true });
        var words = new Text(text, 44) { Align = Align.Center, LineSpacing = 1.6f, MinHeight = 200 };
        scroll = Add(new HandScroll(1500, new VBox(18)
        {
            new Text(title, 80, Theme.Oxblood) { Face = FontFace.Brush, Align = Align.Center, LetterSpacing = 12 },
            new Divider(),
            new ScrollView { MaxHeight = 860, Children = { words } },
            new Text("点击任意处继续", Theme.Small, Theme.Faded) { Align = Align.Center },
        }));
    }

    public Action? Then { get; init; }

    protected override void OnWake() => scroll.UnrollTo(1, 0.3f);
}
