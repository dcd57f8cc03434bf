namespace Fenggu.Tables;

/// <summary>Told by the prefix of a table's name. Only the saved tables change in play and go into a save.</summary>
public enum Family { Static, Saved, Scenario, Import, Grid }

/// <summary>An ordered list of rows with named, typed columns. Nothing here locks: other threads may only read.</summary>
public abstract class Table
{
    readonly IRowFactory factory;
    readonly ColumnIndex?[] indexes;
    Dictionary<string, Column>? columnsByName;
    Dictionary<RowId, Row>? rowsById;

    private protected Table(Type rowClass, IRowFactory factory, Column[] columns)
    {
        this.factory = factory;
        RowClass = rowClass;
        Columns = columns;
        Key = RowId.Hash(Name);
        Family = Name.Split('_') switch
        {
            [_, "G", _, ..] => Family.Static,
            [_, "S", _, ..] => Family.Saved,
            [_, "JB", _, ..] => Family.Scenario,
            [_, "T", _, ..] => Family.Import,
            _ => Family.Grid,
        };
        indexes = new ColumnIndex?[columns.Length];
    }

    public Type RowClass { get; }

    public string Name => RowClass.Name;

    public Family Family { get; }

    public IReadOnlyList<Column> Columns { get; }

    public abstract IReadOnlyList<Row> Rows { get; }

    internal ulong Key { get; }

    internal ulong RowsMade { get; private set; }

    /// <summary>Shipped rows deleted in play: a save lists them, so that they aren't taken for newly shipped ones.</summary>
    internal List<RowId> DeletedShipped { get; private set; } = [];

    public Column? FindColumn(string name) => (columnsByName ??= Columns.ToDictionary(column => column.Name)).GetValueOrDefault(name);

    public Column Column(string name) => FindColumn(name) ?? throw new ArgumentException($"{Name} has no column {name}");

    public Row? Find(string? name) => !string.IsNullOrEmpty(name) && Matches(0, name) is [var first, ..] ? first : null;

    public Row? Find(RowId id) => (rowsById ??= Rows.ToDictionary(row => row.Id)).GetValueOrDefault(id);

    /// <summary>Appends a fresh row. A failing initialiser is logged and the row stays.</summary>
    public Row Add(RowId? id = null, Action<Row>? initialiser = null)
    {
        if (id is { } given && Find(given) != null) throw new ArgumentException($"{Name} has a row with that id");
        var row = Create(id ?? RowId.Fresh(this, RowsMade + 1));
        if (row.Id == RowId.Fresh(this, row.Id.Low)) RowsMade = Math.Max(RowsMade, row.Id.Low);
        Append(row);
        Guard.Run(row, initialiser);
        TableEvents.Hub.OnAdded(row);
        return row;
    }

    internal Row Create(RowId id)
    {
        var row = factory.Create();
        row.Id = id;
        return row;
    }

    internal void Append(Row row)
    {
        row.Index = Rows.Count;
        AddItem(row);
        rowsById?.Add(row.Id, row);
        for (var position = 0; position < indexes.Length; position++) indexes[position]?.Add(row, row.GetCell(position));
    }

    internal void Remove(Row row)
    {
        if (row.IsDeleted) return;
        TableEvents.Hub.OnDeleting(row);
        for (var position = 0; position < indexes.Length; position++) indexes[position]?.Remove(row, row.GetCell(position));
        rowsById?.Remove(row.Id);
        if (row.Id.IsShipped) DeletedShipped.Add(row.Id);
        RemoveItem(row.Index);
        row.Index = -1;
        TableEvents.Hub.OnDeleted(row);
    }

    internal void Replace(IReadOnlyList<Row> rows, ulong rowsMade, List<RowId> deletedShipped)
    {
        foreach (var row in Rows) row.Index = -1;
        ClearItems();
        Array.Clear(indexes);
        rowsById = null;
        RowsMade = rowsMade;
        DeletedShipped = deletedShipped;
        foreach (var row in rows) Append(row);
    }

    internal void Reindex(Row row, int position, object? old, object? value)
    {
        if (indexes[position] is not { } index || ReferenceEquals(old, value)) return;
        index.Remove(row, old);
        index.Add(row, value);
    }

    /// <summary>The rows with that text or link in a column. Its index is made at the first question and kept up from then on.</summary>
    internal IReadOnlyList<Row> Matches(int position, object? value) => value switch
    {
        null or "" => [.. Rows.Where(row => row.GetCell(position) is null or "" or Row { IsDeleted: true })],
        Row { IsDeleted: true } => [],
        _ => (indexes[position] ??= new ColumnIndex(Columns[position], Rows))[value],
    };

    private protected abstract void AddItem(Row row);

    private protected abstract void RemoveItem(int index);

    private protected abstract void ClearItems();
}

/// <summary>The table of one row class.</summary>
public sealed class Table<T>(IRowFactory factory, Column[] columns) : Table(typeof(T), factory, columns) where T : Row
{
    internal List<T> Items { get; } = [];

    public override IReadOnlyList<Row> Rows => Items;

    private protected override void AddItem(Row row) => Items.Add((T)row);

    private protected override void RemoveItem(int index)
    {
        Items.RemoveAt(index);
        for (var i = index; i < Items.Count; i++) Items[i].Index = i;
    }

    private protected override void ClearItems() => Items.Clear();
}
