namespace Fenggu.Game.Tests;

public sealed class ItemCreationTests : ThingsTest
{
    [Theory]
    [InlineData("铁剑", 1, 0, 1, 1)]
    [InlineData("黄骠马", 1, 30, 1, 3)]
    [InlineData("尔雅", 1, 60, 2, 5)]
    [InlineData("吴钩", 2, 30, 4, 7)]
    [InlineData("论衡", 2, 60, 6, 10)]
    public void Bonus_lines_grow_with_the_grade(string name, int lines, int extraLinePercent, int least, int most)
    {
        var items = Many(name).Select(M_S_BaoWuDetail.By_baowu).ToList();
        Assert.All(items, item => Assert.InRange(item.Count, lines, lines + 1));
        Assert.All(items, item => Assert.Distinct(item.Select(line => line.f_attrname)));
        Assert.InRange(items.Count(item => item.Count > lines) / 20, extraLinePercent - 5, extraLinePercent + 5);
        var values = items.SelectMany(item => item).Where(line => !line.f_iszhushuxing).Select(line => line.f_value).ToList();
        Assert.Equal((least, most), (values.Min(), values.Max()));
    }

    [Fact]
    public void Half_of_the_finest_items_and_no_others_lead_with_a_main_rating()
    {
        Many("吴钩");
        Assert.DoesNotContain(M_S_BaoWuDetail.All, line => line.f_iszhushuxing);
        Many("神刀");
        var main = M_S_BaoWuDetail.FindEntities(line => line.f_iszhushuxing);
        Assert.InRange(main.Count, 900, 1100);
        Assert.Equal((1, 10), (main.Min(line => line.f_value), main.Max(line => line.f_value)));
        Assert.All(main, line => Assert.Same(line, M_S_BaoWuDetail.FirstBy_baowu(line.f_baowu)));
        Assert.All(main, line => Assert.True(M_G_Attribute.Require(line.f_attrname).f_ismain));
    }

    [Fact]
    public void A_stat_covers_its_range_but_for_the_upper_end()
    {
        var range = Template("环首刀").f_gongji;
        var attacks = Many("环首刀").Select(item => item.f_gongji).ToList();
        Assert.Equal((range[0], range[1] - 1), (attacks.Min(), attacks.Max()));
    }

    [Fact]
    public void Every_item_comes_with_what_its_kind_needs()
    {
        Assert.All(M_G_BaoWu.All, template =>
        {
            var item = Make(template.f_name);
            var kind = template.f_itemtype;
            Assert.Equal((template.f_showname, template.f_desc, 1), (item.f_showname, item.f_desc, item.f_qty));
            Assert.Equal(kind.IsWuQi(), item is { f_gongji: > 90, f_fangyu: > 90 });
            Assert.Equal(kind == ItemType.文集, item.f_zhishi > 90);
            Assert.Equal(kind == ItemType.骏马, item is { f_yidongli: > 0, f_params_int: [_] });
            Assert.Equal(kind.IsWuQi() || kind.IsShuJi() || kind == ItemType.骏马, M_S_BaoWuDetail.By_baowu(item).Count > 0);
        });
        Assert.Equal([1], Make("汗血马").f_params_int);
        Assert.Equal([0], Make("赤兔").f_params_int);
    }

    [Theory]
    [InlineData(true, false, "精钢剑")]
    [InlineData(true, true, "五十湅钢剑")]
    [InlineData(false, true, "精钢剑 五十湅钢剑")]
    public void Workmanship_picks_the_product_only_when_materials_are_paid(bool pays, bool isFine, string products)
    {
        var blueprint = M_S_ShengChanTuZhi.Require("精钢剑");
        blueprint.f_rare = Rare.珍品;
        blueprint.f_chanchu = [Template("五十湅钢剑"), Template("精钢剑")];
        var made = Enumerable.Range(0, 30).Select(_ => ShengChenUtil.CreateBaoWu(blueprint, null, pays, isFine).f_baowu.f_name);
        Assert.Equal(products.Split(' ').ToHashSet(), made.ToHashSet());
    }

    [Fact]
    public void Forging_by_blueprint_or_by_product_pays_the_materials_and_a_gift_does_not()
    {
        var blueprint = M_S_ShengChanTuZhi.Require("环首刀");
        foreach (var line in M_S_ShengChanCaiLiao.By_tuzhi(blueprint)) CangKu.SetCaiLiao(line.f_cailiaoname, 2 * line.f_qty);
        CangKu.Qty_TieKuang += 7;

        ShengChenUtil.CreateBaoWu(blueprint, null, NeedCaiLiao: false);
        ShengChenUtil.CreateBaoWu(blueprint, null, NeedCaiLiao: true);
        ShengChenUtil.CreateBaoWu(Template("卅湅环首刀"), null, NeedCaiLiao: true);

        Assert.Equal([("铁矿", 7)], M_S_CangKu.All.Select(stock => (stock.f_cailiao.f_name, stock.f_qty)));
    }

    static List<M_S_BaoWu> Many(string name) => [.. Enumerable.Range(0, 2000).Select(_ => Make(name))];
}
