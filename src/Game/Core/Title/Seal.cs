namespace Fenggu.Game;

/// <summary>印: a vermilion seal of two or four characters, read downwards from the right.</summary>
public sealed class Seal : Box
{
    public Seal(string characters, float width) : base(Inks.Vermilion, width / 12)
    {
        var columns = characters.Length / 2;
        var letter = width * 0.84f / columns;
        (Width, Height, Padding) = (width, letter * 2 + width * 0.16f, width * 0.08f);
        var letters = Add(new Grid(columns));
        for (var row = 0; row < 2; row++)
            for (var column = columns - 1; column >= 0; column--)
                letters.Add(new Text($"{characters[column * 2 + row]}", letter * 0.98f, Inks.Cream)
                {
                    Face = FontFace.Brush, Align = Align.Center, LineSpacing = 1, Height = letter,
                });
    }
}
