namespace Fenggu.Game.Tests;

public sealed class EventPlayTests : GameTest
{
    public EventPlayTests() => QuickLife.Start();

    static M_S_GameEvent Row(string name) => M_S_GameEvent.Require(name);

    /// <summary>Starts years until the encounter comes, and stands at its first question.</summary>
    static void Meet(string name)
    {
        Row(name).f_is_open = true;
        for (var tries = 0; tries < 30 && GameDialogue.Running == null; tries++) StartYear();
        Assert.NotNull(GameDialogue.Running);
    }

    static void StartYear()
    {
        GameController.ResetController();
        GameController.SeasonStart();
    }

    static void MeetInHistory(string name, int year)
    {
        Option.I.f_nian = year;
        Row(name).f_is_open = true;
        StartYear();
    }

    [Fact]
    public void History_waits_for_its_year_and_a_death_voids_it_only_then()
    {
        M_S_WuJiang.Require("关羽").f_isdead = true;
        MeetInHistory("虎牢关之战_盟", 190);
        Assert.Equal(GameEventStatus.未达成, Row("虎牢关之战_盟").f_status);
        MeetInHistory("虎牢关之战_盟", 191);
        Assert.Equal(GameEventStatus.失效, Row("虎牢关之战_盟").f_status);
        Assert.False(GameController.IsYearTurning);
    }

    [Theory]
    [InlineData(GameEventType.历史事件)]
    [InlineData(GameEventType.随机事件)]
    public void The_picture_that_a_year_opens_on_is_foreseen(GameEventType kind)
    {
        Headless.StartWithStage(seed: 1);
        QuickLife.Start();
        SampleGame.Play();
        M_S_GameEvent.ForEachEntity(row => row.f_is_open = row.f_gameeventtype == kind);
        Option.I.f_jingguo = 4;
        List<string> pictures = [];
        for (Option.I.f_nian = 191; Option.I.f_nian < 199; Option.I.f_nian++)
        {
            var foreseen = GameEventII.Foresee();
            StartYear();
            Assert.Equal(foreseen, GameDialogue.Running == null ? null : GameDialogue._info!.Scenery!.Picture);
            if (foreseen != null) pictures.Add(foreseen);
            GameDialogue.StopConversation();
        }
        Assert.NotEmpty(pictures);
    }

    [Fact]
    public void Of_two_pieces_of_history_the_earlier_one_opens_the_year_and_the_other_the_next()
    {
        static string? Told() => (GameDialogue._info as EventIICommon)?._EventName;
        Row("界桥之战_其").f_is_open = true;
        Row("界桥之战_其").f_year = 190;
        MeetInHistory("虎牢关之战_盟", 192);
        Assert.Equal("界桥之战_其", Told());
        StartYear();
        Assert.Equal("虎牢关之战_盟", Told());
    }

    [Fact]
    public void Something_befalls_him_in_six_of_ten_quiet_years()
    {
        const int years = 600;
        Row("探寻宝藏").f_is_open = true;
        var eventful = Enumerable.Range(0, years).Count(_ =>
        {
            Row("探寻宝藏").f_cd = 0;
            return GameEventII.CheckCommonEvent();
        });
        Assert.InRange(eventful, years * 0.5, years * 0.7);
    }

    [Theory]
    [InlineData("公孙瓒", true)]
    [InlineData("袁绍", false)]
    public void History_kills_a_man_only_where_it_finds_him(string lord, bool dies)
    {
        M_S_WuJiang.Require("严纲").f_shili = lord;
        GameEventII.Begin(Row("界桥之战_其"));
        Assert.Equal(dies, M_S_WuJiang.Require("严纲").f_isdead);
    }

    [Theory]
    [InlineData(FightResult.Win, 300)]
    [InlineData(FightResult.Lost, 0)]
    public void A_duel_is_fought_fresh_costs_nothing_and_only_a_victory_is_rewarded(FightResult outcome, int reward)
    {
        MeetInHistory("虎牢关之战_盟", 191);
        ZhuJue.I.f_tili = 40;
        var rival = M_S_WuJiang.Require("华雄");
        rival.f_tili = 10;
        using var _ = SideTrip.StandIn(_ =>
            (ZhuJue.I.f_tili, rival.f_tili) == (100, 100) ? outcome : throw new InvalidOperationException("somebody is tired"));
        GameDialogue.Choose(0);
        Assert.Equal((rival, false), (DanTiaoManager.EnemyWuJiang, DanTiaoManager.isQieCuo));
        Assert.Equal((40, reward), (ZhuJue.I.f_tili, ZhuJue.f_niangongxian));
        Assert.Equal((GameEventStatus.已达成, GameEventStatus.失效), (Row("虎牢关之战_盟").f_status, Row("虎牢关之战_其").f_status));
    }

    [Fact]
    public void After_a_duel_in_history_the_bar_shows_his_own_stamina_again()
    {
        SampleGame.Play();
        MeetInHistory("虎牢关之战_盟", 191);
        ZhuJue.I.f_tili = 40;
        using var _ = SideTrip.StandIn(_ => FightResult.Win);
        while (GameDialogue.Running!.Choices.Count == 0) GameDialogue.Advance();
        GameDialogue.Choose(0);
        Assert.Contains("40%", MainUI.instance!.Descendants().OfType<Text>().Select(figure => figure.Value));
    }

    [Theory]
    [InlineData("韩馥", "界桥之战_其", 192, typeof(D_ZhuJueShiLiMieWang))]
    [InlineData("董卓", "虎牢关之战_董", 191, typeof(D_SuoShuBianGeng))]
    public void A_player_who_loses_his_lord_or_his_home_is_asked_after_the_scroll(string lord, string name, int year, Type question)
    {
        var player = Headless.StartWithStage(seed: 1);
        QuickLife.Start(faction: lord);
        SampleGame.Play();
        MeetInHistory(name, year);
        while (GameDialogue.Running is { } talk)
            if (talk.Choices.Count > 0) GameDialogue.Choose(0);
            else GameDialogue.Advance();
        player.Settle();
        Assert.True(player.Sees($"{year} 年"));
        player.Press(Key.Enter);
        player.Settle();
        Assert.IsType(question, GameDialogue._info);
        Assert.True(GameController.IsYearTurning);

        for (var presses = 0; presses < 50 && GameController.IsYearTurning; presses++)
        {
            if (GameWindow.Top is XuanZeShiLiWindow) player.Click("襄阳");
            player.Press(GameWindow.Top is XuanZeShiLiWindow ? Key.Enter : Key.Escape);
            player.Advance(0.5f);
        }
        Assert.Equal((false, year, true), (GameController.IsYearTurning, Option.I.f_nian, ZhuJue.ShiLi != null));
    }

    [Fact]
    public void An_encounter_that_ends_on_an_answer_closes_its_talk_and_rests()
    {
        Mansion.Facility("练武场").f_lv = 1;
        Mansion.Facility("练武场").f_params_int = [ZhuJue.I.GetBuQus().GetMaxBingLi() + 100];
        Meet("获得部曲");
        GameDialogue.Choose(0);
        Assert.StartsWith("获得了100名", Assert.Single(GameResult.Lines).Text);
        Assert.Equal(0, WuGuanManager.BuQuShengYuRenShu());
        Assert.Null(GameDialogue.Running);
        Assert.Equal(Row("获得部曲").f_max_cd, Row("获得部曲").f_cd);
        StartYear();
        Assert.Equal(Row("获得部曲").f_max_cd - 1, Row("获得部曲").f_cd);
    }

    [Fact]
    public void Losing_to_the_assassin_is_a_grave_illness()
    {
        Option.I.f_jingguo = 9;
        ZhuJue.I.f_r_wuyi = 90;
        Meet("刺客");
        Option.I.f_tipo = 75;
        using var _ = SideTrip.StandIn(_ => FightResult.Lost);
        GameDialogue.Choose(0);
        Assert.Equal((80, 0, true), (DanTiaoManager.EnemyWuJiang.f_r_wuyi, ZhuJue.f_tili, ZhuJue.f_isshengbing));
        Assert.InRange(Option.I.f_tipo, 36, 45);
    }

    [Theory]
    [InlineData(5, Rare.珍品, Rare.逸品)]
    [InlineData(6, Rare.下品, Rare.下品)]
    public void Three_books_buy_one_of_the_grade_of_the_study(int study, Rare given, Rare received)
    {
        Mansion.Facility("书斋").f_lv = study;
        foreach (var book in M_S_LessonII.All) book.f_qty = 0;
        M_S_LessonII.FindEntity(book => book.f_rare == given)!.f_qty = 3;
        Meet("交换书籍");
        GameDialogue.Choose(0);
        GameDialogue.Choose(2);
        var left = Assert.Single(M_S_LessonII.All, book => book.f_qty > 0);
        Assert.Equal((1, received, MissionAttr.谋略), (left.f_qty, left.f_rare, left.f_type));
    }

    [Theory]
    [InlineData(FightResult.Win, 510)]
    [InlineData(FightResult.Lost, 0)]
    public void The_race_takes_the_year_up_again_and_only_a_win_pays(FightResult outcome, int gain)
    {
        var friend = M_S_WuJiang.Require("关羽");
        foreach (var person in M_S_WuJiang.All) person.f_qinmi = person == friend ? 20 : 0;
        Meet("体验赛马");
        var before = ZhuJue.f_gold + friend.f_qinmi;
        SJE_01_SaiMa.GetInstance().saiMaBack(outcome);
        Assert.Equal(before + gain, ZhuJue.f_gold + friend.f_qinmi);
        Assert.False(GameController.IsYearTurning);
    }

    [Theory, InlineData(0, 20, 51, 100), InlineData(1, 0, 40, 40)]
    public void Coaching_a_friend_takes_its_days_and_a_refusal_offends_him(int answer, int days, int least, int most)
    {
        var friend = M_S_WuJiang.Require("关羽");
        foreach (var person in M_S_WuJiang.All) person.f_qinmi = person == friend ? 50 : 0;
        Meet("指导好友");
        GameDialogue.Choose(answer);
        Assert.Equal(days, Option.f_day);
        Assert.InRange(friend.f_qinmi, least, most);
    }

    [Theory]
    [InlineData(WuJiang_Rare.丙, 0, 175)]
    [InlineData(WuJiang_Rare.丙, 15, 156)]
    [InlineData(WuJiang_Rare.甲, 125, 5)]
    [InlineData(WuJiang_Rare.绝, 130, 2)]
    public void Coaching_teaches_less_the_more_one_knows(WuJiang_Rare other, int rating, int experience) =>
        Assert.Equal(experience, SJE_03_ZhiDao.GetMainExpUp(other, rating));
}
