namespace Fenggu.Tools.Tests;

public sealed class CityFeatureTests : RealmTest
{
    [Fact]
    public void Two_cities_share_no_academy_and_a_city_with_features_keeps_them()
    {
        var first = City("宛");
        var authored = City("邺");
        var second = City("吴");
        authored.f_tezhengs = ["虎豹骑"];
        TestTemp.RandomCityXueTang();
        Assert.Equal(4, first.f_tezhengs.Union(second.f_tezhengs).Count());
        Assert.Equal(["虎豹骑"], authored.f_tezhengs);
        Assert.Equal(3, Logged.Count(line => line.StartsWith("宛:")));
    }

    [Fact]
    public void A_city_gets_its_academies_before_its_infirmary_and_staff_for_both()
    {
        City("宛").f_citytype = "02";
        City("邺").f_tezhengs = ["武艺学堂", "大医馆"];
        M_S_CityJianZhu.NewEntity(slot =>
        {
            slot.f_cityname = "宛";
            slot.f_jianzhuname = "铁骑营";
        });
        new BuildTownPeople().Run(new ContentBuild(Assets.Root));
        Assert.Matches("^..学堂 ..学堂 医馆 西凉铁骑$", string.Join(' ', City("宛").f_tezhengs));
        Assert.Equal("医师_宛", Assert.Single(M_G_NPC.All, person => person.f_sheshi is "医馆" or "观星台").f_name);
        Assert.True(M_G_NPC.GetEntity("武学博士_邺") is { f_xing: "武学", f_ming: "博士", f_zhiye: "武学博士", f_sheshi: "学舍", f_suozai: "邺" });
    }

    [Fact]
    public void The_last_material_is_the_speciality_and_only_the_wide_comma_separates_cities()
    {
        var wan = City("宛");
        var ye = City("邺");
        var first = Material("松木", "宛，邺");
        var last = Material("精铁", "宛，宛,邺，");
        OtherToDB.SetCityCailiao();
        Assert.Equal((last, first), (wan.f_techan, ye.f_techan));
        Assert.Equal([wan, ye], first.f_chandis);
        Assert.Equal(["宛,邺ERROR", "ERROR"], Logged);
    }

    [Fact]
    public void A_misspelled_material_leaves_those_after_it_linked()
    {
        var iron = Material("精铁", "");
        M_S_ShengChanCaiLiao.NewEntity(need => need.f_cailiaoname = "精钛");
        var last = M_S_ShengChanCaiLiao.NewEntity(need => need.f_cailiaoname = "精铁");
        OtherToDB.SetShengChanCaiLiao();
        Assert.Equal(iron, last.f_cailiao);
    }

    [Theory]
    [InlineData(2, Rare.逸品)]
    [InlineData(3, Rare.珍品)]
    [InlineData(4, Rare.逸品)]
    public void The_pop_up_lists_facility_speciality_goods_blueprints_and_camp(int topLevel, Rare campGrade)
    {
        var city = City("许昌");
        city.f_citytype = "01";
        city.f_techan = Material("松木", "");
        city.f_mingwus_name = ["jiu", "lost"];
        city.f_tuzhis_name = ["dao"];
        M_G_BaoWu.NewEntity(item =>
        {
            item.f_name = "jiu";
            item.f_showname = "杜康";
            item.f_rare = Rare.凡品;
        });
        M_S_ShengChanTuZhi.NewEntity(plan =>
        {
            plan.f_name = "dao";
            plan.f_showname = "环首刀";
            plan.f_rare = Rare.上品;
        });
        M_G_BingZhong.NewEntity(troop =>
        {
            troop.f_city = city;
            troop.f_lv = topLevel;
            troop.f_jianzhuname = "大营";
        });
        M_G_BingZhong.NewEntity(troop =>
        {
            troop.f_city = city;
            troop.f_lv = 1;
            troop.f_jianzhuname = "虎豹营";
        });
        OtherToDB.CreateCityTeZheng();
        OtherToDB.CheckCityReward();
        Assert.Equal(["马场", "松木", "杜康", "环首刀", "虎豹营"], M_G_CityTeZheng.By_city(city).Select(line => line.f_showname));
        Assert.Equal(campGrade, M_G_CityTeZheng.All[^1].f_rare);
        Assert.Equal(["许昌:5", "许昌:0,1,1,0,0"], Logged);
    }

    [Fact]
    public void A_smith_offers_his_regions_six_blueprints_and_a_famous_one_a_seventh()
    {
        ContentBuild.Run();
        string[] Offers(string city) =>
            [.. M_G_DuanZao.All.Where(offer => offer.f_city == City(city)).Select(offer => offer.f_tuzhi!.f_name)];
        Assert.Equal(6, Offers("吴").Length);
        Assert.Equal([.. Offers("吴"), "古剑"], Offers("建业"));
    }

    [Fact]
    public void Cavalry_comes_before_archers_in_a_troop_mix_and_horse_archers_are_not_the_special_share()
    {
        var mix = TroopMix.Of(infantry: 4, cavalry: 3, archers: 2, special: 1);
        Assert.Equal([4, 3, 2, 0], Enum.GetValues<BingZhongType>().Select(kind => mix.ShareOf(kind)));
        Assert.Equal(1, mix.SpecialShare());
    }

    static M_G_CaiLiao Material(string name, string origin) =>
        M_G_CaiLiao.NewEntity(material =>
        {
            material.f_name = name;
            material.f_showname = name;
            material.f_chandi = origin;
        });
}
