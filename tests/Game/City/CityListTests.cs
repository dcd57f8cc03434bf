namespace Fenggu.Game.Tests;

public sealed class CityListTests : CityTest
{
    [Theory]
    [InlineData(100, "尊崇")]
    [InlineData(99, "爱戴")]
    [InlineData(67, "爱戴")]
    [InlineData(66, "友好")]
    [InlineData(34, "友好")]
    [InlineData(33, "陌生")]
    public void Standing_is_shown_as_a_word(int standing, string word)
    {
        City.f_guanxi = standing;
        Assert.Equal([word], Cells(Table([City], "影响力")));
    }

    [Fact]
    public void Counted_columns_stay_as_they_were_at_init_and_the_rows_own_are_live()
    {
        var soldiers = City.Soldiers();
        City.f_bingli = 1;
        var table = Table([City], "兵力", "士气");
        City.GetBuQus()[0].f_qty = 0;
        City.f_shiqi = 7;
        table.ShowScrollView();
        Assert.Equal([$"{soldiers}", "7"], Cells(table));
    }

    [Theory]
    [InlineData(FangZhen.攻城略地, "洛阳")]
    [InlineData(FangZhen.领土守备, "—")]
    public void A_target_shows_only_under_attack_and_what_is_missing_is_a_dash(FangZhen direction, string target)
    {
        City.f_fangzhen = direction;
        City.f_fangzhentarget = "洛阳";
        City.f_shili = "";
        City.f_taishou = "";
        Assert.Equal([target, "—", "—"], Cells(Table([City], "目标", "势力", "太守")));
    }

    [Fact]
    public void An_expense_above_the_income_is_an_alert()
    {
        Color Expense() => Table([City], "粮食支出").ScrollView.Rows.First().Cells.Single().Color;
        Assert.Equal(Color.Black, Expense());
        City.GetBuQus()[0].f_qty = 1_000_000;
        Assert.Equal(CityPage._Alert, Expense());
    }

    [Fact]
    public void The_newest_key_orders_and_the_older_breaks_its_ties()
    {
        var table = Table([.. M_S_City.All], "兵力", "规模");
        User.Click("兵力");
        User.Click("规模");
        Assert.Equal(M_S_City.All.OrderByDescending(city => city.f_guimo).ThenByDescending(city => city.Soldiers()), table.GetRowList());
    }

    [Fact]
    public void The_plain_list_leaves_out_the_dead_and_turns_its_order_at_the_second_click()
    {
        var dead = City.GetWuJiangs()[^1];
        dead.f_isdead = true;
        var list = GameWindow.ShowWindow(new Window(Window.Wide, Window.Tall)).Body.Add(new CityWuJiang().Grown());
        list.Init(City);
        User.Click("忠诚");
        Assert.Equal(City.GetWuJiangs().Min(person => person.f_zhongcheng), list._WuJiangs[0].f_zhongcheng);
        User.Click("忠诚");
        Assert.Equal(City.GetWuJiangs().Max(person => person.f_zhongcheng), list._WuJiangs[0].f_zhongcheng);
        Assert.DoesNotContain(dead, list._WuJiangs);
        list.ClearSort();
        list.UpdateWuJiang();
        Assert.Equal(ShenFen.君主, list._WuJiangs[0].f_shenfen);
    }

    [Fact]
    public void The_picker_lists_only_the_cities_that_the_player_governs()
    {
        City.f_taishou = ZhuJue.I.f_name;
        GameWindow.ShowCityRenShiWindow().init(ZhuJue.I);
        Assert.Equal([City], User.Find<CityScrollView>().GetRowList());
    }

    static IEnumerable<string> Cells(CityScrollView table) => table.ScrollView.Rows.First().Cells.Select(cell => cell.PlainText);

    static CityScrollView Table(List<M_S_City> cities, params string[] columns)
    {
        var table = GameWindow.ShowWindow(new Window(Window.Wide, Window.Tall)).Body.Add(new CityScrollView());
        table.Init(cities, (index, city, row) => row.init(city, index, null));
        table.AddItems(columns);
        table.ShowScrollView();
        return table;
    }
}
