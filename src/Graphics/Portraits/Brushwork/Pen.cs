namespace Fenggu.Graphics.Portraits;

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

    public Scope Inside(Contour area)
    {
        using var path = PathOf(Place(area, closed: true));
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        return new(canvas.Restore);
    }

    public void Fill(Contour area, Color color) => Draw(Place(area, closed: true), color);

    /// <summary>Fills with colours that pass into each other from one point to another.</summary>
    public void Fill(Contour area, Vector2 from, Vector2 to, params Color[] colors) =>
        Grade(Place(area, closed: true), warp(from), warp(to), colors);

    /// <summary>One even colour, outlined.</summary>
    public void Flat(Contour area, Color color, float line = 1.6f)
    {
        var points = Place(area, closed: true);
        Draw(points, color);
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

    void Model(Contour area, float line, Color[] colors)
    {
        var points = Place(area, closed: true);
        Vector2 least = points.Aggregate(Vector2.Min), size = points.Aggregate(Vector2.Max) - least;
        if (IsHidden(points)) return;
        var slant = new Vector2(size.X / 2, Math.Min(size.X, size.Y) * 0.28f);
        Grade(points, least + size / 2 - slant, least + size / 2 + slant, colors);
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
        Vector2 least = points.Aggregate(Vector2.Min), most = points.Aggregate(Vector2.Max);
        return canvas.QuickReject(new SKRect(least.X - 20, least.Y - 20, most.X + 20, most.Y + 20));
    }

    Vector2[] Place(Contour contour, bool closed = false) => Place(contour.Trace(closed));

    Vector2[] Place(Vector2[] points) => Array.ConvertAll(points, point => warp(point));

    SKPath PathOf(Vector2[] points)
    {
        builder.AddPoly(Array.ConvertAll(points, point => point.ToSkia()), close: false);
        return builder.Detach();
    }

    /// <summary>Ends a warp or a clip.</summary>
    public readonly struct Scope(Action end) : IDisposable
    {
        public void Dispose() => end();
    }
}
