namespace Fenggu.Game.Tests;

/// <summary>The famous battles, as the player finds the field when they open.</summary>
public sealed class HistoricBattleTests : GameTest
{
    public HistoricBattleTests() => QuickLife.Start();

    static Army OwnArmy(BattleGrid grid) => Assert.Single(grid._Armies, army => army.isZhuJue());

    static List<BattleEvent> Battles => [.. M_S_GameEvent.All.Select(GameEventII.GetObject).OfType<BattleEvent>()];

    [Fact]
    public void Everybody_has_a_place_of_his_own_and_every_wall_its_city() => Assert.All(Battles, battle =>
    {
        var grid = new BattleGrid(battle.DrawUp());
        var generals = grid._Armies.FindAll(army => !army.IsWall);
        Assert.Equal(generals.Count, generals.Select(army => army.Cell).Distinct().Count());
        Assert.All(generals, army => Assert.NotEqual(BattleGroundTileType.障碍, grid[army.Cell].f_tile_type));
        Assert.All(generals.Where(army => !army.isZhuJue()), army => Assert.True(army.WuJiangList.Know(army.ZhenXing)));
        Assert.All(grid._Armies.Except(generals), wall =>
            Assert.True(grid[wall.Cell].f_tile_type is BattleGroundTileType.主城 or BattleGroundTileType.支城));
    });

    [Fact]
    public void He_attacks_the_city_that_he_is_to_storm_and_defends_the_one_that_he_is_to_hold() => Assert.All(Battles, battle =>
    {
        var grid = new BattleGrid(battle.DrawUp());
        var isAttacker = OwnArmy(grid).isAttacker;
        Assert.All(grid._Armies.Where(army => !army.IsWall), army => Assert.Equal(army.armyType == ArmyType.敌军, army.isAttacker != isAttacker));
        if (battle.LineUp.Victory == BattleShengLiTiaoJian.全歼) return;
        Assert.Equal(battle.LineUp.Victory == BattleShengLiTiaoJian.攻陷, isAttacker);
        Assert.NotNull(grid.MainCity);
    });

    [Fact]
    public void He_commands_an_army_that_counts_among_those_of_his_comrades() => Assert.All(Battles, battle =>
    {
        var grid = new BattleGrid(battle.DrawUp());
        var own = OwnArmy(grid);
        var comrades = grid._Armies.Where(army => army != own && army.armyType is ArmyType.自军 or ArmyType.友军);
        Assert.Equal(ArmyType.自军, own.armyType);
        Assert.InRange(own.ShiBing, comrades.Average(army => army.ShiBing) / 3, comrades.Sum(army => army.ShiBing));
    });

    /// <summary>How many enemies come upon ten men of his side: the few beat the many where the tale says so.</summary>
    [Theory]
    [InlineData("界桥之战_袁", 9)]
    [InlineData("孙策出征_孙", 10)]
    [InlineData("吕布败亡_曹", 7)]
    [InlineData("吕布败亡_刘", 7)]
    [InlineData("官渡之战_曹", 19)]
    [InlineData("赤壁之战_刘", 33)]
    [InlineData("南郡之战_刘", 3)]
    [InlineData("平定荆南_刘", 19)]
    [InlineData("潼关之战_曹", 4)]
    [InlineData("刘备入蜀_刘", 11)]
    [InlineData("合肥之战_曹", 16)]
    [InlineData("定军山之战_刘", 8)]
    [InlineData("樊城之战_刘", 9)]
    [InlineData("白衣渡江_孙", 3)]
    [InlineData("白衣渡江_刘", 19)]
    [InlineData("夷陵之战_孙", 20)]
    [InlineData("七擒七纵_刘", 9)]
    [InlineData("街亭之战_曹", 6)]
    public void Each_battle_is_fought_against_its_odds(string name, int odds)
    {
        var grid = new BattleGrid(Battles.Single(battle => battle._EventName == name).DrawUp());
        int Soldiers(ArmyType side) => grid._Armies.Where(army => army.armyType == side).Sum(army => army.ShiBing);
        var ours = Soldiers(ArmyType.自军) + Soldiers(ArmyType.友军);
        Assert.Equal(odds, Mathf.RoundToInt(10f * Soldiers(ArmyType.敌军) / ours));
    }

    [Fact]
    public void Only_enemies_whom_fire_flood_or_surprise_has_caught_have_lost_heart()
    {
        HashSet<string> stricken = ["赤壁之战_刘", "樊城之战_刘", "合肥之战_曹", "吕布败亡_曹", "吕布败亡_刘", "夷陵之战_孙"];
        HashSet<string> burning = ["赤壁之战_刘", "夷陵之战_孙"];
        Assert.All(Battles, battle =>
        {
            var armies = new BattleGrid(battle.DrawUp())._Armies.FindAll(army => !army.IsWall);
            Assert.All(armies, army =>
                Assert.Equal(stricken.Contains(battle._EventName) && army.armyType == ArmyType.敌军, army.ShiQi < 100));
            Assert.All(armies, army => Assert.Equal(burning.Contains(battle._EventName) && army.ShiQi == 0, army.IsAblaze));
        });
    }

    /// <summary>白衣渡江: 关羽's last stand at 江陵.</summary>
    [Fact]
    public void He_leads_the_last_stand_himself_in_his_own_formation_with_veterans_against_recruits()
    {
        Option.I.f_zhujuezhenxing = ZhenXing.锥形阵;
        GameEventII.Begin(M_S_GameEvent.Require("白衣渡江_刘"));
        using var _ = SideTrip.StandIn(_ =>
        {
            var field = BattleManager.BattleMapPoint;
            var armies = M_S_Army.By_zhanchang(field).FindAll(army => army.f_armytype != ArmyType.城);
            var own = armies.FindAll(army => army.f_armytype == ArmyType.自军);
            Assert.Equal(["关羽", "关平", "周仓", "王甫", ZhuJue.I.f_name], own.Select(army => army.f_wujiang1!.f_name));
            Assert.Equal(ZhenXing.锥形阵, own[^1].f_zhenxing);
            Assert.All(armies, army => Assert.Equal(own.Contains(army) ? 3 : 1, army.f_buqus.Single().f_bingzhong.f_lv));
            Assert.Equal(("白衣渡江", MapPointType.历史事件), (field.f_showname, field.f_type));
            Assert.Equal((15, BattleShengLiTiaoJian.坚守), (BattleManager._MaxRound, BattleManager.ShengLiTiaoJian.Single()));
            return FightResult.Win;
        });
        GameDialogue.Choose(0);
        Assert.Equal((true, 0), (M_S_GameEvent.Require("白衣渡江_刘").f_special_finish, M_S_Army.CountEntities));
    }

    /// <summary>落凤坡: the city may fall, but without 庞统 it is no triumph.</summary>
    [Theory]
    [InlineData(FightResult.Win, 2999, true)]
    [InlineData(FightResult.Win, 3000, false)]
    [InlineData(FightResult.Lost, 0, false)]
    public void The_march_into_shu_succeeds_only_if_its_strategist_comes_through(FightResult outcome, int fallen, bool isTriumph)
    {
        var march = M_S_GameEvent.Require("刘备入蜀_刘");
        GameEventII.Begin(march);
        using var _ = SideTrip.StandIn(_ =>
        {
            M_S_Army.All.Single(army => army.f_wujiang1?.f_name == "庞统").f_dead = fallen;
            return outcome;
        });
        GameDialogue.Choose(0);
        Assert.Equal((isTriumph, 0), (march.f_special_finish, M_S_Army.CountEntities));
    }
}
