namespace Fenggu.Game;

/// <summary>A column under a heading with a trailing line.</summary>
public class Section : VBox
{
    public Section(string heading, float gap = 14) : base(gap)
    {
        Heading = new Text(heading, 44, Theme.Oxblood) { Face = FontFace.Brush, Wrap = false, LetterSpacing = 4 };
        var trail = new Stack { Background = Art.Trail, Height = 2, Grow = 1 };
        Head = Add(new HBox(14) { new Picture(Art.Diamond, 26, 26) { Tint = Theme.Vermilion }, Heading, trail });
    }

    public Text Heading { get; }

    /// <summary>The heading's row: what is added to it stands at its right end.</summary>
    public HBox Head { get; }
}
