namespace Fenggu.Game;

/// <summary>How wide a column is.</summary>
public enum SortSize { 小, 中, 大 }

/// <summary>`Up` is ascending.</summary>
public enum SortUpDown { Up, Down, No }

/// <summary>A sort key: the index of a column, and a direction.</summary>
public readonly record struct MultipleSort(int index, SortUpDown type);

/// <summary>A column of a sortable list: its caption, how it writes a cell, how it orders two rows upwards.</summary>
public sealed record SortItem<T>(string showname, Action<T, Text> SetValue, Comparison<T> Sort, SortSize size = SortSize.小)
{
    public int page { get; init; }

    /// <summary>Its place from the left, and its identity: no two columns of a list share one.</summary>
    public int index { get; init; }

    /// <summary>For figures that are longer than its size holds.</summary>
    public float MinWidth { get; init; }

    /// <summary>The least it needs; the columns in view share the room that is left in the same proportion.</summary>
    public float Width => Math.Max(MinWidth, size switch { SortSize.小 => 128, SortSize.中 => 192, _ => 256 });
}
