namespace Fenggu.Game.Tests;

public sealed class OlderEventTests : TaleTest
{
    static M_S_LiShiEvent? Waiting => M_S_LiShiEvent.FindEntity(row => row.f_mappoint != null);

    static int SoldiersOfJiangLing => M_S_City.Require("江陵").GetBuQus().GetTotalBingLi();

    static void Enter(string name) => TaleSamples.PlayEvent(TaleSamples.AwaitEvent(name));

    static void ComeToTheFire()
    {
        Enter("舌战群儒");
        GameDialogue.Choose(1);
        foreach (var name in new[] { "群英会", "草船借箭", "苦肉计", "连环计", "火烧赤壁" }) Enter(name);
    }

    [Fact]
    public void The_three_arcs_are_played_in_their_order_with_real_debates_and_a_real_battle()
    {
        MakePeerless(ZhuJue.I);
        var before = ZhuJue.I.f_gongxian;
        var player = EnterGame();
        List<string> played = [];
        while (Option.I.f_nian < 210)
        {
            if (Waiting is not { } row)
            {
                TaleSamples.NextSeason();
                continue;
            }
            played.Add(row.f_name);
            TaleSamples.PlayEvent(row);
            Read(player);
            if (row.f_name == "火烧赤壁") FightTheFireOut();
            else if (GameDialogue.Running != null) Answer(player, 0);
            Assert.Equal(LiShiEventStatus.已完成, row.f_status);
            Assert.True(GameResult.IsShowing);
            GameResult.Dismiss();
        }
        Assert.Equal("走马荐诸葛 初顾茅庐 再顾茅庐 三顾茅庐 单骑救主 拒水断桥 舌战群儒 群英会 草船借箭 苦肉计 连环计 火烧赤壁 义释曹操", string.Join(' ', played));
        var fire = BattleManager.Result == FightResult.Win ? 50 : 30;
        Assert.Equal(230 + 100 + 50 + 230 + 100 + fire + 20, ZhuJue.I.f_gongxian - before);
        Assert.Equal("刘备", Person("徐庶").f_shili);
        Assert.Empty(M_S_Army.All);
        Assert.Empty(M_S_Battle.All);
        Assert.DoesNotContain(M_S_BuQu.All, unit => unit.f_istemp);
    }

    [Fact]
    public void Entering_the_marker_of_an_event_starts_nothing()
    {
        var row = TaleSamples.AwaitEvent("走马荐诸葛");
        GameMapPoint.EnterPoint(row.f_mappoint!);
        Assert.Null(GameDialogue.Running);
        Assert.Equal(LiShiEventStatus.发生中, row.f_status);
    }

    static void FightTheFireOut()
    {
        using var _ = Umpire.Preside();
        GameDialogue.Choose(0);
    }

    [Fact]
    public void For_a_player_of_another_house_history_takes_its_course_once()
    {
        TaleSamples.Live("曹操");
        while (Option.I.f_nian < 212)
        {
            TaleSamples.NextSeason();
            Assert.Null(Waiting);
        }
        Assert.Equal(8, M_S_XiaoXi.CountEntities);
        Assert.Equal(["曹操", "刘备", "刘备", "孙权", "曹操"], new[] { "徐庶", "诸葛亮", "刘琦", "苏飞", "文聘" }.Select(name => Person(name).f_shili));
        Assert.All(["刘表", "刘琮", "夏侯恩", "蔡瑁", "张允"], name => Assert.True(Person(name).f_isdead));
        Assert.Equal(["江夏"], M_S_ShiLi.Require("刘备").GetCities().Select(city => city.f_name));
        Assert.Equal((20, 85), (Relations.Friendliness("孙权", "曹操"), Relations.Friendliness("孙权", "刘备")));
        Assert.Contains(Person("赵云").Items(), item => item.f_baowu.f_name == "青釭剑");
        Assert.Empty(M_S_Battle.All);
    }

    [Theory, InlineData(0, 5), InlineData(1, 0)]
    public void Xu_Shu_leaves_after_a_lost_debate_as_when_he_is_let_go(int answer, int stamina)
    {
        using var _ = SideTrip.StandIn(_ => FightResult.Lost);
        var siege = M_S_Battle.NewEntity();
        siege.f_defen_wujiang = [Person("关羽"), Person("徐庶")];
        Enter("走马荐诸葛");
        GameDialogue.Choose(answer);
        Assert.Equal(("许昌", 30, 100 - stamina), (Person("徐庶").f_suoshu, ZhuJue.f_niangongxian, ZhuJue.f_tili));
        Assert.Equal([Person("关羽")], siege.f_defen_wujiang);
    }

    [Theory, InlineData(0, ShiLiDialogueType.结果1), InlineData(1, ShiLiDialogueType.结果2)]
    public void An_outcome_shows_its_own_lines_and_then_the_common_end(int answer, ShiLiDialogueType outcome)
    {
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        var player = EnterGame();
        Enter("走马荐诸葛");
        Read(player);
        var rest = ((LineTalk)GameDialogue._info!).Lines.SkipWhile(line => !line.IsAnswer);
        List<string> heard = [];
        for (GameDialogue.Choose(answer); GameDialogue.Running is { } talk; GameDialogue.Advance()) heard.Add(talk.Line);
        var expected = rest.Where(line => line.f_type == outcome || line.f_type == ShiLiDialogueType.内容);
        Assert.Equal(expected.Select(line => line.f_dialogue), heard);
    }

    [Fact]
    public void A_fire_that_is_declined_pays_once_and_burns_half_the_real_garrison()
    {
        ComeToTheFire();
        foreach (var unit in M_S_City.Require("江陵").GetBuQus()) unit.f_qty |= 1;
        var soldiers = SoldiersOfJiangLing;
        var paid = ZhuJue.f_niangongxian;
        GameDialogue.Choose(1);
        Assert.Null(GameDialogue.Running);
        Assert.Equal("义释曹操", Waiting!.f_name);
        TaleSamples.NextSeason();
        Assert.Equal((soldiers / 2, paid + 30), (SoldiersOfJiangLing, ZhuJue.f_niangongxian));
    }

    [Fact]
    public void The_days_of_the_straw_boats_are_in_the_save()
    {
        Enter("舌战群儒");
        GameDialogue.Choose(1);
        Enter("群英会");
        var day = Option.f_day;
        Enter("草船借箭");
        LoadSave();
        Assert.Equal((day + 3, "苦肉计"), (Option.f_day, Waiting!.f_name));
    }

    [Fact]
    public void Jing_does_not_fall_if_it_has_changed_hands_meanwhile()
    {
        var death = TaleSamples.AwaitEvent("刘表逝世");
        M_S_City.Require("江陵").f_shili = "孙权";
        TaleSamples.NextSeason();
        Assert.Equal((LiShiEventStatus.发生中, false), (death.f_status, Person("刘表").f_isdead));
    }

    [Fact]
    public void An_officer_of_Liu_Biao_who_keeps_his_city_under_Cao_Cao_is_not_told_to_move()
    {
        TaleSamples.Live("刘表");
        var home = ZhuJue.City!;
        TaleSamples.AwaitEvent("当阳之战");
        Assert.Equal(("曹操", "曹操", true), (ZhuJue.I.f_shili, home.f_shili, Posting.IsWaiting(ZhuJue.I)));
        new Posting(ZhuJue.ShiLi!, [home]).Run();
        Assert.Equal(home, ZhuJue.City);
        Assert.DoesNotContain(M_S_XiaoXi.All, report => report.f_isrendi);
    }

    [Fact]
    public void The_map_names_a_historical_siege()
    {
        TaleSamples.AwaitEvent("当阳之战");
        Assert.Equal("江夏", ZhuJue.I.f_suoshu);
        Assert.True(EnterGame().Sees("当阳之战"));
    }
}
