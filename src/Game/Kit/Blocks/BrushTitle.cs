namespace Fenggu.Game;

/// <summary>A title on one broad stroke of ink.</summary>
public sealed class BrushTitle : Stack
{
    readonly Text label = new("", Theme.Title, Theme.Cream)
    {
        Face = FontFace.Brush, VerticalAlign = Align.Center, Wrap = false, LetterSpacing = 8,
    };

    public BrushTitle(string title = "")
    {
        Background = Art.Tinted(Art.Stroke, Theme.Ink);
        Height = 96;
        MinWidth = 440;
        Padding = (64, 0, 170, 0);
        Value = title;
        Add(label);
    }

    public string Value { get => label.Value; set => label.Value = value; }
}
