using System.Runtime.InteropServices;

namespace Fenggu.Tables;

/// <summary>What the generator gives every row class.</summary>
public interface IRowClass
{
    static abstract Table Definition { get; }
}

/// <summary>Makes the row objects of one table.</summary>
public interface IRowFactory
{
    Row Create();
}

/// <summary>The members that all row classes share. "First" always means first in table order.</summary>
public abstract class Row<T> : Row where T : Row<T>, IRowClass
{
    public static Table<T> Table => (Table<T>)T.Definition;

    public static TableEvents Events => TableEvents.Hub;

    public static Column _f_name => Table.Columns[0];

    /// <summary>The rows themselves: walk a copy when rows come or go meanwhile.</summary>
    public static IReadOnlyList<T> All => Table.Items;

    public static int CountEntities => Table.Items.Count;

    public static T? FindEntity(Predicate<T>? filter = null)
    {
        foreach (var row in CollectionsMarshal.AsSpan(Table.Items))
            if (filter == null || filter(row)) return row;
        return null;
    }

    /// <summary>The rows that pass the filter, in table order or stably sorted.</summary>
    public static List<T> FindEntities(Predicate<T>? filter = null, List<T>? result = null, Comparison<T>? comparison = null)
    {
        result?.Clear();
        result ??= [];
        foreach (var row in CollectionsMarshal.AsSpan(Table.Items))
            if (filter == null || filter(row)) result.Add(row);
        if (comparison == null) return result;
        var sorted = result.Order(Comparer<T>.Create(comparison)).ToArray();
        result.Clear();
        result.AddRange(sorted);
        return result;
    }

    /// <summary>Visits the rows that were there when it began; one deleted meanwhile is passed over.</summary>
    public static void ForEachEntity(Action<T> action, Predicate<T>? filter = null, Comparison<T>? comparison = null)
    {
        var sorted = comparison != null;
        foreach (var row in FindEntities(sorted ? filter : null, null, comparison))
            if (!row.IsDeleted && (sorted || filter == null || filter(row))) action(row);
    }

    public static T GetEntity(int index) => Table.Items[index];

    public static T? GetEntity(RowId id) => (T?)Table.Find(id);

    public static T? GetEntity(string? name) => (T?)Table.Find(name);

    /// <summary>The row of this name, which must be there.</summary>
    public static T Require(string? name) => GetEntity(name) ?? throw new KeyNotFoundException($"{Table.Name} has no row 「{name}」.");

    public static T NewEntity() => (T)Table.Add();

    public static T NewEntity(RowId id) => (T)Table.Add(id);

    public static T NewEntity(Action<T> initialiser) => (T)Table.Add(null, row => initialiser((T)row));

    /// <summary>A new last row with the same values, the name included.</summary>
    public T Duplicate() => NewEntity(copy => copy.CopyFrom(this));

    protected static List<T> Matches(int position, object? value)
    {
        var rows = Table.Matches(position, value);
        var matches = new List<T>(rows.Count);
        for (var i = 0; i < rows.Count; i++) matches.Add((T)rows[i]);
        return matches;
    }

    protected static T? FirstMatch(int position, object? value) => Table.Matches(position, value) is [var first, ..] ? (T)first : null;
}
