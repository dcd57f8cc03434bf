namespace Fenggu.Engine;

/// <summary>A line through points in its own units: a route.</summary>
public class Polyline(Color color, float thickness = 4) : Node
{
    Vector2[] points = [];

    public IReadOnlyList<Vector2> Points { get => points; set => Repaint(ref points, [.. value]); }

    /// <summary>The length of dashes and of the gaps between them; 0 for a solid line.</summary>
    public float Dash { get; set => Repaint(ref field, value); }

    protected override void Draw(ICanvas canvas)
    {
        if (points.Length >= 2) canvas.DrawLine(points, color, thickness, Dash);
    }
}
