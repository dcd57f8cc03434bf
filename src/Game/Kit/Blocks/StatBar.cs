namespace Fenggu.Game;

/// <summary>A label, a bar and its figure.</summary>
public sealed class StatBar : HBox
{
    public StatBar(string label, int value = 0, int max = 100, Color? color = null) : base(gap: 22)
    {
        Label = Add(new Text(label, 36, Theme.Faded) { Wrap = false });
        Bar = Add(new ProgressBar { Height = 22, Grow = 1, Fill = Art.BarFill(color ?? Theme.Vermilion) });
        Figure = Add(new Text { Wrap = false, MinWidth = 76, Align = Align.End });
        Show(value, max);
    }

    public Text Label { get; }

    public ProgressBar Bar { get; }

    public Text Figure { get; }

    /// <param name="figure">What to write in place of the bare value, say "30/120".</param>
    public void Show(int value, int max = 100, string? figure = null)
    {
        Bar.Value = max > 0 ? (float)value / max : 0;
        Figure.Value = figure ?? $"{value}";
    }
}
