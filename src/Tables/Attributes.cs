namespace Fenggu.Tables;

/// <summary>Makes a partial class the row class of a table; its partial `f_` properties are the columns.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableAttribute : Attribute;

/// <summary>
/// Makes the properties of an interface columns of every row class that names it, after the class's own. `[Names]` and `[Vital]` can't
/// stand on them.
/// </summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class ColumnsAttribute : Attribute;

/// <summary>The value of this column in a fresh row.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class DefaultAttribute(object value) : Attribute
{
    public object Value => value;
}

/// <summary>The column holds names of rows of another table, or one of a few other words. The content check proves it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class NamesAttribute(Type rowClass, params string[] or) : Attribute
{
    public Type RowClass => rowClass;

    public IReadOnlyList<string> Or => or;
}

/// <summary>Gives a text or link column `By_column(value)` and `FirstBy_column(value)`, which answer without a scan.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class IndexedAttribute : Attribute;

/// <summary>A column of a shipped table that is written in play. Loading and clearing put its shipped values back.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class RunTimeAttribute : Attribute;

/// <summary>A link to the row's kind, or to what it is part of. When a later release lacks that, loading drops the row.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class VitalAttribute : Attribute;
