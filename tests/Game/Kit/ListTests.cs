namespace Fenggu.Game.Tests;

public class ListTests : KitTest
{
    static List<M_S_WuJiang> Persons(int count, Action<M_S_WuJiang, int> shape) => [.. Enumerable.Range(0, count).Select(index =>
    {
        var person = General($"p{index}");
        person.f_xing = $"{index}";
        person.f_shenfen = ShenFen.一般;
        shape(person, index);
        return person;
    })];

    WuJiangScrollView Show(List<M_S_WuJiang> persons, params string[] columns)
    {
        var list = GameWindow.ShowWindow(new Window(Window.Narrow, Window.Tall)).Body.Add(new WuJiangScrollView());
        list.Init(persons, (index, person, row) => row.init(person, index, clicked => Trace.Add(clicked.f_name)));
        list.AddItems(columns);
        list.ShowScrollView();
        User.Advance(0);
        return list;
    }

    static string Order(WuJiangScrollView list) => string.Concat(list.ScrollView.Rows.Select(row => row.NameLable.Value));

    static string Cells(WuJiangScrollView list) =>
        string.Join(' ', list.ScrollView.Rows.SelectMany(row => row.Cells).Select(cell => cell.Value));

    [Fact]
    public void A_jump_through_a_long_list_leaves_no_blank_row_and_makes_no_new_one()
    {
        var list = Show(Persons(480, (person, index) => person.f_old = index), "年龄");
        var pool = list.ScrollView.Rows.ToHashSet();
        list.ScrollView.Offset = 300 * MultipleScrollOption.RowHeight;
        Assert.Equal(string.Join(' ', Enumerable.Range(300, pool.Count)), Cells(list));
        Assert.True(pool.Count < 16 && pool.SetEquals(list.ScrollView.Rows));

        list.ScrollView.ToBottom();
        User.Settle();
        User.Click(list.ScrollView.Rows.Last());
        Assert.Equal(["p479"], Trace);
    }

    [Fact]
    public void The_newest_key_sorts_and_the_one_before_breaks_ties()
    {
        var list = Show(Persons(4, (p, i) =>
        {
            p.f_old = i;
            p.f_shiqi = i % 2;
            p.f_qinmi = i / 2;
        }), "年龄", "士气", "亲密");
        foreach (var (title, order) in new[] { ("年龄", "3210"), ("年龄", "0123"), ("士气", "1302"), ("亲密", "3210"), ("亲密", "1032"), ("士气", "0213") })
        {
            User.Click(title);
            Assert.Equal(order, Order(list));
        }
    }

    [Fact]
    public void Column_pages_that_fit_are_shown_together_and_wrap_round()
    {
        var list = Show(Persons(1, (p, _) =>
        {
            p.f_old = 20;
            p.f_shiqi = 70;
            p.f_qinmi = 130;
            p.f_zi = "";
        }));
        foreach (var (index, name) in new[] { "年龄", "士气", "亲密", "字", "性别", "没有的" }.Index()) list.AddItem(index / 2, index, name);
        list.ShowScrollView();
        Assert.Equal("20 70 100 —", Cells(list));
        User.Click("上一页");
        Assert.Equal("男", Cells(list));
        User.Press(Key.Right);
        Assert.Equal("20 70 100 —", Cells(list));
    }

    [Fact]
    public void The_player_is_shown_no_rating_and_sorts_below_all_who_have_one()
    {
        var persons = Persons(3, (person, _) =>
        {
            person.f_npctype = NPCType.武将;
            person.f_rare = WuJiang_Rare.绝;
        });
        persons[0].f_npctype = NPCType.主角;
        persons[1].f_rare = WuJiang_Rare.丁;
        var list = Show(persons, "评价");
        User.Click("评价");
        Assert.Equal("绝 丁 —", Cells(list));
    }

    [Theory]
    [InlineData("官阶", "1230", "— 八品 一品 —")]
    [InlineData("忠诚", "1320", "— 100 100 —")]
    [InlineData("指挥", "1230", null)]
    [InlineData("状态", "0123", "良好 一般 困乏 疲惫")]
    public void Rulers_and_free_men_have_their_own_places(string column, string upwards, string? cells)
    {
        var persons = Persons(4, (person, index) => person.f_work_times = index);
        persons[0].f_shenfen = ShenFen.君主;
        persons[1].f_shenfen = ShenFen.在野;
        persons[1].f_guanjie = GuanJie.无;
        persons[2].f_guanjie = GuanJie.八品;
        persons[2].f_zhongcheng = 130;
        persons[3].f_guanjie = column == "指挥" ? GuanJie.二品 : GuanJie.一品;
        persons[3].f_zhongcheng = 120;
        var list = Show(persons, column);
        list.SortClick(new(0, SortUpDown.Up));
        Assert.Equal(upwards, Order(list));
        if (cells != null) Assert.Equal(cells, Cells(list));
    }

    [Fact]
    public void Cells_follow_the_player_and_the_kind_of_life()
    {
        var persons = Persons(1, (p, _) =>
        {
            p.f_old = 30;
            p.f_teammate_type = TeammateType.同僚;
            p.f_r_junshi = 80;
            p.f_work_times = 3;
        });
        Player.f_shenfen = ShenFen.一般;
        Assert.Equal("30 同僚 80 40", Cells(Show(persons, "年龄", "关系", "军事", "军事_w")));
        persons[0].f_shili = "";
        Player.f_shenfen = ShenFen.君主;
        State.f_is_huanxiang = true;
        Assert.Equal("— 亲信 × —", Cells(Show(persons, "年龄", "关系", "方阵", "势力")));
    }

    [Fact]
    public void A_column_can_be_any_cell_of_the_row_or_of_a_linked_one()
    {
        var list = Stage.Current.Layer(1).Add(new MultipleScrollView<M_S_BaoWu, CommonBaoWuOption>());
        list.Init([Item(Player, ItemType.文集), Item(Player, ItemType.弓, equipped: true)], (index, item, row) => row.init(item, index, null));
        list.AddItem<ItemType>(0, 0, "种类", "baowu", "itemtype");
        list.AddItem<bool>(0, 1, "装备", "zhuangbeizhong");
        list.ShowScrollView();
        list.SortClick(new(0, SortUpDown.Up));
        Assert.Equal(["弓", "○", "文集", "×"], list.ScrollView.Rows.SelectMany(row => row.Cells).Select(cell => cell.Value));
    }
}
