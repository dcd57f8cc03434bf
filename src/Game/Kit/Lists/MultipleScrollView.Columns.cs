namespace Fenggu.Game;

// The columns a list knows by name, and picking those to show.
public partial class MultipleScrollView<T, TRow>
{
    readonly Dictionary<string, SortItem<T>> _Items = [];

    public static string GetBoolStr(bool b) => b ? "○" : "×";

    public static string GetStr(string? str) => string.IsNullOrEmpty(str) ? "—" : str;

    /// <summary>Makes a column known: how it writes a cell, and how it orders two rows upwards.</summary>
    public void SetItem(string name, Action<T, Text> writer, Comparison<T> comparer, SortSize size = SortSize.小) =>
        _Items[name] = new(name, writer, comparer, size);

    /// <summary>Makes a column known that sorts by a value and shows it, or another text, in ink or another colour.</summary>
    public void SetColumn<TValue>(
        string name, Func<T, TValue> value, Func<T, string>? text = null, Func<T, Color>? color = null, SortSize size = SortSize.小) =>
        SetItem(name, (row, cell) =>
        {
            cell.Value = text?.Invoke(row) ?? TextOf(value(row));
            cell.Color = color?.Invoke(row) ?? Theme.Ink;
        }, (a, b) => Compare(value(a), value(b)), size);

    /// <summary>Makes links of the names in a known column; a row for which there is no action keeps its plain text.</summary>
    public void SetLink(string name, Func<T, Action?> link)
    {
        var plain = _Items[name];
        SetItem(name, (row, cell) =>
        {
            plain.SetValue(row, cell);
            if (link(row) is { } follow)
            {
                cell.Links = _ => follow;
                cell.Color = Theme.Azure;
            }
        }, plain.Sort, plain.size);
    }

    /// <summary>Gives known columns room for so many digits, with a gap to their neighbours.</summary>
    public void SetDigits(int digits, params IEnumerable<string> names)
    {
        const float digitWidth = 22, gap = 24;
        foreach (var name in names) _Items[name] = _Items[name] with { MinWidth = digits * digitWidth + gap };
    }

    /// <summary>Shows a known column; an unknown name adds nothing.</summary>
    public void AddItem(int page, int index, string name)
    {
        if (_Items.TryGetValue(name, out var column)) AddItem(page, index, name, name, column.size);
    }

    public void AddItem(int page, int index, string name, string showname, SortSize size)
    {
        if (_Items.TryGetValue(name, out var column))
            _SortItems.Add(column with { page = page, index = index, showname = showname, size = size });
    }

    /// <summary>Shows known columns after those added so far, as many at a time as there is room for.</summary>
    public void AddItems(params IEnumerable<string> names)
    {
        foreach (var name in names)
            AddItem(_SortItems.Max(column => (int?)column.page) + 1 ?? 0, _SortItems.Max(column => (int?)column.index) + 1 ?? 0, name);
    }

    /// <summary>Shows a column of the rows' own table.</summary>
    public void AddItem<TValue>(int page, int index, string showname, string dbname) =>
        AddValues(page, index, showname, row => row.Get<TValue>(dbname));

    /// <summary>Shows a column of the row that the link <paramref name="relation"/> leads to.</summary>
    public void AddItem<TValue>(int page, int index, string showname, string relation, string dbname) =>
        AddValues(page, index, showname, row => row.Get<Row?>(relation) is { } linked ? (object?)linked.Get<TValue>(dbname) : null);

    void AddValues<TValue>(int page, int index, string showname, Func<T, TValue> value)
    {
        SetColumn(showname, value);
        AddItem(page, index, showname);
    }

    static string TextOf<TValue>(TValue value) => value is bool flag ? GetBoolStr(flag) : GetStr(value?.ToString());

    static int Compare<TValue>(TValue a, TValue b) => (a, b) switch
    {
        (string left, string right) when float.TryParse(left, out var x) && float.TryParse(right, out var y) => x.CompareTo(y),
        (string left, string right) => string.CompareOrdinal(left, right),
        _ => Comparer<TValue>.Default.Compare(a, b),
    };
}
