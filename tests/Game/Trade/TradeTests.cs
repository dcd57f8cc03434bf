namespace Fenggu.Game.Tests;

public sealed class TradeTests : TownTest
{
    List<ShangPinOption> Rows => [.. User.All<ShangPinOption>()];

    /// <summary>The merchant's list, with two instruments of base price 1000 on it.</summary>
    void Browse(int gold, int standing)
    {
        Address("商人", gold, () =>
        {
            City.f_guanxi = standing;
            var merchant = City.Townsman("商人");
            var lute = M_G_BaoWu.FindEntity(row => row is { f_itemtype: ItemType.乐器, f_rare: Rare.凡品 })!;
            M_S_Shop.ForEachEntity(offer => offer.Delete());
            for (var i = 0; i < 2; i++)
                M_S_Shop.NewEntity(offer =>
                {
                    offer.f_shangren = merchant.f_name;
                    offer.f_baowu = ShengChenUtil.CreateBaoWu(lute, merchant, false);
                });
        });
        User.Answer("购买");
    }

    [Theory, InlineData(10, 3200), InlineData(33, 3000)]
    public void A_basket_costs_what_was_shown_or_less_when_it_earns_a_better_price(int standing, int charged)
    {
        Browse(3200, standing);
        var owned = ZhuJue.I.Items().Count;
        Click("全选");
        Assert.True(User.Sees("-3200"));
        var window = User.Find<BuyWindow>();
        window.Confirm();
        window.Confirm();
        Assert.Equal(2, Messages.Count(line => line.StartsWith("获得了")));
        User.Settle();
        Assert.Equal((3200 - charged, standing + 2, owned + 2), (ZhuJue.f_gold, City.f_guanxi, ZhuJue.I.Items().Count));
        Assert.True(User.Sees("好眼力"));
        User.Answer("购买");
        Assert.True(User.Sees("售罄"));
    }

    [Fact]
    public void No_more_is_ticked_than_the_purse_pays_and_the_talk_outlives_a_cancelled_window()
    {
        Browse(1600, 0);
        Click("全选");
        Assert.Contains("资金不足", Messages);
        User.Click(Rows[0]);
        User.Click(Rows[1]);
        Assert.Equal([true, false], M_S_Shop.All.Select(offer => offer.f_selected));
        Assert.True(User.Sees("尚缺1600"));
        Click("取消");
        User.Answer("购买");
        User.Press(Key.Enter);
        Assert.Equal((1600, 2), (ZhuJue.f_gold, M_S_Shop.CountEntities));
    }

    [Fact]
    public void A_book_with_a_title_of_its_own_is_sold_under_its_own_description()
    {
        Address("商人", 0);
        var book = ZhuJue.I.CreateWenji(Rare.上品)!;
        book.f_zhuangbeizhong = false;
        User.Answer("出售");
        User.Click(Rows.Find(row => row.AccessibleName == book.f_showname)!);
        Assert.True(User.Sees(book.f_desc));
    }

    [Fact]
    public void Only_what_is_ticked_is_sold()
    {
        Address("商人", 0);
        M_S_BaoWu[] items = [SampleFamily.Item(ItemType.美酒, Rare.上品), SampleFamily.Item(ItemType.乐器, Rare.上品)];
        User.Answer("出售");
        Click(items[1].f_showname, "卖出");
        Assert.Equal([false, true], items.Select(item => item.IsDeleted));
    }

    [Fact]
    public void Selling_everything_spares_what_is_worn_and_leaves_a_unique_item_in_the_world()
    {
        Address("商人", 0);
        var unique = M_S_BaoWu.FindEntity(item => item.f_baowu.f_isunique && !item.f_zhuangbeizhong)!;
        unique.f_wujiang = ZhuJue.I;
        var worn = ZhuJue.I.CreateWuQi(Rare.凡品)!;
        var spare = ShengChenUtil.CreateBaoWu(worn.f_baowu, ZhuJue.I, NeedCaiLiao: false);
        var worth = ZhuJue.I.Items().Where(item => !item.f_zhuangbeizhong).Sum(SellWindow.getJiaGe);
        User.Answer("出售");
        Click("全选", "卖出");
        Assert.Equal((worth, true, ZhuJue.I), (ZhuJue.f_gold, spare.IsDeleted, worn.f_wujiang));
        Assert.True(unique is { IsDeleted: false, f_wujiang: null, f_selected: false });
    }

    [Theory, InlineData(0, Rare.上品), InlineData(66, Rare.上品), InlineData(99, Rare.珍品), InlineData(100, Rare.逸品)]
    public void Craftsmen_keep_their_best_for_those_they_trust(int standing, Rare best)
    {
        QuickLife.Start();
        M_S_City.ForEachEntity(city => city.f_guanxi = standing);
        Assert.Equal(best, M_S_City.All.SelectMany(Smithy.Offers).Max(blueprint => blueprint.f_rare));
    }

    [Fact]
    public void Forging_takes_the_price_shown_and_no_day()
    {
        Address("工匠", 100_000, () => City.f_guanxi = 33);
        User.Answer("锻造武器");
        var ware = Rows[0].Ware!;
        Click(ware.Name, "锻造");
        Assert.Equal((100_000 - ware.Price, 34, 0), (ZhuJue.f_gold, City.f_guanxi, Option.f_day));
        Assert.True(ZhuJue.I.Items()[^1] is { f_gongji: > 0 } weapon && weapon.f_baowu == ware.Model);
        Assert.True(User.Sees("获得宝物"));
        Assert.True(User.Sees(ZhuJue.I.Items().Single(item => item.f_zhuangbeizhong && item.f_baowu.f_itemtype.IsWuQi()).StatsText()));
    }

    [Fact]
    public void The_older_forge_needs_the_materials()
    {
        CitySamples.Arrive();
        ZhuJue.f_gold = 5000;
        var blueprint = M_S_ShengChanTuZhi.Require("环首刀");
        var needs = M_S_ShengChanCaiLiao.By_tuzhi(blueprint);
        foreach (var need in needs) CangKu.SetCaiLiao(need.f_cailiaoname, need.f_qty);
        var window = GameWindow.ShowDuanZaoWindow();
        window.Init([blueprint]);
        string Remark() => User.Find<ShangPinOption>().Ware!.Remark;
        Assert.Contains("可以生产", Remark());
        window.SelectTuZhi(blueprint.f_name);
        window.Confirm();
        window.Confirm();
        Assert.Contains("材料不足", Remark());
        Assert.Equal(5000 - blueprint.f_gongjiangcost, ZhuJue.f_gold);
        Assert.All(needs, need => Assert.Equal(0, CangKu.GetCaiLiaoQty(need.f_cailiaoname)));
        ZhuJue.f_gold = blueprint.f_gongjiangcost - 1;
        window.Refresh();
        Assert.Contains("资金不足", Remark());
    }

    [Theory, InlineData("洛阳", 7), InlineData("", 0)]
    public void The_older_forge_offers_the_blueprints_of_the_city_and_none_on_the_road(string city, int blueprints)
    {
        CitySamples.Arrive();
        Option.I.f_city = city;
        GameWindow.ShowDuanZaoWindow().Init();
        Assert.Equal(blueprints, Rows.Count);
    }

    [Fact]
    public void Nothing_that_is_bought_or_forged_sells_at_a_profit_anywhere()
    {
        QuickLife.Start();
        var cheapest = TradeStanding.All.Min(band => band.BuyFactor);
        var dearest = TradeStanding.All.Max(band => band.SellFactor);
        Assert.True(dearest < cheapest);
        Assert.All(M_S_ShengChanTuZhi.All, row => Assert.True(row.f_chanchu[0].JiaGe() * dearest < row.f_gongjiangcost * cheapest));
    }

    [Theory, InlineData("买入粮食", 1000, 1000, -715), InlineData("卖出粮食", 1001, -1001, 500), InlineData("卖出粮食", 0, 0, 0)]
    [InlineData("买入粮食", 99_999, 14_000, -10_000), InlineData("卖出粮食", 99_999, -6000, 3000)]
    public void Grain_moves_between_dealer_and_city_as_far_as_both_can_go(string deal, int wanted, int grain, int gold)
    {
        Address("米商", 0, () =>
        {
            City.f_mijia = 200;
            City.f_mishang_liangshi = 60_000;
            City.f_mishang_zijin = 3000;
            City.f_liangcao = 20_000;
            City.f_zijin = 10_000;
        });
        User.Answer(deal);
        User.Find<AmountSlider>().Value = wanted;
        User.Press(Key.Enter);
        Assert.Equal((20_000 + grain, 10_000 + gold), (City.f_liangcao, City.f_zijin));
        Assert.Equal((60_000 - grain, 3000 - gold, 0), (City.f_mishang_liangshi, City.f_mishang_zijin, ZhuJue.f_gold));
    }

    [Theory, InlineData("木材", 3, "获得了「木材」×3"), InlineData("图纸「环首刀」", 1, "获得了图纸「环首刀」×1"), InlineData("兵道", 1, "获得了书籍「兵道」×1")]
    [InlineData("图纸「松纹剑」", 1, null), InlineData("木材", 0, null)]
    public void The_storehouse_gives_for_contribution(string name, int count, string? told)
    {
        Address("主记", 0, TradeSamples.FillStorehouse);
        var offer = M_S_ShiLiShop.FindEntity(row => StoreGoods.Of(row).Name == name)!;
        var goods = StoreGoods.Of(offer);
        var left = offer.f_qty;
        var taken = told == null ? 0 : count;
        User.Answer("兑换物资");
        Assert.True(User.Sees("不减今年的考评"));
        Click(name);
        User.Find<AmountSlider>().Value = count;
        User.Press(Key.Enter);
        Assert.Equal((450 - goods.Cost * taken, left - taken), (ZhuJue.I.f_gongxian, offer.f_qty));
        Assert.Equal((goods.Owned + taken, told), (StoreGoods.Of(offer).Owned, Messages.LastOrDefault()));
        if (told == null) Click("取消");
        User.Settle();
        Assert.True(User.Sees($"{offer.f_type} · 余 {left - taken}"));
    }

    [Theory, InlineData("木材", 100), InlineData("精铁", 1), InlineData("图纸「松纹剑」", 0)]
    public void The_most_that_can_be_picked_at_once_is_what_the_contribution_pays(string name, int most)
    {
        Address("主记", 0, () =>
        {
            TradeSamples.FillStorehouse();
            ZhuJue.I.f_gongxian = 100;
        });
        User.Answer("兑换物资");
        Click(name, "最大");
        Assert.Equal(most, User.Find<AmountSlider>().Value);
    }

    [Theory, InlineData(ZhiYe.武官, true), InlineData(ZhiYe.文臣, false)]
    public void New_shelves_are_offered_only_to_one_who_would_get_any(ZhiYe career, bool isOffered)
    {
        Address("主记", 0, () => ZhuJue.I.f_wj_zhiye = career);
        User.Answer("兑换物资");
        Assert.Equal(isOffered, User.Sees("刷新物资"));
    }

    [Fact]
    public void The_tribute_is_taken_in_once_however_its_list_is_closed()
    {
        CitySamples.Arrive();
        var window = GameWindow.ShowShangJiaoQingDanWindow();
        var accepted = 0;
        window.Init(() => accepted++);
        User.Press(Key.Escape);
        Assert.Equal(1, accepted);
        window.Close();
        Assert.Equal(1, accepted);
    }
}
