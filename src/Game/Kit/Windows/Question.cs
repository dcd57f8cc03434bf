namespace Fenggu.Game;

/// <summary>Opens a <see cref="PanDuanWindow"/> in one line.</summary>
static class Question
{
    const int ConfirmOrCancel = 1;

    public static PanDuanWindow YesOrNo(string title, string text, Action yes)
    {
        var window = GameWindow.ShowPanDuanWindow();
        window.init(title, text);
        window.YesAction = yes;
        return window;
    }

    public static PanDuanWindow Confirm(string title, string text, Action yes) =>
        YesOrNo(title, text, yes).With(window => window.SetButtonType(ConfirmOrCancel));
}
