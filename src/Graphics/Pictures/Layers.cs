namespace Fenggu.Graphics;

/// <summary>Two pictures as one, the cover stretched over the ground: a map and its wash are then copied to the screen in one go.</summary>
sealed class Layers(PictureSource ground, PictureSource cover) : IPainter
{
    public IEnumerable<string> Paths => [];

    /// <summary>None unless both are known.</summary>
    public static PictureSource? Of(string path, PictureSource? ground, PictureSource? cover) =>
        ground == null || cover == null ? null : new Layers(ground, cover).AsSource(path);

    public PictureInfo Describe(string path) => new(ground.Info.Width, ground.Info.Height) { Slow = ground.Info.Slow || cover.Info.Slow };

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        foreach (var layer in new[] { ground, cover })
        {
            using var strokes = layer.BorrowStrokes();
            canvas.DrawPicture(strokes, SKMatrix.CreateScale(size.Width / layer.Info.Width, size.Height / layer.Info.Height));
        }
    }

    PictureSource AsSource(string path) => new(path, this, Describe(path));
}
