namespace Fenggu.Game.Tests;

public sealed class StoryTests : TaleTest
{
    static M_S_Option Life => Option.I;

    static M_S_ZhuXian? Current => M_S_ZhuXian.FindEntity(step => step.f_status == LiShiEventStatus.发生中);

    static M_S_ZhuXian Step(string name) => M_S_ZhuXian.Require(name);

    static M_S_ZhuXian Chapter(int number)
    {
        Life.f_zhuxian_step = number;
        return TaleSamples.EarnChapter();
    }

    static void Enter() => GameMapPoint.EnterPoint(Current!.f_mappoint!);

    /// <summary>From the first step to the last question, every duel in its own scene.</summary>
    static Driver WinTheTitle()
    {
        MakePeerless(ZhuJue.I);
        var player = EnterGame();
        List<string> entered = [];
        while (GameDialogue.Running == null && entered.Count < 12)
        {
            entered.Add(TaleSamples.EarnChapter().f_name);
            Enter();
            for (Read(player); GameDialogue.Running is { } talk && !talk.Line.Contains("趁此放下");) Answer(player, 0);
        }
        Assert.Equal("老翁求见 教训刘崇 结识王越 刘崇到访 对战高手 侠客韩龙 拜访王越 御前比武", string.Join(' ', entered));
        Assert.Equal((9, 100), (Life.f_dantiao_record.Count, ZhuJue.f_tili));
        return player;
    }

    [Fact]
    public void The_champion_who_goes_on_has_finished_the_story()
    {
        Answer(WinTheTitle(), 0);
        Assert.Equal(Step("拜访王越").f_pos, Step("再战史阿").f_pos);
        Assert.Equal(LoadResult.Loaded, DB.Load(Life.f_slotid));
        Assert.All(M_S_ZhuXian.All, step => Assert.Equal(LiShiEventStatus.已完成, step.f_status));
        Assert.DoesNotContain(M_S_MapPoint.All, point => point.f_type == MapPointType.主线);
        Assert.Contains(ZhuJue.I.Items(), item => item.f_baowu.f_rare == Rare.逸品);
        Assert.Equal("已完成", GameZhuXian.GetDesc(RenShengMuBiao.天下无双));
    }

    [Fact]
    public void The_champion_who_retires_leaves_the_life()
    {
        var player = WinTheTitle();
        Answer(player, 1);
        Assert.IsType<TestStart>(player.Stage.Scene);
        Assert.False(Option.Exists);
    }

    [Fact]
    public void The_opponents_are_within_reach_of_a_master_with_a_weapon_and_every_move()
    {
        ZhuJue.I.f_r_wuyi = 100;
        foreach (var ability in M_G_Attribute.SubAbilities) ZhuJue.NengLi.Set(ability.f_dbname, 100);
        foreach (var known in ZhuJue.I.Skills()) known.Delete();
        foreach (var move in M_G_Skill.FindEntities(skill => skill.f_attrtype == MissionAttr.武艺)) M_S_Skill.Create(ZhuJue.I, move, true);
        ZhuJue.I.CreateChuShiZhuangBei();
        using var fights = new RealFights();
        for (var visits = 0; visits < 40 && Life.f_zhuxian_status != ZhuXianZhuangTai.已完成; visits++)
        {
            TaleSamples.EarnChapter();
            for (Enter(); GameDialogue.Running != null;) GameDialogue.Choose(0);
        }
        Assert.Equal(ZhuXianZhuangTai.已完成, Life.f_zhuxian_status);
        Assert.InRange(fights.Results.Count(result => result == FightResult.Win), 9, 40);
    }

    [Theory, InlineData(0), InlineData(1)]
    public void A_duel_that_is_lost_or_put_off_ends_the_talk_and_leaves_the_step_open(int answer)
    {
        using var _ = SideTrip.StandIn(_ => FightResult.Lost);
        var step = Chapter(3);
        Enter();
        GameDialogue.Choose(answer);
        Assert.Null(GameDialogue.Running);
        Assert.Equal(step, Current);
        Enter();
        Assert.Equal(2, GameDialogue.Running!.Choices.Count);
    }

    [Fact]
    public void Before_the_throne_the_strongest_comes_last_and_one_defeat_loses_the_chapter()
    {
        var ranking = M_S_WuJiang.All.Where(person => person.f_npctype == NPCType.武将 && person.isDengChang())
            .OrderByDescending(person => person.f_r_wuyi).ToList();
        List<M_S_WuJiang> met = [];
        using var _ = SideTrip.StandIn(_ =>
        {
            met.Add(DanTiaoManager.EnemyWuJiang);
            return met.Count < 3 ? FightResult.Win : FightResult.Lost;
        });
        var step = Chapter(5);
        Assert.InRange(M_G_City.Require("洛阳").DistanceTo(step.f_pos), 3, 8);
        for (Enter(); GameDialogue.Running != null;) GameDialogue.Choose(0);
        Assert.InRange(ranking.IndexOf(met[0]), 1, 5);
        Assert.Equal([Person("史阿3"), ranking[0]], met[1..]);
        Assert.Equal((LiShiEventStatus.未发生, null), (step.f_status, step.f_mappoint));
        Assert.Equal((5, 0, step.f_progress), (Life.f_zhuxian_step, Life.f_zhuxianprogress, Life.f_zhuxianprogressmax));
    }

    [Fact]
    public void A_chapter_is_earned_at_its_target_and_fails_the_day_after_its_year()
    {
        Life.f_day = 10;
        for (var wins = 0; wins < Step("老翁求见").f_progress; wins++)
        {
            Assert.Null(Current);
            GameZhuXian.ProgressUp(RenShengMuBiao.天下无双);
        }
        Enter();
        Life.f_nian++;
        GameZhuXian.CheckZhuXian();
        Assert.Equal("教训刘崇", GameZhuXian.GetDesc(RenShengMuBiao.天下无双));
        Life.f_day++;
        GameZhuXian.CheckZhuXian();
        Assert.Equal((ZhuXianZhuangTai.等待中, LiShiEventStatus.未发生), (Life.f_zhuxian_status, Step("老翁求见").f_status));
        Assert.DoesNotContain(M_S_MapPoint.All, point => point.f_type == MapPointType.主线);
    }

    [Theory, InlineData(2, "刘崇到访", true), InlineData(3, "侠客韩龙", false)]
    public void Only_a_visitor_keeps_a_cell_that_has_a_neighbour(int chapter, string name, bool keeps)
    {
        var cell = new Vector2(61, 47);
        Step(name).f_pos = cell;
        M_S_MapPoint.NewEntity().f_pos = cell + new Vector2(2, 0);
        Assert.Equal(keeps, Chapter(chapter).f_mappoint!.f_pos == cell);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void The_prize_is_the_seven_star_blade_or_the_next_best_that_is_free(int free)
    {
        foreach (var item in M_S_BaoWu.FindEntities(item => item.f_baowu.f_isunique)) item.DeleteWithDetail();
        string[] lying = [.. new[] { "青釭剑", "七星宝刀" }.Take(free)];
        foreach (var name in lying) ShengChenUtil.CreateBaoWu(M_G_BaoWu.Require(name), null, NeedCaiLiao: false);
        ZX_TianXiaWuShuang5_0.getReward();
        var prize = Assert.Single(ZhuJue.I.Items(), item => item.f_baowu.f_rare == Rare.逸品);
        Assert.Equal(lying.LastOrDefault(), prize.f_baowu.f_isunique ? prize.f_baowu.f_name : null);
        Assert.Equal($"获得了「{prize.f_showname}」", Assert.Single(GameResult.Lines).Text);
    }
}
