namespace Fenggu.Game;

/// <summary>The last word before an order is given.</summary>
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

    public static PanDuanWindow March(string title, M_S_City attacker, M_S_City target, Action yes) => Confirm(title,
        $"确定要从<color=#0A73A6>{attacker.ShowName()}</color>出兵攻打<color=#790000>{target.ShowName()}</color>吗？\n"
        + "<size=34>*战斗将会在季度结束时打响</size>", yes);
}
