namespace Fenggu.Engine;

/// <summary>Equally high rows, of which only those in view exist and are filled anew as it scrolls. Give it a height or `Grow`.</summary>
public class RecyclingList<TRow>(float rowHeight, Func<TRow> makeRow, float gap = 0) : ScrollView(gap) where TRow : Node
{
    const int Unbound = -1;

    readonly List<(TRow Row, int Index)> pool = [];
    Action<TRow, int>? bind;

    public int Count { get; private set; }

    /// <summary>Items side by side in each line, for cards.</summary>
    public int Columns { get; set => Relayout(ref field, Math.Max(1, value)); } = 1;

    /// <summary>The rows that exist now, in the order of their items.</summary>
    public IEnumerable<TRow> Rows
    {
        get
        {
            stage?.UpdateLayout();
            return [.. pool.Where(entry => entry.Index != Unbound).OrderBy(entry => entry.Index).Select(entry => entry.Row)];
        }
    }

    float Pitch => rowHeight + Gap;

    float FullHeight => Math.Max(0, (Count + Columns - 1) / Columns * Pitch - Gap);

    /// <summary>Shows a new list from its top. The binder sets every part of a row, since rows are used again.</summary>
    public void Show(int count, Action<TRow, int> binder, bool keepOffset = false)
    {
        Count = count;
        bind = binder;
        Rebind();
        if (!keepOffset) Offset = 0;
    }

    public void Show<TItem>(IReadOnlyList<TItem> items, Action<TRow, TItem> binder, bool keepOffset = false)
    {
        TItem[] shown = [.. items];
        Show(shown.Length, (row, index) => binder(row, shown[index]), keepOffset);
    }

    /// <summary>Fills the rows in view again.</summary>
    public void Rebind()
    {
        for (var i = 0; i < pool.Count; i++) pool[i] = (pool[i].Row, Unbound);
        InvalidateLayout();
    }

    public void ScrollIntoView(int index) => ShowSpan(index / Columns * Pitch, index / Columns * Pitch + rowHeight + Padding.Total.Y);

    protected override Vector2 MeasureContent(float availableWidth) => new(0, FullHeight);

    private protected override void OnScrolled() => InvalidateLayout();

    private protected override void ArrangeFlow(Node[] nodes, Rect inner)
    {
        SetContentLength(FullHeight);
        var first = (int)(Math.Max(0, Offset - inner.Y) / Pitch) * Columns;
        var room = Math.Min(Count, ((int)MathF.Ceiling(Size.Y / Pitch) + 1) * Columns);
        while (pool.Count < room) pool.Add((Add(makeRow()), Unbound));
        var width = (inner.Width - Gaps(Columns)) / Columns;
        for (var index = first; index < first + pool.Count; index++)
        {
            var (row, bound) = pool[index % pool.Count];
            row.Active = index < Count;
            pool[index % pool.Count] = (row, index < Count ? index : Unbound);
            if (index >= Count) continue;
            if (bound != index) Guard.Run(index, item => bind!(row, item));
            var corner = inner.TopLeft + new Vector2(index % Columns * (width + Gap), index / Columns * Pitch);
            row.Place(new(corner, new(width, rowHeight)), Align.Stretch, Align.Stretch);
        }
    }
}
