namespace Fenggu.Game;

/// <summary>
/// The list of pages and windows: equally high rows in a hollow, of which only those in view exist. It takes the room that is left.
/// </summary>
public sealed class ScrollViewContentVertical<TRow> : RecyclingList<TRow> where TRow : Node, new()
{
    Action<int, TRow>? initAction;
    Text? notice;

    public ScrollViewContentVertical(float rowHeight, float gap = 0) : base(rowHeight, () => new TRow(), gap)
    {
        Grow = 1;
        Background = Art.Well;
    }

    /// <summary>Shown in place of rows when there are none.</summary>
    public string EmptyText { get; set; } = "暂无";

    /// <summary>Shows a new list from its top. The binder must set every part of a row, since rows are used again.</summary>
    public void init(int ItemCount, Action<int, TRow> action, bool keepOffset = false)
    {
        initAction = action;
        Show(ItemCount, (row, index) => initAction(index, row), keepOffset);
        notice?.Destroy();
        if (ItemCount == 0) notice = Add(new Text(EmptyText, Theme.Body, Theme.Faded) { Anchor = Anchor.Center });
    }

    /// <summary>For the rows bound from now on.</summary>
    public void SetAction(Action<int, TRow> binder) => initAction = binder;

    public void ToBottom() => ScrollToEnd();
}
