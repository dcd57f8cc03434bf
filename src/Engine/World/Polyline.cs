namespace Fenggu.Engine;

/// <summary>A line through points in its own units: a route, an arrow's shaft, with a fill a shape.</summary>
public class Polyline(Color color, float thickness = 4) : Node
{
    Vector2[] points = [];

    public IReadOnlyList<Vector2> Points { get => points; set => Repaint(ref points, [.. value]); }
    public Color Color { get; set => Repaint(ref field, value); } = color;
    public float Thickness { get; set => Repaint(ref field, value); } = thickness;

    /// <summary>The length of dashes and of the gaps between them; 0 for a solid line.</summary>
    public float Dash { get; set => Repaint(ref field, value); }

    /// <summary>With a fill the line closes.</summary>
    public Color Fill { get; set => Repaint(ref field, value); }

    protected override void Draw(ICanvas canvas)
    {
        if (points.Length < 2) return;
        if (Fill.A > 0) canvas.DrawPolygon(points, Fill);
        canvas.DrawLine(Fill.A > 0 ? [.. points, points[0]] : points, Color, Thickness, Dash);
    }
}
