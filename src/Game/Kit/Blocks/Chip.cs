namespace Fenggu.Game;

/// <summary>A word on a small coloured plate: a trait, a state, a kind. Put several into a `WrapBox`.</summary>
public sealed class Chip : Stack
{
    readonly Text label = new("", Theme.Small) { Align = Align.Center, Wrap = false, ShrinkToFit = true };

    public Chip(string word = "", Color? color = null)
    {
        Height = 56;
        Padding = (22, 0);
        Add(label);
        Show(word, color ?? Theme.Faded);
    }

    public void Show(string word, Color color)
    {
        label.Value = word;
        label.Color = color.Luminance > 0.55f ? Theme.Ink : Theme.Cream;
        Background = Art.Tinted(Art.Chip, color);
    }
}
