namespace Fenggu.Game;

/// <summary>The face of the title scene: the name of the game in brush script on a landscape, and the menu.</summary>
public sealed class TitleMenu : Stack
{
    public const string Backdrop = Backdrops.RiverPass;

    readonly Text VersionText = new($"v {Version.VersionCode}", Theme.Small, Theme.Cream) { Outline = Theme.Ink.WithAlpha(0.5f) };

    public TitleMenu(TestStart title)
    {
        Background = Theme.Paper;
        var start = Entry("开始人生", title.StartGame, Skins.Red).With(button => button.Shortcut = Key.Enter);
        var talents = Entry("天赋", title.ShowTianFu);
        talents.Add(tianFuAlert);
        var menu = new VBox(36)
        {
            start, talents, Entry("前世", TestStart.ShowHistory),
            Entry("公告", TestStart.ShowShiLingWidnow, silent: false), Entry("退出", Stage.Current.Quit),
        };
        var front = new Stack { Calligraphy().Anchored(Anchor.TopLeft, 260, 140), menu.Anchored(Anchor.BottomRight, -190, -190) };
        front.Add(GameButton.Small("修缮存档列表", TestStart.ShowResetWindow).Anchored(Anchor.BottomLeft, 40, -28).With(tool => tool.Opacity = 0.7f));
        Add(new Picture(Backdrop) { Fit = Fit.Cover }, front, VersionText.Anchored(Anchor.BottomRight, -48, -28));
        Watch(() => front.Active = title.ShowsMenu);
    }

    public AlertDot tianFuAlert { get; } = new() { Active = false, Position = new(28, 8) };

    static HBox Calligraphy()
    {
        var name = new Text("建安风骨", 264) { Face = FontFace.Brush, Vertical = true, LineSpacing = 1.1f, LetterSpacing = 8 };
        var motto = new Text("蓬莱文章建安骨", 52) { Vertical = true, LetterSpacing = 14, Margin = (0, 70, 0, 0) };
        var aside = new VBox(40) { Align = Align.Center, Children = { motto, new Seal("三分天下", 124) } };
        return new HBox(20) { Align = Align.Start, Children = { name, aside } };
    }

    static GameButton Entry(string caption, Action clicked, Skin? skin = null, bool silent = true) => new(caption, clicked, skin)
    {
        Width = 400, Height = 108, Silent = silent,
        Label = { Face = FontFace.Brush, FontSize = 54, LetterSpacing = caption.Length > 2 ? 8 : 40 },
    };
}
