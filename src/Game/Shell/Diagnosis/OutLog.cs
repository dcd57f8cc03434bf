namespace Fenggu.Game;

/// <summary>The panel that appears with an error, so that the player can see and report it. It keeps the last 21 entries.</summary>
public sealed class OutLog : Box
{
    const int MostEntries = 21;

    readonly List<string> mLines = [];
    readonly Text text = new("", 26, Theme.Cream) { ReadsMarks = false };

    public OutLog(Stage stage) : base(Theme.Ink.WithAlpha(0.95f), 12)
    {
        Active = false;
        BlocksPointer = true;
        Width = 1700;
        Height = 760;
        Padding = 36;
        Margin = 40;
        Anchor = Anchor.BottomLeft;
        Edge = Theme.Vermilion;
        EdgeWidth = 3;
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
        Engine.Log.Written += Hear;
        WhenDestroyed(() => Engine.Log.Written -= Hear);
    }

    public IReadOnlyList<string> Entries => mLines;

    public void close()
    {
        mLines.Clear();
        Active = false;
    }

    /// <summary>Adds one entry, and shows the panel.</summary>
    public void Log(params object[] objects)
    {
        if (mLines.Count == MostEntries) mLines.RemoveAt(0);
        mLines.Add(string.Join(", ", objects));
        text.Value = string.Join('\n', mLines);
        Active = true;
    }

    /// <summary>An error makes two entries: its first line, and the stack trace that follows.</summary>
    internal void HandleLog(string message)
    {
        foreach (var entry in message.Split('\n', 2)) Log(entry);
    }
}
