namespace Fenggu.Game;

/// <summary>A word on a small coloured plate: a trait, a state, a kind. Put several into a `WrapBox`.</summary>
public sealed class Chip : Stack
{
    readonly Text label = new("", Theme.Small) { Align = Align.Center, Wrap = false, ShrinkToFit = true };

    public Chip(string word = "", Color? color = null)
    {
        (Height, Padding) = (56, (22, 0));
        Add(label);
        Show(word, color ?? Theme.Faded);
    }

    public void Show(string word, Color color) =>
        (label.Value, label.Color, Background) = (word, color.Luminance > 0.55f ? Theme.Ink : Theme.Cream, Art.Tinted(Art.Chip, color));
}
