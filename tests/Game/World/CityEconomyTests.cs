namespace Fenggu.Game.Tests;

public class CityEconomyTests : LittleWorld
{
    readonly M_S_City city;

    public CityEconomyTests()
    {
        city = City("许昌");
        Found("曹操", "许昌").GetJunZhu()!.f_fenglu = 0;
    }

    [Theory]
    [InlineData(FangZhen.充实军备, 0, 0, 3840, 6240)]
    [InlineData(FangZhen.充实军备, 0, 150, 7680, 12480)]
    [InlineData(FangZhen.充实内政, 0, 0, 4800, 7800)]
    [InlineData(FangZhen.领土守备, 0, 0, 2880, 4680)]
    [InlineData(FangZhen.待制定, 150000, 300, 15224, 24744)]
    public void Income_follows_people_prosperity_and_direction(FangZhen direction, int people, int prosperity, int funds, int grain)
    {
        city.f_fangzhen = direction;
        city.f_renkou = people;
        city.f_fanrongdu = prosperity;
        Assert.Equal((funds, grain), (city.ZiJinIn(), city.LiangCaoIn()));
    }

    [Theory]
    [InlineData(JiJie.春, 1.2f)]
    [InlineData(JiJie.夏, 1f)]
    public void Only_finished_buildings_yield_and_dams_help_in_spring(JiJie season, float factor)
    {
        Option.I.f_jijie = season;
        var dam = Build("许昌", "蓄水坝").f_jianzhu;
        Build("许昌", "农田", BuildStatus.修建中);
        Assert.Equal(6240 + 4 * Mathf.RoundToInt(factor * dam.f_param), city.LiangCaoIn());
    }

    [Fact]
    public void Soldiers_eat_more_at_war_less_with_a_large_farm_and_nothing_while_lent()
    {
        Troops.Lend(Station("许昌", 13000), 3000);
        city.f_fangzhen = FangZhen.领土守备;
        Assert.Equal(9000, city.LiangCaoOut());
        Build("许昌", "大农庄");
        Assert.Equal(8100, city.LiangCaoOut());
    }

    [Theory]
    [InlineData(-500, 1500, 0, 500, false)]
    [InlineData(-500, 900, 0, 900, true)]
    [InlineData(600, -1000, 100, 0, false)]
    public void A_debt_is_covered_at_two_grain_for_a_coin_or_costs_loyalty(int funds, int grain, int fundsAfter, int grainAfter, bool losesLoyalty)
    {
        var officer = Serve("于禁", "许昌");
        officer.f_fenglu = 0;
        officer.f_zhongcheng = 90;
        officer.f_yili = 0;
        city.f_zijin = funds - 3840;
        city.f_liangcao = grain - 6240;
        CityAccounts.Settle(city);
        Assert.Equal((fundsAfter, grainAfter, losesLoyalty, 100), (city.f_zijin, city.f_liangcao, officer.f_zhongcheng < 90, city.f_shiqi));
    }

    [Fact]
    public void The_players_city_does_not_trade_so_its_army_starves()
    {
        Serve(Player, "许昌", ShenFen.太守);
        Station("许昌", 20000);
        city.f_zijin = 99999;
        Sieges.Declare(City("陈留"), city);
        var gold = Player.f_gold;
        CityAccounts.Settle(city);
        Assert.Equal((0, 60, 60), (city.f_liangcao, city.f_shiqi, M_S_Battle.All[0].f_defen_shiqi));
        Assert.Equal(gold + Player.f_fenglu, Player.f_gold);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(200)]
    public void Paddy_fields_yield_once_a_year_however_early_it_ends(int days)
    {
        var paddies = new[] { Build("洛阳", "水田"), Build("洛阳", "水田") };
        foreach (var slot in paddies) slot.f_is_zhengce_active = true;
        Option.DayPass(days, time: 1);
        GameController.CityJieSuan();
        var city = City("洛阳");
        city.f_renkou = 0;
        Assert.Equal(Mathf.RoundToInt(paddies[0].f_jianzhu.f_zhengce_value * city.LiangCaoIn() / 2), city.f_liangcao);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(200)]
    public void The_balance_in_the_hall_foretells_the_second_harvest(int days)
    {
        Serve(Player, "许昌", ShenFen.太守);
        Station("许昌", 9000);
        Build("许昌", "水田").f_is_zhengce_active = true;
        city.f_liangcao = 5000;
        var foretold = city.f_liangcao + CitySettlement.GrainBalance(city);
        Option.DayPass(days, time: 1);
        CitySettlement.Settle();
        Assert.Equal(foretold, city.f_liangcao);
    }

    [Fact]
    public void A_year_adds_prosperity_walls_and_recruits_up_to_their_ceilings()
    {
        city.f_fangzhen = FangZhen.充实内政;
        city.f_fanrongdu = 995;
        city.f_naijiu = 100;
        city.f_renkou = 200000;
        new Garrison(city).Replan(city.f_maxbingli);
        CityGrowth.Advance(city);
        Assert.Equal((1000, 250, 5000), (city.f_fanrongdu, city.f_naijiu, city.Soldiers()));
        Assert.InRange(city.f_renkou, 216000, 219999);
        Assert.Contains(city.GetBuQus(), unit => unit.f_bingzhong.f_lv == 2);
    }

    [Theory]
    [InlineData(CityGuiMo.小, 299, CityGuiMo.小, 40000)]
    [InlineData(CityGuiMo.小, 300, CityGuiMo.中, 55000)]
    [InlineData(CityGuiMo.小, 650, CityGuiMo.大, 75000)]
    [InlineData(CityGuiMo.大, 0, CityGuiMo.大, 75000)]
    public void A_city_grows_with_its_prosperity_and_never_shrinks(CityGuiMo size, int prosperity, CityGuiMo grown, int ceiling)
    {
        city.f_guimo = size;
        city.f_fanrongdu = prosperity;
        ceiling += Build("许昌", "兵舍").f_jianzhu.f_param;
        GameController.ResetCity();
        Assert.Equal((grown, ceiling, ceiling), (city.f_guimo, city.f_maxbingli, new Garrison(city).PlannedTotal));
    }

    [Theory]
    [InlineData(1, false, 100)]
    [InlineData(0, false, 80)]
    [InlineData(1, true, 80)]
    public void Morale_returns_unless_the_city_hungers_or_was_just_taken(int grain, bool taken, int morale)
    {
        city.f_shiqi = 80;
        city.f_liangcao = grain;
        city.f_ismianzhan = taken;
        GameController.ResetCity();
        Assert.Equal(morale, city.f_shiqi);
    }

    [Theory, InlineData(CityStatus.平常, true), InlineData(CityStatus.战时, false)]
    public void A_policy_of_peace_rests_in_war(CityStatus status, bool works)
    {
        var kind = M_G_CityJianZhu.FindEntity(kind => kind.f_zhengce == "巩固城防")!;
        Build("许昌", kind.f_name).f_is_zhengce_active = true;
        city.f_status = status;
        Assert.Equal(works, ZhengCe.NaiJiuPercent("许昌") > 1);
    }

    [Fact]
    public void A_policy_works_while_its_aides_are_good_enough_and_under_its_direction()
    {
        var kind = Build("许昌", "商铺").f_jianzhu;
        Build("许昌", "商铺");
        city.f_fangzhen = FangZhen.充实内政;
        ZhengCe.UpdateZhengCe("许昌");
        Assert.Equal(1, ZhengCe.ZiJinPercent("许昌"));
        var need = M_G_ZhengCe.Require(kind.f_zhengce);
        Assert.StartsWith("<color=#AB4848>郡丞 × ", ZhengCe.GetString(need, "许昌"));

        M_S_WuJiang[] aides = [Serve("荀彧", "许昌", ShenFen.郡丞), Serve("荀攸", "许昌", ShenFen.郡丞)];
        foreach (var (trade, factor) in new[] { (need.f_value - 1, 1), (need.f_value, 1 + 2 * kind.f_zhengce_value) })
        {
            foreach (var aide in aides) aide.NengLiRow()!.f_nz_shangcai = trade;
            ZhengCe.UpdateZhengCe("许昌");
            Assert.Equal(factor, ZhengCe.ZiJinPercent("许昌"), 4);
        }
        city.f_fangzhen = FangZhen.充实军备;
        Assert.Equal(1, ZhengCe.ZiJinPercent("许昌"));
    }

    [Theory, InlineData("集市", "商铺", "兵舍"), InlineData("驿站", "兵舍", "商铺")]
    public void A_market_speeds_up_civil_building_and_a_post_station_the_rest(string source, string faster, string asBefore)
    {
        var sites = new[] { faster, asBefore }.Select(building => Build("许昌", building, BuildStatus.修建中)).ToList();
        List<int> Progress() => sites.ConvertAll(site => Construction.YearlyProgress(city, site, inCharge: null));
        var before = Progress();
        Build("许昌", source).f_is_zhengce_active = true;
        Assert.Equal([true, false], Progress().Zip(before, (now, then) => now > then));
    }

    [Fact]
    public void The_best_free_administrator_builds_and_never_the_player()
    {
        Serve(Player, "许昌").f_r_neizheng = 100;
        Person("曹操").f_r_neizheng = 80;
        Serve("荀彧", "许昌").f_r_neizheng = 90;
        var slots = city.Slots().Take(3).ToList();
        foreach (var slot in slots) GameController.BuildJianZhu(city, slot);
        Assert.Equal(["荀彧", "曹操", null], slots.Select(slot => slot.f_fuzeren?.f_name));
        Assert.Equal(-slots.Sum(slot => slot.f_jianzhu.f_cost), city.f_zijin);
    }

    [Theory]
    [InlineData(true, "许昌")]
    [InlineData(false, "陈留")]
    public void A_building_names_no_leader_once_he_has_died_or_serves_elsewhere_but_goes_on_as_he_planned_it(bool isDead, string home)
    {
        var site = Build("许昌", "商铺", BuildStatus.修建中);
        var leader = Serve("荀彧", "许昌");
        site.f_fuzeren = leader;
        Assert.Equal(leader, Construction.Leader(site));
        leader.f_isdead = isDead;
        leader.f_suoshu = home;
        Construction.Advance(city);
        Assert.Equal((null, Construction.YearlyProgress(city, site, leader)), (Construction.Leader(site), site.f_buildpercent));
    }

    [Fact]
    public void A_finished_camp_brings_special_troops_and_opens_their_tallies()
    {
        var type = M_G_BingZhong.Require("虎豹骑");
        var camp = Build("许昌", type.f_jianzhuname, BuildStatus.修建中);
        camp.f_buildpercent = 95;
        camp.f_fuzeren = Person("曹操");
        Player.f_gongxian = type.f_cost;
        Assert.False(Tallies.Exchange(city, type));

        CitySettlement.Settle();
        Assert.Equal((BuildStatus.已修建, 0, null), (camp.f_status, camp.f_buildpercent, camp.f_fuzeren));
        Assert.Equal((5, 10), (city.f_bingzhongbili.SpecialShare(), city.f_bingzhongbili.Sum()));
        Assert.Equal(type, new Garrison(city).RecruitType(TroopKind.Special));
        Assert.True(Tallies.Exchange(city, type));
        Assert.Equal((1, 0), (Tallies.Of(type).f_qty, Player.f_gongxian));
    }

    [Fact]
    public void Third_level_tallies_never_outnumber_those_of_the_second()
    {
        var heavy = M_G_BingZhong.Require("重骑兵");
        var elite = M_G_BingZhong.Require("精锐骑兵");
        Tallies.Offer(city, elite).f_isunlock = true;
        Tallies.Of(heavy).f_qty = 2;
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(_ => Tallies.Exchange(city, elite)).ToList());
    }
}
