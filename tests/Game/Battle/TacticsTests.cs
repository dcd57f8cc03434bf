using static Fenggu.Game.ArmyType;
using static Fenggu.Game.BattleShengLiTiaoJian;

namespace Fenggu.Game.Tests;

/// <summary>What the computer has an army do.</summary>
public class TacticsTests : FieldTest
{
    static ActionSelection Choice(FieldBattle battle, int x, int y) =>
        battle.Choose(On(battle, x, y), new(battle.Grid, On(battle, x, y)));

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
        On(battle, 2, 2).BeHurt(lost);
        var choice = Choice(battle, 2, 2);
        Assert.Equal((manner, On(battle, 3, 3)), (choice.attackType, choice.targetArmy));
    }

    [Theory]
    [InlineData(BattleGroundTileType.平地)]
    [InlineData(BattleGroundTileType.水)]
    [InlineData(BattleGroundTileType.主城)]
    public void An_army_without_a_manner_of_its_own_shoots_where_it_shoots_best(BattleGroundTileType best)
    {
        Put(友军, 2, 2);
        var army = Evened(On(Begin(), 2, 2));
        army.Sht_Ground = best == BattleGroundTileType.平地 ? 200 : 0;
        army.Sht_Water = best == BattleGroundTileType.水 ? 2000 : 0;
        army.Sht_City = best == BattleGroundTileType.主城 ? 200 : 0;
        BattleGroundTileType[] grounds = [BattleGroundTileType.平地, BattleGroundTileType.水, BattleGroundTileType.主城];
        Assert.Equal([best], grounds.Where(ground => Tactics.GetArmyLikeAttackTypeList(army, ground)[0] == AttackType.弓箭));
    }

    [Fact]
    public void With_the_main_city_manned_the_next_defender_makes_for_the_outwork()
    {
        Put(敌军, 2, 8);
        Put(敌军, 1, 7);
        Put(自军, 2, 0);
        Field().AddWall("主城", 100, (2, 8));
        Field().AddWall("支城", 100, (1, 5));
        Assert.Equal(new(1, 5), Choice(Begin(攻陷), 1, 7).movePos);
    }

    [Theory]
    [InlineData(攻陷, 友军, 敌军)]
    [InlineData(坚守, 敌军, 友军)]
    public void Attackers_storm_an_unmanned_main_city_and_defenders_run_to_man_it(
        BattleShengLiTiaoJian aim, ArmyType attacker, ArmyType defender)
    {
        Put(attacker, 2, 6).f_isattacker = true;
        Put(defender, 1, 7, soldiers: 10).f_isattacker = false;
        Field().AddWall("主城", 100, (2, 8));
        var battle = Begin(aim);
        Assert.Equal(battle.Grid.MainCity, Choice(battle, 2, 6).Struck);
        Assert.Equal(new(2, 8), Choice(battle, 1, 7).movePos);
    }

    [Fact]
    public void Attackers_strike_those_in_the_open_before_a_garrison_and_the_garrison_keeps_its_post()
    {
        Put(友军, 2, 7, formation: ZhenXing.锥形阵);
        Put(敌军, 2, 8, soldiers: 500);
        Put(敌军, 1, 7);
        Field().AddWall("主城", 100, (2, 8));
        var battle = Begin(攻陷);
        Assert.Equal(On(battle, 1, 7), Choice(battle, 2, 7).targetArmy);
        Assert.Equal(new(2, 8), Choice(battle, 2, 8).movePos);
    }

    [Fact]
    public void Attackers_take_an_empty_outwork_before_they_turn_on_anybody_in_the_open()
    {
        Put(友军, 1, 3);
        Put(敌军, 0, 4);
        Field().AddWall("主城", 1000, (2, 8));
        Field().AddWall("支城", 1000, (1, 5));
        var battle = Begin(攻陷);
        Assert.Equal(battle.Grid.StandingOutwork, Choice(battle, 1, 3).Struck);
    }

    [Theory]
    [InlineData(攻陷, 2, 8, 4)]
    [InlineData(全歼, 4, 9, 7)]
    public void Where_nobody_is_in_reach_an_army_marches_on_the_main_city_or_the_weakest_enemy(
        BattleShengLiTiaoJian aim, int x, int y, int stepsLeft)
    {
        Put(友军, 2, 2);
        Put(敌军, 0, 9);
        Put(敌军, 4, 9, soldiers: 500);
        Field().AddWall("主城", 1000, (2, 8));
        Assert.Equal(stepsLeft, Choice(Begin(aim), 2, 2).movePos.GetDistance(new(x, y)));
    }
}
