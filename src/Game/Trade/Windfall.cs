namespace Fenggu.Game;

/// <summary>Shows an item that is already the player's as the fruit of some work.</summary>
public static class Windfall
{
    public static void ShowAfter(string work, M_S_BaoWu item) => GameResult.ShowProgress(work, () => Show(item));

    /// <param name="isFine">Luck had a hand in it: it comes with a flourish and a shower of gold.</param>
    public static void Show(M_S_BaoWu item, bool isFine = false)
    {
        (isFine ? SE.OK2 : SE.OK1).Play();
        var window = GameWindow.ShowNewBaoWuWindow();
        window.init(item);
        window.showGetNode();
        if (isFine) window.Add(new Node().Anchored(Anchor.Center)).Sparks(new(-430, -120), Theme.Gold, count: 70, Art.Star, size: 30);
    }
}
