namespace Fenggu.Game;

/// <summary>A title in brush script on a red plate.</summary>
public sealed class TitlePlate : Stack
{
    readonly Text label = new("", Theme.Title, Theme.Cream)
    {
        Face = FontFace.Brush, Align = Align.Center, Wrap = false, LetterSpacing = 10,
    };

    public TitlePlate(string title = "")
    {
        Background = Art.TitlePlate;
        Height = 104;
        MinWidth = 500;
        Padding = (130, 0);
        Value = title;
        Add(label);
    }

    public string Value { get => label.Value; set => label.Value = value; }
}
