namespace Fenggu.Graphics.Portraits;

/// <summary>Heads and half lengths.</summary>
public sealed class PortraitPainter : IPainter
{
    // The parts of the drawing that the two pictures show. Its origin lies at the height of the eyes; a head is 240 high.
    static readonly SKRect HeadView = SKRect.Create(-186, -200, 364, 364), FigureView = SKRect.Create(-365, -280, 730, 876);

    public IEnumerable<string> Paths =>
        from view in new[] { PortraitView.Head, PortraitView.HalfLength }
        from face in LookBook.Shipped.Keys
        select new PortraitPicture(view, new(face)).Path;

    public PictureInfo? Describe(string path) => PortraitPicture.Read(path)?.View switch
    {
        PortraitView.Head => new(256, 256) { Slow = true },
        PortraitView.HalfLength => new(800, 960) { Slow = true },
        _ => null,
    };

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var portrait = PortraitPicture.Read(path)!;
        var isHead = portrait.View == PortraitView.Head;
        var view = isHead ? HeadView : FigureView;
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.ClipRect(SKRect.Create(size));
        if (portrait.FacesLeft) canvas.Scale(-1, 1, size.Width / 2, 0);
        canvas.Scale(size.Width / view.Width, size.Height / view.Height);
        canvas.Translate(-view.Left, -view.Top);
        using var pen = new Pen(canvas);
        new Sitter(pen, LookBook.Shipped.Of(portrait), withArms: !isHead).Paint();
    }
}
