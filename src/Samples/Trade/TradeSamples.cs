namespace Fenggu.Samples;

/// <summary>The counters, the grain market and the faction's storehouse.</summary>
public static class TradeSamples
{
    static M_S_City City => Option.GetCurrentCity()!;

    /// <summary>An offer of each kind, and one that is used up.</summary>
    public static void FillStorehouse()
    {
        M_S_ShiLiShop.ForEachEntity(offer => offer.Delete());
        Offer(ShiLiShangPinType.材料, CangKu.MuCai, 320);
        Offer(ShiLiShangPinType.材料, "精铁", 6);
        Offer(ShiLiShangPinType.材料, "蜀锦", 0);
        foreach (var book in M_S_LessonII.All.Take(2)) Offer(ShiLiShangPinType.书籍, book.f_name, 1);
        foreach (var blueprint in new[] { "环首刀", "松纹剑" }) Offer(ShiLiShangPinType.图纸, blueprint, 1);
        ZhuJue.I.f_gongxian = 450;

        static void Offer(ShiLiShangPinType type, string name, int count) => M_S_ShiLiShop.NewEntity(offer =>
        {
            offer.f_name = ID.create();
            offer.f_type = type;
            offer.f_itemname = name;
            offer.f_qty = count;
        });
    }

    [Sample("trade/buy")]
    static void Buy() => Browse("商人", "购买", () =>
    {
        City.f_guanxi = 70;
        Sellers.Restock();
    });

    [Sample("trade/sold-out")]
    static void SoldOut() => TownSamples.Address("医师", before: () => M_S_Shop.ForEachEntity(offer => offer.Delete())).Answer("买药");

    [Sample("trade/sell")]
    static void Sell() => Browse("商人", "出售", GiveItems);

    [Sample("trade/forge")]
    static void Forge() => Browse("工匠", "锻造武器", () => City.f_guanxi = 40);

    [Sample("trade/old-forge")]
    static void OldForge()
    {
        CitySamples.Arrive();
        var window = GameWindow.ShowDuanZaoWindow();
        window.Init([.. M_S_ShengChanTuZhi.All.Take(6)]);
        window.SelectTuZhi("环首刀");
    }

    [Sample("trade/grain-buy")]
    static void BuyGrain() => Grain("买入粮食");

    [Sample("trade/grain-sell")]
    static void SellGrain() => Grain("卖出粮食");

    [Sample("trade/storehouse")]
    static void Storehouse() => TownSamples.Address("主记", before: FillStorehouse).Answer("兑换物资");

    [Sample("trade/exchange")]
    static void Exchange()
    {
        Storehouse();
        DuiHuanWuZiWindow.SelectWuZi(M_S_ShiLiShop.All[1].f_name);
        new Driver().Find<AmountSlider>().Value = 4;
    }

    [Sample("trade/tallies")]
    static void TallyExchange()
    {
        var player = TownSamples.Address("校尉");
        player.Answer("兑换军符");
        player.Click(player.All<Card>().ElementAt(1));
    }

    [Sample("trade/tribute")]
    static void Tribute()
    {
        CitySamples.Arrive();
        foreach (var city in M_S_City.All.Take(3))
        {
            var order = M_S_ShangJiao.NewEntity(row =>
            {
                row.f_name = ID.create();
                row.f_city = city;
            });
            (string Kind, string Name, int Count)[] lines =
                [("材料", city.f_city.f_techan!.f_name, 4), ("材料", "木材", 320), ("材料", "铁矿", 280), ("图纸", "吴钩", 1), ("宝物", "精钢剑", 1)];
            foreach (var (kind, name, count) in lines.Take(5 - city.Index))
                M_S_ShangJiaoDetail.NewEntity(line =>
                {
                    line.f_shangjiao_id = order.f_name;
                    line.f_reward_type = kind;
                    line.f_itemname = name;
                    line.f_qty = count;
                });
        }
        GameWindow.ShowShangJiaoQingDanWindow().Init(() => { });
    }

    static void GiveItems()
    {
        foreach (var template in M_G_BaoWu.All.Where(template => !template.f_isunique).DistinctBy(template => template.f_itemtype))
            ShengChenUtil.CreateBaoWu(template, ZhuJue.I, NeedCaiLiao: false);
    }

    static void Browse(string trade, string choice, Action before)
    {
        var player = TownSamples.Address(trade, gold: 6000, before);
        player.Answer(choice);
        player.Click(player.All<ShangPinOption>().OrderBy(row => !row.IsAffordable).First());
    }

    static void Grain(string choice)
    {
        var player = TownSamples.Address("米商", before: () =>
        {
            City.f_mijia = 200;
            City.f_mishang_liangshi = 60000;
            City.f_mishang_zijin = 30000;
        });
        player.Answer(choice);
        player.Find<AmountSlider>().Value = 1000;
    }
}
