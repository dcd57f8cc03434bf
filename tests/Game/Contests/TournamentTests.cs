namespace Fenggu.Game.Tests;

public sealed class TournamentTests : ContestTest
{
    readonly Driver player;
    readonly M_S_CityPoint arena;
    readonly List<(string Name, int Rating, int Stamina)> fought = [];

    public TournamentTests()
    {
        HeadStart.Give(Standing.Officer);
        using (SideTrip.StandIn(_ => FightResult.Win)) player = EnterGame();
        arena = CityPoints.OfDuty(WuGuanManager._比武)[0];
    }

    static int Blueprints => M_S_ShengChanTuZhi.All.Sum(blueprint => blueprint.f_qty);

    [Fact]
    public void Nobody_fights_two_rounds_however_few_officers_a_region_has()
    {
        var left = Tournament.DrawOpponents(arena.City())[..2];
        foreach (var person in M_S_WuJiang.All.Where(person => !left.Contains(person))) person.f_isdead = true;
        Assert.Equal(2, Tournament.DrawOpponents(arena.City()).Count(opponent => opponent != null));
    }

    [Theory]
    [InlineData(0, "晋级下一轮了", 0, 0, 0, 93)]
    [InlineData(1, "闯过一轮", 2, 1, 1, 93)]
    [InlineData(3, "赢得最后的胜利", 5, 3, 2, 93)]
    [InlineData(4, "四战四捷", 8, 4, 3, 98)]
    public void The_rounds_won_earn_standing_and_prizes_and_it_takes_its_days(
        int wins, string words, int standing, int offered, int prizes, int stamina)
    {
        var before = (Standing: arena.City().f_guanxi, Blueprints, Day: Option.f_day);
        ZhuJue.f_tili = 50;
        Assert.Contains(words, Fight(wins));
        Assert.Equal(Math.Min(4, wins + 1), fought.Where(round => round.Stamina == 100).Distinct().Count());
        Assert.Equal(offered, player.All<BiWuRewardOption>().Count());
        foreach (var row in player.All<BiWuRewardOption>().ToList()) player.Click(row);
        if (prizes > 0) player.Click("领取");
        player.Settle();

        LoadSave();
        var saved = M_S_CityPoint.Require(arena.f_name);
        Assert.Equal((before.Standing + standing, before.Blueprints + prizes, before.Day + 15),
            (saved.City().f_guanxi, Blueprints, Option.f_day));
        Assert.Equal((true, Option.f_day + 90, stamina), (saved.f_in_cd, saved.f_cd_finishday, ZhuJue.f_tili));
    }

    [Fact]
    public void Strangers_fight_where_the_region_has_no_officers()
    {
        foreach (var general in M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将)) general.f_isdengchang = false;
        Assert.Contains("匿名的勇士", Fight(wins: 4));
        Assert.Equal([("对手", 65, 100), ("对手", 75, 100), ("对手", 85, 100), ("对手", 95, 100)], fought);
    }

    [Fact]
    public void Exactly_the_quota_must_be_picked_and_leaving_takes_only_the_days()
    {
        var before = (Blueprints, Option.f_day);
        GameWindow.ShowBiWuRewardWindow().init(arena, qty: 2, Rare.珍品, lunShu: 3);
        var rows = player.All<BiWuRewardOption>().ToList();
        bool CanTakeAfter(int row)
        {
            player.Click(rows[row]);
            return player.Clickables().Exists(offer => offer.Caption == "领取");
        }
        Assert.Equal([false, true, true, false], [CanTakeAfter(0), CanTakeAfter(1), CanTakeAfter(2), CanTakeAfter(0)]);
        Assert.True(player.Sees("可挑选2件奖品（1/2）"));
        player.Press(Key.Escape);
        player.Press(Key.Enter);
        Assert.IsType<BiWuRewardWindow>(GameWindow.Top);
        player.Press(Key.Escape);
        player.Click("是");
        player.Settle();
        Assert.Null(GameWindow.Top);
        Assert.Equal((before.Blueprints, before.f_day + Tournament.Days, true), (Blueprints, Option.f_day, arena.f_in_cd));
    }

    [Fact]
    public void An_item_is_listed_by_its_own_kind_and_before_the_blueprints()
    {
        var blueprint = BiWuRewardWindow.Blueprints(arena).First();
        BiWuRewardOptionInfo[] prizes = [new(blueprint), new(M_G_BaoWu.Require("汗血马"))];
        Assert.Equal(
            ["骏马 汗血马", $"图纸 图纸「{blueprint.f_showname}」"],
            prizes.OrderBy(prize => prize.KindOrder).Select(prize => $"{prize.KindName} {prize.showname}"));
    }

    [Fact]
    public void The_ill_cannot_enter()
    {
        Hero.f_isshengbing = true;
        Tournament.Start(arena);
        Assert.Null(GameDialogue.Running);
    }

    string Fight(int wins)
    {
        using var duels = SideTrip.StandIn(_ =>
        {
            fought.Add((DanTiaoManager.EnemyWuJiang.f_name, DanTiaoManager.EnemyWuJiang.f_r_wuyi, ZhuJue.f_tili));
            return fought.Count <= wins ? FightResult.Win : FightResult.Lost;
        });
        Tournament.Start(arena);
        var heard = Listen(player);
        while (GameDialogue.Running is { Choices.Count: > 0 })
        {
            heard += string.Concat(player.Texts());
            player.Click("上场");
            heard += Listen(player);
        }
        return heard;
    }
}
