namespace Fenggu.Game.Tests;

public class FactionTests : LittleWorld
{
    readonly M_S_ShiLi wei;

    public FactionTests() => wei = Found("曹操", "许昌", "陈留", "宛");

    static List<M_S_WuJiang> Hire(int count, string city) =>
        [.. M_S_WuJiang.FindEntities(p => p is { f_npctype: NPCType.武将, f_shili: "" }).TakeLast(count).Select(p => Serve(p, city))];

    /// <summary>许昌 stands against 汝南 of 袁术, with every other neighbour out of the question.</summary>
    static void FaceOff(int soldiers, int will = 100)
    {
        Found("袁术", "汝南");
        Relate("曹操", "袁术", 20);
        City("洛阳").f_ismianzhan = true;
        Station("许昌", soldiers);
        City("许昌").f_jingongyuwang = will;
    }

    [Theory]
    [InlineData(null, new[] { 4, 4, 4 })]
    [InlineData(20, new[] { 2, 8, 2 })]
    [InlineData(50, new[] { 4, 5, 3 })]
    public void Front_and_border_cities_get_more_officers_and_every_city_a_governor(int? friendliness, int[] officers)
    {
        Found("袁术", "汝南");
        if (friendliness is { } value) Relate("曹操", "袁术", value);
        Hire(11, "许昌");
        EndStep(YearEnd.Factions);
        Assert.Equal(officers, new[] { "陈留", "许昌", "宛" }.Select(city => City(city).GetWuJiangs().Count));
        Assert.All(wei.GetCities(), city => Assert.Equal(city.f_name, city.GetTaiShou()!.f_suoshu));
        Assert.Equal("许昌", Person("曹操").f_suoshu);
    }

    [Fact]
    public void From_the_fifth_grade_the_player_is_first_in_line_for_a_vacant_city()
    {
        Hire(4, "许昌");
        Serve(Player, "许昌", grade: GuanJie.五品);
        EndStep(YearEnd.Factions);
        Assert.True(GameController.IsZhuJuControl(ZhuJue.City!));
        Assert.True(M_S_XiaoXi.All[0].f_isrendi);
    }

    [Theory]
    [InlineData(ShenFen.一般, 0)]
    [InlineData(ShenFen.太守, 1)]
    public void Nobody_is_told_to_go_to_the_city_he_serves_in(ShenFen post, int reports)
    {
        Serve(Player, "许昌");
        if (post == ShenFen.太守) City("许昌").f_taishou = "";
        Posting.Release(Player);
        City("许昌").f_temp_int = 9;
        new Posting(ZhuJue.ShiLi!, [City("许昌")]).Run();
        Assert.Equal(("许昌", post), (Player.f_suoshu, Player.f_shenfen));
        Assert.Equal(reports, Reports.Count);
        Assert.DoesNotContain(M_S_XiaoXi.All, report => report.f_isrendi);
    }

    [Theory]
    [InlineData(TeammateType.无, "成为您的下属。")]
    [InlineData(TeammateType.下属, "仍为您的下属。")]
    public void A_governor_is_told_who_is_sent_to_his_city(TeammateType relation, string standing)
    {
        Serve(Player, "许昌", ShenFen.太守);
        var officer = Serve("于禁", "宛");
        officer.f_isteammate = relation != TeammateType.无;
        officer.f_teammate_type = relation;
        Posting.Release(officer);
        City("许昌").f_temp_int = 9;
        new Posting(ZhuJue.ShiLi!, [City("许昌")]).Run();
        Assert.EndsWith(standing, Assert.Single(Reports));
    }

    [Fact]
    public void A_governor_of_all_cities_left_gives_the_poorest_to_his_homeless_ruler()
    {
        Serve(Player, "许昌", ShenFen.太守);
        City("陈留").f_taishou = Player.f_name;
        City("宛").f_taishou = Player.f_name;
        City("陈留").f_fanrongdu = 100;
        var subordinate = Serve("于禁", "宛");
        Posting.Release(Person("曹操"));
        EndStep(YearEnd.Factions);
        Assert.Equal(("曹操", "许昌"), (City("宛").f_taishou, subordinate.f_suoshu));
        Assert.Equal(
            ["[em2]曹操[/em2]失了治所，移驻[em1]宛[/em1]，此城不再归您治理。", "您的下属[em1]于禁[/em1]将军被调任到您治下的[em1]许昌[/em1]赴任。"], Reports);
        Assert.Equal([Concern.Personal, Concern.OwnSide], M_S_XiaoXi.All.Select(WarReports.ConcernOf));
    }

    [Fact]
    public void A_governor_gives_his_only_city_to_his_homeless_ruler_and_is_told()
    {
        Serve(Player, "许昌", ShenFen.太守);
        City("陈留").f_shili = "";
        City("宛").f_shili = "";
        Posting.Release(Person("曹操"));
        EndStep(YearEnd.Factions);
        Assert.Equal(("曹操", false), (City("许昌").f_taishou, Player.IsGovernorOrRuler()));
        Assert.Equal(["[em2]曹操[/em2]移驻[em1]许昌[/em1]，您交还了太守印绶。"], Reports);
        Assert.Equal(Concern.Personal, WarReports.ConcernOf(M_S_XiaoXi.All.Single()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_realm_is_declared_one_once_however_its_last_rival_fell(bool inHistory)
    {
        Serve(Player, "许昌");
        City("襄平").f_shili = "";
        if (inHistory) FactionFall.Disband(M_S_ShiLi.Require("公孙度"));
        EndStep(YearEnd.Factions);
        Assert.Single(M_S_XiaoXi.All, report => report.f_istongyi);
    }

    [Fact]
    public void A_ruling_player_who_lost_his_seat_takes_another_city_and_stays_ruler()
    {
        Usurp(wei);
        var governor = Serve("于禁", "陈留", ShenFen.太守);
        var officer = Serve("乐进", "许昌");
        City("宛").f_shili = "";
        City("许昌").f_shili = "";
        City("许昌").f_taishou = "";
        Posting.Release(Player);
        Posting.Release(officer);
        EndStep(YearEnd.Factions);
        Assert.Equal((ShenFen.君主, "陈留", "陈留", ShenFen.一般), (Player.f_shenfen, Player.f_suoshu, officer.f_suoshu, governor.f_shenfen));
        Assert.True(City("陈留").IsGovernedByPlayer());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_faction_without_cities_falls_and_its_officers_scatter_nearby(bool thirdFaction)
    {
        if (thirdFaction) Found("袁术", "汝南");
        Serve(Player, "许昌");
        foreach (var city in wei.GetCities()) city.f_shili = "";
        GameController.ShiLiFinishMieWang(wei);
        GameController.ShiLiFinishMieWang(wei);
        var report = Assert.Single(M_S_XiaoXi.All);
        Assert.Equal(("[em2]曹操[/em2]势力灭亡了。", true, !thirdFaction), (report.f_message, report.f_ismiewang, report.f_istongyi));
        Assert.True(Person("曹操") is { f_guanjie: GuanJie.四品, f_shenfen: ShenFen.一般, f_shili: "", f_suoshu: "" });
        Assert.Equal(M_G_GuanJie.Of(GuanJie.四品).f_fenglu, Person("曹操").f_fenglu);
        Assert.Equal("", City("许昌").f_taishou);
        Assert.Contains(Player.f_suozai, City("许昌").Neighbours().Select(city => city.f_name).Append("许昌"));
    }

    [Theory]
    [InlineData(false, GuanJie.一品)]
    [InlineData(true, GuanJie.四品)]
    public void A_ruling_player_keeps_the_first_grade_where_war_ends_his_realm_but_not_where_history_does(bool inHistory, GuanJie grade)
    {
        Usurp(wei);
        Player.f_guo = 2;
        foreach (var city in wei.GetCities()) city.f_shili = "";
        if (inHistory) Aftermath.Settle();
        else GameController.ShiLiFinishMieWang(wei);
        Assert.Equal((ShenFen.一般, grade, M_G_GuanJie.Of(grade).f_fenglu), (Player.f_shenfen, Player.f_guanjie, Player.f_fenglu));
        Assert.Equal(0, Player.f_guo);
    }

    [Theory]
    [InlineData(2400, 100, false)]
    [InlineData(2401, 100, true)]
    [InlineData(9000, 0, false)]
    public void A_city_attacks_only_the_weaker_and_otherwise_its_will_grows(int soldiers, int will, bool attacks)
    {
        FaceOff(soldiers, will);
        GameController.RandomCityFangZhen();
        Assert.Equal(attacks, Sieges.Between(City("许昌"), City("汝南")) != null);
        Assert.Equal(attacks, City("汝南") is { f_fangzhen: FangZhen.领土守备, f_status: CityStatus.战时 });
        Assert.Equal(attacks ? 0 : will + 2 * Person("曹操").f_yexin, City("许昌").f_jingongyuwang);
        Assert.DoesNotContain(M_S_City.All, city => city.f_fangzhen == FangZhen.待制定);
    }

    [Fact]
    public void Of_two_enemy_neighbours_the_weaker_is_attacked()
    {
        FaceOff(9000);
        var stronghold = City("许昌").Neighbours().First(city => city.f_name != "汝南" && city.f_shili != "曹操");
        stronghold.f_shili = City("汝南").f_shili;
        Station(stronghold.f_name, 3000);
        GameController.RandomCityFangZhen();
        Assert.Equal("汝南", City("许昌").f_fangzhentarget);
    }

    [Theory]
    [InlineData(CityStatus.平常, 16000, 19999)]
    [InlineData(CityStatus.战时, 0, 3999)]
    public void War_costs_a_city_most_of_its_growth(CityStatus status, int least, int most)
    {
        City("许昌").f_status = status;
        City("许昌").f_renkou = 100000;
        CityGrowth.Advance(City("许昌"));
        Assert.InRange(City("许昌").f_renkou - 100000, least, most);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void Only_the_worst_enemy_is_attacked_and_once_he_has_fallen_the_next(bool fallen, int sieges)
    {
        FaceOff(9000);
        Found("刘璋", "成都").f_isfinished = fallen;
        Relate("曹操", "刘璋", 10);
        GameController.RandomCityFangZhen();
        Assert.Equal(sieges, M_S_Battle.CountEntities);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void A_ruling_players_governor_goes_to_war_only_when_allowed(bool allowed, int sieges)
    {
        FaceOff(9000);
        Serve("曹操", "陈留", ShenFen.君主);
        Usurp(wei);
        Serve("于禁", "许昌", ShenFen.太守);
        City("许昌").f_weiren_battle = allowed;
        GameController.RandomCityFangZhen();
        Assert.Equal((sieges, FangZhen.待制定), (M_S_Battle.CountEntities, City("陈留").f_fangzhen));
    }

    [Fact]
    public void A_city_builds_only_what_it_is_large_and_rich_enough_for_and_three_at_a_time()
    {
        var cheapest = City("陈留").Slots().Min(slot => slot.f_jianzhu.f_cost);
        City("许昌").f_zijin = 1000000;
        City("陈留").f_zijin = cheapest * 3 / 2;
        for (var year = 0; year < 60; year++)
        {
            City("许昌").f_fangzhen = FangZhen.待制定;
            City("陈留").f_fangzhen = FangZhen.待制定;
            GameController.RandomCityFangZhen();
        }
        Assert.Equal([CityGuiMo.小, CityGuiMo.小, CityGuiMo.小], Construction.UnderWay(City("许昌")).Select(slot => slot.f_guimo));
        Assert.Empty(Construction.UnderWay(City("陈留")));
    }

    [Fact]
    public void A_changed_order_leaves_one_siege_and_the_old_target_at_peace()
    {
        Sieges.Declare(City("许昌"), City("汝南"));
        Sieges.Declare(City("许昌"), City("洛阳"));
        Sieges.Declare(City("许昌"), City("洛阳"));
        var siege = Assert.Single(M_S_Battle.All);
        Assert.Equal(("洛阳", CityStatus.平常), (siege.f_defence_city!.f_name, City("汝南").f_status));
        Assert.Equal(100 - City("许昌").RouteTo(City("洛阳"))!.f_length / 2, siege.f_attack_shiqi);
    }
}
