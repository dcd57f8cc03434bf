namespace Fenggu.Tables;

/// <summary>What a column holds. Saves store these numbers.</summary>
public enum ColumnKind : byte
{
    Text, Integer, Real, Flag, Enumeration, Vector, Color, Link,
    TextList, IntegerList, RealList, FlagList, EnumerationList, VectorList, LinkList,
}

/// <summary>One column of a table.</summary>
/// <param name="Name">Without the `f_` of its property.</param>
/// <param name="Type">The enumeration or the linked row class, where the kind has one.</param>
public sealed record Column(int Position, string Name, ColumnKind Kind, Type? Type = null, bool IsRunTime = false)
{
    public bool IsLink => Kind is ColumnKind.Link or ColumnKind.LinkList;
}
