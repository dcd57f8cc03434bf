namespace Fenggu.Game.Tests;

public class YearTalkTests : CareerTest
{
    readonly int year;

    public YearTalkTests()
    {
        year = Option.I.f_nian;
        M_S_Battle.ForEachEntity(siege => siege.Delete());
        M_S_GameEvent.ForEachEntity(history => history.f_status = GameEventStatus.失效);
        MainUI.SetToggle(MainUI.ZhuJueTab);
        Player.f_niangongxian = M_G_GuanJie.Of(Player.f_guanjie).f_mubiao;
    }

    [Fact]
    public void A_dozen_reports_and_the_court_are_hurried_through_in_ten_seconds()
    {
        for (var report = 0; report < 12; report++) WarReports.Add("[em2]甲[/em2]占领了[em2]乙[/em2]。");
        GameController.SeaonFinish();
        Assert.InRange(FinishYear(), 0, 10);
    }

    [Theory]
    [InlineData("只报与我军", Concern.Others, "即刻前往", true)]
    [InlineData("只报急件", Concern.OwnSide, "我自行前去", false)]
    public void His_own_transfer_is_not_skipped_and_he_moves_only_if_he_wants(string reading, Concern others, string choice, bool moves)
    {
        var away = M_S_City.FindEntity(city => city != ZhuJue.City)!.f_name;
        Option.I.f_city = away;
        for (var report = 0; report < 5; report++) WarReports.Add("闲事", others).f_isrendi = report == 2;
        GameController.SeaonFinish();
        Answer(reading);
        Assert.Contains("急报", GameDialogue.Running!.Line);
        GameDialogue.Choose(0);
        PressUntil(Key.Escape, () => GameDialogue.Running!.Line.Contains("启程"));
        Answer(choice);
        FinishYear();
        Assert.Equal(moves ? Player.f_suoshu : away, Option.I.f_city);
    }

    [Fact]
    public void The_losses_of_a_realm_that_fell_were_his_sides_to_the_last()
    {
        var realm = ZhuJue.ShiLi!;
        var lost = ZhuJue.City!;
        var loss = WarReports.Add($"[em2]{realm.ShowName()}[/em2]治下的[em2]{lost.ShowName()}[/em2]被[em2]甲[/em2]攻陷了。");
        var news = WarReports.Add("[em2]甲[/em2]占领了[em2]乙[/em2]。");
        foreach (var city in realm.GetCities()) city.f_shili = "";
        FactionFall.EndIfLandless(realm);
        Assert.Equal((Concern.OwnSide, Concern.Others), (WarReports.ConcernOf(loss), WarReports.ConcernOf(news)));
    }

    [Fact]
    public void The_death_of_a_colleague_is_no_strangers_news()
    {
        var colleague = M_S_WuJiang.FindEntity(person => person.IsGeneralInPlay() && !person.IsRuler() && person.f_shili != Player.f_shili)!;
        colleague.f_shili = Player.f_shili;
        colleague.f_siwang = year - 12;
        Deaths.Settle();
        var news = M_S_XiaoXi.FindEntity(report => report.f_message.Contains(colleague.FullName()))!;
        Assert.Equal(Concern.OwnSide, WarReports.ConcernOf(news));
    }

    [Fact]
    public void A_new_lord_judges_nobody_by_the_year_that_was_anothers()
    {
        Player.f_niangongxian = 0;
        Player.f_guo = Player.f_guo_max - 1;
        WarReports.Add("[em2]甲势力[/em2]灭亡了。").f_ismiewang = true;
        GameController.SeaonFinish();
        D_XiaoXi.confirmShili(M_S_ShiLi.FindEntity(faction => faction != ZhuJue.ShiLi)!);
        FinishYear();
        Assert.Equal((year + 1, Player.f_guo_max - 1, 0f), (Option.I.f_nian, Player.f_guo, Player.f_p_niangongxian));
    }

    [Fact]
    public void Behind_the_new_years_scroll_his_page_has_turned_too()
    {
        Option.I.f_day = GameDay.DaysInYear;
        GameController.SeaonFinish();
        PressUntil(Key.Escape, () => Option.I.f_nian > year);
        Assert.True(User.Sees("今年还有 360 天"));
        FinishYear();
    }

    [Fact]
    public void On_his_page_too_the_contribution_begins_anew()
    {
        Player.f_niangongxian = 4567;
        ZhuJuePage.NextSeasonFinish();
        Assert.True(User.Sees("4567"));
        PlayersYear.RenewPlayer();
        Assert.False(User.Sees("4567"));
    }

    [Fact]
    public void The_court_waits_behind_the_question_whether_to_leave()
    {
        const string FirstLine = "人都到齐了吗";
        GameController.SeaonFinish();
        PressUntil(Key.Escape, () => User.Sees("论功行赏"));
        User.Advance(1.5f);
        User.Stage.Crossed!();
        User.Advance(10);
        Assert.True(User.Sees("仍要离开吗"));
        User.Click("否");
        User.Advance(1.5f);
        Assert.True(User.Sees(FirstLine));
        User.Advance(1);
        Assert.False(User.Sees(FirstLine));
        FinishYear();
    }

    [Fact]
    public void Without_a_faction_he_must_choose_a_lord()
    {
        FactionFall.End(ZhuJue.ShiLi!, "灭亡了。");
        WarReports.Add("闲事").f_isrendi = true;
        GameController.SeaonFinish();
        PressUntil(Key.Escape, () => GameWindow.Top is XuanZeShiLiWindow);
        User.Click("江夏");
        User.Click("确定");
        FinishYear();
        Assert.Equal(("刘表", "襄阳"), (Player.f_shili, Player.f_suoshu));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 1)]
    [InlineData(9999, 0)]
    [InlineData(9999, 1)]
    public void Double_clicks_through_transfer_verdict_and_court_turn_the_year_once(int contribution, int answer)
    {
        Player.f_niangongxian = contribution;
        WarReports.Add("调任。").f_isrendi = true;
        GameController.SeaonFinish();
        for (var acts = 0; GameController.IsYearTurning; acts++)
        {
            Assert.True(acts < 300, string.Join('|', User.Texts()));
            var choices = GameDialogue.Running?.Choices.Select(choice => choice.Text).ToList() ?? [];
            var wanted = choices.Count > 0 ? choices[answer % choices.Count] : "继续";
            var offers = User.Clickables().FindAll(offer => offer.Node is GameButton || offer.Caption.Contains(wanted));
            var point = offers.Count > 0 ? offers[0].Point : Stage.Canvas.Center;
            User.ClickAt(point);
            User.ClickAt(point);
            User.Advance(0.3f);
        }
        FinishYear();
    }

    [Fact]
    public void A_governors_first_audience_asks_until_he_has_decided()
    {
        InPlaceOfTheCeremony(GameTaiShous.finishtaishourenming);
        ZhuJue.City!.f_fangzhen = FangZhen.待制定;
        Answer("充实内政");
        User.Click("取消");
        Answer("充实军备");
        User.Click("确定");
        PressUntil(Key.Enter, () => GameDialogue.Running == null);
        FinishYear();
        Assert.Equal(FangZhen.充实军备, ZhuJue.City!.f_fangzhen);
    }

    [Fact]
    public void Unification_outweighs_all_other_news_and_ends_the_life()
    {
        WarReports.Add("灭亡了。").f_istongyi = true;
        WarReports.Add("也灭亡了。").f_ismiewang = true;
        GameController.SeaonFinish();
        PressUntil(Key.Escape, () => User.All<GameOverPage>().Any());
        Assert.True(Chronicled("统一天下") && !Chronicled("归隐山林"));
    }

    [Fact]
    public void Whoever_serves_nobody_after_his_lord_ends_in_the_mountains()
    {
        WarReports.Add("灭亡了。").f_ismiewang = true;
        GameController.SeaonFinish();
        PressUntil(Key.Enter, () => GameDialogue.Running?.Choices.Count > 1);
        Answer("归隐山林");
        Answer("我意已决");
        PressUntil(Key.Enter, () => User.All<GameOverPage>().Any());
        Assert.True(Chronicled("归隐山林"));
    }

    [Theory]
    [InlineData(0, "甘愿领罚", 1, "被记")]
    [InlineData(0, "托人求情", 0, "免除了本次责罚")]
    [InlineData(2, "托人求情", 2, "免除了本次责罚")]
    public void A_demerit_is_accepted_or_pleaded_away(int before, string choice, int after, string chronicle)
    {
        Player.f_niangongxian = 0;
        Player.f_guo = before;
        GameController.SeaonFinish();
        PressUntil(Key.Escape, () => GameDialogue._info is VerdictTalk);
        Answer(choice);
        FinishYear();
        Assert.Equal((after, true), (Player.f_guo, Chronicled(chronicle)));
    }

    [Fact]
    public void Full_demerits_end_the_life_but_never_by_Esc_alone()
    {
        Player.f_niangongxian = 0;
        Player.f_guo = Player.f_guo_max - 1;
        GameController.SeaonFinish();
        PressUntil(Key.Escape, () => GameDialogue._info is D_GameOver);
        for (var presses = 0; presses < 10; presses++) User.Press(Key.Escape);
        Answer("领罪上路");
        Answer("罢了");
        PressUntil(Key.Enter, () => User.All<GameOverPage>().Any());
        Assert.True(Chronicled("永不录用"));
    }

    [Fact]
    public void A_promotion_shows_its_seal_and_then_the_board()
    {
        Player.f_niangongxian = 9999;
        GameController.SeaonFinish();
        PressUntil(Key.Escape, () => GameWindow.Top is HuiYiJinSheng);
        Assert.True(User.Sees("功能解锁「比武」") && User.Sees("府邸建筑「议事厅」解锁"));
        PressUntil(Key.Enter, () => User.Sees("名列第 1"));
        FinishYear();
    }

    [Fact]
    public void A_new_governor_is_appointed_by_his_ruler_before_the_year_is_his()
    {
        HeadStart.Give(Standing.Governor);
        Player.f_niangongxian = M_G_GuanJie.Of(Player.f_guanjie).f_mubiao;
        GameTaiShous.NewShenFen(ShenFen.太守);
        GameController.SeaonFinish();
        FinishYear();
        Assert.Equal((true, ZhuJue.ShiLi!.GetJunZhu()), (HuiYiManager.HuiYiJiLu.isShengGuan, HuiYiManager.HuiYiJiLu.zhuchi));
        Assert.True(Chronicled("被任命为"));
        Assert.False(GameTaiShous.SeasonStart());
    }

    [Fact]
    public void Losing_a_post_is_no_ceremony()
    {
        GameTaiShous.NewShenFen(ShenFen.一般);
        Assert.False(GameTaiShous.SeasonStart());
    }

    [Fact]
    public void The_aides_advice_is_built_and_pleases_the_governor()
    {
        var city = ZhuJue.City!;
        var governor = ZhuJue.City!.GetTaiShou()!;
        var slot = city.Slots().First(slot => slot.f_status == BuildStatus.未修建);
        var closeness = governor.f_qinmi;
        GameDialogue.StartConversation(new D_ZuoGuan([slot, slot]));
        PressUntil(Key.Enter, () => GameDialogue.Running!.Choices.Count > 0);
        Answer(Assert.Single(GameDialogue.Running!.Choices).Text);
        Assert.Equal((BuildStatus.修建中, closeness + 4), (slot.f_status, governor.f_qinmi));
    }

    [Fact]
    public void Only_advice_for_the_ablest_is_sure_to_please_and_for_the_worst_never()
    {
        var governor = ZhuJue.City!.GetTaiShou()!;
        var generals = Generals(3);
        foreach (var (general, ability) in generals.Zip([90, 60, 30]))
        {
            general.Items().ForEach(item => item.DeleteWithDetail());
            general.f_r_wuyi = ability;
            foreach (var part in M_G_Attribute.SubAbilities) general.NengLiRow()!.Set(part.f_dbname, ability);
        }
        foreach (var (named, gain) in new[] { (generals[0], 4), (generals[2], 0) })
        {
            var before = governor.f_qinmi;
            GameDialogue.StartConversation(new D_ZuoGuan());
            Answer(named.FullName());
            Assert.Equal(before + gain, governor.f_qinmi);
        }
        Assert.Contains(generals[0].FullName(), GameDialogue.Running!.Line);
    }

    /// <summary>Turns the year as far as a new governor's ceremony, and lets something else follow it.</summary>
    void InPlaceOfTheCeremony(Action instead)
    {
        HeadStart.Give(Standing.Governor);
        Player.f_niangongxian = M_G_GuanJie.Of(Player.f_guanjie).f_mubiao;
        GameTaiShous.NewShenFen(ShenFen.太守);
        GameController.SeaonFinish();
        PressUntil(Key.Escape, () => Stage.Current.Scene is HuiYiManager && HuiYiManager.HuiYiJiLu.isShengGuan);
        GameController.BackAction = instead;
        PressUntil(Key.Escape, () => GameDialogue.Running != null);
    }

    /// <summary>Leaves so many generals below the governor in the player's city.</summary>
    static List<M_S_WuJiang> Generals(int count)
    {
        var all = ZhuJue.City!.GetWuJiangs().FindAll(person => person.IsGeneralInPlay() && person.f_shenfen.isNormal());
        foreach (var other in all.Skip(count)) other.f_isdead = true;
        return all[..count];
    }

    /// <summary>Esc alone, and the year has turned exactly once.</summary>
    float FinishYear()
    {
        var seconds = PressUntil(Key.Escape, () => !GameController.IsYearTurning);
        User.Advance(5);
        Assert.Equal((year + 1, false, false), (Option.I.f_nian, GameController.IsYearTurning, DB.SavesHeld));
        return seconds;
    }
}
