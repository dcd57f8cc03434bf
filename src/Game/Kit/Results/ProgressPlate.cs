namespace Fenggu.Game;

/// <summary>A label over a bar, in the middle of the screen. Nothing else can be clicked while it is there.</summary>
sealed class ProgressPlate : VBox
{
    public ProgressPlate(string label, Color? color) : base(gap: 20)
    {
        Anchor = Anchor.Center;
        Background = Art.DarkPanel;
        Width = 960;
        Padding = (72, 40, 72, 56);
        Modal = true;
        Add(new Text(label, Theme.Large, Theme.Cream) { Align = Align.Center, LetterSpacing = 4 });
        Bar = Add(new ProgressBar { Track = new(Color.Black, 4, Theme.Gold.WithAlpha(0.5f)), Fill = Art.BarFill(color ?? Theme.Gold) });
    }

    public ProgressBar Bar { get; }
}
