namespace Fenggu.Tables.Generator;

/// <summary>The generated half of a row class.</summary>
static class RowClassText
{
    public static string Of(
        TableModel table, ColumnModel[] columns, IEnumerable<(TableModel Source, ColumnModel Column)> inbound) => $$"""
        #nullable enable
        using Fenggu.Tables;

        namespace {{table.Namespace}};

        partial class {{table.Name}} : Row<{{table.Name}}>, IRowClass
        {
            {{table.Name}}() { }

            public static Table Definition { get; } = new Table<{{table.Name}}>(new Factory(),
            [
                new(0, "name", ColumnKind.Text),
                {{Lines(columns.Select(Definition), 2)}}
            ]);

            public override Table Owner => Definition;

            {{Lines(columns.SelectMany(column => Members(table, column)), 1)}}

            {{Lines(inbound.Select(link => Inbound(link.Source, link.Column)), 1)}}

            public override object? GetCell(int position) => position switch
            {
                0 => f_name,
                {{Lines(columns.Select(column => $"{column.Position} => {Cell(column)},"), 2)}}
                _ => throw new ArgumentOutOfRangeException(nameof(position)),
            };

            public override void SetCell(int position, object? value)
            {
                switch (position)
                {
                    case 0: f_name = (string)value!; break;
                    {{Lines(columns.Select(column => $"case {column.Position}: {Store(column)}; break;"), 3)}}
                    default: throw new ArgumentOutOfRangeException(nameof(position));
                }
            }

            sealed class Factory : IRowFactory
            {
                public Row Create() => new {{table.Name}}();
            }
        }
        """;

    static string Lines(IEnumerable<string> lines, int depth) => string.Join("\n" + new string(' ', depth * 4), lines);

    static string Field(ColumnModel c) => "_" + c.Name + "_";

    /// <summary>Lists of enumerations and links are copies both ways, so they are stored in one form for all tables.</summary>
    static string Stored(ColumnModel c) => c.Kind switch
    {
        "EnumerationList" => "List<int>",
        "LinkList" => "List<Row>",
        "Link" => c.Element + "?",
        _ => c.Type,
    };

    static string Definition(ColumnModel c)
    {
        var type = c.Kind is "Enumeration" or "EnumerationList" or "Link" or "LinkList" ? $"typeof({c.Element})" : "null";
        return $"new({c.Position}, \"{c.Name}\", ColumnKind.{c.Kind}, {type}, {(c.IsRunTime ? "true" : "false")}),";
    }

    static IEnumerable<string> Members(TableModel table, ColumnModel c)
    {
        var field = Field(c);
        var (get, value) = c.Kind switch
        {
            "Text" => (field, "value ?? \"\""),
            "Link" => ($"Live({field}){(c.IsRequired ? "!" : "")}", "value"),
            "LinkList" => ($"Live<{c.Element}>({field})", "value == null ? null : [.. value.OfType<Row>()]"),
            "EnumerationList" => ($"{field}?.ConvertAll(n => ({c.Element})n) ?? []", "value?.ConvertAll(member => (int)member)"),
            _ => (c.IsList ? $"{field} ??= []" : field, "value"),
        };
        var fresh = c.Default ?? (c.Kind == "Text" ? "\"\"" : null);
        var reindex = c.IsIndexed ? $"Reindex({c.Position}, {field}, {value}); " : "";
        yield return $"{Stored(c)}{(c.IsList ? "?" : "")} {field}{(fresh == null ? "" : " = " + fresh)};";
        yield return $"public {(c.IsPartial ? "partial " : "")}{c.Type} {c.Property} {{ get => {get}; set {{ {reindex}{field} = {value}; }} }}";
        yield return $"public static Column _{c.Property} => Definition.Columns[{c.Position}];";
        if (c.IsIndexed)
        {
            yield return $"public static List<{table.Name}> By_{c.Name}({c.Element}? value) => Matches({c.Position}, value);";
            yield return $"public static {table.Name}? FirstBy_{c.Name}({c.Element}? value) => FirstMatch({c.Position}, value);";
        }
        if (c.Kind == "LinkList")
        {
            const string guard = "ArgumentNullException.ThrowIfNull(row);";
            yield return $"public void {c.Property}_Add({c.Element} row) {{ {guard} ({field} ??= []).Add(row); }}";
            yield return $"public void {c.Property}_Remove({c.Element} row) {{ {guard} {field}?.RemoveAll(row.Equals); }}";
        }
    }

    static string Inbound(TableModel source, ColumnModel c) =>
        $"public List<{source.Name}> Related{source.Name.Substring(2)}ListUsing{c.Name}Relation => "
        + $"{source.Name}.FindEntities(row => row.{c.Property}{(c.IsList ? ".Contains(this)" : " == this")});";

    static string Cell(ColumnModel c) => c.Kind switch
    {
        "Enumeration" => $"global::Fenggu.Tables.Boxes.Of((int){Field(c)})",
        "Integer" or "Flag" => $"global::Fenggu.Tables.Boxes.Of({Field(c)})",
        _ => c.IsList ? $"{Field(c)} ??= []" : Field(c),
    };

    static string Store(ColumnModel c) =>
        c.Kind == "Enumeration" ? $"{Field(c)} = ({c.Type})(int)value!"
        : $"{(c.IsList ? Field(c) : c.Property)} = ({Stored(c)})value!";
}
