namespace Fenggu.Graphics;

/// <summary>The game's own seal, for its window, the task bar and the program's file.</summary>
public static class ProgramIcon
{
    const float Side = 96;

    /// <summary>With fewer pixels only one large character can be read.</summary>
    const int FourCharacters = 64;

    static readonly Color Cream = Color.Rgb(0xF8EED6);

    public static SKBitmap Paint(int size)
    {
        var icon = new SKBitmap(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(icon);
        canvas.Scale(size / Side);
        MarkPieces.Seal(canvas, new(0, 0, Side, Side));
        using var brush = new Brush(canvas);
        if (size < FourCharacters) brush.Write("建", new(48, 48), 80, Cream);
        else
        {
            brush.Write("风建", new(48, 30), 37, Cream);
            brush.Write("骨安", new(48, 67), 37, Cream);
        }
        return icon;
    }
}
