namespace Fenggu.Game.Tests;

public sealed class PastLifeTests : DiskTest
{
    [Theory]
    [InlineData(0, 0, "0.0", 1)]
    [InlineData(0, 200, "0.0", 1)]
    [InlineData(10, 1000, "0.4", 25)]
    [InlineData(10, 200, "2.0", 125)]
    [InlineData(30, 200, "4.0", 375)]
    [InlineData(80, 200, "6.0", 1000)]
    [InlineData(100, 200, "6.5", 1250)]
    [InlineData(150, 200, "8.0", 1875)]
    [InlineData(200, 200, "10.0", 2500)]
    [InlineData(25, 200, "3.5", 312)]
    public void The_score_follows_the_share_of_the_careers_points(int earned, int all, string score, int points)
    {
        var rows = M_S_ChengJiu.FindEntities(row => row.f_zhiye == ZhiYe.武官);
        rows.ForEach(row => row.f_point = 0);
        rows[0].f_point = earned;
        rows[0].f_currentvalue = rows[0].f_maxvalue;
        rows[1].f_point = all - earned;

        var life = LifeScore.Of(ZhiYe.武官);
        Assert.Equal((score, points), (LifeScore.Text(life.GetFenShu()), life.GetLiLian()));
    }

    [Fact]
    public void What_was_achieved_since_the_last_save_counts()
    {
        SaveLife(slot: 0, gold: 1);
        ZhuJue.I.f_gold = int.MaxValue;
        new GameOverPage().Init(null);
        Assert.All(M_S_ChengJiu.FindEntities(row => row.f_type == "资金" && row.f_zhiye == ZhuJue.I.f_wj_zhiye),
            row => Assert.Equal(row.f_maxvalue, row.f_currentvalue));
    }

    [Fact]
    public void The_newest_life_comes_first_and_its_header_follows_the_chronicle()
    {
        Remember("张", years: 0);
        Remember("李", years: 40);
        var player = Headless.StartWithStage(seed: 1, Folder);
        SampleGame.Title();
        player.Click("前世");
        var lives = player.All<HistoryCharacterOption>().ToList();
        Assert.Equal("李张", string.Concat(lives.Select(life => Driver.CaptionOf(life)[0])));

        player.Click(lives[0]);
        player.Advance(0.1f);
        Assert.Contains("0 岁", player.Texts());
        player.Advance(60);
        Assert.True(player.Sees("第40年"));
        Assert.DoesNotContain("0 岁", player.Texts());
    }

    [Fact]
    public void The_wheel_takes_over_from_the_rolling_chronicle()
    {
        Remember("张", years: 40);
        var player = Headless.StartWithStage(seed: 1, Folder);
        SampleGame.Title();
        player.Click("前世");
        player.Click(player.Find<HistoryCharacterOption>());
        player.Advance(0.1f);
        player.Wheel(player.Find<Biography>(), -99);
        player.Advance(1);
        Assert.True(player.Sees("第40年"));
    }

    [Fact]
    public void Damaged_files_cost_no_more_than_they_held()
    {
        Remember("张", years: 1);
        Remember("李", years: 1);
        Restart();
        var first = HistoryManager.LoadList().list[0];
        Spoil(Path.Combine(Folder, DBKey.HistoryList.ToKeyString()), "cut");
        Assert.Equal(first.file, Assert.Single(HistoryManager.LoadList().list).file);

        Spoil(Path.Combine(Folder, first.file), "foreign");
        Assert.Empty(HistoryManager.Load(first.file).lives);
        Assert.Empty(HistoryManager.Load("../" + first.file).lives);
    }

    [Theory, InlineData("cut", 1), InlineData("missing", 0)]
    public void The_next_life_does_not_wipe_what_is_left_of_a_spoiled_index(string how, int keptAside)
    {
        Remember("张", years: 1);
        Remember("李", years: 1);
        Restart();
        Spoil(Path.Combine(Folder, DBKey.HistoryList.ToKeyString()), how);

        Remember("王", years: 1);
        Remember("赵", years: 1);
        Restart();

        Assert.Equal("张王赵", string.Concat(HistoryManager.LoadList().list.Select(life => life.showname[0])));
        Assert.Equal(keptAside, Directory.GetFiles(Folder, "*-damaged-*").Length);
    }

    static void Remember(string surname, int years)
    {
        WallClock.Fixed = WallClock.Now.AddDays(1);
        var player = QuickLife.Start(adjust: choices => choices.xing = surname);
        M_S_Life.ForEachEntity(line => line.f_old = 0);
        for (player.f_old = 1; player.f_old <= years; player.f_old++) Life.Add($"第{player.f_old}年");
        HistoryManager.AddLife("伍长", 7.3f);
    }
}
