namespace Fenggu.Game.Tests;

public sealed class PriceTests : ThingsTest
{
    [Theory]
    [InlineData("精钢剑", 4800)]
    [InlineData("玄甲", 4000)]
    [InlineData("汗血马", 12000)]
    [InlineData("金创药", 100)]
    [InlineData("陶熏炉", 600)]
    [InlineData("锦瑟", 3000)]
    [InlineData("菊花酒", 800)]
    [InlineData("史记", 8000)]
    public void The_base_price_follows_kind_and_grade(string item, int price) => Assert.Equal(price, Make(item).JiaGe());

    [Theory]
    [InlineData(100, 1680, 4800, 3600)]
    [InlineData(99, 1440, 5760, 4320)]
    [InlineData(67, 1440, 5760, 4320)]
    [InlineData(66, 1200, 6720, 5040)]
    [InlineData(34, 1200, 6720, 5040)]
    [InlineData(33, 960, 7680, 5760)]
    public void A_friendlier_city_pays_more_and_asks_less(int relation, int sell, int buy, int forge)
    {
        var sword = Make("精钢剑");
        var city = City("洛阳", relation);
        var blueprint = M_S_ShengChanTuZhi.Require("精钢剑");
        blueprint.f_gongjiangcost = 3600;
        Assert.Equal((sell, buy, forge), (sword.SellJiaGe(city), sword.BuyJiaGe(city), blueprint.DuanZaoJiaGe(city)));
    }
}
