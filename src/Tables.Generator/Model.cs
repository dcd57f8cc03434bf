using System.Globalization;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Fenggu.Tables.Generator;

/// <summary>A row class as it is declared.</summary>
sealed class TableModel(INamedTypeSymbol type)
{
    public string Name => type.Name;

    public string Namespace => type.ContainingNamespace.ToDisplayString();

    /// <summary>Without the name column, which is column 0 of every table.</summary>
    public List<ColumnModel> Columns { get; } =
        [.. type.GetMembers().OfType<IPropertySymbol>().Where(p => p.IsPartialDefinition).Select((p, i) => new ColumnModel(p, i + 1))];
}

/// <summary>A column as it is declared.</summary>
sealed class ColumnModel(IPropertySymbol property, int position)
{
    public int Position => position;

    public string Property => property.Name;

    public string Name => property.Name.Substring(2);

    public Location Location => property.Locations[0];

    public string Type => property.Type.ToDisplayString();

    public string Element => ElementType.ToDisplayString().TrimEnd('?');

    public string ElementName => ElementType.Name;

    public bool IsList => property.Type is INamedTypeSymbol { Name: "List", Arity: 1 };

    public bool IsIndexed => Has(property, "Indexed") != null;

    public bool IsRunTime => Has(property, "RunTime") != null;

    /// <summary>The member of `ColumnKind`.</summary>
    public string Kind => ElementKind + (IsList ? "List" : "");

    public string? Fault =>
        !Property.StartsWith("f_", StringComparison.Ordinal) ? "a column's name begins with f_"
        : ElementKind == null || Kind == "ColorList" ? $"no column can hold {Type}"
        : IsIndexed && Kind is not ("Text" or "Link") ? "only texts and single links can be indexed"
        : HasUnnumberedMember ? $"saves store the numbers of {ElementName}: write them out"
        : null;

    public string? Default => Has(property, "Default")?.ConstructorArguments[0].Value switch
    {
        null => null,
        string text => SymbolDisplay.FormatLiteral(text, quote: true),
        bool flag => flag ? "true" : "false",
        var number => $"({Type})({Convert.ToString(number, CultureInfo.InvariantCulture)})",
    };

    bool HasUnnumberedMember => ElementType.TypeKind == TypeKind.Enum && ElementType.GetMembers()
        .SelectMany(member => member.DeclaringSyntaxReferences)
        .Any(declared => declared.GetSyntax() is EnumMemberDeclarationSyntax { EqualsValue: null });

    ITypeSymbol ElementType => IsList ? ((INamedTypeSymbol)property.Type).TypeArguments[0] : property.Type;

    string? ElementKind => ElementType switch
    {
        { SpecialType: SpecialType.System_String } => "Text",
        { SpecialType: SpecialType.System_Int32 } => "Integer",
        { SpecialType: SpecialType.System_Single } => "Real",
        { SpecialType: SpecialType.System_Boolean } => "Flag",
        { TypeKind: TypeKind.Enum } => "Enumeration",
        { Name: "Vector2" } => "Vector",
        { Name: "Color" } => "Color",
        var other => Has(other, "Table") != null ? "Link" : null,
    };

    static AttributeData? Has(ISymbol symbol, string attribute) =>
        symbol.GetAttributes().FirstOrDefault(data => data.AttributeClass?.Name == attribute + "Attribute");
}
