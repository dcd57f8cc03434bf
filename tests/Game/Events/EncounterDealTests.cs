namespace Fenggu.Game.Tests;

public sealed class EncounterDealTests : EncounterTest
{
    const int Wealth = 100_000;

    [Fact]
    public void The_pedlars_box_holds_the_kind_that_he_names_in_a_grade_more_or_less()
    {
        const int purse = 4000;
        HashSet<Rare> cheap = [];
        HashSet<Rare> dear = [];
        for (var visit = 0; visit < 200; visit++)
        {
            ZhuJue.I.f_gold = purse;
            Meet("行脚商人");
            var price = Offered<int>("jiage");
            var offer = Offered<string>("wupin");
            var before = ZhuJue.I.Items();
            Answer(0);
            var item = Assert.Single(ZhuJue.I.Items().Except(before));
            var kind = item.f_baowu;
            Assert.Equal(purse - price, ZhuJue.f_gold);
            Assert.StartsWith(kind.f_itemtype == ItemType.美酒 ? "一壶" : "一件", offer);
            Assert.Contains($"{kind.f_itemtype}", offer);
            Assert.Equal($"资金 -{price} 获得了「{item.f_showname}（{kind.f_rare}）」", Told);
            (price > 2000 ? dear : cheap).Add(kind.f_rare);
        }
        Assert.Equal([Rare.凡品, Rare.上品, Rare.珍品], cheap.Order());
        Assert.Equal([Rare.上品, Rare.珍品, Rare.逸品], dear.Order());
    }

    [Theory]
    [InlineData(GuanJie.八品, Wealth, Rare.凡品)]
    [InlineData(GuanJie.五品, Wealth, Rare.上品)]
    [InlineData(GuanJie.四品, Wealth, Rare.珍品)]
    [InlineData(GuanJie.一品, Wealth, Rare.逸品)]
    [InlineData(GuanJie.八品, 1000, Rare.凡品)]
    public void The_caravan_brings_from_afar_what_suits_his_rank_and_his_purse(GuanJie rank, int purse, Rare best)
    {
        ZhuJue.I.f_guanjie = rank;
        HashSet<Rare> grades = [];
        for (var visit = 0; visit < 60; visit++)
        {
            ZhuJue.I.f_gold = purse;
            Meet("购买材料");
            var material = M_G_CaiLiao.All.Single(material => material.f_showname == Offered<string>("cailiao"));
            var quantity = Offered<int>("qty");
            var price = Offered<int>("zijin");
            var stock = CangKu.GetCaiLiaoQty(material.f_name);
            if (purse == Wealth) Assert.InRange(quantity, 5, 9);
            Assert.InRange(price, 2.5 * material.f_cost * quantity, Math.Min(purse, 3.1 * material.f_cost * quantity));
            if (material.f_chandis.Count > 1) Assert.NotEqual(ZhuJue.City!.ShowName(), Offered<string>("city"));
            Answer(0);
            Assert.Equal((purse - price, stock + quantity), (ZhuJue.f_gold, CangKu.GetCaiLiaoQty(material.f_name)));
            Assert.Equal($"资金-{price} 获得了「{material.f_showname}」×{quantity}", Told);
            grades.Add(material.f_rare);
        }
        Assert.Equal((Rare.凡品, best, (int)best), (grades.Min(), grades.Max(), grades.Count));
    }

    [Fact]
    public void The_venture_is_told_to_the_coin()
    {
        const int purse = 3000;
        HashSet<bool> outcomes = [];
        for (var visit = 0; visit < 40; visit++)
        {
            ZhuJue.I.f_gold = purse;
            Assert.Contains($"{purse}", Meet("商业投资"));
            Answer(1);
            var change = ZhuJue.f_gold - purse;
            Assert.Equal($"资金{change:+0;-0}", Told);
            Assert.Contains(change > 0 ? $"{change}" : "本钱，全没了", Tale);
            outcomes.Add(change > 0);
        }
        Assert.Equal(2, outcomes.Count);
    }
}
