namespace Fenggu.Game;

/// <summary>The panel that appears with an error, so that the player can see and report it. It keeps the last 21 entries.</summary>
public sealed class OutLog : Box
{
    const int MostEntries = 21;

    readonly List<string> mLines = [];
    readonly Text text = new("", 26, Theme.Cream) { ReadsMarks = false };

    public OutLog(Stage stage) : base(Theme.Ink.WithAlpha(0.95f), 12)
    {
        (Active, BlocksPointer, Width, Height, Padding, Margin, Anchor) = (false, true, 1700, 760, 36, 40, Anchor.BottomLeft);
        (Edge, EdgeWidth) = (Theme.Vermilion, 3);
        var head = new HBox(32)
        {
            new Text("出错了", 52, Theme.Cream) { Face = FontFace.Brush },
            new Text($"v {Version.VersionCode}　详情已记入 {LogFile.Name}", 30, Theme.Gold).Grown(),
            new Button("关闭", close) { Shortcut = Key.Escape },
        };
        Add(new VBox(20) { head, new ScrollView { text }.Grown() });

        void Hear(LogLevel level, string message)
        {
            if (level == LogLevel.Error) stage.Post(() => HandleLog(message));
        }
        Log.Written += Hear;
        WhenDestroyed(() => Log.Written -= Hear);
    }

    public IReadOnlyList<string> Entries => mLines;

    public void close()
    {
        mLines.Clear();
        Active = false;
    }

    /// <summary>An error makes two entries: its first line, and the stack trace that follows.</summary>
    internal void HandleLog(string message)
    {
        mLines.AddRange(message.Split('\n', 2));
        mLines.RemoveRange(0, Math.Max(0, mLines.Count - MostEntries));
        (text.Value, Active) = (string.Join('\n', mLines), true);
    }
}
