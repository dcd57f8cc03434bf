namespace Fenggu.Engine;

/// <summary>Children in equally wide columns, row by row; a row is as high as its highest.</summary>
public class Grid : FlowBox
{
    public Grid(int columns, float gap = 0)
    {
        Columns = columns;
        Gap = gap;
    }

    public int Columns { get; set => Relayout(ref field, Math.Max(1, value)); }

    /// <summary>The gap between rows, when it isn't the one between columns.</summary>
    public float? RowGap { get; set => Relayout(ref field, value); }

    protected override Vector2 MeasureContent(float availableWidth)
    {
        var nodes = Flowing;
        if (nodes.Length == 0) return Vector2.Zero;
        var cell = CellWidth(availableWidth);
        var height = nodes.Chunk(Columns).Sum(row => row.Max(node => node.Measure(cell).Y) + (RowGap ?? Gap)) - (RowGap ?? Gap);
        return new(nodes.Max(node => node.Measure(cell).X) * Columns + Gaps(Columns), height);
    }

    private protected override void ArrangeFlow(Node[] nodes, Rect inner)
    {
        var cell = CellWidth(inner.Width);
        var y = inner.Y;
        foreach (var row in nodes.Chunk(Columns))
        {
            var height = row.Max(node => node.Measure(cell).Y);
            var x = inner.X + (Columns - row.Length) * (cell + Gap) * Justify.Fraction();
            for (var i = 0; i < row.Length; i++)
            {
                var across = row[i].AlignSelf.Or(row[i].Width == null ? Align.Stretch : Align.Center);
                row[i].Place(new(x + i * (cell + Gap), y, cell, height), across, Align.Stretch);
            }
            y += height + (RowGap ?? Gap);
        }
    }

    float CellWidth(float width) => Math.Max(0, (width - Gaps(Columns)) / Columns);
}
