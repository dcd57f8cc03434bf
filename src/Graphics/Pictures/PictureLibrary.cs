using System.Diagnostics;

namespace Fenggu.Graphics;

/// <summary>
/// Gives each frame its pictures at exactly the pixels they cover, so that drawing is copying. While a size keeps changing,
/// or a slow picture is being painted, the nearest print stands in.
/// </summary>
public sealed class PictureLibrary
{
    /// <summary>For the pixels. With the kept strokes of map and city, pictures then stay under 200 MB.</summary>
    public const long DefaultBudget = 48L << 20;

    const float FadeSeconds = 0.25f;
    static readonly TimeSpan PaintingAFrame = TimeSpan.FromMilliseconds(2);

    readonly PrintCache cache;
    readonly PrintShop shop;
    readonly List<Print> orders = [], laterOrders = [];
    readonly Dictionary<PictureSource, long> arrivals = [];
    HashSet<Print> asked = [], askedBefore = [];
    TimeSpan paintingTime;
    Backdrop? backdrop;

    static PictureLibrary() => NativeHeap.KeepSmall();

    public PictureLibrary(PictureCatalogue? catalogue = null, long budget = DefaultBudget)
    {
        Catalogue = catalogue ?? PictureCatalogue.Shipped;
        cache = new(budget);
        shop = new(() => Painted?.Invoke());
    }

    public PictureCatalogue Catalogue { get; }

    /// <summary>Everything is painted at once, however long the frame takes: for screenshots and tests.</summary>
    public bool Patient { get; set; }

    public long Bytes => cache.Bytes;

    public bool IsPainting => shop.IsBusy;

    /// <summary>The last frame waited for something in view, and not only for what is painted ahead.</summary>
    public bool IsLacking { get; private set; }

    /// <summary>Raised on another thread when a picture is ready to be drawn.</summary>
    public event Action? Painted;

    /// <summary>The last frame showed a stand-in or a fade that the next will improve on.</summary>
    internal bool WantsAnotherFrame { get; private set; }

    /// <summary>The last size at which a tiled picture covered the view.</summary>
    internal Dictionary<PictureSource, Print> CompleteLevels { get; } = [];

    /// <summary>Frames leave this picture out, instead of asking for it, until it is awaited.</summary>
    public void Expect(Backdrop coming) => backdrop = coming;

    /// <summary>The next frame has it, without a fade, unless a file stands for it.</summary>
    public void AwaitBackdrop()
    {
        if (backdrop != null && Catalogue.Find(backdrop.Path) is { Painter: Landscapes.LandscapePainter } source)
        {
            var (print, image) = backdrop.Await();
            cache.Add(print with { Source = source }, image);
        }
        backdrop = null;
    }

    /// <summary>Paints the pieces that all screens are made of in the background, before a click asks for them.</summary>
    public Task Stock(Viewport viewport)
    {
        var pieces = Catalogue.Painters.OfType<InterfacePainter>().SelectMany(painter => painter.Paths).Select(Catalogue.Find);
        List<Print> prints = [.. from piece in pieces where !piece.Info.Slow select Print.Natural(piece, viewport.Scale)];
        return Task.Run(() => shop.Stock(prints));
    }

    internal void BeginFrame()
    {
        (askedBefore, asked) = (asked, askedBefore);
        WantsAnotherFrame = false;
        asked.Clear();
        paintingTime = default;
        foreach (var (print, image) in shop.Collect())
        {
            if (print is { Tile: null, Source.Info.Slow: true }) FadeInIfNew(print);
            cache.Add(print, image);
        }
    }

    internal void EndFrame()
    {
        // A portrait is done in a moment and must not wait for a map.
        shop.Order(orders.OrderBy(print => (long)print.Pixels.Width * print.Pixels.Height).Concat(laterOrders));
        IsLacking = orders.Count > 0;
        orders.Clear();
        laterOrders.Clear();
        cache.Trim();
    }

    /// <summary>The print, or what stands in for it, or nothing yet.</summary>
    internal SKImage? Fetch(Print print)
    {
        if (cache.Get(print) is { } exact) return exact;
        if (print.Source.Path == backdrop?.Path) return null;
        var standIn = cache.Nearest(print);
        var slow = print.Source.Info.Slow;
        var willDo = standIn?.Width * 2 >= print.Pixels.Width && (slow || !print.Source.Info.AnySize);
        if (!IsSteady(print) && willDo) return standIn;
        if (Patient) return cache.Add(print, print.Make());
        if (!slow) return PaintOnFrame(print, print.Source.Info.AnySize ? null : standIn);
        orders.Add(print);
        return standIn;
    }

    /// <summary>Many small pictures that want a new size at once get it over several frames.</summary>
    SKImage PaintOnFrame(Print print, SKImage? standIn)
    {
        if (standIn != null && paintingTime > PaintingAFrame)
        {
            WantsAnotherFrame = true;
            return standIn;
        }
        var start = Stopwatch.GetTimestamp();
        var image = cache.Add(print, print.Make());
        paintingTime += Stopwatch.GetElapsedTime(start);
        return image;
    }

    /// <summary>Whether the frame before asked for the same: the size has come to rest.</summary>
    internal bool IsSteady(Print print)
    {
        asked.Add(print);
        var steady = Patient || askedBefore.Contains(print);
        WantsAnotherFrame |= !steady;
        return steady;
    }

    /// <summary>The print with a dye worked in, once the dye has stopped changing: filtering is slow on the CPU.</summary>
    internal SKImage? Dyed(Print print, Dye dye)
    {
        var dyed = print with { Dye = dye };
        return cache.Get(dyed) ?? (cache.Get(print) is { } plain && IsSteady(dyed) ? cache.Add(dyed, dye.Apply(plain)) : null);
    }

    /// <summary>An opaque print turned left to right, so that it can still be copied. Blended ones would gain too little.</summary>
    internal SKImage? Mirrored(Print print)
    {
        var mirrored = print with { IsMirrored = true };
        return cache.Get(mirrored)
            ?? (cache.Get(print) is { AlphaType: SKAlphaType.Opaque } plain ? cache.Add(mirrored, Print.Mirror(plain)) : null);
    }

    /// <summary>Tiles are ordered by the second frame that wants them; so is this, or it would be begun before those in view.</summary>
    internal void OrderAhead(Print print)
    {
        if (!Patient && IsSteady(print) && cache.Get(print) == null) laterOrders.Add(print);
    }

    internal SKImage? Cached(Print print) => cache.Get(print);

    internal SKImage? AnyWhole(Print print) => cache.Nearest(print);

    internal void OrderTiles(IEnumerable<Print> inView, IEnumerable<Print> nearby)
    {
        var lacking = inView.Where(tile => cache.Get(tile) == null).ToList();
        if (Patient)
            foreach (var (tile, image) in lacking.AsParallel().Select(tile => (tile, tile.Make())).ToList()) cache.Add(tile, image);
        else
        {
            orders.AddRange(lacking);
            laterOrders.AddRange(nearby.Where(tile => cache.Get(tile) == null));
        }
    }

    /// <summary>An overview costs more than all the tiles in view, so it comes after them.</summary>
    internal void OrderOverview(Print overview)
    {
        var isNewOnScreen = !IsSteady(overview);
        if (isNewOnScreen) CompleteLevels.Remove(overview.Source);
        else laterOrders.Add(overview);
    }

    internal void NoteComplete(Print level)
    {
        if (!Patient) FadeInIfNew(level);
        CompleteLevels[level.Source] = level;
    }

    void FadeInIfNew(Print print)
    {
        if (cache.Nearest(print) == null && !CompleteLevels.ContainsKey(print.Source)) arrivals[print.Source] = Stopwatch.GetTimestamp();
    }

    /// <summary>Whether a picture can be shown at once and fully, at whatever sharpness.</summary>
    internal bool HasArrived(PictureSource source) =>
        Patient || cache.Nearest(new(source, default, default)) != null && Presence(source) == 1;

    /// <summary>From 0 to 1 while a slow picture fades in.</summary>
    internal float Presence(PictureSource source)
    {
        if (!arrivals.TryGetValue(source, out var arrival)) return 1;
        var presence = (float)Stopwatch.GetElapsedTime(arrival).TotalSeconds / FadeSeconds;
        if (presence < 1) WantsAnotherFrame = true;
        else arrivals.Remove(source);
        return Math.Min(1, presence);
    }
}
