namespace Fenggu.Game;

/// <summary>A red seal of one to four characters, read downwards from the right.</summary>
public sealed class Seal : Stack
{
    public Seal(string words, float size = 96)
    {
        var lines = words.Length == 1 ? 1 : 2;
        var columns = words.Length > 2 ? $"{words[..2]}\n{words[2..]}" : words;
        Background = Art.Seal;
        Width = words.Length == 2 ? size * 0.62f : size;
        Height = size;
        Add(new Text(columns, size * (lines == 1 ? 0.66f : 0.37f), Theme.Cream)
        {
            Face = FontFace.Brush, Vertical = true, Wrap = false, LineSpacing = 1.05f, Anchor = Anchor.Center,
        });
    }
}
