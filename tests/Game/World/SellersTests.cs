namespace Fenggu.Game.Tests;

public sealed class SellersTests : ThingsTest
{
    public SellersTests() => Player();

    [Theory]
    [InlineData("商人", 33, Rare.凡品, 2, 3)]
    [InlineData("商人", 66, Rare.上品, 3, 4)]
    [InlineData("商人", 99, Rare.珍品, 4, 5)]
    [InlineData("商人", 100, Rare.逸品, 5, 7)]
    [InlineData("医师", 33, Rare.凡品, 1, 3)]
    [InlineData("医师", 34, Rare.上品, 2, 3)]
    [InlineData("医师", 67, Rare.珍品, 3, 4)]
    [InlineData("医师", 100, Rare.逸品, 3, 5)]
    public void Standing_decides_how_much_is_offered_and_how_good(string job, int relation, Rare top, int least, int most)
    {
        var famous = City("武威", relation).f_city.f_mingwus_name;
        Seller(job, "武威");
        var years = Enumerable.Range(0, 60).Select(_ => NextYear().FindAll(item => !IsCommentary(item))).ToList();

        var goods = years.SelectMany(year => year).Select(item => item.f_baowu).ToList();
        Assert.Equal((least, most, top), (years.Min(year => year.Count), years.Max(year => year.Count), goods.Max(item => item.f_rare)));
        Assert.DoesNotContain(goods, item => item.f_isunique);
        Assert.All(goods, item => Assert.True(job == "商人" ? famous.Contains(item.f_name) : item.f_itemtype == ItemType.丹药));
        if (job == "商人") Assert.All(years, year => Assert.Distinct(year.Select(item => item.f_baowu)));
    }

    [Fact]
    public void Goods_on_sale_have_their_stats_and_horses_their_breedings()
    {
        City("北平", 100);
        for (var merchant = 0; merchant < 6; merchant++) Seller("商人", "北平");
        var goods = NextYear();

        Assert.All(Some(goods, ItemType.骏马), horse => Assert.True(horse is { f_yidongli: > 0, f_params_int: [1] }));
        Assert.All(Some(goods, ItemType.弓), bow => Assert.True(bow.f_gongji > 0 && M_S_BaoWuDetail.By_baowu(bow).Count > 0));
        Assert.All(M_S_Shop.All, offer => Assert.Equal((1, offer.f_baowu.JiaGe()), (offer.f_qty, offer.f_value)));
    }

    [Fact]
    public void A_short_list_of_famous_goods_is_repeated_and_an_empty_one_gives_nothing()
    {
        var place = M_G_City.NewEntity(city => city.f_mingwus_name = ["浊酒", "杜康酒"]);
        try
        {
            var city = City("无名", 100);
            city.f_city = place;
            Seller("商人", "无名");
            var goods = NextYear().FindAll(item => !IsCommentary(item));
            Assert.InRange(goods.Count, 5, 7);
            place.f_mingwus_name = ["杜康酒"];
            city.f_guanxi = 0;
            Assert.True(IsCommentary(Assert.Single(NextYear())));
        }
        finally
        {
            place.Delete();
        }
    }

    [Theory]
    [InlineData(3, 3, 3, 0)]
    [InlineData(20, 7, 10, 7)]
    public void A_merchant_gets_at_most_one_commentary_or_unique_item(int merchants, int leastBooks, int mostBooks, int uniques)
    {
        for (var i = 0; i < merchants; i++) Seller("商人", "");
        foreach (var template in M_G_BaoWu.FindEntities(item => item.f_isunique)) Make(template.f_name);
        var goods = NextYear();

        Assert.InRange(goods.Count(IsCommentary), leastBooks, mostBooks);
        Assert.Equal(uniques, goods.Count(item => item.f_baowu.f_isunique));
        Assert.Distinct(goods.Select(item => item.f_wujiang));
        Assert.All(goods.Where(IsCommentary), book => Assert.Equal($"汇集前人对{book.f_showname.Replace("义疏", "")}的注释的书籍。", book.f_desc));
    }

    [Fact]
    public void Unsold_goods_vanish_but_a_unique_item_only_loses_its_owner()
    {
        var physician = Seller("医师", "");
        var sword = Make("铁剑", physician);
        var book = Make("青囊书", physician);
        var bought = Make("环首刀", ZhuJue.I);
        var refreshes = M_S_Ads.FindEntity(offer => offer.f_type == AdsType.内府刷新)!;
        refreshes.f_value = 2;
        var stale = M_S_ShiLiShop.NewEntity();

        Assert.Empty(NextYear());
        Assert.True(sword.IsDeleted && stale.IsDeleted);
        Assert.Equal([(book, null), (bought, ZhuJue.I)], M_S_BaoWu.All.Select(item => (item, item.f_wujiang)));
        Assert.All(M_S_BaoWuDetail.All, line => Assert.NotNull(line.f_baowu));
        Assert.Equal(0, refreshes.f_value);
    }

    static M_S_WuJiang Seller(string job, string city) => Person(person =>
    {
        person.f_zhiye = job;
        person.f_suozai = city;
    });

    static bool IsCommentary(M_S_BaoWu item) => item.f_showname.EndsWith("义疏》", StringComparison.Ordinal);

    static List<M_S_BaoWu> Some(List<M_S_BaoWu> goods, ItemType kind)
    {
        var found = goods.FindAll(item => item.f_baowu.f_itemtype == kind);
        Assert.NotEmpty(found);
        return found;
    }

    static List<M_S_BaoWu> NextYear()
    {
        GameController.RandomShangPin();
        Assert.All(M_S_Shop.All, offer => Assert.Equal(offer.f_shangren, offer.f_baowu.f_wujiang!.f_name));
        return [.. M_S_Shop.All.Select(offer => offer.f_baowu)];
    }
}
