namespace Fenggu.Game;

/// <summary>A column on dark lacquer: the ground for the bright colours of abilities.</summary>
public class Lacquer : VBox
{
    public Lacquer(float gap = 12) : base(gap)
    {
        Background = Art.DarkPanel;
        Padding = (44, 32);
    }

    public static Text Caption(string text, float size = 44) => new(text, size, Theme.Gold) { Face = FontFace.Brush, Wrap = false };

    public static ProgressBar Bar(Color color, float height = 20) =>
        new() { Height = height, MinWidth = 40, Track = new(Color.White.WithAlpha(0.13f), 3), Fill = new(color, 3) };
}
