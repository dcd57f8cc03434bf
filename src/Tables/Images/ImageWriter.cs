namespace Fenggu.Tables;

/// <summary>
/// Writes tables as bytes: first every table's name and row ids, so that links can point ahead, then its columns one after
/// the other, each under its name and kind, so that a later release can still read them.
/// </summary>
sealed class ImageWriter(Database database, IReadOnlyList<Table> tables, Stream stream) : BinaryWriter(stream)
{
    internal enum IdForm : byte { None, Fresh, Shipped, Given }

    public static byte[] Write(Database database, IReadOnlyList<Table> tables)
    {
        // Kept from image to image: growing a buffer of megabytes anew would bring on a full collection in the middle of a save.
        var stream = database.Scratch;
        stream.SetLength(0);
        new ImageWriter(database, tables, stream).WriteAll();
        return stream.ToArray();
    }

    void WriteAll()
    {
        Write7BitEncodedInt(tables.Count);
        foreach (var table in tables)
        {
            Write(table.Name);
            Write7BitEncodedInt64((long)table.RowsMade);
            WriteList(table.Rows, row => WriteId(table, row.Id));
            WriteList(table.DeletedShipped, id => WriteId(table, id));
        }
        foreach (var table in tables) WriteList(table.Columns, column => WriteColumn(table, column));
    }

    void WriteColumn(Table table, Column column)
    {
        Write(column.Name);
        Write((byte)column.Kind);
        var write = column.IsLink ? BeginLinks(column) : ValueWriter(column.Kind);
        var rows = table.Rows;
        for (var i = 0; i < rows.Count; i++) write(rows[i].GetCell(column.Position));
    }

    Action<object?> ValueWriter(ColumnKind kind) => kind switch
    {
        ColumnKind.Text => cell => Write((string)cell!),
        ColumnKind.Integer or ColumnKind.Enumeration => cell => WriteInteger((int)cell!),
        ColumnKind.Real => cell => Write((float)cell!),
        ColumnKind.Flag => cell => Write((bool)cell!),
        ColumnKind.Vector => cell => WriteVector((Vector2)cell!),
        ColumnKind.Color => cell => WriteColor((Color)cell!),
        ColumnKind.TextList => ListWriter<string>(text => Write(text ?? "")),
        ColumnKind.IntegerList or ColumnKind.EnumerationList => ListWriter<int>(WriteInteger),
        ColumnKind.RealList => ListWriter<float>(Write),
        ColumnKind.FlagList => ListWriter<bool>(Write),
        _ => ListWriter<Vector2>(WriteVector),
    };

    /// <summary>A link into the same image is a position counted from 1; a link to a table outside it is an id.</summary>
    Action<object?> BeginLinks(Column column)
    {
        var target = database.TargetOf(column);
        var inside = tables.Contains(target);
        Write(target.Name);
        Write(inside);
        Action<Row?> write = inside
            ? row => Write7BitEncodedInt((row?.Index ?? -1) + 1)
            : row => WriteId(target, row is { IsDeleted: false } ? row.Id : null);
        return column.Kind == ColumnKind.Link
            ? cell => write((Row?)cell)
            : cell => WriteList(((List<Row>)cell!).FindAll(row => !row.IsDeleted), write);
    }

    Action<object?> ListWriter<T>(Action<T> write) => cell => WriteList((List<T>)cell!, write);

    void WriteList<T>(IReadOnlyList<T> items, Action<T> write)
    {
        Write7BitEncodedInt(items.Count);
        for (var i = 0; i < items.Count; i++) write(items[i]);
    }

    void WriteId(Table table, RowId? optional)
    {
        var id = optional.GetValueOrDefault();
        var form = optional == null ? IdForm.None
            : id == RowId.Fresh(table, id.Low) ? IdForm.Fresh
            : id == RowId.Shipped(table, id.Low) ? IdForm.Shipped
            : IdForm.Given;
        Write((byte)form);
        if (form == IdForm.Fresh) Write7BitEncodedInt64((long)id.Low);
        if (form == IdForm.Given) Write(id.High);
        if (form >= IdForm.Shipped) Write(id.Low);
    }

    void WriteInteger(int value) => Write7BitEncodedInt((value << 1) ^ (value >> 31));

    void WriteVector(Vector2 value)
    {
        Write(value.X);
        Write(value.Y);
    }

    void WriteColor(Color value)
    {
        WriteVector(new(value.R, value.G));
        WriteVector(new(value.B, value.A));
    }
}
