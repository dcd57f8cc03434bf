namespace Fenggu.Game;

/// <summary>The cover that holds the game from the request for a film until its outcome is known.</summary>
public sealed class AdsText : Box
{
    const string Waiting = "视频加载中";

    AdsText() : base(Color.Black.WithAlpha(0.55f))
    {
        Modal = true;
        var label = Add(new Text(Waiting, 56, Theme.Cream) { Width = 400, Wrap = false }.Anchored(Anchor.Center, x: 60));
        var dots = 0;
        Every(0.75f, () =>
        {
            dots = (dots + 1) % 4;
            label.Value = Waiting + new string('.', dots);
        });
    }

    static AdsText? Shown => GameApp.Overlay?.Children.OfType<AdsText>().FirstOrDefault();

    public static void Show()
    {
        Hide();
        GameApp.Overlay?.Add(new AdsText());
    }

    /// <summary>The film is over: the cover stays a moment longer, but nothing is loaded any more.</summary>
    public static void Clear() => Shown?.DestroyChildren();

    public static void Hide() => Shown?.Destroy();
}
