using System.Numerics;

namespace Fenggu.Game;

/// <summary>A row of stars, the last lit one perhaps in part.</summary>
public sealed class Stars : Node
{
    readonly int count;

    public Stars(float lit = 0, int count = 5, float size = 56)
    {
        Lit = lit;
        Width = size * count;
        this.count = count;
        Height = size;
    }

    public float Lit { get; set => Repaint(ref field, value); }

    protected override void Draw(ICanvas canvas)
    {
        DrawRow(canvas, Art.StarOff);
        canvas.Push(Matrix3x2.Identity, clip: LocalBounds with { Width = Size.Y * Math.Clamp(Lit, 0, count) });
        DrawRow(canvas, Art.Star);
        canvas.Pop();
    }

    void DrawRow(ICanvas canvas, string star)
    {
        for (var i = 0; i < count; i++) canvas.DrawPicture(star, new(i * Size.Y, 0, Size.Y, Size.Y));
    }
}
