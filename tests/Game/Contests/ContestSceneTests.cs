namespace Fenggu.Game.Tests;

public sealed class ContestSceneTests : ContestTest
{
    const string Retry = "重整旗鼓，再战一场";

    readonly Driver player;
    int returns;

    public ContestSceneTests() => player = EnterGame();

    ContestScene Scene => player.Find<ContestScene>();

    [Theory, InlineData(true), InlineData(false)]
    public void A_contest_ends_the_same_whether_watched_at_any_rate_or_skipped(bool isDuel)
    {
        string Outcome(ulong seed, Action watch)
        {
            Session.Begin(seed);
            Option.I.f_dantiao_record = [.. Enumerable.Repeat(true, 10)];
            Option.I.f_shezhan_record = Option.I.f_dantiao_record;
            Begin(isDuel).SetUp().Click("开始");
            watch();
            Assert.True(Scene.IsFinish);
            return $"{Scene.Outcome.Result} {Scene.Outcome.Stake} {Session.Dice.Next()}";
        }
        for (ulong seed = 1; seed <= 4; seed++)
        {
            var skipped = Outcome(seed, () => player.Click("跳过"));
            Assert.Equal(skipped, Outcome(seed, () => player.Settle(frame: 0.05f)));
            Assert.Equal(skipped, Outcome(seed, () => player.Settle(limit: 1000, frame: 5)));
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_contest_can_be_played_over_the_map_without_leaving_the_game_scene(bool isDuel)
    {
        var game = GameController.instance;
        DanTiaoManager.PlayerWuJiang = Hero;
        DanTiaoManager.EnemyWuJiang = Rival;
        SheZhanManager.PlayerWuJiang = Hero;
        SheZhanManager.EnemyWuJiang = Rival;
        ContestScene? contest = isDuel ? GameSceneLayer.ShowDanTiao() : GameSceneLayer.ShowSheZhan();
        player.SetUp().Click("开始");
        player.Click("跳过");
        Assert.True(contest!.IsFinish);
        Assert.Same(game, Stage.Current.Scene);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whatever_is_pressed_twice_there_is_one_result_and_one_way_back(bool isDuel)
    {
        Begin(isDuel);
        var scene = Scene;
        scene.Skip();
        Assert.False(scene.IsFinish);
        player.SetUp().Click("开始");
        for (var press = 0; press < 2; press++) scene.Skip();
        player.Settle();
        for (var press = 0; press < 2; press++) scene.LeaveSheZhan();
        player.Settle();
        Assert.Equal((1, 1), (returns, Option.I.f_dantiao_record.Count + Option.I.f_shezhan_record.Count));
    }

    [Fact]
    public void The_opening_runs_by_itself_and_taps_shorten_it()
    {
        Begin(isDuel: true).Settle();
        Assert.True(player.Sees("心态"));
        Begin(isDuel: true);
        for (var taps = 0; taps < 3; taps++) player.Click("继续");
        player.Settle();
        Assert.True(player.Sees(DanTiaoManager.info!.enemy_word));
        player.Press(Key.Enter);
        Assert.True(player.Sees("心态"));
    }

    [Theory, InlineData(true, AdsType.单挑再战), InlineData(false, AdsType.舌战再战)]
    public void A_near_loser_may_try_once_more(bool isDuel, AdsType offer)
    {
        Lose(isDuel, behind: 9);
        var scene = Scene;
        foreach (var key in (Key[])[Key.Escape, Key.Enter]) player.Press(key, looks: false);
        player.Click(Retry);
        scene.ZanZhanAds();
        player.Settle();
        player.Press(Key.Escape);
        player.Settle();
        Assert.True(player.Sees("60+10"));
        Assert.Equal(isDuel ? 2 : 0, player.All<Rider>().Count());
        player.Click("开始");
        player.Settle();
        Assert.False(player.Sees(Retry));
        player.Click("离开");
        player.Settle();
        Assert.Equal((1, 1, 2), (returns, Ads.Counter(offer)!.f_value, Option.I.f_dantiao_record.Count + Option.I.f_shezhan_record.Count));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void One_far_behind_may_not_and_nothing_of_the_fight_is_saved(bool isDuel)
    {
        DB.Save();
        var physique = Option.I.f_tipo;
        Lose(isDuel, behind: 10);
        Assert.Equal((true, false, true), (player.Sees("败"), player.Sees(Retry), Option.I.f_tipo < physique));
        LoadSave();
        Assert.Equal((physique, null), (Option.I.f_tipo, GameController.BackAction));
    }

    Driver Begin(bool isDuel)
    {
        if (isDuel) SideTrip.Duel(Hero, Rival, isQieCuo: false, _ => returns++);
        else SideTrip.Debate(Hero, Rival, _ => returns++);
        player.Advance(0);
        return player;
    }

    void Lose(bool isDuel, int behind)
    {
        Hero.f_tili = 1;
        Rival.f_r_wuyi = 60 + behind;
        Rival.f_r_wencai = Rival.f_r_wuyi;
        Begin(isDuel).SetUp().Click("开始");
        player.Settle();
    }
}
