namespace Fenggu.Game.Tests;

public class GarrisonTests : LittleWorld
{
    readonly Garrison garrison;

    public GarrisonTests() => garrison = new Garrison(City("许昌"));

    int[] ByKind(Func<TroopKind, int> count) => [.. Enum.GetValues<TroopKind>().Select(count)];

    [Theory]
    [InlineData(new[] { 4, 3, 3, 0 }, 40000, new[] { 22000, 9000, 9000, 0 })]
    [InlineData(new[] { 4, 3, 2, 1 }, 20000, new[] { 14000, 3000, 2000, 1000 })]
    [InlineData(new[] { 5, 2, 2, 1 }, 10025, new[] { 10013, 5, 5, 2 })]
    public void The_room_is_planned_by_the_citys_shares(int[] shares, int ceiling, int[] planned)
    {
        Station("许昌", 10000);
        City("许昌").f_bingzhongbili = [.. shares];
        garrison.Replan(ceiling);
        Assert.Equal(planned, ByKind(garrison.Planned));
    }

    [Theory]
    [InlineData(0, 1000, new[] { 1667, 0, 333, 0 })]
    [InlineData(0, 9999, new[] { 3000, 0, 1000, 0 })]
    [InlineData(3000, 1000, new[] { 1334, 0, 166, 0 })]
    public void Recruits_go_where_soldiers_lack_and_special_ones_need_a_camp(int special, int recruits, int[] soldiers)
    {
        Station("许昌", 1000);
        garrison.Plan.f_bubing = 3000;
        garrison.Plan.f_gongbing = 1000;
        garrison.Plan.f_teshubing = special;
        garrison.Recruit(recruits);
        Assert.Equal(soldiers, ByKind(garrison.Soldiers));
    }

    [Fact]
    public void A_governing_player_keeps_his_own_plan_when_the_ceiling_rises()
    {
        Serve(Player, "许昌", ShenFen.太守);
        GameController.ResetCity();
        garrison.Plan.f_bubing = 123;
        Build("许昌", "兵舍");
        GameController.ResetCity();
        Assert.Equal(123, garrison.Plan.f_bubing);
    }

    [Fact]
    public void Experience_upgrades_whole_soldiers_and_keeps_the_rest()
    {
        var raw = Station("许昌", 100);
        var elite = Station("许昌", 100, "精锐骑兵");
        new List<M_S_BuQu> { raw, elite }.AddExp(2 * raw.f_bingzhong.f_cost + 20, true);
        Assert.Equal((98, 98, 20, 0), (raw.f_qty, raw.f_maxqty, raw.f_exp, elite.f_exp));
        Assert.Equal(2, City("许昌").GetBuQus().Single(unit => unit.f_bingzhong.f_name == "重步兵").f_qty);

        new List<M_S_BuQu> { raw }.AddExp(1000000, true);
        Assert.True(raw.IsDeleted);
        Assert.Equal(200, City("许昌").Soldiers());
    }

    [Fact]
    public void After_a_battle_raw_troops_have_lost_most_and_lent_soldiers_are_home()
    {
        var raw = Station("许昌", 3000);
        var elite = Station("许昌", 1000, "精锐骑兵");
        var army = M_S_Army.NewEntity();
        army.f_buqus = [Troops.Lend(raw, 3000), Troops.Lend(elite, 1000)];
        army.f_dead = 1000;
        army.BattleFinish();
        Assert.InRange(3000 - raw.f_qty, 333, 500);
        Assert.InRange(1000 - elite.f_maxqty, 67, 100);
        Assert.Equal([raw, elite], M_S_BuQu.All);
    }

    [Fact]
    public void No_more_soldiers_rise_than_have_survived()
    {
        var raw = Station("许昌", 100);
        raw.f_upgradenumbers = 50;
        var army = M_S_Army.NewEntity();
        army.f_buqus = [Troops.Lend(raw, 100)];
        army.f_dead = 1000;
        army.BattleFinish();
        Assert.Equal(1, City("许昌").Soldiers());
    }

    [Fact]
    public void Lent_soldiers_return_though_their_city_unit_was_upgraded_away()
    {
        var raw = Station("许昌", 110);
        var first = M_S_Army.NewEntity();
        var second = M_S_Army.NewEntity();
        first.f_buqus = [Troops.Lend(raw, 10)];
        first.f_kill = 100000;
        second.f_buqus = [Troops.Lend(raw, 100)];
        first.BattleFinish();
        Assert.True(raw.IsDeleted);
        second.BattleFinish();
        Assert.Equal(110, City("许昌").Soldiers());
    }

    [Fact]
    public void The_players_own_soldiers_wait_for_him_to_upgrade_them()
    {
        var infantry = M_G_BingZhong.Require("步兵");
        var his = M_S_BuQu.Create(Player, infantry, 100);
        var generals = M_S_BuQu.Create(Person("于禁"), infantry, 100);
        var army = M_S_Army.NewEntity();
        army.f_buqus = [his, generals];
        army.f_kill = 6 * infantry.f_cost;
        army.f_shiqi = 70;
        army.BattleFinish();
        Assert.Equal((100, 3, 70), (his.f_qty, his.f_upgradenumbers, Player.f_shiqi));
        Assert.Equal([97, 3], Person("于禁").GetBuQus().Select(unit => unit.f_qty));
    }
}
