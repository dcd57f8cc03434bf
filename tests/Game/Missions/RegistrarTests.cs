namespace Fenggu.Game.Tests;

/// <summary>What passes between the player and the registrar of his city.</summary>
public sealed class RegistrarTests : MissionSceneTest
{
    [Theory]
    [InlineData("训练", "许昌的校场"), InlineData("剿灭山贼", "已为将军标记在地图上了"), InlineData("筹集", "通过巡城"), InlineData("锻造", "府邸的冶兵坊")]
    public void The_registrar_says_where_to_go_when_he_hands_a_mission_out_and_whenever_he_is_asked(string name, string way)
    {
        M_S_CangKu.ForEachEntity(stock => stock.f_qty = 0);
        var mission = Offer(name);
        Address();
        User.Answer("领取任务");
        User.Click($"{mission.f_showname}【{mission.f_times}/{mission.f_maxtimes}】");
        User.Click("领取");
        var words = Hear();
        Assert.Contains(mission.Material()?.f_showname ?? mission.Blueprint()?.f_showname ?? mission.f_showname, words);
        Assert.Contains(way, words);
        Assert.Equal(name == "锻造", WasTold($"获得了图纸「{mission.Blueprint()?.f_showname}」") && words.Contains("锻造用的图纸和材料"));
        if (mission.Material() is { } material) Assert.Contains($"在{MissionGoods.NearestSource(material)!.ShowName()}等城市", words);
        Address();
        Assert.Contains($"{mission.f_showname}一事还悬在簿上", Hear());
        User.Answer("再问差事详情");
        Assert.Contains(way, Hear());
    }

    [Fact]
    public void What_is_lent_for_forging_is_told_and_goes_back_with_the_mission()
    {
        var mission = Take("锻造");
        var blueprint = mission.Blueprint()!;
        var need = M_S_ShengChanCaiLiao.By_tuzhi(blueprint)[0];
        ForgingLoan.Lend(mission);
        Assert.True(WasTold($"获得了图纸「{blueprint.f_showname}」") && WasTold($"获得了「{need.f_cailiao.f_showname}」×{need.f_qty}"));
        Address();
        User.Answer("放弃任务");
        Hear();
        User.Click("是");
        Assert.True(WasTold($"放弃了任务「{mission.f_showname}」") && WasTold($"失去了图纸「{blueprint.f_showname}」"));
        Assert.True(WasTold($"失去了「{need.f_cailiao.f_showname}」×{need.f_qty}"));
        Assert.Equal((null, 2), (GameMissionII.Taken, Option.I.f_zhengling));
    }

    [Fact]
    public void Of_a_loan_that_was_partly_used_only_the_rest_goes_back()
    {
        var mission = Take("锻造");
        var needs = M_S_ShengChanCaiLiao.By_tuzhi(mission.Blueprint()!);
        ForgingLoan.Lend(mission);
        M_S_CangKu.ForEachEntity(stock => stock.f_qty = 0);
        CangKu.AddCaiLiao(needs[0].f_cailiao.f_name, 1);
        var losses = ForgingLoan.TakeBack(mission);
        Assert.Equal([$"失去了图纸「{mission.Blueprint()!.f_showname}」", $"失去了「{needs[0].f_cailiao.f_showname}」×1"], losses);
        Assert.Equal(0, M_S_CangKu.All.Sum(stock => stock.f_qty));
    }

    [Theory]
    [InlineData(4, 100, "将军来得正好"), InlineData(3, 100, "正愁找不着人接手")]
    [InlineData(1, 100, "只剩一枚政令"), InlineData(0, 100, "政令已经用尽"), InlineData(3, 360, "年关已到")]
    public void The_registrar_greets_by_the_tokens_and_the_days_that_are_left(int tokens, int day, string greeting)
    {
        Option.I.f_zhengling = tokens;
        Option.I.f_day = day;
        Address();
        User.Settle();
        Assert.True(User.Sees(MissionOffice.Registrar!.FullName()));
        Assert.Contains(greeting, Hear());
        Assert.Equal(MainUI.DiTuTab, MainUI.ToggleIndex);
    }

    [Fact]
    public void A_finished_mission_that_was_not_reported_is_paid_at_the_next_visit()
    {
        Take("剿灭山贼").f_isfinish = true;
        var gold = ZhuJue.f_gold;
        Address();
        Assert.Contains("剿灭山贼一事的回文已经到了", Hear());
        Assert.Equal((gold + 250, null), (ZhuJue.f_gold, GameMissionII.Taken));
    }

    [Theory]
    [InlineData(500, "还差60贡献"), InlineData(560, "再添250贡献"), InlineData(810, "已够立功之数")]
    public void The_registrar_reckons_what_the_year_still_asks_for(int earned, string words)
    {
        Take("剿灭山贼").f_isfinish = true;
        ZhuJue.f_niangongxian = earned;
        GameDialogue.StartConversation(new D_TiJiaoRenWu());
        Assert.Contains(words, Hear());
    }

    [Fact]
    public void A_mission_that_ends_with_the_year_says_what_goes_back()
    {
        var mission = Take("锻造");
        ForgingLoan.Lend(mission);
        GameMissionII.SeasonFinish();
        Assert.True(WasTold($"任务「{mission.f_showname}」已作废") && WasTold($"失去了图纸「{mission.Blueprint()!.f_showname}」"));
    }

    [Theory, InlineData(300, 10), InlineData(7, 7)]
    public void Materials_are_handed_in_up_to_twice_the_amount_and_the_report_follows(int stock, int most)
    {
        var mission = Take("筹集");
        var material = mission.Material()!;
        M_S_CangKu.ForEachEntity(row => row.f_qty = stock);
        // Even on the year's last day.
        Option.I.f_day = GameDay.DaysInYear;
        Address();
        Assert.Contains($"{material.f_showname}想是备齐了", Hear());
        User.Answer("提交");
        Assert.True(User.Sees("交足5份即可销差") && User.Sees("至多收10份"));
        Assert.Equal("100 → 95", Told("体力"));
        User.Click("最大");
        User.Click("确定");
        Assert.Equal(stock - most, CangKu.GetCaiLiaoQty(material.f_name));
        Assert.True(WasTold($"失去了「{material.f_showname}」×{most}"));
        AssertReported(mission);
    }

    [Theory, InlineData(Rare.凡品, false), InlineData(Rare.上品, true)]
    public void Arms_are_handed_in_unless_he_wears_them_and_finer_ones_earn_more(Rare rare, bool isFiner)
    {
        var mission = Take("锻造");
        var blueprint = mission.Blueprint()!;
        blueprint.f_rare = Rare.凡品;
        foreach (var item in ZhuJue.I.Items()) item.DeleteWithDetail();
        var worn = ShengChenUtil.CreateBaoWu(blueprint.f_chanchu[0], ZhuJue.I, NeedCaiLiao: false);
        worn.f_zhuangbeizhong = true;
        var otherKind = M_G_BaoWu.All.First(kind => !blueprint.f_chanchu.Contains(kind));
        var other = ShengChenUtil.CreateBaoWu(otherKind, ZhuJue.I, NeedCaiLiao: false);
        Address();
        Assert.DoesNotContain("想是备齐了", Hear());
        GameDialogue.StopConversation();

        var forged = ShengChenUtil.CreateBaoWu(blueprint.f_chanchu.Find(kind => kind.f_rare == rare)!, ZhuJue.I, NeedCaiLiao: false);
        Address();
        User.Answer("提交");
        Assert.True(User.Sees($"选择要提交的{blueprint.f_showname}") && User.Sees("品质高于凡品者，另计贡献"));
        Assert.Equal("100 → 95", Told("体力"));
        User.Click(User.All<CommonBaoWuOption>().Single());
        User.Click("确定");
        Assert.Equal([worn, other], ZhuJue.I.Items());
        Assert.True(WasTold($"失去了「{forged.f_showname}」"));
        Assert.Equal(isFiner, Told("额外贡献") != "0");
        AssertReported(mission);
    }

    [Theory, InlineData(100, "得空再来"), InlineData(GameDay.DaysInYear, "年关已到")]
    public void The_registrar_sends_nobody_out_once_the_year_is_over(int day, string advice)
    {
        GameMissionII.RandomMission();
        Option.I.f_zhengling = 2;
        MissionOffice.Take(MissionOffice.Offers[0]);
        Option.I.f_day = day;
        GameDialogue.StartConversation(new D_TiJiaoRenWu());
        for (var line = 0; line < 5 && !User.Sees(advice); line++)
        {
            User.Settle();
            User.Press(Key.Space);
        }
        Assert.True(User.Sees(advice));
        Assert.Equal(MainUI.DiTuTab, MainUI.ToggleIndex);
    }

    [Theory, InlineData(0, "将军辛苦"), InlineData(1, "名下浓浓地记上一笔")]
    public void The_registrar_praises_a_perfect_mission_by_the_players_name(int plus, string praise)
    {
        var mission = Take("剿灭山贼");
        mission.f_isfinish = true;
        mission.f_result = FieldMission.GreatSuccess;
        mission.f_plus = plus;
        Option.I.f_zhengling = 3;
        GameDialogue.StartConversation(new D_TiJiaoRenWu());
        var words = Hear();
        Assert.Contains(praise, words);
        Assert.Equal(plus == 1, words.Contains(ZhuJue.I.FullName()));
    }

    [Fact]
    public void A_watch_that_left_cases_open_is_reported_as_over_and_not_as_done()
    {
        Take("治安").f_isfinish = true;
        GameDialogue.StartConversation(new D_TiJiaoRenWu());
        Assert.Contains("治安的差期已满", Hear());
    }

    [Fact]
    public void Who_fell_ill_of_his_mission_hears_of_it_after_his_report()
    {
        Take("剿灭山贼").f_isfinish = true;
        ZhuJue.f_tili = 20;
        ZhuJue.CheckTiLi();
        GameDialogue.StartConversation(new D_TiJiaoRenWu());
        Hear();
        Assert.IsType<D_ShengBing>(GameDialogue._info);
    }

    static void Address() => GameDialogue.StartConversation(new D_ZhuBu(MissionOffice.Registrar!));

    /// <summary>The result is put away, and the registrar pays.</summary>
    void AssertReported(M_S_MissionII mission)
    {
        var gold = ZhuJue.f_gold;
        var books = M_S_LessonII.All.Sum(book => book.f_qty);
        User.Settle();
        User.Click("汇报任务");
        User.Settle();
        Assert.Contains(mission.f_showname, Hear());
        Assert.True(WasTold($"获得资金{50 + 50 * mission.f_stars}"));
        Assert.Equal((gold + 50 + 50 * mission.f_stars, books + 1), (ZhuJue.f_gold, M_S_LessonII.All.Sum(book => book.f_qty)));
        Assert.Null(GameMissionII.Taken);
    }
}
