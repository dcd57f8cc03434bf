namespace Fenggu.Graphics;

// Things that must stand out when small: a bold outline, a lit rim and a shaded one.
sealed partial class Pen
{
    /// <summary>The way the light travels, however the canvas is turned.</summary>
    Vector2 Light
    {
        get
        {
            var ray = canvas.TotalMatrix.Invert().MapVector(0.8f, 1);
            return Vector2.Normalize(new(ray.X, ray.Y));
        }
    }

    /// <summary>Like <see cref="At"/>, but lines are scaled too.</summary>
    public Scope Placed(float x, float y, float scale = 1, float degrees = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(scale, Math.Abs(scale));
        return new(canvas.Restore);
    }

    /// <summary>Wider or narrower without growing taller, lines and all.</summary>
    public Scope Squeezed(float width)
    {
        canvas.Save();
        canvas.Scale(width, 1);
        return new(canvas.Restore);
    }

    /// <summary>One rounded body of all the parts. Its outline swells on the side away from the light.</summary>
    public void Solid(Color color, params ReadOnlySpan<Contour> parts) =>
        Sculpt(parts, color, [color.Pale(0.16f), color, color.Deep(0.2f)]);

    /// <summary>The same with the sheen of metal, glaze or jade.</summary>
    public void Polished(Color color, params ReadOnlySpan<Contour> parts) =>
        Sculpt(parts, color, [color, color.Pale(0.6f), color.Pale(0.1f), color.Deep(0.12f), color.Deep(0.34f), color.Deep(0.1f)]);

    /// <summary>A shaft, a rope or a stem.</summary>
    public void Rod(float width, Color color, params ReadOnlySpan<Contour> rods)
    {
        var light = Light;
        paint.StrokeCap = SKStrokeCap.Round;
        foreach (var rod in rods)
        {
            Wire(width + 3.4f, Pigments.Ink, rod.Moved(light.X * 0.5f, light.Y * 0.5f));
            Wire(width, color.Deep(0.22f), rod);
            Wire(width * 0.6f, color, rod.Moved(-light.X * width / 6, -light.Y * width / 6));
            Wire(width * 0.2f, color.Pale(0.4f), rod.Moved(-light.X * width / 4, -light.Y * width / 4));
        }
        paint.StrokeCap = SKStrokeCap.Butt;
    }

    public void Write(string text, float x, float y, float size, Color color)
    {
        using var brush = new Brush(canvas);
        brush.Write(text, new(x, y), size, color, halo: size / 110);
        brush.Write(text, new(x, y), size, color);
    }

    void Sculpt(ReadOnlySpan<Contour> parts, Color color, Color[] tones)
    {
        using var body = Union(parts);
        var bounds = body.Bounds;
        var light = Light;
        var middle = new Vector2(bounds.MidX, bounds.MidY);
        var girth = Math.Min(bounds.Width, bounds.Height);
        var reach = new Vector2(light.X * bounds.Height, light.Y * bounds.Width * 0.5f) / (bounds.Width + bounds.Height) * girth * 1.3f;
        var ink = Math.Clamp(girth / 9, 1.8f, 3.8f);
        Rim(body, light * ink * 0.3f, ink, Pigments.Ink);
        using (var shader = SKShader.CreateLinearGradient(
            (middle - reach).ToSkia(), (middle + reach).ToSkia(), [.. tones.Select(tone => tone.ToSkia())], SKShaderTileMode.Clamp))
        {
            paint.Color = SKColors.White;
            paint.Shader = shader;
            canvas.DrawPath(body, paint);
            paint.Shader = null;
        }
        var onScreen = canvas.TotalMatrix.MapRadius(girth);
        if (onScreen > 8) Round(body, light, Math.Min(girth / 10, 6), color);
    }

    void Round(SKPath body, Vector2 light, float depth, Color color)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, depth * 0.55f);
        canvas.ClipPath(body, antialias: true);
        paint.MaskFilter = blur;
        Rim(body, -light * depth, depth * 1.8f, color.Deep(0.75f).WithAlpha(0.36f));
        paint.MaskFilter = null;
        Rim(body, light * depth * 0.3f, depth * 0.45f, color.Pale(0.7f).WithAlpha(0.45f));
    }

    void Rim(SKPath body, Vector2 shift, float width, Color color)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(shift.X, shift.Y);
        paint.Color = color.ToSkia();
        paint.IsStroke = true;
        paint.StrokeWidth = width;
        canvas.DrawPath(body, paint);
        paint.IsStroke = false;
    }

    SKPath Union(ReadOnlySpan<Contour> parts)
    {
        var whole = PathOf(Place(parts[0], closed: true));
        foreach (var part in parts[1..])
        {
            using SKPath before = whole, added = PathOf(Place(part, closed: true));
            whole = before.Op(added, SKPathOp.Union) ?? new SKPath(before);
        }
        return whole;
    }
}
