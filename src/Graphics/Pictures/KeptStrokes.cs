namespace Fenggu.Graphics;

/// <summary>
/// The recorded strokes of the large pictures used last. A map's weigh some 45 MB that the collector knows nothing of, so they are
/// let go by hand; a borrower gets a picture of its own around them, which keeps them alive for as long as it draws.
/// </summary>
static class KeptStrokes
{
    /// <summary>A map with its season and its wash, and a city.</summary>
    public const int Most = 4;

    static readonly List<(PictureSource Source, SKPicture Strokes)> ByUse = [];

    public static SKPicture? Borrow(PictureSource source)
    {
        lock (ByUse)
        {
            var position = ByUse.FindIndex(kept => kept.Source == source);
            if (position < 0) return null;
            ByUse.Add(ByUse[position]);
            ByUse.RemoveAt(position);
            return Around(ByUse[^1].Strokes);
        }
    }

    /// <summary>Lets go of the painter's last picture, and of the layers that may hold it, so that two maps never lie in memory.</summary>
    public static void MakeRoomFor(IPainter painter) => Release(source => source.Painter == painter || source.Painter is Layers);

    /// <summary>Takes the strokes over and lends them out at once.</summary>
    public static SKPicture Keep(PictureSource source, SKPicture strokes)
    {
        lock (ByUse)
        {
            ByUse.Add((source, strokes));
            var oldest = ByUse[0].Source;
            if (ByUse.Count > Most) Release(other => other == oldest);
            return Around(strokes);
        }
    }

    static void Release(Predicate<PictureSource> isDue)
    {
        lock (ByUse)
        {
            foreach (var kept in ByUse.FindAll(kept => isDue(kept.Source))) kept.Strokes.Dispose();
            ByUse.RemoveAll(kept => isDue(kept.Source));
        }
    }

    static SKPicture Around(SKPicture strokes)
    {
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(strokes.CullRect).DrawPicture(strokes);
        return recorder.EndRecording();
    }
}
