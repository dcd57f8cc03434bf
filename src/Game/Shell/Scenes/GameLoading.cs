namespace Fenggu.Game;

/// <summary>The loading screen: a label and a bar over a landscape that draws nearer as the bar fills.</summary>
public sealed class GameLoading : Stack
{
    const float GlideSeconds = 1;

    readonly Picture backImg = new("Texture/Background/Loading") { Fit = Fit.Cover };
    readonly Text progressText = new("", 52, Theme.Cream) { Align = Align.Center, Face = FontFace.Brush, LetterSpacing = 8 };
    readonly ProgressBar progressbar = new() { Height = 12, Track = new(Color.Black.WithAlpha(0.5f), 6), Fill = new(Theme.Gold, 6) };

    public GameLoading()
    {
        (Active, Modal, Clip, Background) = (false, true, true, Theme.Paper);
        var band = new VBox(20) { progressText, progressbar }.Padded((680, 36, 680, 56)).Anchored(Anchor.BottomEdge, y: -96);
        band.Background = Theme.Ink.WithAlpha(0.78f);
        Add(backImg, band);
    }

    public void StartProgress(string label)
    {
        StopGliding();
        (Active, progressText.Value, progressbar.Value, backImg.Scale) = (true, label, 0, 1);
    }

    public void AddProgress(float percent, string label)
    {
        StopGliding();
        progressText.Value = label;
        progressbar.FillTo(percent, GlideSeconds);
        backImg.ScaleTo(1 + percent / 2, GlideSeconds);
    }

    /// <summary>Moves only the bar, at once, and goes on.</summary>
    public void AddProgress(float percent, Action then)
    {
        progressbar.StopTweens();
        progressbar.FillTo(percent, 0.01f).Then(then);
    }

    void StopGliding()
    {
        progressbar.StopTweens();
        backImg.StopTweens();
    }
}
