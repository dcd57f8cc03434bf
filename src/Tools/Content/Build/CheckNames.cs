using System.Reflection;

namespace Fenggu.Tools;

/// <summary>Every column marked `[Names]` holds only names of rows that exist.</summary>
sealed class CheckNames : IContentCheck
{
    public void Check(ContentBuild build)
    {
        foreach (var table in Catalogue.Database.Tables)
            foreach (var column in table.Columns)
                if (table.RowClass.GetProperty("f_" + column.Name)?.GetCustomAttribute<NamesAttribute>() is { } names)
                    Check(build, table, column, names);
    }

    static void Check(ContentBuild build, Table table, Column column, NamesAttribute names)
    {
        var target = Catalogue.Database.Find(names.RowClass.Name)!;
        foreach (var row in table.Rows)
        {
            var cell = row.GetCell(column.Position);
            foreach (var name in cell as List<string> ?? [(string)cell!])
                if (name != "" && !names.Or.Contains(name) && target.Find(name) == null)
                    build.Unknown(build.PlaceOf(row, column.Name), column.Name, name, target);
        }
    }
}
