namespace Fenggu.Tables;

/// <summary>The rows of a table by their value in one column, each group in table order.</summary>
sealed class ColumnIndex
{
    static readonly Comparer<Row> TableOrder = Comparer<Row>.Create((a, b) => a.Index - b.Index);

    readonly Dictionary<object, List<Row>> groups;

    public ColumnIndex(Column column, IReadOnlyList<Row> rows)
    {
        groups = new(column.Kind == ColumnKind.Link ? ReferenceEqualityComparer.Instance : null);
        foreach (var row in rows) Add(row, row.GetCell(column.Position));
    }

    public IReadOnlyList<Row> this[object value] => groups.TryGetValue(value, out var group) ? group : Array.Empty<Row>();

    public void Add(Row row, object? value)
    {
        if (value is null or "") return;
        var group = groups.GetOrAdd(value, static _ => new List<Row>(1));
        group.Insert(~group.BinarySearch(row, TableOrder), row);
    }

    public void Remove(Row row, object? value)
    {
        if (value is null or "") return;
        var group = groups[value];
        group.RemoveAt(group.BinarySearch(row, TableOrder));
        if (group.Count == 0) groups.Remove(value);
    }
}
