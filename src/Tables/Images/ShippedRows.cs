namespace Fenggu.Tables;

/// <summary>The rows of the saved tables as they are shipped, kept outside the tables: what a save is compared with.</summary>
sealed class ShippedRows(List<TableContent> contents)
{
    readonly Dictionary<RowId, Row> rows = contents.SelectMany(content => content.Rows).ToDictionary(row => row.Id);
    readonly HashSet<Table> filled = [.. contents.Where(content => content.Rows.Count > 0).Select(content => content.Table)];

    public bool HasAny(Table table) => filled.Contains(table);

    public Row? OriginalOf(Row row) => row.Id.IsShipped ? rows.GetValueOrDefault(row.Id) : null;
}
