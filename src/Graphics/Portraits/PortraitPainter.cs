namespace Fenggu.Graphics.Portraits;

/// <summary>
/// Paints "Texture/TouXiang/KEY" (头像, the head) and "Texture/BanShen/KEY" (半身, half length). "@AGE" may follow the key,
/// then "@unarmed" for one without his weapons, and last "@left" for one who is turned to the left.
/// </summary>
public sealed class PortraitPainter : IPainter
{
    public const string Heads = "Texture/TouXiang/", Figures = "Texture/BanShen/";
    const string TurnedLeft = "@left";

    // The parts of the drawing that the two pictures show. Its origin lies at the height of the eyes; a head is 240 high.
    static readonly SKRect HeadView = SKRect.Create(-186, -200, 364, 364), FigureView = SKRect.Create(-365, -280, 730, 876);

    public IEnumerable<string> Paths =>
        LookBook.Shipped.Keys.Select(key => Heads + key).Concat(LookBook.Shipped.Keys.Select(key => Figures + key));

    public PictureInfo? Describe(string path) =>
        path.StartsWith(Heads, StringComparison.Ordinal) ? new(256, 256) { Slow = true }
        : path.StartsWith(Figures, StringComparison.Ordinal) ? new(800, 960) { Slow = true }
        : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var (view, key) = path.StartsWith(Heads, StringComparison.Ordinal) ? (HeadView, path[Heads.Length..])
            : (FigureView, path[Figures.Length..]);
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.ClipRect(SKRect.Create(size));
        var isMirrored = key.EndsWith(TurnedLeft, StringComparison.Ordinal);
        if (isMirrored) canvas.Scale(-1, 1, size.Width / 2, 0);
        canvas.Scale(size.Width / view.Width, size.Height / view.Height);
        canvas.Translate(-view.Left, -view.Top);
        using var pen = new Pen(canvas);
        var look = LookBook.Shipped.Of(isMirrored ? key[..^TurnedLeft.Length] : key) with { IsMirrored = isMirrored };
        new Sitter(pen, look, withArms: view == FigureView).Paint();
    }
}
