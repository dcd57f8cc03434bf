namespace Fenggu.Samples;

/// <summary>The kinds of window that choose or list something, filled from a new life.</summary>
public static class ChooserSamples
{
    static readonly string[] Columns = ["势力", "所属", "身份", "年龄", "评价", "军事", "内政", "谋略", "文才", "武艺", "忠诚", "部曲", "官职", "状态"];

    static List<M_S_WuJiang> Generals => M_S_WuJiang.FindEntities(person => person.f_npctype.IsWuJiang() && person.isDengChang());

    /// <summary>Everybody of the scenario, sorted by two keys.</summary>
    [Sample("kit/list")]
    public static void List()
    {
        Begin();
        OpenList(Generals);
    }

    public static WuJiangScrollView OpenList(List<M_S_WuJiang> persons)
    {
        var page = GamePage.instance!.showPage(new Page { Title = "天下武将" });
        var list = page.Body.Add(new WuJiangScrollView());
        list.Init(persons, (index, person, row) => row.init(person, index, null));
        list.AddItems(Columns);
        list.ShowScrollView();
        list.SortClick(new(Columns.IndexOf("武艺"), SortUpDown.Down));
        list.SortClick(new(Columns.IndexOf("评价"), SortUpDown.Down));
        return list;
    }

    [Sample("kit/persons")]
    static void Persons()
    {
        Begin();
        var window = OpenPersons(Generals);
        new Driver().Click(window.List.ScrollView.Rows.ElementAt(2));
    }

    public static PersonChooserWindow OpenPersons(List<M_S_WuJiang> persons)
    {
        var window = GameWindow.ShowWindow(new PersonChooserWindow { Title = "选择同行之人" });
        window.Ask(persons, Columns, chosen => GameResult.Say(chosen.Select(person => person.FullName()).Join("、")), most: 3);
        return window;
    }

    [Sample("kit/items")]
    static void Items()
    {
        Begin();
        var items = M_S_BaoWu.FindEntities(item => item.f_baowu.f_isunique);
        GameWindow.ShowWindow(new ItemChooserWindow { Title = "选择宝物" }).Ask(items, chosen => GameResult.Say(chosen[0].f_showname));
        new Driver().Click(items[1].f_showname);
    }

    [Sample("kit/amount")]
    static void Amount()
    {
        Begin();
        var window = GameWindow.ShowWindow(new AmountWindow { Title = "买入粮食" });
        window.Speaker.Show(M_S_WuJiang.FindEntity(person => person.f_zhiye == "米商"));
        window.Speaker.Words.Say("[var=chenghu]来得正好，[var=zhujuecity]今年的新米刚刚入仓。要多少？");
        window.Ask(0, 5000, "石", amount => GameResult.Say($"买入{amount}石"));
        window.Amount.Value = 1800;
    }

    internal static void Begin()
    {
        QuickLife.Start();
        SampleScene.Open();
    }
}
