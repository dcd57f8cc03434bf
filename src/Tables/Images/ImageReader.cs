using System.Text;
using IdForm = Fenggu.Tables.ImageWriter.IdForm;

namespace Fenggu.Tables;

/// <summary>The rows of one table as an image holds them, not yet in the table.</summary>
sealed record TableContent(Table Table, List<Row> Rows, ulong RowsMade, List<RowId> DeletedShipped)
{
    public void Install() => Table.Replace(Rows, RowsMade, DeletedShipped);
}

/// <summary>
/// Reads what <see cref="ImageWriter"/> wrote, whole, without touching any table. Tables and columns that the game no longer
/// has are passed over; columns that the image lacks keep their defaults. A save is read over a copy of the shipped rows.
/// </summary>
sealed class ImageReader(Database database, IReadOnlyList<Table> allowed, List<TableContent> shipped, byte[] image)
    : BinaryReader(new MemoryStream(image))
{
    const int MostReserved = 4096;

    readonly Dictionary<string, TableContent> contents = shipped.ToDictionary(content => content.Table.Name);
    readonly Dictionary<string, List<Entry>> listed = [];
    readonly Dictionary<RowId, Row> known = shipped.SelectMany(content => content.Rows).ToDictionary(row => row.Id);
    readonly HashSet<string> names = [];
    bool isLinkLost;

    /// <summary>The cells whose link led to a row that this release no longer has.</summary>
    public List<(Row Row, Column Column)> LostLinks { get; } = [];

    public static List<TableContent> Read(Database database, byte[] image, IReadOnlyList<Table> allowed) =>
        new ImageReader(database, allowed, [], image).ReadAll();

    public List<TableContent> ReadAll()
    {
        try
        {
            foreach (var (table, entries) in ReadList(ReadHead))
                for (var columns = ReadCount(); columns > 0; columns--) ReadColumn(table, entries);
            return BaseStream.Position == image.Length ? [.. contents.Values] : throw new FormatException("Bytes are left over.");
        }
        catch (Exception failure) when (failure is IOException or FormatException or ArgumentException)
        {
            throw new InvalidDataException("The image cannot be read.", failure);
        }
    }

    /// <summary>The table's rows will be the shipped ones that play has left, in their order, and then its own.</summary>
    (Table? Table, List<Entry> Entries) ReadHead()
    {
        var name = ReadString();
        var table = database.Find(name) is { } found && allowed.Contains(found) ? found : null;
        if (table == null) Log.Info($"{name} is gone, and its rows are dropped from the save.");
        var rowsMade = (ulong)Read7BitEncodedInt64();
        var heads = ReadList(() => ReadOwnId(table));
        var deleted = ReadList(() => ReadOwnId(table).Id);
        if (table == null) return (null, heads.ConvertAll(head => new Entry(null, head.IsChanged)));
        if (heads.DistinctBy(head => head.Id).Count() != heads.Count) throw new FormatException($"Two rows of {table.Name} have one id.");

        foreach (var id in deleted) known.Remove(id);
        var rows = contents.GetValueOrDefault(table.Name)?.Rows.FindAll(row => known.ContainsKey(row.Id)) ?? [];
        var entries = heads.ConvertAll(head => new Entry(RowFor(table, head.Id, head.IsChanged, rows), head.IsChanged));
        listed.Add(table.Name, entries);
        contents[table.Name] = new TableContent(table, rows, rowsMade, deleted);
        return (table, entries);
    }

    /// <summary>Null for the changes to a row that is shipped no more.</summary>
    Row? RowFor(Table table, RowId id, bool isChanged, List<Row> rows)
    {
        if (id.IsShipped && known.TryGetValue(id, out var original) && original.Owner == table) return original;
        if (isChanged)
        {
            Log.Info($"A row of {table.Name} is shipped no more, and is dropped from the save.");
            return null;
        }
        rows.Add(table.Create(id));
        return rows[^1];
    }

    void ReadColumn(Table? table, List<Entry> entries)
    {
        var name = ReadString();
        var kind = (ColumnKind)ReadByte();
        var target = kind is ColumnKind.Link or ColumnKind.LinkList ? ReadString() : null;
        var read = target != null ? LinkReader(kind, target) : ValueReader(kind);
        var column = table?.FindColumn(name);
        var fits = column?.Kind == kind && (target == null || column.Type!.Name == target);
        if (table != null && !fits) Log.Info($"{table.Name}.{name} is gone, and its values are dropped from the save.");
        foreach (var (row, isChanged) in entries)
        {
            if (isChanged && !ReadBoolean()) continue;
            isLinkLost = false;
            var cell = read();
            if (!fits || row is null) continue;
            row.SetCell(column!.Position, cell);
            if (isLinkLost) LostLinks.Add((row, column));
        }
    }

    Func<object?> ValueReader(ColumnKind kind) => kind switch
    {
        ColumnKind.Text => ReadText,
        ColumnKind.Integer or ColumnKind.Enumeration => () => Boxes.Of(ReadInteger()),
        ColumnKind.Real => () => ReadSingle(),
        ColumnKind.Flag => () => Boxes.Of(ReadBoolean()),
        ColumnKind.Vector => () => ReadVector(),
        ColumnKind.Color => () => new Color(ReadSingle(), ReadSingle(), ReadSingle(), ReadSingle()),
        ColumnKind.TextList => ListReader(ReadText),
        ColumnKind.IntegerList or ColumnKind.EnumerationList => ListReader(ReadInteger),
        ColumnKind.RealList => ListReader(ReadSingle),
        ColumnKind.FlagList => ListReader(ReadBoolean),
        ColumnKind.VectorList => ListReader(ReadVector),
        _ => throw new FormatException($"No column is of kind {kind}."),
    };

    Func<object?> LinkReader(ColumnKind kind, string targetName)
    {
        var entries = listed.GetValueOrDefault(targetName);
        var table = database.Find(targetName);
        var rows = contents.GetValueOrDefault(targetName)?.Rows;
        Dictionary<RowId, Row>? byId = null;
        Row? Find(RowId id) => rows == null ? table?.Find(id) : (byId ??= rows.ToDictionary(row => row.Id)).GetValueOrDefault(id);
        Row? ReadPosition()
        {
            var position = Read7BitEncodedInt();
            return position == 0 ? null : Noting(entries?[position - 1].Row);
        }
        Row? ReadKey() => ReadId(table, (IdForm)ReadByte()) is { } id ? Noting(Find(id)) : null;
        Func<Row?> read = ReadBoolean() ? ReadPosition : ReadKey;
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
        // A long list grows as it is read: a forged one would reserve what it never brings.
        var items = new List<T>(Math.Min(count, MostReserved));
        for (var i = 0; i < count; i++) items.Add(read());
        return items;
    }

    int ReadCount() =>
        Read7BitEncodedInt() is >= 0 and var count && count <= image.Length - BaseStream.Position
            ? count
            : throw new FormatException("A list is longer than the image.");

    Row? Noting(Row? linked)
    {
        isLinkLost |= linked is null;
        return linked;
    }

    (RowId Id, bool IsChanged) ReadOwnId(Table? table)
    {
        var form = (IdForm)ReadByte();
        return (ReadId(table, form) ?? throw new FormatException("A row has no id."), form == IdForm.Changed);
    }

    RowId? ReadId(Table? table, IdForm form)
    {
        if (form == IdForm.None) return null;
        if (form == IdForm.Given) return new RowId(ReadUInt64(), ReadUInt64());
        var low = form == IdForm.Fresh ? (ulong)Read7BitEncodedInt64() : ReadUInt64();
        return table == null ? default : form == IdForm.Fresh ? RowId.Fresh(table, low) : RowId.Shipped(table, low);
    }

    /// <summary>Most texts are names that stand in many cells: equal ones become one.</summary>
    string ReadText()
    {
        const int longestName = 64;
        var length = ReadCount();
        var bytes = image.AsSpan((int)BaseStream.Position, length);
        BaseStream.Position += length;
        if (bytes.Length is 0 or > longestName) return Encoding.UTF8.GetString(bytes);
        Span<char> letters = stackalloc char[longestName];
        letters = letters[..Encoding.UTF8.GetChars(bytes, letters)];
        if (names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(letters, out var known)) return known;
        var name = new string(letters);
        names.Add(name);
        return name;
    }

    int ReadInteger()
    {
        var folded = Read7BitEncodedInt();
        return (folded >>> 1) ^ -(folded & 1);
    }

    Vector2 ReadVector() => new(ReadSingle(), ReadSingle());

    readonly record struct Entry(Row? Row, bool IsChanged);
}
