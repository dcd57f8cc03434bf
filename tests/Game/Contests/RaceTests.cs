namespace Fenggu.Game.Tests;

public sealed class RaceTests : ContestTest
{
    const int Fastest = 1300, Slowest = 0;

    readonly Driver player;

    public RaceTests() => player = EnterGame();

    [Theory, InlineData(0, 13), InlineData(700, 6), InlineData(1300, 0), InlineData(2000, 0)]
    public void A_run_takes_its_time_and_a_little_more_for_the_bends(int speed, float seconds)
    {
        var times = Enumerable.Range(0, 50).Select(_ => new RaceRun(speed).Seconds).ToList();
        Assert.InRange(times.Average(), seconds, seconds * 1.2f + 0.01f);
        Assert.InRange(times.Max() - times.Min(), seconds * 0.03f, seconds * 0.5f + 0.01f);
    }

    [Fact]
    public void The_same_seed_gives_the_same_rounds_at_any_frame_rate_and_skipped()
    {
        List<string> Score(Action watch)
        {
            Session.Begin(7);
            var ours = Horses(null, 300, 300, 300);
            var theirs = Horses(null, 300, 300, 300);
            var race = GameSceneLayer.ShowSaiMa()!;
            race.init(Hero, ours, Rival, theirs, null);
            for (watch(); !player.Sees("比赛"); watch()) player.Click("继续");
            var marks = player.Texts().FindAll(text => text is "胜" or "负");
            player.Click("继续");
            Assert.Equal((6, true), (marks.Count, race.IsDestroyed));
            return marks;
        }
        var skipped = Score(() => player.Click("跳过"));
        Assert.Equal(skipped, Score(() => player.Settle(frame: 0.04f)));
        Assert.Equal(skipped, Score(() => player.Settle(frame: 3)));
    }

    [Theory, InlineData(2, 5000, false, "三匹马"), InlineData(3, 5000, true, "明年"), InlineData(3, 1999, false, "不够")]
    public void The_groom_says_why_there_is_no_race(int horses, int gold, bool hasRaced, string reason)
    {
        Horses(Hero, new int[horses]);
        ZhuJue.f_gold = gold;
        Option.I.f_has_saima = hasRaced;
        Assert.Contains(reason, reason == "不够" ? Ask("赛马", "中级", "下注") : Ask("赛马"));
        Assert.False(GameWindow.isShowing());
    }

    [Theory, InlineData(Fastest, 4000, "连本带利"), InlineData(Slowest, 0, "田忌")]
    public void The_stake_is_paid_once_doubled_for_the_winner_and_the_rival_is_gone(int speed, int gold, string words)
    {
        var horses = Horses(Hero, speed, speed, Slowest);
        ZhuJue.f_gold = 2000;
        var rows = (M_S_WuJiang.CountEntities, M_S_BaoWu.CountEntities, M_S_BaoWuDetail.CountEntities);
        Ask("赛马", "中级", "下注");
        var window = player.Find<SaiMaWindow>();
        horses.ForEach(window.SelectOption);
        for (var press = 0; press < 2; press++) window.Confirm();
        var race = player.Find<SaiMaManager>();
        race.ContinueMatch();
        Assert.Equal((true, "跳过"), (player.Sees("第1回合"), player.Clickables().Single().Caption));
        for (var press = 0; press < 2; press++) race.Skip();
        for (var press = 0; press < 2; press++) race.ContinueMatch();
        Assert.Contains(words, Listen(player));
        LoadSave();
        Assert.Equal((gold, true), (ZhuJue.f_gold, Option.I.f_has_saima));
        Assert.Equal(rows, (M_S_WuJiang.CountEntities, M_S_BaoWu.CountEntities, M_S_BaoWuDetail.CountEntities));
    }

    [Fact]
    public void No_horse_runs_twice_and_lent_horses_leave_with_the_race()
    {
        var items = M_S_BaoWu.CountEntities;
        FightResult? result = null;
        var window = GameWindow.ShowSaiMa2Window();
        window.init(Horses(null, 500, 500, 500), Horses(null, Fastest, 11, 22), outcome => result = outcome);
        player.Click($"{Fastest}");
        window.SelectMa(0);
        window.SelectMa(1);
        Assert.Equal(2, player.All<SaiMaOption>().Count());
        player.Press(Key.Escape);
        for (var place = 0; place < 2; place++) player.Click(player.All<SaiMaOption>().First());
        foreach (var caption in new[] { "开赛", "跳过", "继续" }) player.Click(caption);
        Assert.Equal((FightResult.Lost, items), (result, M_S_BaoWu.CountEntities));
    }

    [Fact]
    public void The_best_race_ends_with_a_horse_of_the_best_grade() =>
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(Rare.逸品, HorseRace.DrawRivalBreeds(SaiMaLv.高级)[2].f_rare));

    [Fact]
    public void Breeding_needs_a_pair() => Assert.Contains("两匹马", Ask("配种"));

    [Theory, InlineData("配种", 1, "的驹子"), InlineData("取消", 0, "")]
    public void After_the_breeding_window_the_groom_is_back_at_his_offers(string button, int foals, string words)
    {
        var stable = Mansion.Facility(Stable.Name);
        stable.f_lv = 1;
        stable.f_params_int = [1];
        var pair = Horses(Hero, 100, 100);
        ZhuJue.f_gold = 100_000;
        Option.I.f_city = ZhuJue.I.f_suoshu;
        Ask("配种");
        pair.ForEach(player.Find<PeiZhongWindow>().SelectOption);
        player.Click(button);
        Assert.Contains(words, Listen(player));
        Assert.Equal((foals, false), (M_S_MaShe.CountEntities, GameWindow.isShowing()));
        player.Click("告辞");
        Listen(player);
        Assert.Null(GameDialogue.Running);
    }

    static List<M_S_BaoWu> Horses(M_S_WuJiang? owner, params int[] speeds) => [.. speeds.Select(speed =>
    {
        var horse = ShengChenUtil.CreateBaoWu(M_G_BaoWu.Require("黄骠马"), owner, NeedCaiLiao: false);
        horse.f_yidongli = speed;
        return horse;
    })];

    string Ask(params string[] choices)
    {
        Meetings.Address(M_S_WuJiang.FindEntity(person => person.f_zhiye == "牧民")!);
        var heard = Listen(player);
        foreach (var choice in choices)
        {
            player.Click(choice);
            heard = Listen(player);
        }
        return heard;
    }
}
