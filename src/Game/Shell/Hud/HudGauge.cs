namespace Fenggu.Game;

/// <summary>A title and a figure above a thin bar, light on the HUD's dark ground.</summary>
public class HudGauge : VBox
{
    readonly Text figure = new("", Theme.Small, Theme.Cream) { Align = Align.End, Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f };

    public HudGauge(string title) : base(gap: 12)
    {
        Title = Caption(title);
        Add(new HBox(8) { Title, figure.Grown() }, Bar);
    }

    public Text Title { get; }

    public ProgressBar Bar { get; } = new() { Height = 18, Track = new(Color.Black.WithAlpha(0.6f), 9, Theme.Gold.WithAlpha(0.35f)) };

    public static Text Caption(string text) => new(text, Theme.Small, Theme.Gold) { Wrap = false, LineSpacing = 1.3f };

    public void Show(string text, float part, Color color)
    {
        figure.Value = text;
        Bar.Value = part;
        Bar.Fill = new(color, 9);
    }
}
