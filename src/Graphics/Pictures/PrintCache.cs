namespace Fenggu.Graphics;

/// <summary>
/// The prints that were made, within a budget of bytes; the one unused for longest goes first. Those that a frame would have to
/// paint again itself keep a quarter of it, however many tiles of the map come by.
/// </summary>
sealed class PrintCache(long budget)
{
    readonly Dictionary<Print, LinkedListNode<(Print Print, SKImage Image)>> entries = [];
    readonly LinkedList<(Print Print, SKImage Image)> byUse = [];
    readonly Dictionary<PictureSource, List<Print>> wholes = [];
    readonly HashSet<Print> usedInFrame = [];
    long quickBytes;

    public long Bytes { get; private set; }

    public SKImage? Get(Print print)
    {
        if (!entries.TryGetValue(print, out var entry)) return null;
        byUse.Remove(entry);
        byUse.AddLast(entry);
        usedInFrame.Add(print);
        return entry.Value.Image;
    }

    /// <summary>The whole print of the same picture that is nearest in size.</summary>
    public SKImage? Nearest(Print wanted) =>
        wholes.GetValueOrDefault(wanted.Source) is { Count: > 0 } prints
            ? Get(prints.MinBy(print => Vector2.Distance(print.Scale * print.Size, wanted.Scale * wanted.Size)))
            : null;

    public SKImage Add(Print print, SKImage image)
    {
        if (Get(print) is { } known)
        {
            image.Dispose();
            return known;
        }
        entries[print] = byUse.AddLast((print, image));
        usedInFrame.Add(print);
        if (print is { Tile: null, Dye: null, IsMirrored: false }) wholes.GetOrAdd(print.Source, _ => []).Add(print);
        Count(print, image.Info.BytesSize64);
        return image;
    }

    /// <summary>After a frame, when no image is in use. What that frame needed stays, however large the screen.</summary>
    public void Trim()
    {
        for (var entry = byUse.First; Bytes > budget && entry != null && !usedInFrame.Contains(entry.Value.Print);)
        {
            var next = entry.Next;
            if (!IsQuick(entry.Value.Print) || quickBytes > budget / 4) Remove(entry);
            entry = next;
        }
        usedInFrame.Clear();
    }

    static bool IsQuick(Print print) => print is { Tile: null, Source.Info.Slow: false };

    void Remove(LinkedListNode<(Print Print, SKImage Image)> entry)
    {
        var (print, image) = entry.Value;
        byUse.Remove(entry);
        entries.Remove(print);
        wholes.GetValueOrDefault(print.Source)?.Remove(print);
        Count(print, -image.Info.BytesSize64);
        image.Dispose();
    }

    void Count(Print print, long bytes)
    {
        Bytes += bytes;
        if (IsQuick(print)) quickBytes += bytes;
    }
}
