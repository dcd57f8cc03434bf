namespace Fenggu.Graphics;

/// <summary>One path and its painter. The painter only records its strokes; turning them into pixels can then use every core.</summary>
sealed class PictureSource(string path, IPainter painter, PictureInfo info)
{
    public string Path => path;

    public IPainter Painter => painter;

    public PictureInfo Info => info;

    /// <summary>The strokes for a size, the outset included, drawn at a scale.</summary>
    public SKPicture Record(Vector2 size, Vector2 scale)
    {
        using var recorder = new SKPictureRecorder();
        var extent = (size + new Vector2(2 * info.Outset)) * scale;
        var canvas = recorder.BeginRecording(SKRect.Create(extent.X, extent.Y), useRTree: true);
        canvas.Scale(scale.X, scale.Y);
        canvas.Translate(info.Outset, info.Outset);
        lock (painter.PaintsManyAtOnce ? recorder : (object)painter) Guard.Run(() => painter.Paint(canvas, path, new(size.X, size.Y)));
        return recorder.EndRecording();
    }

    /// <summary>The strokes at the natural size, for a picture so large that it is made tile by tile. The caller disposes them.</summary>
    public SKPicture BorrowStrokes()
    {
        if (KeptStrokes.Borrow(this) is { } kept) return kept;
        lock (painter) return KeptStrokes.Borrow(this) ?? RecordAndKeep();
    }

    SKPicture RecordAndKeep()
    {
        KeptStrokes.MakeRoomFor(painter);
        return KeptStrokes.Keep(this, Record(info.Size, Vector2.One));
    }
}
