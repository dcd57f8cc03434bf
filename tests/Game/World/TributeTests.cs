namespace Fenggu.Game.Tests;

public sealed class TributeTests : ThingsTest
{
    readonly M_S_WuJiang ruler;

    public TributeTests() => ruler = Player();

    [Fact]
    public void Only_own_cities_that_another_governs_pay()
    {
        Governed("洛阳", ruler);
        Governed("宛", null);
        Governed("许昌", Person());
        Governed("邺", Person()).f_shili = "袁";
        Governed("长安", Person());
        ZhiQuanManager.SeasonFinish();

        Assert.Equal([("许昌", 200), ("长安", 200)], M_S_ShangJiao.All.Select(order => (order.f_city.f_name, order.f_year)));
    }

    [Theory]
    [InlineData(WuJiang_Rare.绝, ZhiYe.武官, 8, 1500, 1800)]
    [InlineData(WuJiang_Rare.绝, ZhiYe.文臣, 8, 1800, 1500)]
    [InlineData(WuJiang_Rare.丁, ZhiYe.谋士, 3, 1000, 800)]
    public void The_governor_decides_the_amounts(WuJiang_Rare rank, ZhiYe career, int speciality, int wood, int iron)
    {
        Governed("成都", Person(person =>
        {
            person.f_rare = rank;
            person.f_wj_zhiye = career;
        }));
        ZhiQuanManager.SeasonFinish();

        var materials = M_S_ShangJiaoDetail.FindEntities(line => line.f_reward_type == "材料");
        Assert.Equal([("蜀锦", speciality), ("木材", wood), ("铁矿", iron)], materials.Select(line => (line.f_itemname, line.f_qty)));
    }

    [Fact]
    public void What_was_not_accepted_arrives_a_year_later_and_only_once()
    {
        Governed("成都", Person());
        ZhiQuanManager.SeasonFinish();
        Assert.Equal(0, CangKu.Qty_MuCai);

        Option.I.f_nian++;
        ZhiQuanManager.SeasonFinish();
        Assert.Equal((800, 201), (CangKu.Qty_MuCai, Assert.Single(M_S_ShangJiao.All).f_year));

        Tribute.DeliverAll();
        Tribute.DeliverAll();
        Assert.Equal((1600, 0, 0), (CangKu.Qty_MuCai, M_S_ShangJiao.CountEntities, M_S_ShangJiaoDetail.CountEntities));
    }

    [Fact]
    public void The_citys_own_blueprints_and_famous_goods_come_by_chance()
    {
        var place = Governed("成都", Person(person => person.f_rare = WuJiang_Rare.乙)).f_city;
        for (var year = 0; year <= 400; year++) ZhiQuanManager.SeasonFinish();

        var blueprints = M_S_ShengChanTuZhi.FindEntities(blueprint => blueprint.f_qty > 0);
        Assert.Equal(place.f_tuzhis_name.ToHashSet(), blueprints.Select(blueprint => blueprint.f_name).ToHashSet());
        Assert.InRange(blueprints.Sum(blueprint => blueprint.f_qty), 155, 245);
        var treasures = M_S_BaoWu.By_wujiang(ruler);
        Assert.Equal(place.f_mingwus_name.ToHashSet(), treasures.Select(item => item.f_baowu.f_name).ToHashSet());
        Assert.InRange(treasures.Count, 78, 162);
    }

    [Fact]
    public void A_ruler_of_another_career_gets_no_tribute()
    {
        ruler.f_wj_zhiye = ZhiYe.文臣;
        Governed("成都", Person());
        ZhiQuanManager.SeasonFinish();
        Assert.Empty(M_S_ShangJiao.All);
    }

    M_S_City Governed(string name, M_S_WuJiang? governor)
    {
        var city = City(name);
        city.f_shili = ruler.f_shili;
        city.f_taishou = governor?.f_name ?? "";
        return city;
    }
}
