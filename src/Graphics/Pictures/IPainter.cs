namespace Fenggu.Graphics;

/// <summary>Paints pictures by their paths. Every class of this project that implements it is found by itself.</summary>
public interface IPainter
{
    /// <summary>The paths to show on its contact sheet in `./dev scenes`.</summary>
    IEnumerable<string> Paths { get; }

    /// <summary>Null for a path that isn't this painter's. Asked on the frame, possibly while it paints: keep it quick.</summary>
    PictureInfo? Describe(string path);

    /// <summary>
    /// Paints from (0, 0) to the size, on a clear canvas already scaled to the pixels wanted. The same path gives the same picture.
    /// It may be called on any thread, but for one picture at a time.
    /// </summary>
    void Paint(SKCanvas canvas, string path, SKSize size);

    /// <summary>He remembers nothing, and may be asked for several pictures at once: a quick one then never waits for a slow one.</summary>
    bool PaintsManyAtOnce => false;

    /// <summary>Does ahead, off the frame, what its first picture would else wait for. Painting must work without it.</summary>
    void Prepare() { }
}

/// <summary>A picture's natural size in canvas units, and how it is to be handled.</summary>
public sealed record PictureInfo(float Width, float Height)
{
    /// <summary>Borders that keep their size when the picture fills a box of another.</summary>
    public Edges Slice { get; init; }

    /// <summary>What lies between the borders is repeated instead of stretched: for paper grain.</summary>
    public bool Tiled { get; init; }

    /// <summary>How far it paints beyond its size on every side: a shadow, a glow.</summary>
    public float Outset { get; init; }

    /// <summary>It is painted anew for the size of each box instead of being scaled.</summary>
    public bool AnySize { get; init; }

    /// <summary>Takes more than a few milliseconds, so it is painted off the frame and fades in.</summary>
    public bool Slow { get; init; }

    public Vector2 Size => new(Width, Height);
}
