namespace Fenggu.Tools.Tests;

public sealed class ShippedEventTests
{
    [Fact]
    public void Every_event_is_played_every_way_to_its_end_and_leaves_the_world_sound()
    {
        Headless.Start(seed: 1);
        var faults = M_S_GameEvent.All.Select(row => row.f_name).ToList().SelectMany(name => new EventProof(name).Run().Faults).ToList();
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void A_fight_is_refused_won_and_lost() => Assert.Equal(3, new EventProof("界桥之战_袁").Run().Ways);

    [Fact]
    public void Every_historical_battle_can_be_won_on_the_grid_and_leaves_nothing_behind()
    {
        Headless.Start(seed: 1);
        QuickLife.Start();
        var points = M_S_MapPoint.CountEntities;
        var units = M_S_BuQu.CountEntities;
        Assert.All(BattleTrial.Battles, battle =>
            Assert.Contains(Enumerable.Range(0, 60), _ => BattleTrial.Victories(battle, BattleTrial.Play.Sound, trials: 1) == 1));
        Assert.Equal((points, units, 0), (M_S_MapPoint.CountEntities, M_S_BuQu.CountEntities, M_S_Army.CountEntities));
    }

    [Theory]
    [InlineData("赤壁之战_刘"), InlineData("樊城之战_刘"), InlineData("七擒七纵_刘"), InlineData("合肥之战_曹"), InlineData("白衣渡江_刘")]
    [InlineData("刘备入蜀_刘"), InlineData("夷陵之战_孙")]
    public void The_allies_seldom_win_these_while_the_player_stands_idle(string name)
    {
        const int trials = 40;
        Headless.Start(seed: 1);
        QuickLife.Start();
        var battle = BattleTrial.Battles.Single(battle => battle._EventName == name);
        var led = BattleTrial.Victories(battle, BattleTrial.Play.Sound, trials);
        var idle = BattleTrial.Victories(battle, BattleTrial.Play.Idle, trials);
        Assert.True(led > 2 * idle, $"won {led} times when led, {idle} times when idle");
    }

    [Theory]
    [InlineData("反董诸侯")]
    [InlineData("群雄逐鹿")]
    [InlineData("赤壁之战")]
    [InlineData("群英荟萃")]
    [InlineData("九州争霸")]
    public void A_life_begins_with_its_own_opening_and_no_other(string scenario)
    {
        using var run = new WorldRun(scenario, seed: 1);
        run.PlayYear();
        var told = M_S_GameEvent.FindEntities(row => row.IsOpening() && row.f_status == GameEventStatus.已达成);
        Assert.Equal(scenario + "开场", Assert.Single(told).f_name);
    }
}
