namespace Fenggu.Game;

/// <summary>The loading screen: a label and a bar over a landscape that draws nearer as the bar fills.</summary>
public sealed class GameLoading : Stack
{
    /// <summary>In a second the bar makes up nearly all that it lags behind.</summary>
    const float Haste = 4;

    readonly Picture backImg = new(Backdrops.ThousandMiles) { Fit = Fit.Cover };
    readonly Text progressText = new("", 52, Theme.Cream) { Align = Align.Center, Face = FontFace.Brush, LetterSpacing = 8 };
    readonly ProgressBar progressbar = new() { Height = 12, Track = new(Color.Black.WithAlpha(0.5f), 6), Fill = new(Theme.Gold, 6) };

    float reached;

    public GameLoading()
    {
        Active = false;
        Modal = true;
        Clip = true;
        Background = Theme.Paper;
        var band = new VBox(20) { progressText, progressbar }.Padded((680, 36, 680, 56)).Anchored(Anchor.BottomEdge, y: -96);
        band.Background = Theme.Ink.WithAlpha(0.78f);
        Add(backImg, band);
    }

    public void StartProgress(string label)
    {
        Active = true;
        progressText.Value = label;
        reached = 0;
        ShowAt(0);
    }

    public void AddProgress(float percent, string label)
    {
        progressText.Value = label;
        reached = percent;
    }

    /// <summary>Moves only the bar, at once, and goes on.</summary>
    public void AddProgress(float percent, Action then)
    {
        reached = percent;
        progressbar.Value = percent;
        After(0.01f, then);
    }

    protected override void OnFrame(float seconds) =>
        ShowAt(float.Lerp(reached, progressbar.Value, MathF.Exp(-Haste * seconds)));

    void ShowAt(float part)
    {
        progressbar.Value = part;
        backImg.Scale = 1 + part / 2;
    }
}
