namespace Fenggu.Game.Tests;

public class AutoBattleTests : LittleWorld
{
    readonly M_S_City attacker, defender;

    public AutoBattleTests()
    {
        attacker = City("许昌");
        defender = City("汝南");
        Found("曹操", "许昌");
        Found("袁术", "汝南", "寿春");
    }

    static GameAutoBattle.Army Army(int soldiers, int walls = 0, int morale = 100) =>
        new([]) { att = 100, def = 100, pohuai = 100, sheji = 50, bingli = soldiers, maxbingli = soldiers, naijiu = walls, shiqi = morale };

    M_S_Battle Siege(int attackers, int defenders)
    {
        Station("许昌", attackers);
        Station("汝南", defenders);
        Sieges.Declare(attacker, defender);
        return M_S_Battle.All[^1];
    }

    /// <summary>A ruler alone leads too few of his soldiers to be sure of a breach.</summary>
    M_S_Battle OverwhelmingSiege()
    {
        foreach (var general in (string[])["夏侯惇", "夏侯渊", "曹仁", "乐进"]) Serve(general, "许昌", grade: GuanJie.一品);
        return Siege(60000, 500);
    }

    List<GameAutoBattle.Army> Muster(int soldiers, bool attacking = true) => GameAutoBattle.CreateArmies(
        attacker.GetWuJiangs(), soldiers, 100, attacker, new GameAutoBattle.BattleGround(BattleGroundType.平原), attacking, 1000);

    /// <summary>One army under 曹操, in the square.</summary>
    GameAutoBattle.Army Organised(bool attacking, BattleGroundType ground = BattleGroundType.平原, int walls = 0)
    {
        var organised = new BuShuJunDui { wuJiangs = [Person("曹操")], buQus = [new(Station("许昌", 5000))] };
        return GameAutoBattle.CreateArmies([organised], attacker, new GameAutoBattle.BattleGround(ground), attacking, walls).Single();
    }

    [Theory]
    [InlineData(20, 0.4f)]
    [InlineData(21, 0.457f)]
    [InlineData(70, 0.8f)]
    [InlineData(100, 1f)]
    public void Morale_scales_strength(int morale, float factor) =>
        Assert.Equal(factor, GameAutoBattle.getShiQiPercent(Army(1, morale: morale)), 4);

    [Theory]
    [InlineData(8000, 4000, 0, 385, 861, 0)]
    [InlineData(4000, 4000, 500, 409, 0, 91)]
    [InlineData(4000, 0, 500, 0, 0, 261)]
    [InlineData(100, 1000, 0, 0, 35, 0)]
    [InlineData(100, 1000, 500, 0, 7, 0)]
    public void Melee_meets_walls_and_counterblows_while_the_outnumbered_shoot(int own, int enemy, int walls, int lost, int killed, int breach)
    {
        var striker = Army(own);
        var struck = Army(enemy, walls);
        GameAutoBattle.MakeAttack(striker, struck);
        Assert.Equal((lost, killed, breach), (own - striker.bingli, enemy - struck.bingli, walls - struck.naijiu));
        Assert.Equal((killed, 100), (striker.kill, striker.shiqi));
        // Only the loss of a fifth of an army is felt here.
        Assert.Equal(killed > 500 ? 98 : 100, struck.shiqi);
    }

    [Theory]
    [InlineData(100, 261)]
    [InlineData(20, 211)]
    public void The_disheartened_breach_less_of_a_wall_and_kill_fewer(int morale, int breach)
    {
        var army = Army(4000, morale: morale);
        Assert.Equal(breach, GameAutoBattle.getDamage(army, Army(0, walls: 500), AttackType.近战, isCounter: false));
        int Kills(GameAutoBattle.Army striker) => GameAutoBattle.getDamage(striker, Army(4000), AttackType.近战, isCounter: false);
        Assert.Equal(morale < 100, Kills(army) < Kills(Army(4000)));
    }

    [Fact]
    public void No_more_fall_than_there_are()
    {
        var striker = Army(8000);
        var struck = Army(100);
        GameAutoBattle.MakeAttack(striker, struck);
        Assert.Equal((0, 100), (struck.bingli, striker.kill));
    }

    [Theory]
    [InlineData(99, AttackType.近战)]
    [InlineData(100, AttackType.弓箭)]
    public void Who_shoots_as_well_as_he_fights_shoots(int shooting, AttackType manner)
    {
        var army = Army(4000);
        army.sheji = shooting;
        Assert.Equal(manner, GameAutoBattle.GetArmyLikeAttackType(army, Army(4000)));
    }

    [Theory]
    [InlineData(4000, AttackType.近战, 90)]
    [InlineData(4000, AttackType.弓箭, 95)]
    [InlineData(2000, AttackType.近战, 56)]
    public void An_army_loses_heart_faster_in_a_melee_and_once_many_have_fallen(int soldiers, AttackType type, int morale)
    {
        var army = Army(4000);
        army.bingli = soldiers;
        GameAutoBattle.shiQiDamage(army, type, soldiers == 4000 ? 4000 : 1000);
        Assert.Equal(morale, army.shiqi);
    }

    [Fact]
    public void Soldiers_are_shared_by_rank_and_stand_ins_lead_where_generals_lack()
    {
        var general = Serve("于禁", "许昌", grade: GuanJie.五品);
        M_S_BuQu.Create(general, M_G_BingZhong.Require("弓兵"), 300);
        Station("许昌", 99999);
        var capacities = new[] { GuanJie.一品, GuanJie.五品, GuanJie.九品, GuanJie.九品, GuanJie.九品 }
            .Select(grade => M_G_GuanJie.Of(grade).f_daibing);
        var armies = Muster(capacities.Sum() / 2, attacking: false);
        Assert.Equal(["曹操", "于禁", "A守城武将", "A守城武将", "A守城武将"], armies.Select(army => army.WuJiangs.Single().f_name));
        Assert.Equal(capacities.Select((capacity, i) => capacity / 2 + (i == 1 ? 300 : 0)), armies.Select(army => army.bingli));
        Assert.Equal([1000, 600, 0, 0, 0], armies.Select(army => army.naijiu));
        Assert.Equal(99999 - capacities.Sum() / 2, attacker.Soldiers());
    }

    [Fact]
    public void In_a_crowd_of_generals_the_player_still_gets_a_command()
    {
        foreach (var general in M_S_WuJiang.FindEntities(p => p is { f_npctype: NPCType.武将, f_shili: "" }).Take(19))
            Serve(general, "许昌", grade: GuanJie.一品);
        Serve(Player, "许昌");
        var generals = Muster(0).SelectMany(army => army.WuJiangs).ToList();
        Assert.Equal(15, generals.Distinct().Count());
        Assert.Contains(Player, generals);
    }

    [Fact]
    public void An_army_takes_the_kind_its_general_leads_best_and_is_stronger_for_it()
    {
        var ruler = Person("曹操");
        var abilities = Person("曹操").NengLiRow()!;
        ruler.f_r_junshi = 90;
        abilities.f_js_bubing = 10;
        abilities.f_js_qibing = 70;
        abilities.f_js_shuizhan = 70;
        abilities.f_js_gongcheng = 70;
        Station("许昌", 50000);
        var cavalry = Station("许昌", 50000, "骑兵").f_bingzhong;
        var army = Muster(10000)[0];
        Assert.Equal(cavalry, army.ArmyBuQus.Single().f_bingzhong);
        float Worth(int arms) => 90 * 1.2f * arms / 30 * 1.1f;
        Assert.Equal(Worth(cavalry.f_gongji + army.zhenXing.f_gongji), army.att, 0.1f);
        Assert.Equal(Worth(cavalry.f_shoubei + army.zhenXing.f_shoubei), army.def, 0.1f);
        Assert.Equal(Worth(cavalry.f_pohuai + army.zhenXing.f_pohuai), army.pohuai, 0.1f);
        Assert.Equal(Worth(cavalry.f_sheji + army.zhenXing.f_sheji), army.sheji, 0.1f);
    }

    [Fact]
    public void A_strong_army_takes_the_city_and_its_officers_await_new_posts()
    {
        var officer = Serve("纪灵", "汝南", ShenFen.郡尉);
        defender.f_fanrongdu = 100;
        defender.f_renkou = 50000;
        attacker.f_shiqi = 80;
        var siege = OverwhelmingSiege();
        var arrivedWith = siege.f_attack_shiqi;
        GameAutoBattle.JiSuan(siege);
        Assert.InRange(attacker.f_shiqi, arrivedWith - 5, arrivedWith);
        Assert.True(defender is { f_shili: "曹操", f_taishou: "", f_ismianzhan: true });
        Assert.True(defender is { f_fanrongdu: < 100, f_renkou: < 50000, f_naijiu: < 500 });
        Assert.True(officer is { f_suoshu: Posting.Waiting, f_shenfen: ShenFen.一般 } && Person("袁术").IsRuler());
        Assert.Equal(["[em2]袁术[/em2]治下的[em2]汝南[/em2]被[em2]曹操[/em2]攻陷了。"], Reports);
        Assert.DoesNotContain(M_S_BuQu.All, unit => unit.f_istemp);
    }

    [Theory]
    [InlineData(0, "", ShenFen.一般, 0)]
    [InlineData(500, "许昌", ShenFen.君主, 1)]
    [InlineData(500, "寿春", ShenFen.君主, 1)]
    [InlineData(500, "汝南", ShenFen.太守, 1)]
    [InlineData(500, "寿春", ShenFen.太守, 0)]
    public void A_weak_army_is_repelled_and_takes_home_the_lowest_morale_and_whoever_has_one_of_the_cities_is_told(
        int soldiers, string playersSeat, ShenFen post, int reports)
    {
        if (playersSeat != "") Serve(Player, playersSeat, post);
        attacker.f_shiqi = 60;
        GameAutoBattle.JiSuan(Siege(soldiers, 30000));
        Assert.Equal(("袁术", false, 50), (defender.f_shili, defender.f_ismianzhan, attacker.f_shiqi));
        Assert.InRange(defender.f_shiqi, 95, 100);
        Assert.InRange(attacker.Soldiers(), soldiers * 4 / 10, soldiers * 6 / 10);
        Assert.Equal(Enumerable.Repeat(Concern.OwnSide, reports), M_S_XiaoXi.All.Select(WarReports.ConcernOf));
        Assert.All(Reports, report => Assert.Equal("[em2]曹操[/em2]自许昌出兵，攻打[em2]袁术[/em2]治下的[em2]汝南[/em2]，未能攻下。", report));
    }

    [Fact]
    public void A_governor_who_loses_his_seat_retreats_to_his_other_city_and_stays_governor_and_is_offered_the_journey()
    {
        Serve("袁术", "寿春", ShenFen.君主);
        City("庐江").f_shili = "袁术";
        City("庐江").f_taishou = Serve(Player, "汝南", ShenFen.太守).f_name;
        var officer = Serve("纪灵", "汝南");
        GameAutoBattle.JiSuan(OverwhelmingSiege());
        Assert.Equal(("庐江", ShenFen.太守, "庐江"), (Player.f_suoshu, Player.f_shenfen, officer.f_suozai));
        Assert.Equal("您率部退守[em1]庐江[/em1]。", Assert.Single(M_S_XiaoXi.All, report => report.f_isrendi).f_message);
    }

    [Fact]
    public void The_battlefield_of_an_officer_holds_ten_armies_and_two_walls_on_proper_cells()
    {
        Serve(Player, "汝南");
        var field = GameAutoBattle.CreateZhanChang(Siege(9000, 9000));
        var rows = M_S_Army.By_zhanchang(field);
        Assert.Equal("汝南守卫战", field.f_showname);
        Assert.Equal([(ArmyType.自军, 1), (ArmyType.友军, 4), (ArmyType.敌军, 5), (ArmyType.城, 2)],
            rows.CountBy(row => row.f_armytype).OrderBy(side => side.Key).Select(side => (side.Key, side.Value)));
        Assert.Equal([0, 1, 2, 3, 4], rows[..5].Where(row => row.f_y <= 2).Select(row => row.f_x));
        Assert.Equal([("主城", 500), ("支城", 300)], rows[5..7].Select(row => (row.f_showname, row.f_binngli)));
        Assert.Equal(rows[5..7].Select(row => (row.f_x, row.f_y)), rows[7..9].Select(row => (row.f_x, row.f_y)));
        Assert.Distinct(rows[7..].Select(row => (row.f_x, row.f_y)));
        var grid = new BattleGrid(field);
        Assert.Equal([BattleGroundTileType.主城, BattleGroundTileType.支城], rows[5..7].Select(row => grid[new(row.f_x, row.f_y)].f_tile_type));
        static bool Touch(M_S_Army a, M_S_Army b) => Math.Abs(a.f_x - b.f_x) <= 1 && Math.Abs(a.f_y - b.f_y) <= 1;
        Assert.All(rows[9..], army => Assert.Contains(rows[5..7], wall => Touch(army, wall)));
        var main = rows.Where(row => row.f_iszhujiang).Select(row => (row.f_wujiang1!.f_name, row.f_suoshu));
        Assert.Equal([("曹操", attacker), ("袁术", defender)], main);
    }

    [Fact]
    public void A_governor_goes_before_officers_of_a_higher_grade()
    {
        Serve("纪灵", "寿春", grade: GuanJie.一品);
        Serve(Player, "寿春", ShenFen.太守);
        Station("许昌", 9000);
        Sieges.Declare(attacker, City("寿春"));
        var armies = GameAutoBattle.CreateZhanChang(M_S_Battle.All[^1]).Armies(ArmyType.自军);
        Assert.Equal([Player, Person("纪灵")], armies.Take(2).Select(row => row.f_wujiang1));
        Assert.True(armies[0].f_iszhujiang);
    }

    [Fact]
    public void The_armies_of_a_governors_city_are_all_his_and_bring_their_generals_men_and_spirits()
    {
        Serve(Player, "许昌", ShenFen.太守);
        foreach (var general in (string[])["夏侯惇", "夏侯渊", "曹仁", "乐进", "李典"]) Serve(general, "许昌", grade: GuanJie.五品);
        M_S_BuQu.Create(Player, M_G_BingZhong.Require("弓兵"), 300);
        attacker.f_shiqi = 90;
        var siege = Siege(9000, 9000);
        Person("李典").f_isdead = true;
        var armies = GameAutoBattle.CreateZhanChang(siege).Armies(ArmyType.自军);
        Assert.Equal(5, armies.Count);
        var living = attacker.GetWuJiangs().ToHashSet();
        living.Remove(Person("李典"));
        Assert.Equal(living, armies.SelectMany(row => row.Generals()).ToHashSet());
        Assert.All(armies, row => Assert.Equal((row.f_buqus.GetTotalBingLi(), siege.f_attack_shiqi), (row.f_binngli, row.f_shiqi)));
        Assert.All(armies, row => Assert.Equal(row.f_wujiang1!.FullName(), row.f_showname));
        Assert.All(armies, row => Assert.True(row.Generals().Know(row.f_zhenxing) || row.f_zhenxing == ZhenXing.方阵));
    }

    [Fact]
    public void After_a_long_march_the_armies_meet_on_the_last_road()
    {
        static BattleGroundType[] Grounds(M_S_City from, M_S_City to) => [.. from.RouteTo(to)!.f_path.Select(road => road.f_battleground)];
        var target = M_S_City.All.First(city => Grounds(attacker, city) is [var first, .., var last] && first != last);
        Found("刘表", target.f_name);
        Station("许昌", 9000);
        Sieges.Declare(attacker, target);
        var field = GameAutoBattle.CreateZhanChang(M_S_Battle.All[^1]);
        Assert.Equal(Grounds(attacker, target)[^1], new BattleGrid(field).groundType);
    }

    [Theory]
    [InlineData(CityGuiMo.小, 300)]
    [InlineData(CityGuiMo.中, 313)]
    [InlineData(CityGuiMo.大, 334)]
    public void The_outwork_of_a_larger_city_holds_longer(CityGuiMo size, int durability)
    {
        defender.f_guimo = size;
        var field = GameAutoBattle.CreateZhanChang(Siege(9000, 9000));
        Assert.Equal(["主城 500", $"支城 {durability}"], field.Armies(ArmyType.城).Select(wall => $"{wall.f_showname} {wall.f_binngli}"));
    }

    [Fact]
    public void Towers_raise_the_defenders_shooting_and_barbicans_their_melee()
    {
        static (float, float, float) Strengths(GameAutoBattle.Army army) => (army.sheji, army.att, army.def);
        var (shooting, attack, defence) = Strengths(Organised(attacking: false));
        var inTheField = Strengths(Organised(attacking: true));
        Build("许昌", "箭楼");
        Build("许昌", "瓮城");
        Assert.Equal((shooting + 10, attack + 5, defence + 5), Strengths(Organised(attacking: false)));
        Assert.Equal(inTheField, Strengths(Organised(attacking: true)));
    }

    [Theory]
    [InlineData(BattleGroundType.野水战, true)]
    [InlineData(BattleGroundType.野平原, false)]
    public void The_wetter_the_ground_the_more_a_siege_hangs_on_seamanship(BattleGroundType ground, bool isWet)
    {
        var abilities = Person("曹操").NengLiRow()!;
        abilities.f_js_shuizhan = 0;
        var landsman = Organised(attacking: true, ground);
        abilities.f_js_shuizhan = 100;
        var seaman = Organised(attacking: true, ground);
        Assert.Equal(isWet, seaman.att > 1.2f * landsman.att);
        Assert.Equal(isWet, seaman.sheji > 1.2f * landsman.sheji);
    }

    [Theory]
    [InlineData(500, true)]
    [InlineData(0, false)]
    public void Who_mans_a_wall_fights_by_his_skill_at_holding_it(int walls, bool counts)
    {
        var abilities = Person("曹操").NengLiRow()!;
        abilities.f_js_shouguan = 0;
        var idler = Organised(attacking: false, walls: walls);
        abilities.f_js_shouguan = 100;
        var warden = Organised(attacking: false, walls: walls);
        Assert.Equal(counts, warden.att > 2 * idler.att);
        Assert.Equal(counts, warden.def > 2 * idler.def);
    }

    [Fact]
    public void An_army_may_be_as_large_as_its_highest_general_may_lead()
    {
        List<M_S_WuJiang> staff = [Serve("于禁", "许昌"), Serve("乐进", "许昌", grade: GuanJie.五品)];
        Assert.Equal(M_G_GuanJie.Of(GuanJie.五品).f_daibing, GameAutoBattle.Army.MaxBingLi(staff));
    }

    [Theory]
    [InlineData(0, 15, 24)]
    [InlineData(6, 5, 7)]
    public void Granaries_save_prosperity_in_a_siege_that_drags_on(int granaries, int least, int most)
    {
        for (var built = 0; built < granaries; built++) Build("汝南", "常平仓").f_is_zhengce_active = true;
        defender.f_fanrongdu = 100;
        defender.f_naijiu = 90_000;
        GameAutoBattle.JiSuan(Siege(60_000, 500));
        Assert.InRange(100 - defender.f_fanrongdu, least, most);
    }

    [Theory]
    [InlineData("许昌", true)]
    [InlineData("汝南", false)]
    public void A_single_organised_army_fights_for_the_players_home_whoever_governs_it(string home, bool attacks)
    {
        Serve(Player, home).f_shenfen = ShenFen.都督;
        var siege = Siege(9000, 9000);
        var organised = new BuShuJunDui { wuJiangs = [Player], buQus = [new(City(home).GetBuQus()[0]) { qty = 700 }], cityshiqi = 80 };
        var rows = M_S_Army.By_zhanchang(GameAutoBattle.CreateZhanChangTaiShou(siege, [organised]));
        var own = Assert.Single(rows, row => row.f_wujiang1 == Player);
        Assert.Equal((attacks, 700, 80), (own.f_isattacker, own.f_binngli, own.f_shiqi));
        Assert.Equal(300, rows.Single(row => row.f_showname == "支城").f_binngli);
    }

    [Theory]
    [InlineData(FightResult.Win, "曹操", 3)]
    [InlineData(FightResult.Lost, "袁术", 2)]
    public void A_played_siege_is_settled_from_its_rows_and_the_year_goes_on(FightResult result, string owner, int contribution)
    {
        Serve(Player, "许昌");
        var siege = Siege(9000, 9000);
        using var waiting = Hooks.Replace<PlayerSiegeHook>((_, _) => { });
        GameController.SeaonFinish();
        var field = GameAutoBattle.CreateZhanChang(siege);
        field.f_params_int = [10];
        M_S_Army.FindEntity(row => row.f_armytype == ArmyType.自军)!.f_kill = 250;
        M_S_Army.FindEntity(row => row.f_showname == "主城")!.f_dead = 400;
        var before = Player.f_gongxian;
        SiegeView.Finish(field.f_name, result);
        Assert.Equal((owner, 250, contribution, 201), (defender.f_shili, defender.f_naijiu, Player.f_gongxian - before, Option.I.f_nian));
        Assert.Equal((0, true), (M_S_Army.CountEntities, field.IsDeleted));
        Assert.DoesNotContain(M_S_BuQu.All, unit => unit.f_istemp);
    }
}
