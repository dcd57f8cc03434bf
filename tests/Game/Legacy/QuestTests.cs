namespace Fenggu.Game.Tests;

public sealed class QuestTests : TaleTest
{
    readonly Driver player;

    public QuestTests()
    {
        TaleSamples.OfferQuests("关羽", "张飞", "赵云");
        player = EnterGame();
    }

    static M_S_WuJiang? Figure(M_S_RenWu quest) =>
        Gathering.In(quest.f_targetcity, quest.f_targetsheshi).Find(person => person.f_npctype == NPCType.事件);

    void OpenPage()
    {
        ShiLiPageOld.Open();
        player.Settle();
    }

    M_S_RenWu Accept(string title)
    {
        OpenPage();
        foreach (var caption in new[] { "查看任务", "开发农田", title, "领取任务" }) player.Click(caption);
        return Assert.Single(GameQuest.Running);
    }

    void GoToWork(M_S_RenWu quest)
    {
        GamePage.CloseAll();
        Meetings.Address(Figure(quest)!);
        player.Settle();
    }

    [Theory, InlineData("开发农田", "新野的农业上升了50。"), InlineData("破坏城墙", "江陵的耐久度下降500。")]
    public void A_quest_goes_from_the_board_through_a_real_contest_and_back(string title, string result)
    {
        var champion = WorkWindow.Company[1];
        var work = M_G_Work.Require(title);
        var before = ZhuJue.I.f_gongxian;
        MakePeerless(champion);
        var quest = Accept(title);
        GoToWork(quest);
        player.Click("执行");
        Assert.Equal([100 - work.f_tili, 100 - work.f_tili, 100 - work.f_tili, 100], WorkWindow.Company.Select(person => person.f_tili));
        Read(player);
        Answer(player, 1);
        Assert.True(player.Sees(result));
        Assert.Equal((work.f_time, null), (Option.f_day, Figure(quest)));
        GameResult.Dismiss();
        OpenPage();
        player.Click("提交任务");
        Assert.Equal((true, before + 100), (quest.f_isfinish, ZhuJue.I.f_gongxian));
        Assert.True(player.Sees("尚无政务"));
    }

    [Fact]
    public void After_a_defeat_only_the_party_is_offered_again_and_leaving_completes_nothing()
    {
        using var _ = SideTrip.StandIn(_ => FightResult.Lost);
        var quest = Accept("破坏城墙");
        GameQuest.ReceipetMsg(new() { Msg = D_TestRenWu01.Message });
        GoToWork(quest);
        foreach (var companion in WorkWindow.Company[1..3]) player.Click(companion.FullName());
        player.Click("执行");
        Read(player);
        Answer(player, 0);
        Assert.Equal(2, GameDialogue.Running!.Choices.Count);
        Answer(player, 1);
        Assert.False(quest.f_cansubmit);
        Assert.NotNull(Figure(quest));
    }

    [Fact]
    public void Giving_up_sends_the_figure_away_and_puts_the_quest_back()
    {
        var quest = Accept("开发农田");
        player.Click("放弃任务");
        player.Click("是");
        Assert.Null(Figure(quest));
        Assert.Equal(quest, Accept("开发农田"));
    }

    [Fact]
    public void Sabotage_never_takes_a_wall_below_nothing()
    {
        var wall = TempField.Open("江陵", BattleGroundType.平原).AddWall("主城", 300, (2, 9));
        wall.f_suoshu = M_S_City.GetEntity("江陵");
        Accept("破坏城墙");
        GameQuest.ReceipetMsg(new() { Msg = D_TestRenWu02.Message });
        Assert.Equal(0, wall.f_binngli);
    }

    [Theory, InlineData(0, "2 / 3"), InlineData(1, "3 / 3")]
    public void The_tired_are_left_out_and_a_full_party_takes_nobody_more(int rest, string count)
    {
        var company = WorkWindow.Company;
        company[1].f_tili = M_G_Work.Require("开发农田").f_tili - 1 + rest;
        company[2].f_tili = company[1].f_tili;
        GoToWork(Accept("开发农田"));
        Assert.True(player.Sees(count));
        player.Click(company[3].FullName());
        Assert.Equal((false, rest == 1), (company[3].f_isselected, player.Sees("人数已满")));
    }

    [Fact]
    public void Companions_without_a_card_keep_their_marks_and_are_handed_on()
    {
        foreach (var general in M_S_WuJiang.All.Where(person => person.IsGeneralInPlay()).Take(8)) general.f_isteammate = true;
        var last = WorkWindow.Company[^1];
        last.f_isselected = true;
        List<M_S_WuJiang> handed = [];
        var window = GameWindow.ShowWorkWindow();
        window.init(M_G_Work.Require("开发农田"));
        window.ZhiXingAction = party => handed = party;
        window.zhixing();
        Assert.Equal(WorkWindow.Company, handed);
        Assert.True(last.f_isselected);
    }

    [Fact]
    public void No_work_begins_when_the_year_is_used_up()
    {
        GoToWork(Accept("开发农田"));
        Option.I.f_day = GameDay.DaysInYear;
        player.Click("执行");
        Assert.Equal((null, null, 100), (GameWindow.Top, GameDialogue.Running, ZhuJue.f_tili));
    }
}
