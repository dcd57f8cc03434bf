using System.Globalization;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Fenggu.Tables.Generator;

/// <summary>A row class as it is declared, in plain values: two that are equal write the same text, so nothing is written anew.</summary>
sealed class TableModel(INamedTypeSymbol type) : IEquatable<TableModel>
{
    public string Name { get; } = type.Name;

    public string Namespace { get; } = type.ContainingNamespace.ToDisplayString();

    /// <summary>Without the name column, which is column 0 of every table.</summary>
    public ColumnModel[] Columns { get; } = [.. ColumnsOf(type).Select((property, index) => new ColumnModel(property, index + 1))];

    public bool Equals(TableModel? other) =>
        other != null && Name == other.Name && Namespace == other.Namespace && Columns.SequenceEqual(other.Columns);

    public override bool Equals(object? other) => Equals(other as TableModel);

    public override int GetHashCode() => Name.GetHashCode();

    static IEnumerable<IPropertySymbol> ColumnsOf(INamedTypeSymbol type)
    {
        var own = Properties(type).Where(property => property.IsPartialDefinition);
        var shared = type.Interfaces.Where(set => ColumnModel.Has(set, "Columns") != null).SelectMany(Properties);
        return own.Concat(shared);
    }

    static IEnumerable<IPropertySymbol> Properties(INamedTypeSymbol type) => type.GetMembers().OfType<IPropertySymbol>();
}

/// <summary>A column as it is declared. It must not hold a symbol, which differs after every letter typed.</summary>
sealed record ColumnModel
{
    public ColumnModel(IPropertySymbol property, int position)
    {
        var element = property.Type is INamedTypeSymbol { Name: "List", Arity: 1 } list ? list.TypeArguments[0] : property.Type;
        Position = position;
        Property = property.Name;
        Type = property.Type.ToDisplayString();
        IsPartial = property.IsPartialDefinition;
        Element = element.ToDisplayString().TrimEnd('?');
        ElementName = element.Name;
        IsList = !ReferenceEquals(element, property.Type);
        IsIndexed = Has(property, "Indexed") != null;
        IsRunTime = Has(property, "RunTime") != null;
        Kind = KindOf(element) + (IsList ? "List" : "");
        Default = Literal(Has(property, "Default")?.ConstructorArguments[0].Value);
        Fault = FaultOf(property, element);
        FaultyPlace = Fault == null ? null : property.Locations[0];
    }

    public int Position { get; }

    public string Property { get; }

    public string Name => Property.Substring(2);

    public string Type { get; }

    /// <summary>Declared by the row class itself, not by a set of columns that it shares.</summary>
    public bool IsPartial { get; }

    public string Element { get; }

    public string ElementName { get; }

    public bool IsList { get; }

    /// <summary>A link that every row has, so its type needs no question mark.</summary>
    public bool IsRequired => Kind == "Link" && !Type.EndsWith("?", StringComparison.Ordinal);

    public bool IsIndexed { get; }

    public bool IsRunTime { get; }

    /// <summary>The member of `ColumnKind`.</summary>
    public string Kind { get; }

    public string? Default { get; }

    public string? Fault { get; }

    public Location? FaultyPlace { get; }

    public static AttributeData? Has(ISymbol symbol, string attribute) =>
        symbol.GetAttributes().FirstOrDefault(data => data.AttributeClass?.Name == attribute + "Attribute");

    string? FaultOf(IPropertySymbol property, ITypeSymbol element) =>
        !Property.StartsWith("f_", StringComparison.Ordinal) ? "a column's name begins with f_"
        : Kind is "" or "List" or "ColorList" ? $"no column can hold {Type}"
        : IsIndexed && Kind is not ("Text" or "Link") ? "only texts and single links can be indexed"
        : HasUnnumberedMember(element) ? $"saves store the numbers of {ElementName}: write them out"
        : !IsPartial && (Has(property, "Names") ?? Has(property, "Vital")) != null ? "[Names] and [Vital] are read only on a class's own columns"
        : null;

    string? Literal(object? value) => value switch
    {
        null => null,
        string text => SymbolDisplay.FormatLiteral(text, quote: true),
        bool flag => flag ? "true" : "false",
        _ => $"({Type})({Convert.ToString(value, CultureInfo.InvariantCulture)})",
    };

    static bool HasUnnumberedMember(ITypeSymbol element) => element.TypeKind == TypeKind.Enum && element.GetMembers()
        .SelectMany(member => member.DeclaringSyntaxReferences)
        .Any(declared => declared.GetSyntax() is EnumMemberDeclarationSyntax { EqualsValue: null });

    static string? KindOf(ITypeSymbol element) => element switch
    {
        { SpecialType: SpecialType.System_String } => "Text",
        { SpecialType: SpecialType.System_Int32 } => "Integer",
        { SpecialType: SpecialType.System_Single } => "Real",
        { SpecialType: SpecialType.System_Boolean } => "Flag",
        { TypeKind: TypeKind.Enum } => "Enumeration",
        { Name: "Vector2" } => "Vector",
        { Name: "Color" } => "Color",
        _ => Has(element, "Table") != null ? "Link" : null,
    };
}
