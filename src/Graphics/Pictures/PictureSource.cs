using System.Collections.Concurrent;

namespace Fenggu.Graphics;

/// <summary>One path and its painter. The painter only records its strokes; turning them into pixels can then use every core.</summary>
sealed class PictureSource(string path, IPainter painter, PictureInfo info)
{
    const long IdleMilliseconds = 10_000;

    // When the kept strokes of each source were last used.
    static readonly ConcurrentDictionary<PictureSource, long> Keepers = [];

    SKPicture? kept;

    public PictureInfo Info => info;

    /// <summary>The strokes for a size, the outset included, drawn at a scale.</summary>
    public SKPicture Record(Vector2 size, Vector2 scale)
    {
        using var recorder = new SKPictureRecorder();
        var extent = (size + new Vector2(2 * info.Outset)) * scale;
        var canvas = recorder.BeginRecording(SKRect.Create(extent.X, extent.Y), useRTree: true);
        canvas.Scale(scale.X, scale.Y);
        canvas.Translate(info.Outset, info.Outset);
        lock (painter) Guard.Run(() => painter.Paint(canvas, path, new(size.X, size.Y)));
        return recorder.EndRecording();
    }

    /// <summary>The strokes at the natural size, kept, for a picture so large that it is made tile by tile.</summary>
    public SKPicture Strokes
    {
        get
        {
            Keepers[this] = Environment.TickCount64;
            if (kept is { } known) return known;
            ReleaseStrokesIdleSince(Environment.TickCount64 - IdleMilliseconds);
            lock (painter) return kept ??= Record(info.Size, Vector2.One);
        }
    }

    /// <summary>Every change of a border makes a new picture of the map, and the old ones would pile up.</summary>
    internal static void ReleaseStrokesIdleSince(long tick)
    {
        var idle = Keepers.Where(keeper => keeper.Value < tick && Keepers.TryRemove(keeper)).ToList();
        foreach (var (source, _) in idle) source.kept = null;

        // A slow thread may still be drawing them, so they are left to the collector, which doesn't know their weight.
        if (idle.Count > 0) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}
