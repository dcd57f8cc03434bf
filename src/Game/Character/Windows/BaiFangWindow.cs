namespace Fenggu.Game;

/// <summary>拜访: the generals who live in this city; choosing one leads into his residence.</summary>
public sealed class BaiFangWindow : Window
{
    static readonly string[][] ColumnPages =
        [["评价", "亲密", "职别"], ["军事", "内政", "谋略"], ["文才", "武艺"], ["字", "年龄", "性别"], ["官职", "官阶"], ["身份", "忠诚"]];

    readonly WuJiangScrollView WuJiangScroll = new();

    public BaiFangWindow() : base(Wide, Tall)
    {
        Title = "拜访";
        WuJiangScroll.ScrollView.EmptyText = "城中无人可访";
        Body.Add(WuJiangScroll);
    }

    public static List<M_S_WuJiang> Hosts() =>
        M_S_WuJiang.By_suoshu(Option.I.f_city).FindAll(person => !person.IsPlayer() && person.isDengChang() && person.f_shili != "");

    public void init()
    {
        WuJiangScroll.Init(Hosts(), (index, person, row) => row.With(_ => row.ShowsSelection = false).init(person, index, SelectWuJiang));
        var position = 0;
        foreach (var (page, columns) in ColumnPages.Index())
            foreach (var column in columns) WuJiangScroll.AddItem(page, position++, column);
        WuJiangScroll.ShowScrollView();
    }

    public void SelectWuJiang(M_S_WuJiang person)
    {
        CityManager.EnterFuDi(person);
        Close();
    }
}
