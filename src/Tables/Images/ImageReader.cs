using IdForm = Fenggu.Tables.ImageWriter.IdForm;

namespace Fenggu.Tables;

/// <summary>The rows of one table as an image holds them, not yet in the table.</summary>
sealed record TableContent(Table Table, List<Row> Rows, ulong RowsMade, List<RowId> DeletedShipped)
{
    public void Install() => Table.Replace(Rows, RowsMade, DeletedShipped);
}

/// <summary>
/// Reads what <see cref="ImageWriter"/> wrote, whole, without touching any table. Tables and columns that the game no longer
/// has are passed over; columns that the image lacks keep their defaults.
/// </summary>
sealed class ImageReader(Database database, IReadOnlyList<Table> allowed, byte[] image) : BinaryReader(new MemoryStream(image))
{
    readonly Dictionary<string, TableContent> contents = [];

    public static List<TableContent> Read(Database database, byte[] image, IReadOnlyList<Table> allowed)
    {
        try
        {
            return new ImageReader(database, allowed, image).ReadAll();
        }
        catch (Exception failure) when (failure is IOException or FormatException or ArgumentException)
        {
            throw new InvalidDataException("The image cannot be read.", failure);
        }
    }

    List<TableContent> ReadAll()
    {
        foreach (var (content, rowCount) in ReadList(ReadHead))
            for (var columns = ReadCount(); columns > 0; columns--) ReadColumn(content, rowCount);
        return BaseStream.Position == image.Length ? [.. contents.Values] : throw new FormatException("Bytes are left over.");
    }

    (TableContent? Content, int RowCount) ReadHead()
    {
        var table = database.Find(ReadString()) is { } known && allowed.Contains(known) ? known : null;
        var rowsMade = (ulong)Read7BitEncodedInt64();
        RowId ReadOwnId() => ReadId(table) ?? throw new FormatException("A row has no id.");
        var (ids, deleted) = (ReadList(ReadOwnId), ReadList(ReadOwnId));
        if (table == null) return (null, ids.Count);
        if (ids.ToHashSet().Count != ids.Count) throw new FormatException($"Two rows of {table.Name} have one id.");
        contents.Add(table.Name, new TableContent(table, ids.ConvertAll(table.Create), rowsMade, deleted));
        return (contents[table.Name], ids.Count);
    }

    void ReadColumn(TableContent? content, int rowCount)
    {
        var (name, kind) = (ReadString(), (ColumnKind)ReadByte());
        var target = kind is ColumnKind.Link or ColumnKind.LinkList ? ReadString() : null;
        var read = target != null ? LinkReader(kind, target) : ValueReader(kind);
        var column = content?.Table.FindColumn(name);
        var fits = column?.Kind == kind && (target == null || column.Type!.Name == target);
        for (var i = 0; i < rowCount; i++)
        {
            var cell = read();
            if (fits) content!.Rows[i].SetCell(column!.Position, cell);
        }
    }

    Func<object?> ValueReader(ColumnKind kind) => kind switch
    {
        ColumnKind.Text => ReadString,
        ColumnKind.Integer or ColumnKind.Enumeration => () => ReadInteger(),
        ColumnKind.Real => () => ReadSingle(),
        ColumnKind.Flag => () => ReadBoolean(),
        ColumnKind.Vector => () => ReadVector(),
        ColumnKind.Color => () => new Color(ReadSingle(), ReadSingle(), ReadSingle(), ReadSingle()),
        ColumnKind.TextList => ListReader(ReadString),
        ColumnKind.IntegerList or ColumnKind.EnumerationList => ListReader(ReadInteger),
        ColumnKind.RealList => ListReader(ReadSingle),
        ColumnKind.FlagList => ListReader(ReadBoolean),
        ColumnKind.VectorList => ListReader(ReadVector),
        _ => throw new FormatException($"No column is of kind {kind}."),
    };

    Func<object?> LinkReader(ColumnKind kind, string targetName)
    {
        var (rows, table) = (contents.GetValueOrDefault(targetName)?.Rows, database.Find(targetName));
        Func<Row?> read = ReadBoolean()
            ? () => Read7BitEncodedInt() is var position && position != 0 ? (rows?[position - 1]) : null
            : () => ReadId(table) is { } id ? table?.Find(id) : null;
        if (kind == ColumnKind.Link) return read;
        return () =>
        {
            var links = ReadList(read);
            links.RemoveAll(row => row is null);
            return links;
        };
    }

    Func<object?> ListReader<T>(Func<T> read) => () => ReadList(read);

    List<T> ReadList<T>(Func<T> read)
    {
        var count = ReadCount();
        var items = new List<T>(count);
        for (var i = 0; i < count; i++) items.Add(read());
        return items;
    }

    int ReadCount() =>
        Read7BitEncodedInt() is >= 0 and var count && count <= image.Length - BaseStream.Position
            ? count
            : throw new FormatException("A list is longer than the image.");

    RowId? ReadId(Table? table)
    {
        var form = (IdForm)ReadByte();
        if (form == IdForm.None) return null;
        if (form == IdForm.Given) return new RowId(ReadUInt64(), ReadUInt64());
        var low = form == IdForm.Fresh ? (ulong)Read7BitEncodedInt64() : ReadUInt64();
        return table == null ? default : form == IdForm.Fresh ? RowId.Fresh(table, low) : RowId.Shipped(table, low);
    }

    int ReadInteger()
    {
        var folded = Read7BitEncodedInt();
        return (folded >>> 1) ^ -(folded & 1);
    }

    Vector2 ReadVector() => new(ReadSingle(), ReadSingle());
}
