namespace Fenggu.Tables;

/// <summary>
/// One row of a table. It keeps its values itself. A link to a row that has left its table reads as no link, so deleting
/// never has to search the other tables.
/// </summary>
public abstract class Row : IEquatable<Row>
{
    /// <summary>The row's key. Names need not be unique and may be empty; lookups take the first.</summary>
    public string f_name
    {
        get;
        set
        {
            value ??= "";
            Reindex(0, field, value);
            field = value;
        }
    } = "";

    public abstract Table Owner { get; }

    /// <summary>The position in table order; -1 once the row has left its table.</summary>
    public int Index { get; internal set; } = -1;

    public RowId Id { get; internal set; }

    /// <summary>Deleted, or left behind by a load or a clear. Its values can still be read.</summary>
    public bool IsDeleted => Index < 0;

    public void Delete() => Owner.Remove(this);

    /// <summary>Takes every value of another row of the same table, the name included. Lists are copied.</summary>
    public void CopyFrom(Row source)
    {
        if (source.Owner != Owner) throw new ArgumentException($"{source} is no row of {Owner.Name}");
        foreach (var column in Owner.Columns) SetCell(column.Position, Cells.Copy(source.GetCell(column.Position)));
    }

    /// <summary>Reads a column by its name without `f_`. A name or a type that doesn't fit is an error.</summary>
    public T Get<T>(string columnName)
    {
        var column = Owner.Column(columnName);
        var cell = GetCell(column.Position);
        return (column.Kind, cell) switch
        {
            (ColumnKind.Enumeration, _) when typeof(T) == column.Type => (T)cell!,
            (ColumnKind.Link, _) when typeof(Row).IsAssignableFrom(typeof(T)) && typeof(T).IsAssignableFrom(column.Type)
                => (T)(object?)Live((Row?)cell)!,
            (not (ColumnKind.Enumeration or ColumnKind.EnumerationList or ColumnKind.Link or ColumnKind.LinkList), T value) => value,
            _ => throw WrongKind(column, typeof(T).Name),
        };
    }

    public void Set(string columnName, int value) => Set(columnName, ColumnKind.Integer, value);

    public void Set(string columnName, bool value) => Set(columnName, ColumnKind.Flag, value);

    /// <summary>
    /// A value as it is stored, for code that treats all tables alike: an enumeration is an int, a list of them a list of ints,
    /// a multiple link a list of `Row`, and links may still hold deleted rows.
    /// </summary>
    public abstract object? GetCell(int position);

    public abstract void SetCell(int position, object? value);

    public bool Equals(Row? other) => this == other;

    public override bool Equals(object? obj) => this == obj as Row;

    public override int GetHashCode() => Id.GetHashCode();

    public override string ToString() => $"{Owner.Name}「{f_name}」";

    public static bool operator ==(Row? a, Row? b) => ReferenceEquals(a, b) || (a is not null && b is not null && a.Id == b.Id);

    public static bool operator !=(Row? a, Row? b) => !(a == b);

    protected static T? Live<T>(T? row) where T : Row => row is { IsDeleted: false } ? row : null;

    protected static List<T> Live<T>(List<Row>? rows) where T : Row
    {
        var live = new List<T>(rows?.Count ?? 0);
        foreach (var row in rows ?? [])
            if (!row.IsDeleted) live.Add((T)row);
        return live;
    }

    protected void Reindex(int position, object? old, object? value)
    {
        if (!IsDeleted) Owner.Reindex(this, position, old, value);
    }

    void Set(string columnName, ColumnKind kind, object value)
    {
        var column = Owner.Column(columnName);
        if (column.Kind != kind) throw WrongKind(column, kind.ToString());
        SetCell(column.Position, value);
    }

    ArgumentException WrongKind(Column column, string asked) => new($"{Owner.Name}.{column.Name} is {column.Kind}, not {asked}");
}
