namespace Fenggu.Graphics;

/// <summary>Lays colour and ink. Every point passes through the current warp, so one drawing fits many heads and bodies.</summary>
sealed partial class Pen(SKCanvas canvas) : IDisposable
{
    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    readonly SKPathBuilder builder = new();
    readonly float pixel = 1 / Math.Max(Math.Abs(canvas.TotalMatrix.ScaleX), 0.05f);
    Func<Vector2, Vector2> warp = point => point;

    public Chance Chance { get; } = new("笔");

    /// <summary>Whether the picture is large enough for patterns and single hairs to be seen.</summary>
    public bool IsFine => pixel < 2.6f;

    // Large enough for an outline to cover the steps of an edge that is not smoothed.
    bool IsLarge => pixel < 1.05f;

    public Scope Warped(Func<Vector2, Vector2> bend)
    {
        var outer = warp;
        warp = point => outer(bend(point));
        return new(() => warp = outer);
    }

    /// <summary>Moves the origin; positive degrees turn clockwise, and a negative width mirrors.</summary>
    public Scope At(float x, float y, float degrees = 0, float width = 1, float? height = null)
    {
        var matrix = System.Numerics.Matrix3x2.CreateScale(width, height ?? Math.Abs(width))
            * System.Numerics.Matrix3x2.CreateRotation(float.DegreesToRadians(degrees));
        return Warped(point => Vector2.Transform(point, matrix) + new Vector2(x, y));
    }

    public Scope Inside(Contour area) => Clip(area, isSmooth: true);

    /// <summary>Much faster than <see cref="Inside"/>, for an area whose jagged edge a line will cover.</summary>
    public Scope InsideOutlined(Contour area) => Clip(area, isSmooth: !IsLarge);

    public void Fill(Contour area, Color color) => Draw(Place(area, closed: true), color);

    /// <summary>A faster <see cref="Fill(Contour, Color)"/>, for a large area that will be outlined.</summary>
    public void FillOutlined(Contour area, Color color)
    {
        using (Under(3)) Fill(area, color);
    }

    /// <summary>Fills with colours that pass into each other from one point to another.</summary>
    public void Fill(Contour area, Vector2 from, Vector2 to, params Color[] colors) =>
        Grade(Place(area, closed: true), warp(from), warp(to), colors);

    /// <summary>One even colour, outlined.</summary>
    public void Flat(Contour area, Color color, float line = 1.6f)
    {
        var points = Place(area, closed: true);
        using (Under(color.Luminance > 0.7f ? 0 : line)) Draw(points, color);
        Stroke(points, line, Pigments.Ink);
    }

    /// <summary>A rounded thing: lit from the upper left, and outlined.</summary>
    public void Form(Contour area, Color color, float line = 1.8f) => Model(area, line, [color.Pale(0.13f), color, color.Deep(0.36f)]);

    public void Metal(Contour area, Color color, float line = 1.6f) =>
        Model(area, line, [color.Deep(0.12f), color.Pale(0.55f), color, color.Deep(0.3f), color.Deep(0.55f), color.Deep(0.25f)]);

    public void Bead(float x, float y, float radius, Color color)
    {
        var centre = warp(new(x, y));
        var size = Vector2.Distance(centre, warp(new(x, y + radius)));
        Disc(centre, size + 0.7f, color.Deep(0.75f));
        Disc(centre, size - 0.2f, color);
        if (IsFine) Disc(centre - new Vector2(size * 0.3f), size * 0.36f, color.Pale(0.7f));
    }

    public void Dispose()
    {
        paint.Dispose();
        builder.Dispose();
    }

    Scope Clip(Contour area, bool isSmooth)
    {
        using var path = PathOf(Place(area, closed: true));
        canvas.Save();
        canvas.ClipPath(path, antialias: isSmooth);
        return new(canvas.Restore);
    }

    // Smoothing an edge costs more than filling the area, and is wasted under an outline.
    Scope Under(float line)
    {
        paint.IsAntialias = !IsLarge || line < pixel * 1.3f;
        return new(() => paint.IsAntialias = true);
    }

    void Model(Contour area, float line, Color[] colors)
    {
        var points = Place(area, closed: true);
        if (IsHidden(points)) return;
        var (least, most) = Bounds(points);
        var size = most - least;
        var slant = new Vector2(size.X / 2, Math.Min(size.X, size.Y) * 0.28f);
        using (Under(line)) Grade(points, least + size / 2 - slant, least + size / 2 + slant, colors);
        Stroke(points, line, Pigments.Ink);
    }

    void Grade(Vector2[] points, Vector2 from, Vector2 to, Color[] colors)
    {
        using var shader = SKShader.CreateLinearGradient(from.ToSkia(), to.ToSkia(), [.. colors.Select(c => c.ToSkia())],
            SKShaderTileMode.Clamp);
        paint.Shader = shader;
        Draw(points, Color.White);
        paint.Shader = null;
    }

    void Disc(Vector2 centre, float radius, Color color)
    {
        paint.Color = color.ToSkia();
        canvas.DrawCircle(centre.ToSkia(), radius, paint);
    }

    void Draw(Vector2[] points, Color color)
    {
        using var path = PathOf(points);
        paint.Color = color.ToSkia();
        canvas.DrawPath(path, paint);
    }

    bool IsHidden(Vector2[] points)
    {
        var (least, most) = Bounds(points);
        return canvas.QuickReject(new SKRect(least.X - 20, least.Y - 20, most.X + 20, most.Y + 20));
    }

    static (Vector2 Least, Vector2 Most) Bounds(Vector2[] points)
    {
        var least = points[0];
        var most = points[0];
        foreach (var point in points)
        {
            least = Vector2.Min(least, point);
            most = Vector2.Max(most, point);
        }
        return (least, most);
    }

    Vector2[] Place(Contour contour, bool closed = false) => Place(contour.Trace(closed));

    Vector2[] Place(Vector2[] points) => Array.ConvertAll(points, point => warp(point));

    SKPath PathOf(Vector2[] points)
    {
        Add(points);
        return builder.Detach();
    }

    // A point that lies almost on the line between its neighbours costs time and shows nothing.
    void Add(Vector2[] points)
    {
        Span<SKPoint> kept = stackalloc SKPoint[points.Length];
        var count = 0;
        var last = points[0];
        for (var i = 0; i < points.Length; i++)
        {
            if (i > 0 && i < points.Length - 1 && IsOnTheWay(last, points[i], points[i + 1])) continue;
            last = points[i];
            kept[count++] = last.ToSkia();
        }
        builder.AddPoly(kept[..count], close: false);
    }

    bool IsOnTheWay(Vector2 from, Vector2 point, Vector2 to)
    {
        Vector2 there = point - from, on = to - point;
        return Vector2.Dot(there, on) > 0 && Math.Abs(there.X * on.Y - there.Y * on.X) < Math.Min(pixel, 1) * 0.12f * (to - from).Length();
    }

    /// <summary>Ends a warp or a clip.</summary>
    public readonly struct Scope(Action end) : IDisposable
    {
        public void Dispose() => end();
    }
}
