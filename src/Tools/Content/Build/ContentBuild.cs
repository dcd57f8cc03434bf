namespace Fenggu.Tools;

/// <summary>One run from the authored text into empty tables, with everything it found wrong.</summary>
sealed class ContentBuild(string root)
{
    readonly Dictionary<Row, Place> origins = new(ReferenceEqualityComparer.Instance);
    readonly List<(Row Row, SheetLine Line)> patches = [];
    readonly Dictionary<string, List<SheetLine>> sheets = [];
    readonly List<ContentError> errors = [];

    public string Root => root;

    public IReadOnlyList<ContentError> Errors => [.. errors.Distinct()];

    /// <summary>Builds everything in a content folder, the game's own unless another is given.</summary>
    public static ContentBuild Run(string? root = null)
    {
        var build = new ContentBuild(root ?? Assets.Root);
        var loader = new TableLoader(build);
        Catalogue.Database.Empty();
        WallClock.Fixed = new DateTime(2026, 1, 1);
        ID.Reset();
        loader.LoadAll();
        foreach (var step in Discover.All<IContentStep>().OrderBy(step => step.Stage))
        {
            build.Guarded(step, () => step.Run(build));
            loader.ResolveWaiting();
        }
        loader.ReportUnresolved();
        return build;
    }

    public void RunChecks()
    {
        foreach (var check in Discover.All<IContentCheck>()) Guarded(check, () => check.Check(this));
    }

    /// <summary>The lines of a CSV file below the content folder.</summary>
    public IReadOnlyList<SheetLine> Sheet(string file) => sheets.GetOrAdd(file, _ => SheetLine.ReadAll(this, file));

    public string Text(string file) => File.ReadAllText(Path.Combine(root, file));

    /// <summary>Remembers the line that a step made a row from, so that errors of the row name it.</summary>
    public T From<T>(Place place, T row) where T : Row
    {
        origins[row] = place;
        return row;
    }

    public Place PlaceOf(Row row) => origins.TryGetValue(row, out var place) ? place : new Place(row.Owner.Name);

    /// <summary>Where one cell of a row was written: a patch may have set it in another file.</summary>
    public Place PlaceOf(Row row, string column) =>
        patches.FindLast(patch => patch.Row == row && patch.Line.Headers.Contains(column)).Line?.Place ?? PlaceOf(row);

    /// <summary>The file in which a table's rows begin, for what is wrong with no single row.</summary>
    public string FileOf<T>() where T : Row<T>, IRowClass => Row<T>.All is [var first, ..] ? PlaceOf(first).File : Row<T>.Table.Name;

    public void Error(Place place, string text) => errors.Add(new ContentError(place, text));

    public void Error(string file, string text) => Error(new Place(file), text);

    public void Error(Row row, string text) => Error(PlaceOf(row), $"「{row.f_name}」 {text}");

    /// <summary>Reports a word that is none of the known ones, with the nearest of them.</summary>
    public void Unknown(Place place, string what, string word, IEnumerable<string> known) =>
        Error(place, $"{what}「{word}」 unknown" + (Spelling.Nearest(word, known) is { } nearest ? $", did you mean 「{nearest}」?" : ""));

    public void Unknown(Place place, string what, string name, Table table) => Unknown(place, what, name, table.Rows.Select(row => row.f_name));

    /// <summary>The row of that name; where there is none, an error.</summary>
    public T? Find<T>(Place place, string what, string name) where T : Row<T>, IRowClass
    {
        var row = Row<T>.GetEntity(name);
        if (row == null) Unknown(place, what, name, Row<T>.Table);
        return row;
    }

    /// <summary>Rows that the rules look up by name.</summary>
    public void Require<T>(params IEnumerable<string> names) where T : Row<T>, IRowClass
    {
        foreach (var name in names) Find<T>(new Place(FileOf<T>()), "the rules need a row, but ", name);
    }

    public static ulong SeedOf(string name) => name.Aggregate(0UL, (seed, letter) => seed * 131 + letter);

    internal void NotePatch(Row row, SheetLine line) => patches.Add((row, line));

    void Guarded(object part, Action run)
    {
        var name = part.GetType().Name;
        Session.Begin(SeedOf(name));
        try
        {
            run();
        }
        catch (Exception thrown)
        {
            // What a constructor throws arrives wrapped, when its class was found by its type.
            var failure = thrown.GetBaseException();
            Error(name, $"failed: {failure.Message} {failure.StackTrace?.Split('\n').FirstOrDefault(line => line.Contains("Fenggu"))?.Trim()}");
        }
    }
}
