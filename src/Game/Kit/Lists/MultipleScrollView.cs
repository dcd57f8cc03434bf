namespace Fenggu.Game;

/// <summary>
/// A sortable table: `Init`, add columns, `ShowScrollView`. A click on a title sorts by it and keeps the sort before as the second key.
/// Columns come in pages; as many whole pages as the width holds are in view together.
/// </summary>
public partial class MultipleScrollView<T, TRow> : VBox where T : Row where TRow : MultipleScrollOption, new()
{
    const int TitleHeight = 80, FewestRows = 3;

    readonly List<SortItem<T>> _SortItems = [];
    readonly List<MultipleSort> _SortList = [];
    readonly HBox titles = new() { Grow = 1, Align = Align.Stretch, Margin = (0, 0, MultipleScrollOption.EndMargin, 0) };
    readonly Text corner = new("", Theme.Small, Theme.Gold) { Grow = 1, Align = Align.Center, Wrap = false, ShrinkToFit = true };
    readonly string subject;
    List<T> _RowList = [];
    Action<int, T, TRow>? _InitAction;
    List<SortItem<T>> inView = [];
    float roomForCells = float.PositiveInfinity;
    int _PageNum;

    /// <param name="subject">What the rows are, for the corner of the title bar.</param>
    public MultipleScrollView(string subject = "")
    {
        this.subject = subject;
        Grow = 1;
        PreButton = IconButton.Left("上一页", PrePage, 60).With(button => button.Shortcut = Key.Left);
        NextButton = IconButton.Right("下一页", NextPage, 60).With(button => button.Shortcut = Key.Right);
        var pager = new HBox { PreButton, corner, NextButton }.Sized(width: MultipleScrollOption.HeadWidth).Padded((24, 0));
        var ground = new Surface(Color.Rgb(0x3B2B1F), 4, Color.Rgb(0x8A6630));
        Add(new HBox { Height = TitleHeight, Align = Align.Stretch, Background = ground, Children = { pager, titles } }, ScrollView);
    }

    public ScrollViewContentVertical<TRow> ScrollView { get; } = new(MultipleScrollOption.RowHeight);

    public Button PreButton { get; }

    public Button NextButton { get; }

    /// <summary>Takes the list itself and sorts it in place. Columns and sort are dropped; the column page stays.</summary>
    public virtual void Init(List<T> rows, Action<int, T, TRow> initAction)
    {
        _RowList = rows;
        _InitAction = initAction;
        _SortItems.Clear();
        _SortList.Clear();
    }

    public List<T> GetRowList() => _RowList;

    public void ShowScrollView()
    {
        UpdateScrollView();
        ShowPage();
    }

    /// <summary>Sorts the rows and shows them from the top.</summary>
    public void UpdateScrollView()
    {
        if (_SortList.Count > 0) SortDataList();
        InitScrollView();
    }

    public void ShowPage()
    {
        var spreads = Spreads();
        var current = CurrentOf(spreads);
        inView = spreads.ElementAtOrDefault(current) ?? [];
        PreButton.Active = spreads.Count > 1;
        NextButton.Active = PreButton.Active;
        corner.Value = spreads.Count > 1 ? $"栏目 {current + 1}/{spreads.Count}" : subject;
        ShowTitles();
        ScrollView.Rebind();
    }

    /// <summary>For a window that is as high as its body: a short list leaves no empty field, and a long one scrolls.</summary>
    public void FitRows(int most)
    {
        Grow = 0;
        Height = TitleHeight + (Math.Clamp(_RowList.Count, FewestRows, most) + 0.2f) * MultipleScrollOption.RowHeight;
    }

    public void NextPage() => Turn(1);

    public void PrePage() => Turn(-1);

    public void SortClick(MultipleSort sortType)
    {
        if (_SortList is [.., var newest] && newest.index == sortType.index) _SortList.RemoveAt(_SortList.Count - 1);
        _SortList.Add(sortType);
        if (_SortList.Count > 2) _SortList.RemoveAt(0);
        UpdateScrollView();
        ShowArrow(sortType);
    }

    /// <summary>Back to the first page and to no sort, from the next `ShowScrollView` on.</summary>
    public void ClearSort()
    {
        _PageNum = 0;
        _SortList.Clear();
    }

    /// <summary>Forgets the sort and shows the first page. The rows stay in the order that they are in.</summary>
    public void ShowUnsorted()
    {
        ClearSort();
        ShowScrollView();
    }

    protected override void ArrangeContent(Rect inner)
    {
        var room = inner.Width - MultipleScrollOption.HeadWidth - MultipleScrollOption.EndMargin;
        if (room != roomForCells)
        {
            roomForCells = room;
            ShowPage();
        }
        base.ArrangeContent(inner);
    }

    /// <summary>The columns, in groups of whole pages that fit the width.</summary>
    List<List<SortItem<T>>> Spreads()
    {
        List<List<SortItem<T>>> spreads = [];
        foreach (var page in _SortItems.OrderBy(column => column.page).ThenBy(column => column.index).GroupBy(column => column.page))
        {
            if (spreads is [.., var last] && last.Concat(page).Sum(column => column.Width) <= roomForCells) last.AddRange(page);
            else spreads.Add([.. page]);
        }
        return spreads;
    }

    int CurrentOf(List<List<SortItem<T>>> spreads) => Math.Max(0, spreads.FindLastIndex(spread => spread[0].page <= _PageNum));

    void Turn(int by)
    {
        var spreads = Spreads();
        if (spreads.Count > 0) _PageNum = spreads[(CurrentOf(spreads) + by + spreads.Count) % spreads.Count][0].page;
        ShowPage();
    }

    void InitScrollView() => ScrollView.init(_RowList.Count, GetInitAction());

    Action<int, TRow> GetInitAction() => (index, row) =>
    {
        _InitAction!(index, _RowList[index], row);
        row.MSV_ChangePage(inView, _RowList[index]);
    };

    void ShowTitles()
    {
        titles.DestroyChildren();
        titles.Add(inView.Select(column => new MultipleScrollTitle(column.showname, column.Width, column.index, SortClick)));
        _SortList.ForEach(ShowArrow);
    }

    void ShowArrow(MultipleSort key)
    {
        foreach (var title in titles.Children.Cast<MultipleScrollTitle>()) title.MSV_SetArrow(key);
    }

    // The older key first: the sort is stable, so it survives as the order among ties of the newer.
    void SortDataList()
    {
        foreach (var key in _SortList)
        {
            var upwards = Comparer<T>.Create(_SortItems.First(column => column.index == key.index).Sort);
            List<T> sorted = [.. key.type == SortUpDown.Up ? _RowList.Order(upwards) : _RowList.OrderDescending(upwards)];
            _RowList.Clear();
            _RowList.AddRange(sorted);
        }
    }
}
