using System.Reflection;

namespace Fenggu.Tools;

/// <summary>A link whose type says that every row has it is set in every shipped row.</summary>
sealed class CheckLinks : IContentCheck
{
    public void Check(ContentBuild build)
    {
        var nullability = new NullabilityInfoContext();
        foreach (var table in Catalogue.Database.Tables)
            foreach (var column in table.Columns.Where(column => column.Kind == ColumnKind.Link))
            {
                var property = table.RowClass.GetProperty("f_" + column.Name)!;
                if (nullability.Create(property).ReadState == NullabilityState.Nullable) continue;
                foreach (var row in table.Rows.Where(row => row.GetCell(column.Position) is null)) build.Error(row, $"needs a {column.Name}");
            }
    }
}
