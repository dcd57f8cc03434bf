namespace Fenggu.Tools.Tests;

public sealed class ShippedScenarioTests
{
    public ShippedScenarioTests() => Headless.Start(1);

    [Theory]
    [InlineData("反董诸侯", "吕布", "董卓 洛阳")]
    [InlineData("反董诸侯", "孙坚", "孙坚 长沙")]
    [InlineData("反董诸侯", "张角", "dead")]
    [InlineData("反董诸侯", "许褚", "free 小沛")]
    [InlineData("反董诸侯", "孙权", "free 长沙")]
    [InlineData("群雄逐鹿", "黄盖", "孙策 庐江")]
    [InlineData("赤壁之战", "诸葛亮", "free 襄阳")]
    [InlineData("赤壁之战", "徐庶", "刘备 新野")]
    [InlineData("赤壁之战", "黄祖", "刘表 江夏")]
    [InlineData("赤壁之战", "周瑜", "孙权 柴桑")]
    [InlineData("群英荟萃", "张角", "张角 平原")]
    [InlineData("群英荟萃", "张辽", "吕布 小沛")]
    [InlineData("群英荟萃", "邓艾", "司马懿 上党")]
    [InlineData("群英荟萃", "羊祜", "free 上党")]
    [InlineData("九州争霸", "孙尚香", "孙权 建业")]
    public void Persons_stand_where_their_lives_put_them(string scenario, string person, string expected)
    {
        var placed = M_JB_WuJiang.Require($"{scenario}_{person}");
        Assert.Equal(expected, placed.f_isdead ? "dead" : $"{(placed.f_isdengchang ? placed.f_shili : "free")} {placed.f_suozai}");
    }

    [Theory]
    [InlineData("反董诸侯", "吕布")]
    [InlineData("赤壁之战", "关羽")]
    public void A_famous_item_is_with_its_first_living_holder(string scenario, string holder) =>
        Assert.Equal(holder, M_JB_BaoWu.By_juben(scenario).Single(item => item.f_name == "赤兔").f_wujiangname);

    [Fact]
    public void The_nine_provinces_start_even()
    {
        var sizes = M_JB_WuJiang.By_juben("九州争霸").Where(placed => placed.f_isdengchang)
            .CountBy(placed => placed.f_shili).ToDictionary().Values;
        Assert.Equal(9, sizes.Count);
        Assert.True(sizes.Min() >= sizes.Max() * 0.8);
    }

    [Fact]
    public void Every_city_can_feed_its_troops_and_pay_its_officers()
    {
        List<string> wants = [];
        foreach (var scenario in M_JB_JuBen.All)
        {
            QuickLife.Start(scenario.f_name);
            foreach (var city in M_S_City.FindEntities(city => city.f_shili != ""))
            {
                city.f_fangzhen = FangZhen.待制定;
                if (city.LiangCaoOut() > city.LiangCaoIn())
                    wants.Add($"{scenario.f_name} {city.f_name} eats {city.LiangCaoOut()} of {city.LiangCaoIn()}");
                if (city.ZiJinOut() > city.ZiJinIn())
                    wants.Add($"{scenario.f_name} {city.f_name} pays {city.ZiJinOut()} of {city.ZiJinIn()}");
            }
        }
        Assert.True(wants.Count == 0, string.Join('\n', wants));
    }
}
