using System.Numerics;

namespace Fenggu.Engine;

/// <summary>An upright rectangle; y grows downwards.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public Rect(Vector2 corner, Vector2 size) : this(corner.X, corner.Y, size.X, size.Y) { }

    public float Right => X + Width;
    public float Bottom => Y + Height;
    public Vector2 TopLeft => new(X, Y);
    public Vector2 BottomRight => new(Right, Bottom);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => TopLeft + Size / 2;
    public bool IsEmpty => Width <= 0 || Height <= 0;

    public static Rect Around(Vector2 center, Vector2 size) => new(center - size / 2, size);

    public static Rect Between(Vector2 min, Vector2 max) => new(min, Vector2.Max(max - min, Vector2.Zero));

    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Bottom;

    public bool Contains(Rect other) => other.X >= X && other.Right <= Right && other.Y >= Y && other.Bottom <= Bottom;

    public Rect Intersect(Rect other) => Between(Vector2.Max(TopLeft, other.TopLeft), Vector2.Min(BottomRight, other.BottomRight));

    public Rect Inset(Edges edges) => new(TopLeft + edges.TopLeft, Vector2.Max(Size - edges.Total, Vector2.Zero));

    /// <summary>The smallest upright rectangle around the transformed one.</summary>
    public Rect Transform(Matrix3x2 matrix)
    {
        Vector2 a = Vector2.Transform(TopLeft, matrix), b = Vector2.Transform(new(Right, Y), matrix);
        Vector2 c = Vector2.Transform(BottomRight, matrix), d = Vector2.Transform(new(X, Bottom), matrix);
        return Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
