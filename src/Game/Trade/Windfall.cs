namespace Fenggu.Game;

/// <summary>Shows an item that is already the player's as the fruit of some work.</summary>
public static class Windfall
{
    public static void ShowAfter(string work, M_S_BaoWu item) => GameResult.ShowProgress(work, () =>
    {
        SE.OK1.Play();
        var window = GameWindow.ShowNewBaoWuWindow();
        window.init(item);
        window.showGetNode();
    });
}
