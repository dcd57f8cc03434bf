namespace Fenggu.Graphics;

/// <summary>Several pictures as one, each stretched over the first: a map and its wash are then copied to the screen in one go.</summary>
sealed class Layers(List<PictureSource> layers) : IPainter
{
    public IEnumerable<string> Paths => [];

    /// <summary>None unless every layer is known.</summary>
    public static PictureSource? Of(string path, List<PictureSource?> layers) =>
        layers.Contains(null) ? null : new Layers(layers!).AsSource(path);

    public PictureInfo Describe(string path) =>
        new(layers[0].Info.Width, layers[0].Info.Height) { Slow = layers.Exists(layer => layer.Info.Slow) };

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        foreach (var layer in layers)
        {
            using var strokes = layer.BorrowStrokes();
            canvas.DrawPicture(strokes, SKMatrix.CreateScale(size.Width / layer.Info.Width, size.Height / layer.Info.Height));
        }
    }

    PictureSource AsSource(string path) => new(path, this, Describe(path));
}
