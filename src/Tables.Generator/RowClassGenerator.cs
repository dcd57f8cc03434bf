using Microsoft.CodeAnalysis;

namespace Fenggu.Tables.Generator;

/// <summary>Fills every class marked `[Table]` and lists them all in the `Catalogue`.</summary>
[Generator]
public sealed class RowClassGenerator : IIncrementalGenerator
{
    static readonly DiagnosticDescriptor BadColumn = new("TAB001", "Bad column", "{0}: {1}", "Tables", DiagnosticSeverity.Error, true);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var tables = context.SyntaxProvider.ForAttributeWithMetadataName(
            "Fenggu.Tables.TableAttribute", (_, _) => true, (found, _) => new TableModel((INamedTypeSymbol)found.TargetSymbol));
        context.RegisterSourceOutput(tables.Collect(), (output, all) => Write(output, [.. all.OrderBy(t => t.Name, StringComparer.Ordinal)]));
    }

    static void Write(SourceProductionContext output, List<TableModel> tables)
    {
        if (tables.Count == 0) return;
        var columns = tables.SelectMany(table => table.Columns.Select(column => (Table: table, Column: column))).ToLookup(c => c.Column.Fault == null);
        foreach (var (_, column) in columns[false])
            output.ReportDiagnostic(Diagnostic.Create(BadColumn, column.FaultyPlace, column.Property, column.Fault));
        var sound = columns[true].ToLookup(c => c.Table, c => c.Column);
        var links = columns[true].Where(c => c.Column.Kind is "Link" or "LinkList").ToLookup(c => c.Column.ElementName);
        foreach (var table in tables)
            output.AddSource(table.Name + ".g.cs", RowClassText.Of(table, [.. sound[table]], links[table.Name]));
        output.AddSource("Catalogue.g.cs", $$"""
            namespace {{tables[0].Namespace}};

            /// <summary>All tables.</summary>
            public static class Catalogue
            {
                public static Fenggu.Tables.Database Database { get; } = new([{{string.Join(", ", tables.Select(t => t.Name + ".Definition"))}}]);
            }
            """);
    }
}
