namespace Fenggu.Game;

/// <summary>The items tab: a person's items, sorted by kind or by worth at will.</summary>
public sealed class CharacterBaoWu : VBox
{
    public enum BaowuSortType { 无, 种类Up, 种类Down, 价值Up, 价值Down }

    readonly ScrollViewContentVertical<BaoWuOption> scrollView = new(BaoWuOption.RowHeight) { EmptyText = "身无长物" };
    readonly Picture ZhongLeiImg = Arrow(), JiaZhiImg = Arrow();
    readonly Text count = new("", 36, Theme.Faded) { Grow = 1 };
    M_S_WuJiang? _WuJiang;
    BaowuSortType sortType;

    public CharacterBaoWu() : base(gap: 14) =>
        Add(new HBox(14) { count, SortButton("种类", SortZhongLei, ZhongLeiImg), SortButton("价值", SortJiaZhi, JiaZhiImg) }, scrollView);

    public List<M_S_BaoWu> _BaoWus { get; private set; } = [];

    public static void selectBaoWu(M_S_BaoWu item)
    {
        GameWindow.ShowNewBaoWuWindow().init(item);
        GameTutor.Next("宝物");
    }

    public void init(M_S_WuJiang person) => _WuJiang = person;

    public void ClearSort() => sortType = BaowuSortType.无;

    public void SortZhongLei() => SortBy(BaowuSortType.种类Up, BaowuSortType.种类Down);

    public void SortJiaZhi() => SortBy(BaowuSortType.价值Up, BaowuSortType.价值Down);

    /// <param name="keepPlace">The list stays where the player has scrolled it.</param>
    public void UpdateBaowu(bool keepPlace = false)
    {
        _BaoWus = [.. (_WuJiang?.Items() ?? []).OrderBy(item => SortKey(item.f_baowu))];
        count.Value = $"共 {_BaoWus.Count} 件";
        ShowArrow(ZhongLeiImg, BaowuSortType.种类Up, BaowuSortType.种类Down);
        ShowArrow(JiaZhiImg, BaowuSortType.价值Up, BaowuSortType.价值Down);
        scrollView.init(_BaoWus.Count, (index, row) => row.init(_BaoWus[index], index, selectBaoWu), keepPlace);
    }

    static Picture Arrow() => new Picture(Art.Arrow, 26, 26) { Tint = Theme.Vermilion }.Anchored(Anchor.Right, 6);

    static GameButton SortButton(string caption, Action sort, Picture arrow) =>
        GameButton.Small(caption, sort).Sized(width: 190).With(button => button.Add(arrow));

    int SortKey(M_G_BaoWu kind) => sortType switch
    {
        BaowuSortType.种类Up => (int)kind.f_itemtype,
        BaowuSortType.种类Down => -(int)kind.f_itemtype,
        BaowuSortType.价值Up => (int)kind.f_rare,
        BaowuSortType.价值Down => -(int)kind.f_rare,
        _ => 0,
    };

    void SortBy(BaowuSortType up, BaowuSortType down)
    {
        sortType = sortType == up ? down : up;
        UpdateBaowu();
    }

    void ShowArrow(Picture arrow, BaowuSortType up, BaowuSortType down)
    {
        arrow.Active = sortType == up || sortType == down;
        arrow.Rotation = sortType == down ? 180 : 0;
    }
}
