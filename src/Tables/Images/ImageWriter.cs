namespace Fenggu.Tables;

/// <summary>
/// Writes tables as bytes: first every table's name and row ids, so that links can point ahead, then its columns one after
/// the other, each under its name and kind, so that a later release can still read them. Given the shipped rows, it writes of
/// these only the cells that play has changed.
/// </summary>
sealed class ImageWriter(Database database, IReadOnlyList<Table> tables, ShippedRows? shipped, Stream stream) : BinaryWriter(stream)
{
    /// <summary>A save is made within a click, so its columns are written side by side.</summary>
    internal static readonly int Hands = Math.Clamp(Environment.ProcessorCount / 2, 1, 4);

    /// <summary>`Changed` is a shipped row of which only changes follow.</summary>
    internal enum IdForm : byte { None, Fresh, Shipped, Given, Changed }

    public static byte[] Write(Database database, IReadOnlyList<Table> tables, ShippedRows? shipped = null)
    {
        foreach (var stream in database.Scratch) stream.SetLength(0);
        var writers = Array.ConvertAll(database.Scratch, stream => new ImageWriter(database, tables, shipped, stream));
        var head = writers[0];
        var hands = writers[1..];
        var listed = ShareOut(hands, tables, (hand, table) => hand.Listed(table));
        var columns = tables.SelectMany((table, index) => table.Columns.Select(column => (Table: index, Column: column))).ToList();
        var pieces = ShareOut(hands, columns, (hand, part) =>
            hand.Piece(() => hand.WriteColumn(tables[part.Table], listed[part.Table], part.Column)));
        return Join([head.Piece(() => head.WriteHeads(listed)), .. pieces]);
    }

    /// <summary>Each hand takes the next piece of work when it is free; the results stand in the order of the work.</summary>
    static TResult[] ShareOut<T, TResult>(ImageWriter[] hands, IReadOnlyList<T> work, Func<ImageWriter, T, TResult> carryOut)
    {
        var results = new TResult[work.Count];
        var taken = -1;
        Parallel.For(0, hands.Length, hand =>
        {
            for (var next = Interlocked.Increment(ref taken); next < work.Count; next = Interlocked.Increment(ref taken))
                results[next] = carryOut(hands[hand], work[next]);
        });
        return results;
    }

    static byte[] Join(Stretch[] pieces)
    {
        var image = GC.AllocateUninitializedArray<byte>(pieces.Sum(piece => piece.Length));
        var filled = 0;
        foreach (var (stream, start, length) in pieces)
        {
            Array.Copy(stream.GetBuffer(), start, image, filled, length);
            filled += length;
        }
        return image;
    }

    Stretch Piece(Action write)
    {
        var start = (int)BaseStream.Position;
        write();
        return new((MemoryStream)BaseStream, start, (int)BaseStream.Position - start);
    }

    void WriteHeads(List<(Row Row, Row? Original)>[] listed)
    {
        Write7BitEncodedInt(tables.Count);
        foreach (var (table, rows) in tables.Zip(listed))
        {
            Write(table.Name);
            Write7BitEncodedInt64((long)table.RowsMade);
            WriteList(rows, entry => WriteId(table, entry.Row.Id, isChanged: entry.Original is not null));
            WriteList(table.DeletedShipped, id => WriteId(table, id));
        }
    }

    List<(Row Row, Row? Original)> Listed(Table table)
    {
        var listed = new List<(Row, Row?)>(table.Rows.Count);
        foreach (var row in table.Rows)
        {
            var original = shipped?.OriginalOf(row);
            if (original is null || table.Columns.Any(column => Differs(row, original, column))) listed.Add((row, original));
        }
        return listed;
    }

    static bool Differs(Row row, Row original, Column column) => !Cells.Equal(row.GetCell(column.Position), original.GetCell(column.Position));

    void WriteColumn(Table table, List<(Row Row, Row? Original)> rows, Column column)
    {
        if (column.Position == 0) Write7BitEncodedInt(table.Columns.Count);
        Write(column.Name);
        Write((byte)column.Kind);
        var write = column.IsLink ? BeginLinks(column) : ValueWriter(column.Kind);
        foreach (var (row, original) in rows)
        {
            var isWritten = original is null || Differs(row, original, column);
            if (original is not null) Write(isWritten);
            if (isWritten) write(row.GetCell(column.Position));
        }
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

    /// <summary>A link into a table that the image lists whole is a position counted from 1; any other is an id.</summary>
    Action<object?> BeginLinks(Column column)
    {
        var target = database.TargetOf(column);
        var inside = tables.Contains(target) && shipped?.HasAny(target) != true;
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

    void WriteId(Table table, RowId? optional, bool isChanged = false)
    {
        var id = optional.GetValueOrDefault();
        var form = optional == null ? IdForm.None
            : isChanged ? IdForm.Changed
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

    sealed record Stretch(MemoryStream Stream, int Start, int Length);
}
