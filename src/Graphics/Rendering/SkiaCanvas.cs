using System.Numerics;

namespace Fenggu.Graphics;

/// <summary>The engine's canvas on Skia's. It follows transform and clip itself, so nodes that draw nothing cost Skia nothing.</summary>
sealed partial class SkiaCanvas(PictureLibrary library) : ICanvas
{
    readonly Stack<State> outer = [];
    readonly SKPaint paint = new();
    SKCanvas target = null!;
    Vector2 surfaceSize;
    State state;

    public void Begin(SKCanvas canvas, Vector2 size)
    {
        target = canvas;
        surfaceSize = size;
        state = new(Matrix3x2.Identity, 1, new(Vector2.Zero, size), Saved: false);
        outer.Clear();
        DrewRoughText = false;
    }

    public void Push(Matrix3x2 transform, float opacity = 1, Rect? clip = null)
    {
        outer.Push(state);
        state = new(transform * state.Matrix, state.Opacity * Math.Clamp(opacity, 0, 1), state.Clip, Saved: clip != null);
        if (clip is not { } box) return;
        state = state with { Clip = state.Clip.Intersect(box.Transform(state.Matrix)) };
        target.Save();
        target.SetMatrix(state.Matrix.ToSkia());
        target.ClipRect(box.ToSkia(), antialias: !IsUpright);
    }

    public void Pop()
    {
        if (state.Saved) target.Restore();
        state = outer.Pop();
    }

    public void DrawBox(Rect box, Color fill, float radius = 0, Color edge = default, float edgeWidth = 0)
    {
        if (!Sees(box)) return;
        target.SetMatrix(state.Matrix.ToSkia());
        if (fill.A > 0) target.DrawRoundRect(box.ToSkia(), radius, radius, Ink(fill));
        if (edge.A <= 0 || edgeWidth <= 0) return;
        radius = Math.Max(0, radius - edgeWidth / 2);
        target.DrawRoundRect(box.Inset(edgeWidth / 2).ToSkia(), radius, radius, Pen(edge, edgeWidth));
    }

    public void DrawLine(ReadOnlySpan<Vector2> points, Color color, float width, float dash = 0)
    {
        using var path = PathThrough(points, close: false);
        using var dashes = dash > 0 ? SKPathEffect.CreateDash([dash, dash], 0) : null;
        var pen = Pen(color, width);
        pen.PathEffect = dashes;
        pen.StrokeCap = dash > 0 ? SKStrokeCap.Butt : SKStrokeCap.Round;
        pen.StrokeJoin = SKStrokeJoin.Round;
        target.SetMatrix(state.Matrix.ToSkia());
        target.DrawPath(path, pen);
    }

    public void DrawPolygon(ReadOnlySpan<Vector2> points, Color fill)
    {
        using var path = PathThrough(points, close: true);
        target.SetMatrix(state.Matrix.ToSkia());
        target.DrawPath(path, Ink(fill));
    }

    bool IsUpright => state.Matrix is { M12: 0, M21: 0 };

    bool Sees(Rect box) => !state.Clip.Intersect(box.Transform(state.Matrix)).IsEmpty;

    SKPaint Ink(Color color)
    {
        paint.Reset();
        paint.IsAntialias = true;
        paint.Color = Color.AsDrawn(color).ToSkia(state.Opacity);
        return paint;
    }

    SKPaint Pen(Color color, float width)
    {
        var pen = Ink(color);
        pen.IsStroke = true;
        pen.StrokeWidth = width;
        return pen;
    }

    static SKPath PathThrough(ReadOnlySpan<Vector2> points, bool close)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(System.Runtime.InteropServices.MemoryMarshal.Cast<Vector2, SKPoint>(points), close);
        return builder.Detach();
    }

    /// <param name="Clip">In pixels.</param>
    readonly record struct State(Matrix3x2 Matrix, float Opacity, Rect Clip, bool Saved);
}
