using static Fenggu.Game.ArmyType;
using static Fenggu.Game.BattleShengLiTiaoJian;

namespace Fenggu.Game.Tests;

/// <summary>What the generals' skills of war and the player's specialities do on the field.</summary>
public class WarSkillTests : FieldTest
{
    [Theory]
    [InlineData("强攻", ZhenXing.钩形阵)]
    [InlineData("冲撞", ZhenXing.数阵)]
    [InlineData("奋战", ZhenXing.方阵)]
    public void A_learned_skill_raises_the_strengths_that_it_names_and_no_others(string skill, ZhenXing formation)
    {
        float[] Strengths(Army army) =>
            [army.Ruin_Ground, army.Ruin_Water, army.Att_Water, army.Att_Ground, army.Def_Ground, army.Sht_Ground];
        var row = Put(自军, 2, 2, formation: formation, skill: skill);
        var with = Strengths(new(row, BattleGroundType.平原));
        M_S_Skill.FindEntity(known => known.f_wujiang == row.f_wujiang1)!.Delete();
        var without = Strengths(new(row, BattleGroundType.平原));
        bool[] raised = skill switch
        {
            "强攻" => [true, true, false, false, false, false],
            "冲撞" => [false, false, true, false, false, false],
            _ => [false, false, true, true, true, false],
        };
        Assert.Equal(raised, with.Zip(without, (more, less) => more > less));
    }

    [Theory, InlineData(null), InlineData("箭雨")]
    public void A_rain_of_arrows_also_grazes_those_beside_the_target_but_no_friends(string? skill)
    {
        Put(自军, 2, 2, formation: ZhenXing.雁形阵, skill: skill);
        var target = Put(敌军, 2, 4, formation: ZhenXing.圆阵);
        var beside = Put(敌军, 1, 4, formation: ZhenXing.圆阵);
        var friend = Put(友军, 3, 4);
        var battle = Begin(全歼);
        foreach (var army in battle._Armies) Evened(army);
        Strike(battle, On(battle, 2, 2), 2, 4);
        Assert.Equal((341, skill == null ? 0 : 68, 0), (target.f_dead, beside.f_dead, friend.f_dead));
    }

    [Theory]
    [InlineData("奇袭", 0, 12)]
    [InlineData("奇袭", 1, 4)]
    [InlineData(null, 0, 4)]
    public void An_ambush_frightens_only_out_of_a_wood(string? skill, int column, int fright)
    {
        Put(自军, column, 3, formation: ZhenXing.疏阵, skill: skill);
        Put(敌军, column, 4, soldiers: 1000);
        var battle = Begin(全歼);
        Assert.Equal(fright, battle.Blows.getShiQiDamage(On(battle, column, 3), On(battle, column, 4), AttackType.近战, 400));
    }

    [Theory]
    [InlineData(null, 敌军, 2)]
    [InlineData("踏破", 敌军, 1)]
    [InlineData("踏破", 友军, 2)]
    public void Who_clings_to_the_enemy_hardly_gets_away_from_him(string? skill, ArmyType neighbour, int steps)
    {
        Put(自军, 2, 2, formation: ZhenXing.箕形阵, skill: skill);
        Put(neighbour, 3, 2);
        var battle = Begin();
        Assert.Equal(steps, new Reach(battle.Grid, On(battle, 2, 2)).Cells.Max(cell => cell.GetDistance(new(2, 2))));
    }

    [Fact]
    public void Chained_ships_hold_better_for_each_friend_beside_them()
    {
        Put(自军, 4, 2, formation: ZhenXing.数阵, skill: "铁索连环");
        Put(友军, 4, 1);
        Put(友军, 3, 2);
        Put(敌军, 4, 3);
        var battle = Begin();
        var chained = On(battle, 4, 2);
        var together = battle.Blows.getDef(chained);
        On(battle, 4, 1).Cell = new(0, 0);
        On(battle, 3, 2).Cell = new(1, 0);
        Assert.Equal(40, together - battle.Blows.getDef(chained), 0.01f);
    }

    [Theory]
    [InlineData("突击", 1, 2)]
    [InlineData("突击", 0, 1)]
    [InlineData(null, 1, 1)]
    public void A_dash_now_and_then_strikes_twice_as_hard_at_those_in_the_open(string? skill, int column, int outcomes)
    {
        Put(自军, 2, 2, formation: ZhenXing.锥形阵, skill: skill);
        Put(敌军, column, 3);
        var battle = Begin(全歼);
        var blows = Enumerable.Range(0, 50).Select(_ => battle.Blows.getDamage(On(battle, 2, 2), On(battle, column, 3), AttackType.近战, 1));
        Assert.Equal(outcomes, blows.Distinct().Count());
    }

    [Theory]
    [InlineData(null, 352)]
    [InlineData("坚守", 441)]
    public void A_garrison_that_stands_fast_strikes_back_harder(string? skill, int taken)
    {
        var ours = Put(自军, 2, 7, formation: ZhenXing.圆阵);
        Put(敌军, 2, 8, formation: ZhenXing.圆阵, skill: skill);
        Field().AddWall("主城", 1000, (2, 8));
        var battle = Begin(攻陷);
        Evened(On(battle, 2, 8));
        Strike(battle, Evened(On(battle, 2, 7)), 2, 8);
        Assert.Equal(taken, ours.f_dead);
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

    [Fact]
    public void A_charge_is_spent_with_its_action()
    {
        Put(自军, 2, 0, formation: ZhenXing.锥形阵, skill: "冲锋");
        Put(敌军, 2, 3, formation: ZhenXing.圆阵);
        var battle = Begin(全歼);
        var riders = Evened(On(battle, 2, 0));
        var foe = Evened(On(battle, 2, 3));
        int Blow() => battle.Blows.getDamage(riders, foe, AttackType.近战, 1);
        battle.BeginAction(riders, new(new(2, 2)));
        Assert.Equal(825, Blow());
        battle.BeginAction(foe, new(foe.Cell));
        Assert.Equal(750, Blow());
    }

    [Theory]
    [InlineData(null, 4)]
    [InlineData("胆识", 3)]
    public void A_player_of_courage_keeps_his_armys_spirits_up(string? speciality, int loss)
    {
        Option.I.f_techang1 = speciality == null ? null : M_G_TeChang.Require(speciality);
        Option.I.f_techang2 = null;
        var deputy = Put(自军, 2, 2, soldiers: 1000);
        deputy.f_wujiang2 = Player;
        Put(敌军, 2, 3);
        var battle = Begin(全歼);
        var ours = On(battle, 2, 2);
        Assert.Equal(loss, battle.Blows.getShiQiDamage(On(battle, 2, 3), ours, AttackType.近战, 400));
    }

    [Theory]
    [InlineData(null, false, 252)]
    [InlineData("墨守成规", false, 215)]
    [InlineData(null, true, 88)]
    [InlineData("墨守成规", true, 75)]
    public void A_player_versed_in_sieges_loses_less_of_his_walls(string? speciality, bool isManned, int breach)
    {
        Option.I.f_techang1 = speciality == null ? null : M_G_TeChang.Require(speciality);
        Option.I.f_techang2 = null;
        Put(敌军, 2, 7, 4000, ZhenXing.钩形阵).f_isattacker = true;
        var own = Put(自军, isManned ? 2 : 0, isManned ? 8 : 9);
        own.f_isattacker = false;
        own.f_wujiang2 = Player;
        var wall = Field().AddWall("主城", 1000, (2, 8));
        var battle = Begin(坚守);
        Evened(On(battle, 2, 7)).Ruin_Ground = 90;
        Strike(battle, On(battle, 2, 7), 2, 8);
        Assert.Equal(breach, wall.f_dead);
    }
}
