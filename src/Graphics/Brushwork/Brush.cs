using System.Runtime.InteropServices;

namespace Fenggu.Graphics;

/// <summary>The landscape painters' brush: washes, ink lines and dots on a canvas. Shapes are rows of points, y down.</summary>
sealed partial class Brush(SKCanvas canvas) : IDisposable
{
    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
    readonly SKPathBuilder builder = new();

    public SKCanvas Canvas => canvas;

    /// <summary>Keeps strokes that stay within bounds, to be stamped many times.</summary>
    public static SKPicture Record(SKRect bounds, Action<Brush> draw)
    {
        using var recorder = new SKPictureRecorder();
        using var brush = new Brush(recorder.BeginRecording(bounds, useRTree: true));
        draw(brush);
        return recorder.EndRecording();
    }

    /// <summary>Records the coats on several cores, each with a brush of its own, and lays them over each other.</summary>
    public void Coats(SKRect bounds, params Action<Brush>[] coats)
    {
        var recorded = new SKPicture[coats.Length];
        Parallel.For(0, coats.Length, i => recorded[i] = Record(bounds, coats[i]));
        foreach (var coat in recorded)
            using (coat)
                Stamp(coat, Vector2.Zero);
    }

    public void Stamp(SKPicture strokes, Vector2 place, float scale = 1) =>
        canvas.DrawPicture(strokes, SKMatrix.CreateScaleTranslation(scale, scale, place.X, place.Y));

    /// <summary>Moves the origin and scales until the result is disposed.</summary>
    public SKAutoCanvasRestore At(Vector2 origin, float scale = 1, float radians = 0)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(origin.X, origin.Y);
        canvas.RotateRadians(radians);
        canvas.Scale(scale);
        return restore;
    }

    public void Fill(ReadOnlySpan<Vector2> shape, Color color)
    {
        Add(shape, closed: true);
        Lay(color);
    }

    public void Fill(ReadOnlySpan<Vector2> shape, SKShader shader)
    {
        paint.Shader = shader;
        Fill(shape, Color.White);
        paint.Shader = null;
    }

    public void Erase(ReadOnlySpan<Vector2> shape)
    {
        paint.BlendMode = SKBlendMode.Clear;
        Fill(shape, Color.White);
        paint.BlendMode = SKBlendMode.SrcOver;
    }

    /// <summary>A wash whose colours pass into each other from one height to another, evenly or at the stops.</summary>
    public void Wash(ReadOnlySpan<Vector2> shape, float top, float bottom, Color[] colors, float[]? stops = null)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), ToSkia(colors), stops, SKShaderTileMode.Clamp);
        Fill(shape, shader);
    }

    /// <summary>A filled shape with an ink line around it.</summary>
    public void Inked(ReadOnlySpan<Vector2> shape, Color color, Color ink, float width)
    {
        Fill(shape, color);
        Add(shape, closed: true);
        Lay(ink, width);
    }

    public void Box(float x, float y, float width, float height, Color color)
    {
        paint.Color = color.ToSkia();
        canvas.DrawRect(x, y, width, height, paint);
    }

    public void Oval(Vector2 centre, float halfWidth, float halfHeight, Color color)
    {
        paint.Color = color.ToSkia();
        canvas.DrawOval(centre.X, centre.Y, halfWidth, halfHeight, paint);
    }

    /// <summary>An oval that fades to nothing at its rim: mist, shade, glow.</summary>
    public void Haze(Vector2 centre, float halfWidth, float halfHeight, Color color)
    {
        var colors = ToSkia([color, color.WithAlpha(color.A * 0.72f), color.WithAlpha(color.A * 0.2f), color.WithAlpha(0)]);
        var place = SKMatrix.CreateScaleTranslation(halfWidth, halfHeight, centre.X, centre.Y);
        using var shader = SKShader.CreateRadialGradient(default, 1, colors, [0, 0.35f, 0.72f, 1], SKShaderTileMode.Clamp, place);
        paint.Shader = shader;
        Oval(centre, halfWidth, halfHeight, Color.White);
        paint.Shader = null;
    }

    /// <summary>Writes in one line around a centre.</summary>
    public void Write(string text, Vector2 centre, float size, Color color, float halo = 0)
    {
        paint.Color = color.ToSkia();
        paint.IsStroke = halo > 0;
        paint.StrokeWidth = 2 * halo;
        foreach (var (index, letter) in text.Index())
        {
            var typeface = Fonts.GlyphOf(letter, FontFace.Brush).Typeface;
            using var font = new SKFont(typeface, size) { Subpixel = true, Hinting = SKFontHinting.None };
            var x = centre.X + (index - (text.Length - 1) / 2f) * size;
            canvas.DrawText(letter.ToString(), x, centre.Y + 0.36f * size, SKTextAlign.Center, font, paint);
        }
        paint.IsStroke = false;
    }

    public void Dispose()
    {
        paint.Dispose();
        builder.Dispose();
    }

    static SKColor[] ToSkia(Color[] colors) => Array.ConvertAll(colors, color => color.ToSkia());

    void Add(ReadOnlySpan<Vector2> points, bool closed) => builder.AddPoly(MemoryMarshal.Cast<Vector2, SKPoint>(points), closed);

    /// <summary>Draws what was added: filled, or as lines of a width.</summary>
    void Lay(Color color, float width = 0)
    {
        using var path = builder.Detach();
        paint.Color = color.ToSkia();
        paint.IsStroke = width > 0;
        paint.StrokeWidth = width;
        canvas.DrawPath(path, paint);
        paint.IsStroke = false;
    }
}
