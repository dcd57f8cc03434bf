using static Fenggu.Game.ArmyType;
using static Fenggu.Game.BattleShengLiTiaoJian;

namespace Fenggu.Game.Tests;

public class FieldRulesTests : FieldTest
{
    static Army Evened(Army army)
    {
        army.Att_Ground = 100;
        army.Def_Ground = 100;
        army.Sht_Ground = 100;
        army.Ruin_Ground = 100;
        army.Att_City = 100;
        army.Def_City = 100;
        return army;
    }

    static void Strike(FieldBattle battle, Army army, int x, int y) =>
        battle.ArmyMoveSkip(army, battle.Grid.AttackOn(new(x, y), army.Cell, army)!);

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

    [Fact]
    public void Deputies_count_a_fifth_and_walls_towers_and_skills_come_on_top()
    {
        var row = Put(敌军, 2, 8, skill: "奋战");
        row.f_wujiang2 = Person("马谡");
        row.f_suoshu = City("许昌");
        Build("许昌", "箭楼");
        Build("许昌", "瓮城", BuildStatus.修建中);
        float Staff(string column) => row.f_wujiang1!.GetNengLi().Get(column).total + row.f_wujiang2.GetNengLi().Get(column).total / 5f;
        var leadership = Staff("r_junshi") * (Staff("js_bubing") / 100 + 0.5f) / 30;
        var siegecraft = Staff("js_shouguan") / 700 + 1;
        Army inField = new(row, BattleGroundType.野平原), atWalls = new(row, BattleGroundType.平原);
        Assert.Equal(leadership * 13 + 20, inField.Att_Ground, 0.01f);
        Assert.Equal(leadership * 13 * siegecraft + 20, atWalls.Att_Ground, 0.01f);
        Assert.Equal(leadership * 6 * siegecraft + 10, atWalls.Sht_Ground, 0.01f);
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

    [Theory, InlineData(null, 750), InlineData("冲锋", 825)]
    public void A_charge_hits_the_harder_for_its_run_up(string? skill, int dealt)
    {
        Put(自军, 2, 0, formation: ZhenXing.锥形阵, skill: skill);
        var theirs = Put(敌军, 2, 3, formation: ZhenXing.圆阵);
        var battle = Begin(全歼);
        Evened(On(battle, 2, 3));
        var army = Evened(On(battle, 2, 0));
        battle.ArmyMoveSkip(army, battle.Grid.AttackOn(new(2, 3), new(2, 2), army)!);
        Assert.Equal(dealt, theirs.f_dead);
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

    [Fact]
    public void Living_neighbours_join_an_encirclement_and_double_the_fright()
    {
        Put(自军, 2, 2, skill: "合围");
        Put(友军, 1, 3);
        Put(友军, 3, 3, soldiers: 0);
        Put(敌军, 2, 3, soldiers: 1000);
        var battle = Begin(全歼);
        var ours = On(battle, 2, 2);
        var theirs = On(battle, 2, 3);
        var plans = Enumerable.Range(0, 50).Select(_ => battle.Blows.GetBattleAttack(theirs, null, ours, AttackType.近战));
        Assert.Equal([1, 2], plans.Select(plan => plan.attacks.Count).Distinct().Order());
        Assert.Equal(8, battle.Blows.getShiQiDamage(ours, theirs, AttackType.近战, 400));
        Assert.Equal(2, battle.Blows.getShiQiDamage(ours, theirs, AttackType.弓箭, 400));
    }

    [Theory]
    [InlineData(ZhenXing.锥形阵, 0, AttackType.近战)]
    [InlineData(ZhenXing.雁形阵, 0, AttackType.弓箭)]
    [InlineData(ZhenXing.锥形阵, 2600, AttackType.弓箭)]
    public void The_computer_goes_for_the_weaker_enemy_in_its_formations_manner(ZhenXing formation, int lost, AttackType manner)
    {
        Put(友军, 2, 2, formation: formation);
        Put(敌军, 1, 3);
        Put(敌军, 3, 3, soldiers: 500);
        var battle = Begin(全歼);
        var army = On(battle, 2, 2);
        army.BeHurt(lost);
        var choice = battle.Choose(army, new(battle.Grid, army));
        Assert.Equal((manner, On(battle, 3, 3)), (choice.attackType, choice.targetArmy));
    }

    [Fact]
    public void Attackers_storm_an_unmanned_main_city_and_defenders_run_to_man_it()
    {
        Put(友军, 2, 6);
        Put(敌军, 1, 7, soldiers: 10);
        Field().AddWall("主城", 100, (2, 8));
        var battle = Begin(攻陷);
        ActionSelection Choice(Army army) => battle.Choose(army, new(battle.Grid, army));
        Assert.Equal(battle.Grid.MainCity, Choice(On(battle, 2, 6)).Struck);
        Assert.Equal(new(2, 8), Choice(On(battle, 1, 7)).movePos);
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
}
