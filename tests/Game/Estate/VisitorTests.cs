namespace Fenggu.Game.Tests;

public sealed class VisitorTests : MansionTest
{
    readonly M_S_WuJiang friend;

    public VisitorTests()
    {
        friend = M_S_WuJiang.Require("关羽");
        Build(Mansion.Council, 1);
        M_S_WuJiang.ForEachEntity(person => person.f_qinmi = 0);
    }

    [Theory]
    [InlineData("拜访", true, false, 55, 59)]
    [InlineData("拜访", true, true, 55, 61)]
    [InlineData("送礼", true, false, 80, 85)]
    [InlineData("武将高下", true, true, 95, 100)]
    [InlineData("特产", true, false, 20, 30)]
    [InlineData("太守", false, true, 20, 20)]
    public void A_visitor_leaves_closer_unless_the_answer_was_wrong(string matter, bool answersRightly, bool isHelped, int before, int after)
    {
        if (isHelped) Marry("知书达礼");
        var visit = Invite(matter, before);
        var items = ZhuJue.I.Items().Count;
        var answer = visit.f_answers.FindIndex(choice => choice == visit.f_true_answer == answersRightly);
        Click("议事厅", "访客 1", "接见");
        for (var line = 0; line < 20 && M_S_FangKe.CountEntities > 0; line++)
        {
            Player.Settle();
            Player.Press(answer >= 0 && Player.Sees(visit.f_question[^6..]) ? Key.Digit1 + answer : Key.Space);
        }
        Assert.Equal((after, 0), (friend.f_qinmi, M_S_FangKe.CountEntities));
        Assert.Equal(items + (matter == "送礼" ? 1 : 0), ZhuJue.I.Items().Count);
        Assert.Equal(after >= Closeness.Friend ? 1 : 0, M_S_ChengJiu.Require("武官_好友_0").f_currentvalue);
    }

    [Theory]
    [InlineData(15, "快速接待", "确定")]
    [InlineData(-2, "闭门谢客", "是")]
    [InlineData(-2, "谢绝")]
    public void Visitors_are_dealt_with_without_a_word(int change, params string[] buttons)
    {
        Marry("知书达礼");
        Invite("城市势力", 10);
        Click(["议事厅", "访客 1", .. buttons]);
        Assert.Equal((10 + change, 0), (friend.f_qinmi, M_S_FangKe.CountEntities));
        Assert.Contains("与关羽的关系", Told);
    }

    [Theory]
    [InlineData("子女", "给父亲请安")]
    [InlineData("主君", "不必惊动旁人")]
    [InlineData("同袍", "谁不知")]
    public void A_child_and_the_lord_call_as_what_they_are(string footing, string greeting)
    {
        if (footing == "子女") friend.f_fuqin = ZhuJue.I.f_name;
        if (footing == "主君") friend.f_shenfen = ShenFen.君主;
        Invite(Visits.Call, 10);
        Assert.Equal(footing, new Manner(friend).Footing);
        Click("议事厅", "访客 1", "接见");
        Player.Settle();
        Assert.True(Player.Sees(greeting));
    }

    [Fact]
    public void Nobody_comes_twice_and_a_year_without_a_giver_does_not_end_the_gifts()
    {
        friend.f_qinmi = 5;
        YiShiTingManager.SeasonStart();
        YiShiTingManager.SeasonStart();
        Assert.Equal(friend, Assert.Single(M_S_FangKe.All).f_wujiang);
        Assert.Contains(Visits.Gift, Retainers.Hall.f_params_str);
    }

    [Fact]
    public void A_visitor_who_has_died_no_longer_waits()
    {
        Invite(Visits.Call, 10);
        friend.f_isdead = true;
        Click("议事厅", "访客");
        Assert.True(Player.Sees("并无访客"));
    }

    [Fact]
    public void A_question_whose_answer_has_changed_is_no_longer_asked()
    {
        Invite("太守", 10);
        GameJiYaoManager.CheckJiYao();
        Assert.True(GameJiYaoManager.IsPending("访客"));
        foreach (var city in M_S_City.All) city.f_taishou = friend.f_name;
        GameJiYaoManager.CheckJiYao();
        Assert.False(GameJiYaoManager.IsPending("访客"));
    }

    [Fact]
    public void A_dismissed_reminder_still_marks_the_hall_but_only_while_somebody_waits()
    {
        var visit = Invite(Visits.Call, 10);
        DB.Save();
        M_S_JiYao.FirstBy_type("访客")!.f_isclose = true;
        DB.Save();
        Assert.True(GameJiYaoManager.IsPending("访客"));
        Visits.Refuse([visit]);
        DB.Save();
        Assert.False(GameJiYaoManager.IsPending("访客"));
    }

    [Fact]
    public void Nobody_is_asked_after_himself_or_after_his_guest()
    {
        foreach (var city in M_S_City.All) city.f_taishou = "";
        var cities = M_S_City.FindEntities(city => city.f_shili != "" && city != ZhuJue.City);
        cities[0].f_taishou = ZhuJue.I.f_name;
        cities[1].f_taishou = friend.f_name;
        cities[2].f_taishou = "张飞";
        for (var draw = 0; draw < 20; draw++) Assert.Equal("张飞", VisitorQuestion.WhoGoverns(friend)!.Answer);
    }

    M_S_FangKe Invite(string matter, int closeness)
    {
        friend.f_qinmi = closeness;
        D_FangKe.Generators[matter]([]);
        return Assert.Single(M_S_FangKe.All);
    }
}
