namespace Fenggu.Tools;

/// <summary>
/// Loads the CSV files that are named after a table. A link or a patch whose row isn't there yet waits, since a step of the
/// build may still make it.
/// </summary>
sealed class TableLoader(ContentBuild build)
{
    /// <summary>Something to do once the rows of these names exist.</summary>
    sealed record Waiting(Place Place, string What, Table Table, List<string> Names, Action<List<Row>> Finish);

    readonly Database database = Catalogue.Database;
    List<Waiting> waiting = [];

    public void LoadAll()
    {
        var files = Directory.EnumerateFiles(build.Root, "M_*.csv", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(build.Root, path).Replace('\\', '/'))
            .OrderBy(Path.GetFileNameWithoutExtension, StringComparer.Ordinal).ThenBy(file => file, StringComparer.Ordinal);
        foreach (var file in files) Load(file);
        ResolveWaiting();
    }

    public void ResolveWaiting()
    {
        for (var progress = true; progress;)
        {
            var ready = waiting.ToLookup(item => item.Names.All(name => item.Table.Find(name) != null));
            waiting = [.. ready[false]];
            progress = ready[true].Any();
            foreach (var item in ready[true]) item.Finish(item.Names.ConvertAll(name => item.Table.Find(name)!));
        }
    }

    public void ReportUnresolved()
    {
        foreach (var item in waiting)
            foreach (var name in item.Names.Where(name => item.Table.Find(name) == null))
                build.Unknown(item.Place, item.What, name, item.Table);
    }

    void Load(string file)
    {
        var fileName = Path.GetFileName(file);
        var tableName = fileName.Split('.', '+')[0];
        if (database.Find(tableName) is not { } table)
        {
            build.Unknown(new Place(file), "table", tableName, database.Tables.Select(known => known.Name));
            return;
        }
        foreach (var line in build.Sheet(file))
        {
            if (fileName.Contains('+')) waiting.Add(new Waiting(line, "name", table, [line["name"]], rows => Patch(rows[0], line)));
            else Fill(build.From(line, table.Add()), line);
        }
    }

    void Patch(Row row, SheetLine line)
    {
        build.NotePatch(row, line);
        Fill(row, line);
    }

    void Fill(Row row, SheetLine line)
    {
        foreach (var header in line.Headers)
        {
            if (row.Owner.FindColumn(header) is not { } column)
                build.Unknown(line.HeaderPlace, "column", header, row.Owner.Columns.Select(known => known.Name));
            else if (line[header] == "") continue;
            else if (column.IsLink) waiting.Add(LinkOf(row, column, line));
            else row.SetCell(column.Position, Parse(column, line));
        }
    }

    Waiting LinkOf(Row row, Column column, SheetLine line) => column.Kind == ColumnKind.Link
        ? new Waiting(line, column.Name, database.TargetOf(column), [line[column.Name]], rows => row.SetCell(column.Position, rows[0]))
        : new Waiting(line, column.Name, database.TargetOf(column), line.List(column.Name), rows => row.SetCell(column.Position, rows));

    static object Parse(Column column, SheetLine line)
    {
        var header = column.Name;
        return column.Kind switch
        {
            ColumnKind.Text => line[header],
            ColumnKind.Integer => line.Int(header),
            ColumnKind.Real => line.Real(header),
            ColumnKind.Flag => line.Flag(header),
            ColumnKind.Enumeration => line.ParseEnum(header, line[header], column.Type!),
            ColumnKind.Vector => line.Vector(header),
            ColumnKind.Color => line.Color(header),
            ColumnKind.TextList => line.List(header),
            ColumnKind.IntegerList => line.List(header).ConvertAll(text => line.ParseInt(header, text)),
            ColumnKind.RealList => line.List(header).ConvertAll(text => line.ParseReal(header, text)),
            ColumnKind.FlagList => line.List(header).ConvertAll(text => line.ParseFlag(header, text)),
            ColumnKind.EnumerationList => line.List(header).ConvertAll(text => line.ParseEnum(header, text, column.Type!)),
            _ => line.List(header).ConvertAll(text => line.ParseVector(header, text)),
        };
    }
}
