namespace Fenggu.Game;

/// <summary>Asks in one line, with a <see cref="PanDuanWindow"/>.</summary>
static class Question
{
    const int ConfirmOrCancel = 1;

    public static PanDuanWindow YesOrNo(string title, string text, Action yes) => GameWindow.ShowWindow(Unasked(title, text, yes));

    public static PanDuanWindow Confirm(string title, string text, Action yes) =>
        YesOrNo(title, text, yes).With(window => window.SetButtonType(ConfirmOrCancel));

    /// <summary>For a caller who shows it in a place of his own.</summary>
    public static PanDuanWindow Unasked(string title, string text, Action yes)
    {
        var window = new PanDuanWindow { YesAction = yes };
        window.init(title, text);
        return window;
    }
}
