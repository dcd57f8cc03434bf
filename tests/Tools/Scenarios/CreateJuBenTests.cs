namespace Fenggu.Tools.Tests;

public sealed class CreateJuBenTests : PersonToolTest
{
    readonly CreateJuBen builder = new("试");

    public CreateJuBenTests()
    {
        Add<M_JB_JuBen>("试").f_nianfen = 184;
        Person("曹操");
        Corps("曹操", "曹操");
        Corps("别部", "曹操");
        Corps("孤军", "刘备");
        builder.CreateShiLi();
    }

    [Fact]
    public void Each_main_corps_of_a_known_ruler_founds_a_faction_and_all_pairs_are_neutral()
    {
        M_JB_ShiLi.All[0].Delete();
        foreach (var ruler in (string[])[Person("孙权").f_name, Person("张三").f_name, "无名"]) Corps(ruler, ruler);
        builder.CreateShiLi();
        builder.CreateShiLiGuanXi();
        CreateJuBen.CheckGuanXi();
        Assert.Equal(["试_曹操", "试_孙权", "试_张三"], M_JB_ShiLi.All.Select(faction => faction.f_name));
        Assert.Equal(Color.Bytes(34, 34, 233), M_JB_ShiLi.All[0].f_color);
        Assert.Equal(Enumerable.Range(1, 6).Select(number => ($"试{number}", 50)),
            M_JB_ShiLiGuanXi.All.Select(row => (row.f_name, row.f_guanxi)));
        Assert.Equal(["无颜色：张三", "无君主：无名"], Logged);

        Logged.Clear();
        M_JB_ShiLiGuanXi.All[0].f_guanxi = 10;
        M_JB_ShiLiGuanXi.All[^1].Delete();
        CreateJuBen.CheckGuanXi();
        Assert.Equal(["不等：试/曹操:孙权", "不等：试/孙权:曹操", "缺失：试/孙权:张三"], Logged);
    }

    [Theory]
    [InlineData("别部", "曹操", "曹操", "曹操", 12345, 5004)]
    [InlineData("曹操", "", "曹操", "", 12345, 5004)]
    [InlineData("曹操", "无名", "曹操", "", 2469, 1000)]
    [InlineData("孤军", "曹操", "", "", 2469, 1000)]
    public void A_governor_who_cannot_be_placed_costs_grain_and_troops(
        string corps, string named, string owner, string governor, int grain, int troops)
    {
        var city = City(sheet =>
        {
            sheet.f_shili = corps;
            sheet.f_taishou = named;
            sheet.f_junliang = 12345;
            sheet.f_bingli = 5004;
            sheet.f_zijin = 900;
        });
        Assert.Equal((owner, governor, grain, troops, troops, 900),
            (city.f_shili, city.f_taishou, city.f_liangcao, city.f_bingli, city.f_maxbingli, city.f_zijin));
    }

    [Theory]
    [InlineData(400, 600, 75)]
    [InlineData(20, 40, 4)]
    [InlineData(10, 10, 2)]
    public void Prosperity_walls_and_size_are_scaled(int commerce, int farming, int prosperity)
    {
        var city = City(sheet =>
        {
            sheet.f_shangye = commerce;
            sheet.f_nongye = farming;
            sheet.f_naijiu = 999;
            sheet.f_fanrong = "高";
        });
        Assert.Equal((prosperity, 199, CityGuiMo.大), (city.f_fanrongdu, city.f_maxnaijiu, city.f_guimo));
    }

    [Theory]
    [InlineData("替代", "洛阳")]
    [InlineData("附近", "")]
    public void A_mapping_always_moves_persons_but_only_a_stand_in_gives_the_city(string kind, string cities)
    {
        Add<M_T_JBCityYingShe>("", row =>
        {
            row.f_citynamein13 = "雒阳";
            row.f_citynamedb = "洛阳";
            row.f_yingshetype = kind;
        });
        Add<M_T_JBCity>("").f_cityname = "雒阳";
        builder.CreateCity();
        Assert.Equal(cities, string.Concat(M_JB_City.All.Select(city => city.f_cityname)));
        Assert.Contains("无City:许昌", Logged);
        Assert.Equal("洛阳", Placed(sheet => sheet.f_suoshu = "雒阳").f_suozai);
    }

    [Theory]
    [InlineData(5000, 5, 2, 3, "步兵2500 弓兵1500 骑兵1000")]
    [InlineData(4999, 4, 2, 4, "骑兵4999")]
    [InlineData(4999, 2, 2, 6, "弓兵4999")]
    [InlineData(0, 6, 2, 2, "步兵0")]
    public void Troops_are_split_by_the_mix_and_go_with_their_city(int troops, int infantry, int cavalry, int archers, string units)
    {
        M_G_City.Require("许昌").f_bingzhongbili = TroopMix.Of(infantry, cavalry, archers, 0);
        City(sheet => sheet.f_bingli = troops);
        builder.CreateBuQu();
        Assert.Equal(units, string.Join(' ', M_JB_BuQu.All.Select(unit => unit.f_bingzhong!.f_name + unit.f_qty)));
        builder.ResetJuBen();
        Assert.Equal((0, 0, 1), (M_JB_City.All.Count, M_JB_BuQu.All.Count, M_JB_ShiLi.All.Count));
    }

    [Theory]
    [InlineData("现役", "别部", true, false)]
    [InlineData("现役", "孤军", false, false)]
    [InlineData("死亡", "", false, true)]
    [InlineData("未发现", "曹操", false, false)]
    [InlineData("俘虏", "", true, false)]
    public void The_state_decides_who_is_on_stage(string state, string corps, bool onStage, bool dead)
    {
        var placed = Placed(sheet =>
        {
            sheet.f_zhuangtai = state;
            sheet.f_juntuan = corps;
        });
        Assert.Equal((onStage, dead), (placed.f_isdengchang, placed.f_isdead));
    }

    [Theory]
    [InlineData("曹操", 999, 180, GuanJie.九品, 4, 90, "")]
    [InlineData("曹操", 1000, 190, GuanJie.八品, 0, 90, "")]
    [InlineData("曹操", -1, 0, GuanJie.九品, 0, 90, "无官阶：试_曹操_-1")]
    [InlineData("无名", 9000, 180, GuanJie.九品, 0, 0, "无势力：行_无名")]
    public void Only_an_officer_has_grade_service_and_loyalty(
        string corps, int merit, int since, GuanJie grade, int years, int loyalty, string log)
    {
        var placed = Placed(sheet =>
        {
            sheet.f_juntuan = corps;
            sheet.f_gongji = merit;
            sheet.f_kaishishiguan = since;
            sheet.f_zhongcheng = 90;
        });
        Assert.Equal((grade, years, loyalty, log), (placed.f_guanjie, placed.f_shiguan, placed.f_zhongcheng, string.Concat(Logged)));
    }

    static void Corps(string name, string ruler) => Add<M_T_JBJunTuan>(name, corps =>
    {
        corps.f_juntuanname = name;
        corps.f_shili = ruler;
    });

    M_JB_City City(Action<M_T_JBCity> fill)
    {
        Add("", fill).f_cityname = "许昌";
        builder.CreateCity();
        return M_JB_City.All.Single();
    }

    M_JB_WuJiang Placed(Action<M_T_JBWuJiang> fill)
    {
        Add("行", fill).f_wujiang = "曹操";
        builder.CreateWuJiang();
        return M_JB_WuJiang.All.Single();
    }
}
