using System.Reflection;

namespace Fenggu.Tables;

/// <summary>Drops from a loaded save the rows whose kind a later release no longer has, and those that were part of them.</summary>
static class Orphans
{
    public static void Drop(List<(Row Row, Column Column)> lostLinks, List<Table> saved)
    {
        var vital = saved.SelectMany(table => table.Columns.Where(column => IsVital(table, column)).Select(column => (table, column))).ToList();
        var orphans = lostLinks.Where(lost => vital.Contains((lost.Row.Owner, lost.Column))).Select(lost => lost.Row).ToHashSet();
        while (orphans.Count > 0)
        {
            foreach (var orphan in orphans)
            {
                Log.Info($"{orphan} is dropped from the save: its kind is gone.");
                orphan.Delete();
            }
            var dropped = orphans;
            orphans = [.. vital.SelectMany(link => link.table.Rows.Where(row => row.GetCell(link.column.Position) is Row to && dropped.Contains(to)))];
        }
    }

    static bool IsVital(Table table, Column column) =>
        column.Kind == ColumnKind.Link && table.RowClass.GetProperty("f_" + column.Name)!.IsDefined(typeof(VitalAttribute));
}
