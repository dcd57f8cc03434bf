namespace Fenggu.Tables;

/// <summary>All tables of a game: loads the shipped content, makes and loads save images, returns to the shipped state.</summary>
public sealed class Database(IReadOnlyList<Table> tables)
{
    readonly Dictionary<string, Table> byName = tables.ToDictionary(table => table.Name);
    readonly List<Table> saved = [.. tables.Where(table => table.Family == Family.Saved)];
    byte[]? shippedSaved;
    ShippedRows? shippedRows;

    /// <summary>Cells of the other tables that a load must set anew: written in play, or links into the saved tables.</summary>
    List<(Row Row, int Position, object? Value)> shippedCells = [];

    public IReadOnlyList<Table> Tables => tables;

    /// <summary>Kept from image to image: growing buffers of megabytes anew would bring on a full collection in the middle of a save.</summary>
    internal MemoryStream[] Scratch { get; } = [.. Enumerable.Range(0, ImageWriter.Hands + 1).Select(_ => new MemoryStream())];

    public bool HasShippedContent => shippedSaved != null;

    public Table? Find(string name) => byName.GetValueOrDefault(name);

    public Table TargetOf(Column link) => byName[link.Type!.Name];

    /// <summary>Leaves every table without rows and forgets the shipped content: where a content build begins.</summary>
    public void Empty()
    {
        foreach (var table in tables) table.Replace([], 0, []);
        shippedSaved = null;
        shippedRows = null;
        shippedCells = [];
    }

    /// <summary>Makes what the tables hold now the shipped content, with ids that follow from the names, and returns its bytes.</summary>
    public byte[] MakePack()
    {
        foreach (var table in tables)
        {
            var namesakes = new Dictionary<string, int>();
            var rows = table.Rows.ToList();
            foreach (var row in rows)
            {
                var before = namesakes.GetValueOrDefault(row.f_name);
                row.Id = RowId.Shipped(table, row.f_name, before);
                namesakes[row.f_name] = before + 1;
            }
            table.Replace(rows, 0, []);
        }
        RememberShipped();
        return Envelope.Pack.Seal(ImageWriter.Write(this, tables));
    }

    public void LoadPack(byte[] pack)
    {
        var contents = ImageReader.Read(this, Envelope.Pack.Open(pack), tables);
        Empty();
        foreach (var content in contents) content.Install();
        RememberShipped();
        // Now, and not in the click that first saves.
        shippedRows = new(ReadShipped());
    }

    /// <summary>A copy of the saved tables as they are now.</summary>
    public SaveImage MakeImage() => new(ImageWriter.Write(this, saved, shippedRows ??= new(ReadShipped())));

    /// <summary>
    /// Replaces the saved tables by the shipped rows of this release with an image's changes and rows. No bytes leave the shipped
    /// content.
    /// </summary>
    /// <exception cref="InvalidDataException">The image is damaged or foreign. Nothing has been touched.</exception>
    /// <returns>The cells whose link led to a row that this release no longer has.</returns>
    public List<(Row Row, Column Column)> LoadImage(byte[]? image)
    {
        var shipped = ReadShipped();
        var reader = image is { Length: > 0 } ? new ImageReader(this, saved, shipped, Envelope.Save.Open(image)) : null;
        var contents = reader?.ReadAll() ?? shipped;
        foreach (var table in saved) table.Replace([], 0, []);
        foreach (var content in contents) content.Install();
        if (reader is { LostLinks.Count: > 0 }) Orphans.Drop(reader.LostLinks, saved);
        foreach (var (row, position, value) in shippedCells) row.SetCell(position, Cells.Relink(value));
        TableEvents.Hub.OnLoaded();
        return reader?.LostLinks ?? [];
    }

    /// <summary>Back to the shipped content. Rows outside the saved tables keep their objects.</summary>
    public void Clear() => LoadImage(null);

    /// <summary>Equal for equal saved tables, to the last cell.</summary>
    public string Hash() => RowId.Hash(ImageWriter.Write(this, saved)).ToString("x16");

    List<TableContent> ReadShipped() => shippedSaved == null ? [] : ImageReader.Read(this, shippedSaved, saved);

    void RememberShipped()
    {
        shippedRows = null;
        shippedSaved = ImageWriter.Write(this, saved);
        shippedCells = [];
        foreach (var table in tables.Where(table => table.Family != Family.Saved))
            foreach (var column in table.Columns.Where(c => c.IsRunTime || (c.IsLink && TargetOf(c).Family == Family.Saved)))
                foreach (var row in table.Rows)
                    shippedCells.Add((row, column.Position, Cells.Copy(row.GetCell(column.Position))));
    }
}
