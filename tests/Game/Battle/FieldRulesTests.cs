using static Fenggu.Game.ArmyType;
using static Fenggu.Game.BattleShengLiTiaoJian;

namespace Fenggu.Game.Tests;

public class FieldRulesTests : FieldTest
{
    [Theory]
    [InlineData(ZhenXing.方阵, "4 5 8 8 5 8")]
    [InlineData(ZhenXing.锥形阵, "4 5 8 8 5 8")]
    [InlineData(ZhenXing.数阵, "4 5 8 6 5 8")]
    [InlineData(ZhenXing.疏阵, "5 6 4 7 5 8")]
    [InlineData(ZhenXing.箕形阵, "5 6 4 7 5 8")]
    [InlineData(ZhenXing.圆阵, "5 5 6 7 5 8")]
    [InlineData(ZhenXing.雁形阵, "5 5 6 7 5 8")]
    [InlineData(ZhenXing.钩形阵, "5 5 6 7 5 8")]
    public void A_step_costs_by_formation_on_road_flat_wood_water_wall_and_landing(ZhenXing formation, string costs) =>
        Assert.Equal(costs, string.Join(' ', new[] { 0, 1, 2, 3, 4, 7 }
            .Select(kind => ZhenXingManager.StepCost(formation, (BattleGroundTileType)kind))));

    [Theory]
    [InlineData(ZhenXing.方阵, null, 2)]
    [InlineData(ZhenXing.锥形阵, null, 3)]
    [InlineData(ZhenXing.锥形阵, "神速", 6)]
    public void An_army_marches_as_far_up_the_road_as_its_points_pay(ZhenXing formation, string? skill, int cells)
    {
        Put(自军, 2, 0, formation: formation, skill: skill);
        var battle = Begin();
        var reach = new Reach(battle.Grid, On(battle, 2, 0));
        Assert.Equal(cells, reach.Cells.Max(cell => cell.Y));
        Assert.Equal(Enumerable.Range(1, cells).Select(y => new BattleCell(2, y)), reach.PathTo(new(2, cells)));
    }

    [Theory]
    [InlineData(自军, 100, false)]
    [InlineData(自军, 0, true)]
    [InlineData(敌军, 100, true)]
    public void A_standing_wall_bars_only_attackers(ArmyType side, int durability, bool enters)
    {
        Put(side, 2, 7);
        Put(side, 2, 6);
        Field().AddWall("主城", durability, (2, 8));
        var battle = Begin();
        var reach = new Reach(battle.Grid, On(battle, 2, 7));
        Assert.Equal(enters, reach.Contains(new(2, 8)));
        Assert.False(reach.Contains(new(2, 6)) || reach.Contains(new(2, 5)));
    }

    // Worked by hand for two armies of 3,000 with all strengths 100 and no formation bonus.
    [Theory]
    [InlineData(3, 543, 352)]
    [InlineData(4, 341, 0)]
    public void Melee_draws_a_counter_and_arrows_do_not(int row, int dealt, int taken)
    {
        var ours = Put(自军, 2, 2, formation: ZhenXing.圆阵);
        var theirs = Put(敌军, 2, row, formation: ZhenXing.圆阵);
        var battle = Begin(全歼);
        Evened(On(battle, 2, row));
        Strike(battle, Evened(On(battle, 2, 2)), 2, row);
        Assert.Equal((dealt, taken, dealt, taken), (theirs.f_dead, ours.f_dead, ours.f_kill, theirs.f_kill));
        Assert.Equal(100, On(battle, 2, 2).ShiQi);
    }

    [Theory]
    [InlineData(null, null, 88, false)]
    [InlineData(null, "铁壁", 66, false)]
    [InlineData("先登", null, 88, true)]
    public void A_manned_wall_takes_the_blow_for_its_garrison(string? attackersSkill, string? garrisonsSkill, int breach, bool garrisonBleeds)
    {
        var ours = Put(自军, 2, 7, 4000, ZhenXing.钩形阵, attackersSkill);
        var garrison = Put(敌军, 2, 8, formation: ZhenXing.圆阵, skill: garrisonsSkill);
        var wall = Field().AddWall("主城", 1000, (2, 8));
        var battle = Begin(攻陷);
        Evened(On(battle, 2, 7)).Ruin_Ground = 90;
        Strike(battle, On(battle, 2, 7), 2, 8);
        Assert.Equal((breach, garrisonBleeds), (wall.f_dead, garrison.f_dead > 0));
        Assert.True(ours.f_dead > 0);
        Assert.Equal(garrison.f_dead, ours.f_kill);
    }

    [Theory]
    [InlineData(50, 60)]
    [InlineData(95, 100)]
    [InlineData(110, 110)]
    public void A_fallen_army_is_not_struck_again_and_its_fall_is_felt_once(int morale, float heartened)
    {
        Put(自军, 2, 2, formation: ZhenXing.雁形阵, skill: "连射").f_shiqi = morale;
        var fallen = Put(敌军, 2, 4, soldiers: 10);
        Put(敌军, 0, 9);
        var battle = Begin(全歼);
        var archers = On(battle, 2, 2);
        var target = On(battle, 2, 4);
        var volleys = Enumerable.Range(0, 50).Select(_ => battle.Blows.GetBattleAttack(target, null, archers, AttackType.弓箭))
            .First(plan => plan.totalround == 2);
        Assert.Single(battle.Blows.Strike(volleys, 0));
        Assert.Empty(battle.Blows.Strike(volleys, 1));
        Assert.Equal((10, heartened, 90f), (fallen.f_dead, archers.ShiQi, On(battle, 0, 9).ShiQi));
    }

    [Theory]
    [InlineData(new[] { 全歼 }, FightResult.Win, 1)]
    [InlineData(new[] { 攻陷 }, FightResult.Lost, 16)]
    [InlineData(new[] { 坚守 }, FightResult.Win, 16)]
    [InlineData(new[] { 攻陷, 坚守 }, FightResult.Win, 16)]
    [InlineData(new[] { 消灭目标 }, FightResult.Lost, 16)]
    public void With_no_enemy_left_ending_turns_alone_ends_the_battle(BattleShengLiTiaoJian[] victories, FightResult result, int round)
    {
        Put(自军, 2, 2);
        var battle = Begin(victories);
        for (var turns = 0; turns < 20 && battle.Outcome is null; turns++) battle.NextTurn();
        Assert.Equal((result, round), (battle.Outcome, Field().Point.f_params_int.Single()));
    }

    [Fact]
    public void A_city_that_falls_after_the_last_round_was_taken_and_not_held()
    {
        Put(自军, 2, 2);
        Put(敌军, 2, 6);
        Field().AddWall("主城", 100, (2, 8));
        var battle = Begin(攻陷);
        while (battle._Round <= battle.MaxRound) battle.NextTurn();
        Assert.Null(battle.WonBy);
        battle.Grid.MainCity!.BeHurt(100);
        Assert.Equal(攻陷, battle.WonBy);
    }

    [Fact]
    public void A_burning_army_never_acts_though_its_side_does()
    {
        Put(自军, 2, 0);
        Put(敌军, 2, 1).f_special_param = "赤壁";
        Put(敌军, 0, 9);
        var battle = Begin(全歼);
        battle.NextTurn();
        battle.NextTurn();
        Assert.Equal((敌军, 1), (battle._Turn, battle._Round));
        Assert.Equal([On(battle, 0, 9)], battle._Armies.Where(army => !army.ActionFinished));
    }

    [Theory]
    [InlineData(ZhenXing.方阵, 1, 3, 125)]
    [InlineData(ZhenXing.方阵, 0, 3, 80)]
    [InlineData(ZhenXing.疏阵, 1, 3, 80)]
    [InlineData(ZhenXing.疏阵, 0, 3, 125)]
    [InlineData(ZhenXing.圆阵, 1, 3, 100)]
    [InlineData(ZhenXing.圆阵, 0, 3, 100)]
    [InlineData(ZhenXing.圆阵, 4, 2, 60)]
    [InlineData(ZhenXing.圆阵, 2, 8, 70)]
    public void An_army_brings_to_bear_what_it_is_worth_on_its_ground_and_in_a_formation_that_suits_it(
        ZhenXing formation, int x, int y, float strength)
    {
        Put(自军, x, y, formation: formation);
        var battle = Begin();
        var army = Evened(On(battle, x, y));
        army.Att_Water = 60;
        army.Sht_Water = 60;
        army.Def_Water = 60;
        army.Ruin_Water = 60;
        army.Att_City = 70;
        army.Sht_City = 70;
        army.Def_City = 70;
        Assert.Equal(strength, battle.Blows.getAtt(army, AttackType.近战), 0.01f);
        Assert.Equal(strength, battle.Blows.getAtt(army, AttackType.弓箭), 0.01f);
        Assert.Equal(strength, battle.Blows.getDef(army), 0.01f);
        Assert.Equal(strength == 60 ? 60 : 100, battle.Blows.getPoHuai(army));
    }

    [Fact]
    public void A_fallen_wall_shakes_its_defenders_heartens_the_others_and_shelters_nobody()
    {
        Put(自军, 2, 7).f_shiqi = 50;
        Put(敌军, 0, 9);
        Field().AddWall("主城", 1, (2, 8));
        var battle = Begin(全歼);
        Strike(battle, On(battle, 2, 7), 2, 8);
        Assert.Equal((70f, 80f), (On(battle, 2, 7).ShiQi, On(battle, 0, 9).ShiQi));
        Assert.Equal(BattleGroundTileType.平地, battle.Grid.Footing(new(2, 8)));
        Assert.Empty(battle.Grid.AttacksFrom(new(2, 7), On(battle, 2, 7)));
    }

    [Fact]
    public void Walls_ward_off_most_arrows_and_can_only_be_struck_from_beside_them()
    {
        Put(自军, 2, 6, formation: ZhenXing.圆阵);
        var garrison = Put(敌军, 2, 8, formation: ZhenXing.圆阵);
        var wall = Field().AddWall("主城", 1000, (2, 8));
        Field().AddWall("支城", 1000, (1, 5));
        var battle = Begin(攻陷);
        Evened(On(battle, 2, 8));
        Assert.Equal([new(2, 8)], battle.Grid.AttacksFrom(new(2, 6), On(battle, 2, 6)).Select(attack => attack.Struck!.Cell));
        Strike(battle, Evened(On(battle, 2, 6)), 2, 8);
        Assert.Equal((68, 0), (garrison.f_dead, wall.f_dead));
    }

    [Fact]
    public void Half_of_the_morale_lost_on_the_field_is_found_again_after_it()
    {
        Put(自军, 2, 2);
        var theirs = Put(敌军, 2, 3);
        var battle = Begin(全歼);
        On(battle, 2, 3).BeHurt(1500);
        Strike(battle, On(battle, 2, 2), 2, 3);
        Assert.InRange(On(battle, 2, 3).ShiQi, 1, 90);
        Assert.Equal((100 + On(battle, 2, 3).ShiQi) / 2, theirs.f_shiqi, 0.5f);
    }

    [Fact]
    public void Rounds_go_from_the_players_armies_to_his_allies_and_to_the_enemy_and_each_acts_once()
    {
        Put(自军, 2, 0);
        Put(友军, 1, 0);
        Put(敌军, 2, 9);
        var battle = Begin(全歼);
        List<string> turns = [];
        for (var turn = 0; turn < 4; turn++)
        {
            battle.NextTurn();
            turns.Add($"{battle._Round}{battle._Turn}");
            Assert.Equal(battle._Turn, battle._Armies.Single(army => !army.ActionFinished).armyType);
            battle.EndAction(battle.Waiting!);
            Assert.Null(battle.Waiting);
        }
        Assert.Equal(["1自军", "1友军", "1敌军", "2自军"], turns);
    }

    [Fact]
    public void A_battle_goes_on_while_allies_stand()
    {
        Put(自军, 2, 2);
        Put(友军, 1, 2);
        Put(敌军, 2, 9);
        var battle = Begin(全歼);
        On(battle, 2, 2).BeHurt(3000);
        Assert.False(battle.isBattleFinish());
        On(battle, 1, 2).BeHurt(3000);
        Assert.True(battle.isBattleFinish());
        Assert.Equal(FightResult.Lost, battle.Outcome);
    }

    [Fact]
    public void The_enemy_may_still_be_beaten_in_the_last_round()
    {
        Put(自军, 2, 2);
        Put(敌军, 2, 9);
        var battle = Begin(全歼);
        while (battle._Round < battle.MaxRound) battle.NextTurn();
        Assert.False(battle.isBattleFinish());
        battle.NextTurn();
        battle.NextTurn();
        Assert.True(battle.isBattleFinish());
        Assert.Equal(FightResult.Lost, battle.Outcome);
    }

    [Fact]
    public void Attackers_deploy_in_their_first_three_rows_but_not_on_crags_or_on_allies()
    {
        Field(BattleGroundType.野水战);
        Put(自军, 2, 2);
        Put(友军, 0, 0);
        Put(敌军, 3, 8);
        Assert.Equal("0 0 0 0 1 1 1 1 2 2 2 2 2", string.Join(' ', Begin().Grid.DeploymentCells().Select(cell => cell.Y)));
    }

    [Fact]
    public void Defenders_deploy_on_and_about_the_walls_that_stand()
    {
        Put(自军, 2, 8).f_isattacker = false;
        Put(友军, 3, 9).f_isattacker = false;
        Field().AddWall("主城", 100, (2, 8));
        Field().AddWall("支城", 0, (1, 5));
        Assert.Equal(["17", "27", "37", "18", "28", "38", "19", "29"], Begin().Grid.DeploymentCells().Select(cell => $"{cell.X}{cell.Y}"));
    }

    [Fact]
    public void Clearing_a_field_leaves_the_generals_their_own_units()
    {
        var own = M_S_BuQu.Create(Player, M_G_BingZhong.Require("骑兵"), 500);
        Field().AddRetinue(Player, ZhenXing.方阵, (2, 0));
        var madeUp = Put(敌军, 2, 8).f_buqus.Single();
        TempField.Remove(Field().Point);
        Assert.Contains(own, M_S_BuQu.All);
        Assert.DoesNotContain(madeUp, M_S_BuQu.All);
        Assert.Empty(M_S_Army.All);
    }

    [Fact]
    public void A_skirmish_lines_five_a_side_up_from_the_middle_with_the_men_they_were_given()
    {
        string[] leaders = ["关羽", "张飞", "赵云", "马超", "黄忠"], outlaws = ["颜良", "文丑", "张郃", "高览", "曹仁"];
        Skirmish skirmish = new(Field().Point, BattleGroundType.野平原);
        for (var place = 0; place < Skirmish.Places; place++)
        {
            var companion = Person(leaders[place]);
            companion.f_shiqi = 70 + place;
            M_S_BuQu.Create(companion, M_G_BingZhong.Require("骑兵"), 500);
            skirmish.AddOwn(place, companion, ZhenXing.圆阵);
            skirmish.AddFoe(place, Person(outlaws[place]), 300, troopLevel: 2, morale: 80);
        }
        var ours = Field().Point.Armies(自军);
        var theirs = Field().Point.Armies(敌军);
        Assert.Equal([("关羽", 70), ("张飞", 71), ("赵云", 72), ("马超", 73), ("黄忠", 74)], ours.Select(row => (row.f_showname, row.f_shiqi)));
        Assert.All(ours, row => Assert.Equal((true, 500, ZhenXing.圆阵, 0), (row.f_isattacker, row.f_binngli, row.f_zhenxing, row.f_y)));
        Assert.All(theirs, row => Assert.Equal((false, 300, 80, 8), (row.f_isattacker, row.f_binngli, row.f_shiqi, row.f_y)));
        Assert.All(theirs, row => Assert.Equal(2, row.f_buqus.Single().f_bingzhong.f_lv));
        foreach (var side in new[] { ours, theirs })
        {
            Assert.Equal(2, side[0].f_x);
            Assert.Equal([0, 1, 2, 3, 4], side.Select(row => row.f_x).Order());
        }
    }
}
