namespace Fenggu.Game;

/// <summary>A plain list of those who serve in a city, to be ordered by standing or by loyalty. No screen uses it at present.</summary>
public sealed class CityWuJiang : VBox
{
    public enum WuJiangSortType { 无, 身份Up, 身份Down, 忠诚Up, 忠诚Down }

    const int OnlyColumn = 0;

    readonly MultipleScrollTitle ShenFenImg, ZhongChengImg;
    readonly ScrollViewContentVertical<CityWuJiangOption> scrollView = new(MultipleScrollOption.RowHeight);
    WuJiangSortType sortType;
    M_S_City? _City;

    public CityWuJiang()
    {
        ShenFenImg = new("身份", 1, OnlyColumn, _ => SortShenFen());
        ZhongChengImg = new("忠诚", 1, OnlyColumn, _ => SortZhongCheng());
        Add(new HBox { Height = 80, Align = Align.Stretch, Background = Theme.Ebony, Children = { ShenFenImg, ZhongChengImg } });
        Add(scrollView);
    }

    public List<M_S_WuJiang> _WuJiangs { get; private set; } = [];

    public void Init(M_S_City city) => _City = city;

    public void UpdateWuJiang()
    {
        _WuJiangs = [.. Ordered(M_S_WuJiang.By_suoshu(_City!.f_name).Where(person => person.isDengChang() && person.f_shili != ""))];
        scrollView.init(_WuJiangs.Count, initWuJiang);
    }

    public void SortShenFen() => Sort(WuJiangSortType.身份Up, WuJiangSortType.身份Down);

    public void SortZhongCheng() => Sort(WuJiangSortType.忠诚Up, WuJiangSortType.忠诚Down);

    public void ClearSort()
    {
        sortType = WuJiangSortType.无;
        ShowArrows();
    }

    void initWuJiang(int index, CityWuJiangOption row) => row.Init(_WuJiangs[index], index);

    IEnumerable<M_S_WuJiang> Ordered(IEnumerable<M_S_WuJiang> persons) => sortType switch
    {
        WuJiangSortType.身份Up => persons.OrderBy(person => person.f_shenfen),
        WuJiangSortType.身份Down => persons.OrderByDescending(person => person.f_shenfen),
        WuJiangSortType.忠诚Up => persons.OrderBy(person => person.f_zhongcheng),
        WuJiangSortType.忠诚Down => persons.OrderByDescending(person => person.f_zhongcheng),
        _ => persons.OrderBy(person => person.f_shenfen).ThenByDescending(person => person.f_guanjie),
    };

    void Sort(WuJiangSortType up, WuJiangSortType down)
    {
        sortType = sortType == up ? down : up;
        ShowArrows();
        UpdateWuJiang();
    }

    void ShowArrows()
    {
        ShenFenImg.MSV_SetArrow(Arrow(WuJiangSortType.身份Up, WuJiangSortType.身份Down));
        ZhongChengImg.MSV_SetArrow(Arrow(WuJiangSortType.忠诚Up, WuJiangSortType.忠诚Down));
    }

    MultipleSort Arrow(WuJiangSortType up, WuJiangSortType down) =>
        new(OnlyColumn, sortType == up ? SortUpDown.Up : sortType == down ? SortUpDown.Down : SortUpDown.No);
}
