namespace Fenggu.Game.Tests;

public sealed class BuilderTests : GameTest
{
    public static TheoryData<string> Scenarios => ["反董诸侯", "群雄逐鹿", "赤壁之战", "群英荟萃", "九州争霸"];

    static M_JB_JuBen Scenario => StartGameInfo.Info.juBen!;

    static List<M_S_WuJiang> Generals => M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将);

    [Theory, MemberData(nameof(Scenarios))]
    public void The_player_begins_as_a_young_officer_in_his_factions_city(string scenario)
    {
        var player = QuickLife.Start(scenario, adjust: info =>
        {
            info.slotid = 3;
            info.wuyi = 77;
            info.wencai = 44;
        });
        var life = Assert.Single(M_S_Option.All);
        var faction = StartGameInfo.Info.shiLi!;

        Assert.Equal((16, Scenario.f_nianfen - 16, 500, 100), (player.f_old, player.f_chusheng, player.f_gold, player.f_tili));
        Assert.Equal((77, 44, GuanJie.九品, ShenFen.一般), (player.f_r_wuyi, player.f_r_wencai, player.Post()!.f_guanjie, player.f_shenfen));
        Assert.Equal((faction.f_junzhu, faction.f_default_city), (ZhuJue.City!.f_shili, life.f_city));
        Assert.Equal((3, Scenario.f_nianfen, ZhuJue.City.f_city.f_pos), (life.f_slotid, life.f_nian, life.f_worldpos));
        Assert.Equal(player.KnownFormations()[0].f_zhenxing, life.f_zhujuezhenxing);
        Assert.True(player.GetNengLi() is { f_wuqi: not null, f_cankaowenji: not null, f_zuoqi: null });
        Assert.Matches($"{player.FullName()}.*开始在.*{ZhuJue.ShiLi!.ShowName()}.*麾下担任.*{player.f_guanzhi}.*，官居.*九品", M_S_Life.All[1].f_desc);
    }

    [Theory, MemberData(nameof(Scenarios))]
    public void Every_faction_has_its_ruler_and_every_city_its_governor_and_garrison(string scenario)
    {
        QuickLife.Start(scenario);
        Assert.All(M_S_ShiLi.All, faction =>
        {
            var ruler = faction.GetJunZhu()!;
            Assert.Equal((ShenFen.君主, GuanJie.无, 5000), (ruler.f_shenfen, ruler.f_guanjie, ruler.f_fenglu));
            Assert.Equal(5000, ruler.GetBuQus().GetTotalBingLi());
            Assert.Equal(ruler.TouXiang(), M_G_WuJiang.Require(ruler.f_name).TouXiang(Scenario));
            Assert.Equal(M_S_ShiLi.CountEntities - 1, M_S_ShiLiGuanXi.By_shili1(faction).Count(relation => relation.f_shili2 != null));
        });
        Assert.All(M_S_City.All, city =>
        {
            var start = M_JB_City.By_juben(scenario).Single(row => row.f_cityname == city.f_name);
            Assert.Equal((start.f_zijin * 4, start.f_liangcao * 2), (city.f_zijin, city.f_liangcao));
            Assert.Equal(M_JB_BuQu.By_city(start).Sum(unit => unit.f_qty), city.GetBuQus().GetTotalBingLi());
            var built = M_S_CityJianZhu.All.Count(slot => slot.f_cityname == city.f_name && slot.f_status == BuildStatus.已修建);
            Assert.Equal(Math.Min(5, city.f_fanrongdu / 100 + 1), built);
            if (city.f_shili != "") Assert.Equal([city.GetTaiShou()!], city.GetWuJiangs().Where(general => !general.f_shenfen.isNormal()));
        });
        Assert.Contains(Generals, general => general.f_shenfen == ShenFen.郡尉);
        Assert.Equal(3 * M_S_City.CountEntities + 6, M_S_CityPoint.All.Count(point => point.f_ishide));
    }

    [Theory, MemberData(nameof(Scenarios))]
    public void Generals_bring_their_abilities_and_those_in_office_get_post_and_retinue(string scenario)
    {
        var player = QuickLife.Start(scenario);
        Assert.Equal(M_S_WuJiang.CountEntities, M_S_WuJiang.All.DistinctBy(person => person.f_name).Count());
        Assert.All(Generals, general =>
        {
            var source = M_G_WuJiang.Require(general.f_name);
            Assert.Equal((source.f_r_wuyi, source.f_r_wencai), (general.f_r_wuyi, general.f_r_wencai));
            Assert.Equal(M_G_NengLi.FirstBy_wujiang(source)!.f_wy_shanbi, general.NengLiRow()!.f_wy_shanbi);
            Assert.Equal(M_G_WuJiangSkill.By_wujiang(source).Count, general.Skills().Count);
            Assert.NotEmpty(general.KnownFormations());

            var (least, most) = source.f_siyin == SiYin.不自然死 ? (10, 20) : (0, 0);
            if (Scenario.f_is_huanxiang) Assert.Equal(2024, general.f_siwang);
            else Assert.InRange(general.f_siwang - source.f_siwang, least, most);

            var isComrade = general.isDengChang() && general.f_shili == player.f_shili;
            Assert.InRange(general.f_qinmi, isComrade ? 5 : 0, isComrade ? 10 : 0);
            if (general.f_shenfen == ShenFen.君主) return;
            Assert.Equal(general.isDengChang() && general.f_shili != "", general.Post() != null);
            Assert.Equal(general.Post()?.f_buquqty ?? 0, general.GetBuQus().GetTotalBingLi());
        });
    }

    [Theory, MemberData(nameof(Scenarios))]
    public void Famous_items_exist_once_with_their_bonuses_and_no_dead_man_holds_one(string scenario)
    {
        QuickLife.Start(scenario);
        Assert.All(M_JB_BaoWu.By_juben(scenario), placement =>
        {
            var item = Assert.Single(M_S_BaoWu.All, item => item.f_baowu == placement.f_baowu);
            var named = M_S_WuJiang.GetEntity(placement.f_wujiangname);
            Assert.Same(named is { f_isdead: false } ? named : null, item.f_wujiang);
            Assert.Equal(M_G_BaoWuDetail.All.Count(line => line.f_baowuname == item.f_baowu.f_name), M_S_BaoWuDetail.By_baowu(item).Count);
            Assert.Equal(item.f_baowu.f_itemtype.IsWuQi(), item.f_gongji > 0);
        });
    }

    [Theory, MemberData(nameof(Scenarios))]
    public void A_life_can_begin_in_every_faction_that_is_offered(string scenario) =>
        Assert.All(M_JB_ShiLi.By_juben(scenario).Where(faction => faction.f_is_unlock), faction =>
        {
            var player = QuickLife.Start(scenario, faction: faction.f_junzhu);
            Assert.Contains(player, ZhuJue.City!.GetWuJiangs());
            Assert.True(ZhuJue.ShiLi!.GetJunZhu()!.isDengChang());
        });

    [Fact]
    public void Every_role_begins_within_its_ranges_and_with_its_specialities() => Assert.All(M_G_ZhuJue.All, role =>
    {
        var player = QuickLife.Start(role: role.f_name);
        Assert.All(M_G_Attribute.All, ability =>
        {
            var range = Roles.Ranges(role).Get<List<int>>(ability.f_dbname);
            Assert.InRange(player.Ability(ability), range[0], range[1]);
        });
        Assert.True(TeChang.Contains(role.f_techang1!.f_name) && TeChang.Contains(role.f_techang2!.f_name));
    });

    [Fact]
    public void The_same_seed_gives_the_same_life_whatever_was_played_before()
    {
        string Hash(ulong seed)
        {
            QuickLife.Start(seed: seed);
            return Catalogue.Database.Hash();
        }
        var first = Hash(7);
        foreach (var person in M_S_WuJiang.All) person.f_xingges.Clear();
        foreach (var city in M_S_City.All) city.f_bingzhongbili.Clear();
        foreach (var item in M_S_BaoWu.All) item.f_params_int.Clear();
        Assert.Equal(first, Hash(7));
        Assert.NotEqual(first, Hash(8));
    }

    [Fact]
    public void The_bar_only_grows_and_leaves_its_last_eighth_to_the_scene()
    {
        QuickLife.Start();
        var reports = InitJuBen2.Steps().ToList();
        Assert.Equal(reports.Select(report => report.Fraction).Order(), reports.Select(report => report.Fraction));
        Assert.InRange(reports[^1].Fraction, 0.85f, 0.875f);
        Assert.Equal(
            ["初始化设置", "初始化势力", "初始化势力关系", "初始化城镇", "初始化NPC", "初始化武将", "初始化宝物"],
            reports.Select(report => report.Label).Distinct());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Declining_the_tutorial_finishes_every_lesson(bool wanted)
    {
        QuickLife.Start(adjust: info => info.hasTutor = wanted);
        M_S_Tutor? lesson = null;
        foreach (var _ in InitJuBen2.Steps()) lesson ??= M_S_Tutor.NewEntity();
        Assert.Equal(!wanted, lesson!.f_isfinish);
    }

    [Fact]
    public void Only_a_military_officer_gets_duty_points()
    {
        QuickLife.Start(adjust: info => info.zhiYe = ZhiYe.文臣);
        Assert.Empty(M_S_CityPoint.All);
    }

    [Fact]
    public void An_officer_whose_city_is_missing_becomes_no_ruler_and_gets_no_troops()
    {
        QuickLife.Start();
        var officer = Generals.First(general => general.f_shenfen == ShenFen.郡尉);
        var placement = M_JB_WuJiang.By_juben(Scenario.f_name).Single(row => row.f_wujiangname == officer.f_name);
        placement.f_suozai = "蓬莱";
        try
        {
            QuickLife.Start();
        }
        finally
        {
            placement.f_suozai = officer.f_suozai;
        }
        var lost = M_S_WuJiang.Require(officer.f_name);
        Assert.Equal((ShenFen.一般, 0), (lost.f_shenfen, lost.GetBuQus().Count));
    }

    [Fact]
    public void The_player_can_take_over_his_city()
    {
        var player = QuickLife.Start();
        InitJuBen2.initTaiShou();
        Assert.Same(player, ZhuJue.City!.GetTaiShou());
        Assert.Equal((ShenFen.太守, M_G_GuanJie.Of(GuanJie.五品).f_fenglu), (player.f_shenfen, player.f_fenglu));
    }

    [Fact]
    public void The_plain_builder_makes_the_world_without_troops_and_fixes_the_player_by_the_scenario()
    {
        InitJuBen.InitDB("赤壁之战");
        var player = ZhuJue.I;
        Assert.Equal(("曹操", "江陵", 64, 300, 30), (player.f_shili, Option.I.f_city, player.f_r_junshi, player.f_gold, Option.I.f_mingshu));
        Assert.Equal([ZhenXing.圆阵, ZhenXing.钩形阵], player.KnownFormations().Select(formation => formation.f_zhenxing));
        Assert.Equal(M_JB_WuJiang.By_juben("赤壁之战").Count, Generals.Count);
        Assert.Empty(M_S_BuQu.All);
    }
}
