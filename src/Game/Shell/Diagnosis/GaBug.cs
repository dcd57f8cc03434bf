namespace Fenggu.Game;

/// <summary>A label above every scene for lines that a developer wants to watch while playing.</summary>
public sealed class GaBug : Text
{
    static GaBug? instance;

    public GaBug() : base("", 30, Theme.Cream)
    {
        Outline = Theme.Ink;
        ReadsMarks = false;
        Anchor = Anchor.TopLeft;
        Position = new(Theme.Gap, MainUI.BarHeight + Theme.Gap);
    }

    public static void Log(string str) => instance?.Value += instance.Value == "" ? str : "\n" + str;

    protected override void OnWake() => instance = this;

    protected override void OnDestroy() => instance = null;
}
