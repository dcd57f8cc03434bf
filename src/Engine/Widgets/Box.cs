namespace Fenggu.Engine;

/// <summary>A stack on a coloured ground.</summary>
public class Box : Stack
{
    public Box(Color fill = default, float radius = 0) => Background = new(fill, radius);

    public Color Fill { get => Background.Fill; set => Background = Background with { Fill = value }; }
    public Color Edge { get => Background.Edge; set => Background = Background with { Edge = value }; }
    public float EdgeWidth { get => Background.EdgeWidth; set => Background = Background with { EdgeWidth = value }; }
}
