namespace Fenggu.Engine;

/// <summary>Children side by side at their own sizes, going on in a new line when one is full: chips, tags.</summary>
public class WrapBox : FlowBox
{
    public WrapBox(float gap = 0) => Gap = gap;

    protected override Vector2 MeasureContent(float availableWidth)
    {
        var lines = Lines(Flowing, availableWidth);
        return lines.Count == 0 ? Vector2.Zero : new(lines.Max(line => line.Size.X), lines.Sum(line => line.Size.Y) + Gaps(lines.Count));
    }

    private protected override void ArrangeFlow(Node[] nodes, Rect inner)
    {
        var y = inner.Y;
        foreach (var (members, size) in Lines(nodes, inner.Width))
        {
            var x = inner.X + (inner.Width - size.X) * Justify.Fraction();
            foreach (var node in members)
            {
                var width = node.Measure(inner.Width).X;
                node.Place(new(x, y, width, size.Y), Align.Stretch, node.AlignSelf.Or(Align.Center));
                x += width + Gap;
            }
            y += size.Y + Gap;
        }
    }

    List<(List<Node> Members, Vector2 Size)> Lines(Node[] nodes, float width)
    {
        List<(List<Node> Members, Vector2 Size)> lines = [];
        foreach (var node in nodes)
        {
            var size = node.Measure(width);
            if (lines.Count == 0 || lines[^1].Size.X + Gap + size.X > width + 0.01f) lines.Add(([], new(-Gap, 0)));
            var (members, line) = lines[^1];
            members.Add(node);
            lines[^1] = (members, new(line.X + Gap + size.X, Math.Max(line.Y, size.Y)));
        }
        return lines;
    }
}
